/** How calls go out: as the kit does it. */
export const httpAdapter = undefined;

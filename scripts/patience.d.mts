export const patienceMs: number;

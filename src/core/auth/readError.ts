const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

/** What a sign-in kit's failure says, in whatever form it comes. */
export function readError(error: unknown) {
  const { code, message } = (typeof error === 'object' && error !== null ? error : {}) as {
    code?: unknown;
    message?: unknown;
  };
  return {
    code: textOf(code),
    message: typeof message === 'string' ? message : String(error),
  };
}

import type { ApiErrorBody, ApiErrorDetails, ValidationError } from '../src/core/api/types.ts';

/** An answer that refuses a call. The details' message is what customers read. */
export function refuse(
  status: number,
  msg: string,
  details: ApiErrorDetails = { msg },
  code = status,
) {
  return Response.json({ code, msg, details } satisfies ApiErrorBody, { status });
}

/** Refuses single fields of a form. */
export function refuseFields(...items: ValidationError[]) {
  return refuse(400, 'Validation failed', { msg: items[0]?.msg, validationErrors: { items } });
}

export const refuseField = (field: string, msg: string, tKey?: string) =>
  refuseFields({ field, msg, tKey });

/** Refuses another code before its time, which it names in Unix seconds. */
export function refuseResend(resendAfter: number) {
  const msg = 'A code was sent a moment ago. Please wait before you ask for another one.';
  return refuse(403, msg, { msg, params: { resendAfter } });
}

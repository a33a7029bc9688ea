import type { ApiFieldErrors } from '@/core/api/apiErrors';
import { ms } from '@/theme';
import { viewHelpers } from './viewHelpers';

/**
 * After a press that was refused: the first message may stand far above the button. `fields`: from the
 * top, as the backend names them; their views have the same names.
 */
export function scrollToRefused(
  scrollNativeID: string,
  fields: string[],
  error: ApiFieldErrors = {},
) {
  const childNativeID = fields.find((field) => error[field]);
  if (!childNativeID) return;
  requestAnimationFrame(() =>
    viewHelpers.scrollToChild({ scrollNativeID, childNativeID, offset: ms(60) }),
  );
}

import { log } from './log';
import type { SocialAnswer, SocialQuestion } from './socialWindow.types';

/** Phones ask through the providers' own kits, which this build doesn't hold. */
export async function askProvider({
  provider,
  isSilent = false,
}: SocialQuestion): Promise<SocialAnswer | undefined> {
  log('[SocialWindow.askProvider]', provider, isSilent);
  return undefined;
}

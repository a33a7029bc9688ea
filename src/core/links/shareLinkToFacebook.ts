import { errorReporting } from '@/platform/errorReporting';
import { facebook } from '@/platform/facebook';
import { log } from '@/platform/log';
import { settings } from '@/settings';
import { openLink } from '@/utils/urls';

export const facebookWebShareUrl = (link: string) =>
  `${settings.facebookWeb}/sharer/sharer.php?u=${encodeURIComponent(link)}`;

async function shareInDialog(link: string) {
  const { shareDialog } = facebook;
  const content = { contentType: 'link', contentUrl: link } as const;
  shareDialog.setMode('native');
  if (!(await shareDialog.canShow(content))) return false;
  log('[shareLinkToFacebook]', await shareDialog.show(content));
  return true;
}

/** Through the dialog of Facebook's own app, else on its web page. */
export async function shareLinkToFacebook(link: string) {
  try {
    if (await shareInDialog(link)) return;
  } catch (error) {
    errorReporting.captureException(error);
  } finally {
    facebook.shareDialog.setMode('automatic');
  }
  await openLink(facebookWebShareUrl(link));
}

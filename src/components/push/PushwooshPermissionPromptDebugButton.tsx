import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { alert } from '@/platform/alert';
import { environment } from '@/settings';

const title = 'Pushwoosh Rich Media';

async function choosePage() {
  const kind = await alert.alert({
    title,
    message: 'Choose a campaign template',
    buttons: [
      { text: 'New · short sheet', id: 'short' },
      { text: 'New · long sheet', id: 'long' },
      { text: 'Old · standard Pushwoosh', id: 'old' },
      { text: 'Cancel', style: 'cancel', id: 'cancel' },
    ],
  });
  if (!kind || kind === 'cancel') return;
  try {
    const pages = await import('@/core/push/debugPages');
    await AppModuleManager.showDebugPushwooshRichMedia(
      kind === 'old'
        ? pages.legacyPushwooshRichMediaDebugHtml
        : pages.createTaggedPushwooshRichMediaDebugHtml(kind === 'long'),
    );
  } catch (error) {
    alert.alert({ title, message: String(error) });
  }
}

/** Shows test pages of the push service, in development builds only. */
export function PushwooshPermissionPromptDebugButton() {
  const isShown =
    environment.environment === 'development' &&
    AppModuleManager.pushwooshRichMediaDebugEnabled === true;
  if (!isShown) return null;
  return <PrimaryButton type="secondary" title="MD-1531 RichMedia test" onPress={choosePage} />;
}

import { translate } from '@/localization/i18n';
import { clipboard } from '@/platform/clipboard';
import { toastPresenter } from '@/platform/toast';

/** Copies a key or a backup code, and tells the customer so. */
export async function copyCode(code?: string) {
  if (!code) return;
  await clipboard.set(code);
  toastPresenter({ props: { title: translate('codeCopied') } });
}

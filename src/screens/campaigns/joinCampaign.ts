import { emitter } from '@/core/navigation/emitter';
import { translate } from '@/localization/i18n';
import type { Campaign } from './campaign';

/** Greets the customer once the backend has taken them in. */
export const joinCampaign = ({ store, texts }: Campaign, message = texts.welcomeMessage) =>
  store.join(() =>
    emitter.emit('showBottomSheetAlertData', {
      title: translate(texts.welcomeTitle),
      icon: 'checked_mark',
      scale: 3,
      message: translate(message),
      buttons: [{ title: translate('contestRegistrationSuccessButton') }],
    }),
  );

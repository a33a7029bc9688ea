import { emitter } from '@/core/navigation/emitter';
import { translate } from '@/localization/i18n';
import { giftStore } from './giftStore';
import type { Gift } from './giftsApi';

/** Makes a gift the one that the customer saves for; asks first where there is another. */
export function offerTarget(gift: Gift, onSet?: () => void) {
  if (gift.isTarget) return;
  const set = () => giftStore.setAsTarget(gift, onSet);
  if (!giftStore.giftData?.targetGift) {
    set();
    return;
  }
  emitter.emit('showBottomSheetAlertData', {
    eventName: 'bottomsheet_hint_gift_change_target',
    title: translate('giftChangeTargetTitle'),
    message: translate('giftChangeTargetMessage'),
    buttons: [
      { title: translate('no'), type: 'secondary' },
      { title: translate('yes'), onPress: set },
    ],
  });
}

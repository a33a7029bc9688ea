import type { IconName } from '@/icons/IconView';
import { type TranslationKey, translate } from '@/localization/i18n';

const labels: Partial<Record<IconName, TranslationKey>> = {
  ic_add: 'Add',
  ic_adjustments_horizontal: 'filters',
  ic_alert_close: 'close',
  ic_back: 'back',
  ic_copy: 'ai_copy_text',
  ic_edit: 'strategyActionEdit',
  ic_help: 'info',
  ic_history: 'history_chats',
  ic_icon_ia_area: 'birthday_for_partners_title',
  ic_info: 'info',
  ic_message: 'profileCustomerCare',
  ic_new_chat: 'new_chat',
  ic_pencil_short_2: 'strategyActionEdit',
  ic_power: 'strategyActionStopPublishing',
  ic_profile: 'profileTitle',
  ic_question_mark_circle: 'info',
  ic_share: 'share',
  ic_trash: 'delete',
};

/** What a screen reader calls a button that shows this icon alone: "Copy text: Server". */
export function iconLabel(icon: IconName, subject?: string) {
  const key = labels[icon];
  return [key && translate(key), subject].filter(Boolean).join(': ') || undefined;
}

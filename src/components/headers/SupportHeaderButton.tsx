import { openSupportChat } from '@/core/support/openSupportChat';
import { HeaderButton } from './HeaderButton';

export function SupportHeaderButton() {
  return <HeaderButton icon="ic_message" onPress={openSupportChat} />;
}

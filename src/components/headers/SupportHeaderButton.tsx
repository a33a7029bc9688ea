import { openSupportChat } from '@/core/openSupportChat';
import { HeaderButton } from './HeaderButton';

export function SupportHeaderButton() {
  return <HeaderButton icon="ic_message" onPress={openSupportChat} />;
}

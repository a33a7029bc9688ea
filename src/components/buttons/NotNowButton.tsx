import { translate } from '@/localization/i18n';
import { PrimaryButton } from './PrimaryButton';

export function NotNowButton({ onPress }: { onPress?: () => void }) {
  return <PrimaryButton type="text" title={translate('notNow')} onPress={onPress} />;
}

import { observer } from 'mobx-react-lite';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomBar } from '@/components/screen/BottomBar';
import { useAppTranslation } from '@/localization/i18n';
import type { CampaignProps } from '../campaign';
import { joinCampaign } from '../joinCampaign';

/** Stays under the page of whoever may still join. */
export const JoinBar = observer(function JoinBar({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store } = campaign;
  if (!store.includes('STATE_ACTIVE_NOT_PARTICIPANT')) return null;
  return (
    <BottomBar>
      <PrimaryButton
        title={t('joinNow')}
        isLoading={store.isJoining}
        onPress={() => joinCampaign(campaign)}
      />
    </BottomBar>
  );
});

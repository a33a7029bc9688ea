import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import type { CampaignProps } from '../campaign';
import { joinCampaign } from '../joinCampaign';

/** Stays under the page of whoever may still join. */
export const JoinBar = observer(function JoinBar({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store } = campaign;
  if (!store.includes('STATE_ACTIVE_NOT_PARTICIPANT')) return null;
  return (
    <View style={[styles.bar, { paddingBottom: sizes.safeAreaBottom + ms(8) }]}>
      <PrimaryButton
        title={t('joinNow')}
        isLoading={store.isJoining}
        onPress={() => joinCampaign(campaign)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    minHeight: ms(68),
    paddingTop: ms(8),
    paddingHorizontal: ms(16),
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: appTheme.colors.gray400,
    borderTopStartRadius: ms(16),
    borderTopEndRadius: ms(16),
    backgroundColor: appTheme.colors.white,
  },
});

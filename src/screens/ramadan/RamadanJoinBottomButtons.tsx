/*
 * Offers the one step the customer still has to take: joining, or the deposit that completes it.
 * Both flags come from ramadanStore, so the observer redraws the bar as soon as the record
 * changes. The presses hand over to joinRamadan and depositToJoin, and no state is kept here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomBar } from '@/components/screen/BottomBar';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { depositToJoin, joinRamadan } from './ramadanFlow';
import { ramadanStore } from './ramadanStore';

/** The step that is missing to take part. */
export const RamadanJoinBottomButtons = observer(function RamadanJoinBottomButtons() {
  const t = useAppTranslation();
  // Without a record both are undefined, and the defaults below read as neither joined nor
  // deposited.
  const { promo, participant } = ramadanStore.model ?? {};
  const { isJoined = false, isMadeDeposit = false } = participant ?? {};
  // Only isJoined picks the branch below. Joined without a deposit gives the notice and the
  // deposit button; a deposit without joining still gives the join button.
  if ((isJoined && isMadeDeposit) || promo?.status === 'ENDED') return null;
  return (
    <BottomBar>
      {isJoined ? (
        <>
          <View style={styles.notice}>
            <IconView icon="ic_info" size={ms(16)} color={appTheme.colors.primary500} />
            <AppText fontFamily="f12w400">{t('ramadanCompleteJoin')}</AppText>
          </View>
          <PrimaryButton title={t('depositToJoin')} onPress={depositToJoin} />
        </>
      ) : (
        <PrimaryButton
          title={t('joinNow')}
          isLoading={ramadanStore.isJoining}
          onPress={joinRamadan}
        />
      )}
    </BottomBar>
  );
});

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ms(8) },
});

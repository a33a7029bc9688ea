import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { currentUserStore } from '@/core/session/currentUserStore';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { openLink } from '@/utils/urls';
import { CongratulationsPaper } from './CongratulationsPaper';
import type { AnniversaryParticipant } from './contestApi';
import { Cash, isWinningPlace, Medal, TicketItem } from './LeaderboardItems';
import { PlaceItem, PointsItem } from './PointHeader';

interface ContestFinishedHeaderProps {
  info: AnniversaryParticipant;
  /** Where the raffle is shown. */
  raffleLink?: string;
}

function Caption({ text }: { text: string }) {
  return (
    <AppText color="gray600" fontFamily="f14w500">
      {text}
    </AppText>
  );
}

function Winnings({ prize, cashPrize }: NonNullable<AnniversaryParticipant['prizesReceived']>) {
  const t = useAppTranslation();
  return (
    <>
      {prize && (
        <View style={styles.item}>
          <Caption text={t('yourPrize')} />
          <AppText fontFamily="f16w500" textAlign="center">
            {prize.title}
          </AppText>
          <Image aria-hidden contentFit="cover" source={prize.imageLink} style={styles.prize} />
        </View>
      )}
      {cashPrize != null && (
        <View style={styles.item}>
          <Caption text={t('cashPrize')} />
          <Cash amount={cashPrize} />
        </View>
      )}
    </>
  );
}

/** Tells the winners what they have won, and everybody else that there is still a raffle. */
export function ContestFinishedHeader({ info, raffleLink }: ContestFinishedHeaderProps) {
  const t = useAppTranslation();
  const { place = 0, points = 0, lotsTraded = 0, prizesReceived } = info;
  const isWinner = isWinningPlace(place);
  const line = (text: string) => (
    <AppText fontFamily="f16w400" textAlign="center">
      {text}
    </AppText>
  );

  return (
    <View style={styles.block}>
      <CongratulationsPaper />
      <IconView icon={isWinner ? 'prize' : 'finish'} scale={3} />
      <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
        {isWinner
          ? t('congratulationsContest', { name: currentUserStore.firstOrLastName })
          : t('contestIsOver')}
      </AppText>
      {place === 0 && line(t('thankYouContest'))}
      {isWinner && line(t('checkResult'))}
      {place > 0 && !isWinner && (
        <>
          {line(t('checkLeaderboard'))}
          <AppText fontFamily="f20w500" textAlign="center">
            {t('finalTime')}
          </AppText>
          {line(t('watchStream'))}
        </>
      )}
      {place > 0 && (
        <View style={styles.box}>
          {isWinner ? (
            <View style={styles.item}>
              <Caption text={t('place')} />
              <Medal place={place} />
            </View>
          ) : (
            <PlaceItem place={place} />
          )}
          <View style={styles.row}>
            <PointsItem fontFamily="f16w500" points={points} />
            <View style={styles.item}>
              <Caption text={t('lotsTraded')} />
              <AppText fontFamily="f16w500" style={styles.lots}>
                {lotsTraded}
              </AppText>
            </View>
          </View>
          {isWinner && prizesReceived && <Winnings {...prizesReceived} />}
          {!isWinner && (
            <>
              <View style={styles.item}>
                <Caption text={t('yourChancesWin')} />
                <TicketItem points={points} />
              </View>
              <PrimaryButton
                onPress={() => openLink(raffleLink)}
                startIcon="ic_play"
                style={styles.button}
                title={t('watchLiveStream')}
              />
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: ms(12),
    padding: ms(16),
    paddingTop: ms(24),
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.eucalyptus200,
  },
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: ms(20),
    marginTop: ms(4),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  row: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-around' },
  item: { alignItems: 'center', gap: ms(8) },
  lots: { paddingVertical: ms(4) },
  prize: { width: ms(100), height: ms(90), borderRadius: ms(8) },
  button: { alignSelf: 'stretch' },
});

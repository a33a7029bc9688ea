import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { RAMADAN_TERMS } from '@/core/links/appSharedUrls';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import type { RamadanPrizes } from '../ramadanApi';
import { openDeposit } from '../ramadanFlow';
import { ramadanStore } from '../ramadanStore';
import { PrizeCard } from './PrizeCard';

const conditions: [title: TranslationKey, text: TranslationKey][] = [
  ['Make a $5 deposit', 'Trade on any real account from February 16 to March 16'],
  ['news2Title', 'Trade at least 0.1 lot to join the leaderboard'],
  [
    'Daily results and prizes',
    'Win withdrawable cash prizes. You can receive multiple prizes during the promo',
  ],
];

function Details({ prizes, onDeposit }: { prizes: RamadanPrizes; onDeposit: () => void }) {
  const t = useAppTranslation();
  return (
    <SheetScrollView contentContainerStyle={styles.details} showsVerticalScrollIndicator={false}>
      <Heading title="Prizes and conditions" />
      {conditions.map(([title, text]) => (
        <Panel key={title} style={styles.condition}>
          <AppText fontFamily="f16w500">{t(title)}</AppText>
          <AppText>{t(text)}</AppText>
        </Panel>
      ))}
      <Heading title="dailyPrizes" />
      <PrizeCard hasMarks title="allWeek" prizes={prizes.regularDayPrize} />
      <PrizeCard hasMarks isFriday title="superFriday" prizes={prizes.fridayDayPrize} />
      <AppText color="gray600" fontFamily="f12w400">
        {t('ramadan_trader')}
      </AppText>
      <PrimaryButton
        type="secondary"
        title={t('termsAndConditions')}
        onPress={() => openLink(RAMADAN_TERMS)}
      />
      <PrimaryButton title={t('deposit')} onPress={onDeposit} />
    </SheetScrollView>
  );
}

/** All about the campaign while it runs. */
export const RamadanPrizesAndConditions = observer(function RamadanPrizesAndConditions() {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const { promo, participant } = ramadanStore.model ?? {};
  if (promo?.status !== 'ACTIVE' || !promo.prizes || participant?.status === 'DISQUALIFIED') {
    return null;
  }
  return (
    <>
      <LinearGradient colors={['#042629', '#147577']} style={styles.card}>
        <Heading color="white" title="Prizes and conditions" />
        <AppText color="white" textAlign="center">
          {t("Here's everything you need to know about Ramadan Kareem 2026.")}
        </AppText>
        <PrimaryButton
          size="small"
          type="secondary"
          title={t('profileSeeDetails')}
          onPress={() => sheet.current?.present()}
        />
      </LinearGradient>
      <AppAutoHeightBottomSheet ref={sheet}>
        <Details
          prizes={promo.prizes}
          onDeposit={() => {
            sheet.current?.dismiss();
            openDeposit();
          }}
        />
      </AppAutoHeightBottomSheet>
    </>
  );
});

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: ms(12), padding: ms(24), borderRadius: ms(8) },
  details: {
    gap: ms(16),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  condition: { gap: ms(4) },
});

/*
 * Holds the campaign's informing panels: the deposit banner, the way to past winners, the good
 * deeds, last year's figures, the terms and a placeholder for the winners. Apart from the banner,
 * which leaves the decision to its caller, they read the statuses in ramadanStore and return null
 * when they don't apply. Several share one test for the registration phase, so they appear and
 * vanish together when the campaign starts.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import { RAMADAN_IN_2025, RAMADAN_TERMS } from '@/core/links/appSharedUrls';
import { useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import { openDeposit } from '../ramadanFlow';
import { ramadanStore } from '../ramadanStore';
import { organizations } from './organizations';
import { ramadanColors } from './ramadanColors';

/**
 * Takes no arguments, so it can be given to onPress directly without the press event reaching
 * openLink.
 */
const openTerms = () => openLink(RAMADAN_TERMS);

/**
 * Keys and not finished texts: the banner translates them itself, so the same panel can carry
 * different wording.
 */
interface HallOfFrameDepositBannerProps {
  title: TranslationKey;
  description: TranslationKey;
}

export function HallOfFrameDepositBanner({ title, description }: HallOfFrameDepositBannerProps) {
  const t = useAppTranslation();
  // The arrow around openDeposit keeps the press event from being passed to it as an argument.
  return (
    <Panel style={styles.centred}>
      <Heading title={title} />
      <AppText textAlign="center">{t(description)}</AppText>
      <PrimaryButton size="small" title={t('depositNow')} onPress={() => openDeposit()} />
    </Panel>
  );
}

/** Fills the weekend of those who take part. */
export const RamadanWinnersOfPAstDaysBlock = observer(function RamadanWinnersOfPAstDaysBlock() {
  // The hooks stand before the early return, because React needs them called in the same order on
  // every render, also when nothing is shown.
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { model, today } = ramadanStore;
  // Needs a known weekend and an ACTIVE participant. Without a record the status is undefined, so
  // the block stays away.
  if (today?.dayType !== 'WEEKEND' || model?.participant.status !== 'ACTIVE') return null;
  // Navigates at once, unlike LearnMoreButton, which waits for fetchHallOfFrame first.
  return (
    <Panel style={styles.centred}>
      <Heading title="seeWinnersPastDays" />
      <AppText textAlign="center">{t('seeWinnersPastDaysDescription')}</AppText>
      <PrimaryButton
        size="small"
        title={t('see')}
        onPress={() => navigation.navigate('RamadanHallOfFrameScreen')}
      />
    </Panel>
  );
});

/**
 * A function, so that the status is read anew at each call. Called during an observer's render, it
 * also makes that component follow the status; a constant would keep the value from when the
 * module loaded. Without a record it gives false.
 */
const isAnnounced = () => ramadanStore.model?.promo.status === 'REGISTRATION';

/**
 * The organizations' names serve as translation keys and as React keys, so each has to occur once
 * in the list.
 */
export const RamadanDeeds = observer(function RamadanDeeds() {
  const t = useAppTranslation();
  if (!isAnnounced()) return null;
  return (
    <Panel color={ramadanColors.mint}>
      <Heading title="ramadanDeedsTitle" />
      <Panel color={appTheme.colors.white}>
        <Heading isAtStart font="f16w500" title="ramadanDeed1Title" />
        <AppText>{t('ramadanDeed1Message')}</AppText>
        {organizations.map(({ icon, name }) => (
          <View key={name} style={styles.organization}>
            <IconView icon={icon} size={ms(40)} />
            <AppText fontFamily="f14w500" numberOfLines={2} style={appTheme.masterLayout}>
              {t(name)}
            </AppText>
          </View>
        ))}
      </Panel>
    </Panel>
  );
});

/**
 * Figures are translated texts too, not numbers. The first key of each pair is also the React key
 * below, so it must not repeat.
 */
const lastYear: [figure: TranslationKey, caption: TranslationKey][] = [
  ['ramadan_2025_3', 'ramadan_2025_4'],
  ['ramadan_2025_5', 'ramadan_2025_6'],
  ['ramadan_2025_7', 'ramadan_2025_8'],
  ['ramadan_2025_9', 'ramadan_2025_10'],
];

/**
 * Belongs to the registration phase only; once the status moves on from REGISTRATION, the panel is
 * gone.
 */
export const RamadanIn2025View = observer(function RamadanIn2025View() {
  const t = useAppTranslation();
  if (!isAnnounced()) return null;
  return (
    <Panel color={ramadanColors.night} style={styles.lastYear}>
      <Heading isAtStart color="eucalyptus500" title="ramadan_2025_1" />
      <AppText color="white">{t('ramadan_2025_2')}</AppText>
      <PrimaryButton
        size="small"
        type="secondary"
        startIcon="ic_play"
        title={t('watch_video')}
        onPress={() => openLink(RAMADAN_IN_2025)}
      />
      <View style={styles.figures}>
        {lastYear.map(([figure, caption]) => (
          <View key={figure} style={styles.figure}>
            <AppText color="white" fontFamily="f20w500">
              {t(figure)}
            </AppText>
            <AppText color="gray400" fontFamily="f12w400">
              {t(caption)}
            </AppText>
          </View>
        ))}
      </View>
      <AppLocalImage
        icon="ramadan_2025_p"
        width={sizes.screenWidth - ms(64)}
        style={styles.picture}
      />
    </Panel>
  );
});

export const RamadanTermsBlock = observer(function RamadanTermsBlock() {
  const t = useAppTranslation();
  // The empty object lets the destructuring work before the record is there. All tests below then
  // fail and nothing is drawn.
  const { promo, participant } = ramadanStore.model ?? {};
  // The campaign is running and the customer hasn't registered, so the terms still matter for
  // joining.
  const isOutside = promo?.status === 'ACTIVE' && participant?.status === 'UNREGISTERED';
  // One of three reasons is enough. During REGISTRATION everybody sees the terms, during ACTIVE an
  // UNREGISTERED customer does, and a DISQUALIFIED one does in any phase. An ACTIVE participant in
  // an ACTIVE campaign meets none of them and gets null.
  if (!isAnnounced() && !isOutside && participant?.status !== 'DISQUALIFIED') return null;
  return (
    <View style={styles.terms}>
      <Heading title="terms" />
      <AppText>{t('ramadanTerms')}</AppText>
      <PrimaryButton
        size="small"
        type="secondary"
        title={t('termsAndConditions')}
        onPress={openTerms}
      />
    </View>
  );
});

/** Stands in for the winners before the first day. */
export const RamadanPrizesAndConditionsBlock = observer(function RamadanPrizesAndConditionsBlock() {
  // Translated before the early return, as the hook has to run on each render whatever the phase.
  const t = useAppTranslation();
  if (!isAnnounced()) return null;
  return (
    <Panel style={styles.centred}>
      <Heading font="f20w500" title="soonAppearTitle" />
      <AppText textAlign="center">{t('soonAppearMessage')}</AppText>
    </Panel>
  );
});

/**
 * Each figure takes half the row, so the four entries form two rows of two. The spacing between
 * columns is padding inside that half; a column gap would push two halves past the full width and
 * wrap them into one column.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', paddingVertical: ms(24) },
  organization: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  lastYear: { gap: ms(16) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ms(16) },
  figure: { width: '50%', paddingEnd: ms(8) },
  picture: { alignSelf: 'center' },
  terms: { gap: ms(16) },
});

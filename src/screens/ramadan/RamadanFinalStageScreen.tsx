import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import { useArrival } from '@/core/navigation/useArrival';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import type { LocalImageName } from '@/icons/names';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { openLink } from '@/utils/urls';
import { RamadanListItemContestStatus } from './blocks/CampaignCard';
import { organizations } from './blocks/organizations';
import { ramadanColors } from './blocks/ramadanColors';
import { RamadanPage } from './RamadanPage';
import { openDeposit } from './ramadanFlow';
import { ramadanStore } from './ramadanStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    RamadanFinalStageScreen: undefined;
  }
}

interface Report {
  text: TranslationKey;
  /** The first one stands for the video. */
  photos: LocalImageName[];
}

/** In the order of the organizations. */
const reports: Report[] = [
  {
    text: 'ramadan_final_first_com_desc',
    photos: ['c_1', 'c_2', 'c_3', 'c_4', 'c_5', 'c_6', 'c_7', 'c_8'],
  },
  {
    text: 'ramadan_final_second_com_desc',
    photos: ['sa_1', 'sa_2', 'sa_3', 'sa_4', 'sa_5', 'sa_6', 'sa_7'],
  },
  {
    text: 'ramadan_final_third_com_desc',
    photos: ['ta_1', 'ta_2', 'ta_3', 'ta_4', 'ta_5', 'ta_6', 'ta_7', 'ta_8'],
  },
];

const photoHeight = 160;

function Photos({ photos, video }: Omit<Report, 'text'> & { video: string }) {
  return (
    <ScrollView
      horizontal
      // By the arrow keys, too.
      tabIndex={0}
      contentContainerStyle={styles.photos}
      showsHorizontalScrollIndicator={false}
      style={styles.wide}
    >
      {photos.map((photo, index) => (
        <View key={photo} style={styles.photo}>
          <AppLocalImage icon={photo} height={photoHeight} />
          {index === 0 && (
            <View style={styles.video}>
              <PrimaryButton
                size="small"
                startIcon="ic_play"
                title="Watch video"
                onPress={() => openLink(video)}
              />
            </View>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

/** What became of the campaign's money. */
export const RamadanFinalStageScreen = observer(function RamadanFinalStageScreen() {
  const t = useAppTranslation();

  useArrival(ramadanStore.lookAgain);
  useEffect(() => {
    if (!ramadanStore.model) ramadanStore.fetchInitial();
  }, []);

  return (
    <RamadanPage>
      {(model) => (
        <>
          <Panel style={styles.head}>
            <View style={styles.dates}>
              <RamadanListItemContestStatus status="ENDED" />
              <AppText color="gray600">February 19 — March 18</AppText>
            </View>
            <Heading isAtStart font="f28w500" title="ramadanChallengeTitle" />
            <AppText>{t('ramadan_final_desc')}</AppText>
            <AppLocalImage
              icon="ramadan_final_main"
              width={sizes.screenWidth - ms(64)}
              style={styles.picture}
            />
          </Panel>
          <View style={styles.total}>
            <AppText textAlign="center">{t('ramadan_final_total_raised')}</AppText>
            <AppText color="eucalyptus600" fontFamily="f28w500">
              {formatCurrency(model.charity?.collectedAmount ?? '0', 'USD')}
            </AppText>
            <AppText textAlign="center">{t('ramadan_final_total_raised_desc')}</AppText>
          </View>
          {organizations.map(({ icon, name }, index) => {
            const report = reports[index];
            return (
              report && (
                <Panel key={name} color={ramadanColors.mint}>
                  <View style={styles.name}>
                    <IconView icon={icon} size={ms(48)} />
                    <AppText role="heading" fontFamily="f16w500" style={appTheme.masterLayout}>
                      {t(name)}
                    </AppText>
                  </View>
                  <AppText>{t(report.text)}</AppText>
                  <Photos photos={report.photos} video={settings.ramadanVideos[index] ?? ''} />
                </Panel>
              )
            );
          })}
          <Panel>
            <Heading title="ramadan_final_keep_trading" />
            <AppText textAlign="center">{t('ramadan_final_enjoy')}</AppText>
            <PrimaryButton size="small" title={t('depositNow')} onPress={() => openDeposit()} />
          </Panel>
        </>
      )}
    </RamadanPage>
  );
});

const styles = StyleSheet.create({
  head: { paddingBottom: 0 },
  dates: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  picture: { alignSelf: 'center' },
  total: {
    alignItems: 'center',
    gap: ms(12),
    padding: ms(24),
    borderWidth: 1,
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray300,
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  wide: { marginHorizontal: -ms(16) },
  photos: { gap: ms(8), paddingHorizontal: ms(16) },
  photo: { borderRadius: ms(8), overflow: 'hidden' },
  video: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});

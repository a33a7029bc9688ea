import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Heading, Panel } from '@/components/cards/Panel';
import { viewHelpers } from '@/components/system/viewHelpers';
import { emitter } from '@/core/navigation/emitter';
import { useArrival } from '@/core/navigation/useArrival';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { toCurrency } from '@/utils/money';
import { RamanadListItemContest } from './blocks/CampaignCard';
import { HallOfFrameDepositBanner, RamadanPrizesAndConditionsBlock } from './blocks/InfoBlocks';
import { RamadanCharity, RamadanDisqualifiedBlock } from './blocks/NoticeBlocks';
import { organizations } from './blocks/organizations';
import { RamadanPrizesAndConditions } from './blocks/RamadanPrizesAndConditions';
import { ramadanColors } from './blocks/ramadanColors';
import { HallOfFrameWinners, WINNERS } from './HallOfFrameWinners';
import { RamadanPage } from './RamadanPage';
import { ramadanStore } from './ramadanStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    RamadanHallOfFrameScreen: undefined;
  }
}

const scrollID = 'RamadanHallOfFrameScroll';

/** What has been collected by the end. */
const HallOfFrameCharity = observer(function HallOfFrameCharity() {
  const t = useAppTranslation();
  const { promo, charity } = ramadanStore.model ?? {};
  if (!charity || promo?.status !== 'ENDED') return null;
  return (
    <View style={styles.charity}>
      <Heading title="velmoraCharity" />
      <AppText color="gray600" textAlign="center">
        {t('velmoraCharityDescription2')}
      </AppText>
      <AppText color="eucalyptus600" fontFamily="f28w500">
        {toCurrency(charity.collectedAmount, 'usd')}
      </AppText>
      <AppText textAlign="center">{t('velmoraCharityDescription3')}</AppText>
    </View>
  );
});

function HallOfFrameOrganizations() {
  const t = useAppTranslation();
  return (
    <Panel color={ramadanColors.mint} style={styles.organizations}>
      <Heading title="charityOrganizationsTitle" />
      <ScrollView
        horizontal
        // By the arrow keys, too.
        tabIndex={0}
        contentContainerStyle={styles.carousel}
        showsHorizontalScrollIndicator={false}
        style={styles.wide}
      >
        {organizations.map(({ icon, name, description }) => (
          <Panel key={name} color={appTheme.colors.white} style={styles.organization}>
            <IconView icon={icon} size={ms(112)} />
            <AppText fontFamily="f18w500" textAlign="center">
              {t(name)}
            </AppText>
            <AppText fontFamily="f16w400" numberOfLines={10} textAlign="center">
              {t(description)}
            </AppText>
          </Panel>
        ))}
      </ScrollView>
    </Panel>
  );
}

/** The campaign's results, day by day. */
export const RamadanHallOfFrameScreen = observer(function RamadanHallOfFrameScreen() {
  useArrival(ramadanStore.lookAgain);
  useEffect(() => {
    if (!ramadanStore.model) ramadanStore.fetchInitial();
    ramadanStore.fetchHallOfFrame();
    return emitter.on('ramadanScroll', () =>
      viewHelpers.scrollToChild({ scrollNativeID: scrollID, childNativeID: WINNERS }),
    );
  }, []);

  return (
    <RamadanPage scrollID={scrollID}>
      {(model) => {
        const { promo, participant } = model;
        const isOver = promo.status === 'ENDED';
        const isAnnounced = promo.status === 'REGISTRATION';
        return (
          <>
            <RamanadListItemContest
              isHall
              item={model}
              hideJoin={participant.isJoined}
              onJoinPress={() => ramadanStore.join()}
            />
            <HallOfFrameCharity />
            <RamadanDisqualifiedBlock />
            <RamadanCharity hideButton />
            <HallOfFrameOrganizations />
            {participant.status === 'UNREGISTERED' && !isOver && (
              <HallOfFrameDepositBanner
                title="hallOfFrameDepositBannerTitle"
                description="hallOfFrameDepositBannerDescription"
              />
            )}
            {!isAnnounced && <HallOfFrameWinners />}
            {!isOver && !isAnnounced && participant.status !== 'DISQUALIFIED' && (
              <HallOfFrameDepositBanner
                title="hallOfFrameDepositBanner2Title"
                description="hallOfFrameDepositBanner2Description"
              />
            )}
            {isOver && (
              <HallOfFrameDepositBanner
                title="hallOfFrameDepositBanner3Title"
                description="hallOfFrameDepositBanner3Description"
              />
            )}
            <RamadanPrizesAndConditions />
            <RamadanPrizesAndConditionsBlock />
          </>
        );
      }}
    </RamadanPage>
  );
});

const styles = StyleSheet.create({
  charity: {
    alignItems: 'center',
    gap: ms(12),
    padding: ms(24),
    borderWidth: 1,
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray300,
  },
  organizations: { paddingVertical: ms(24) },
  wide: { marginHorizontal: -ms(16) },
  carousel: { gap: ms(12), paddingHorizontal: ms(16) },
  organization: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ms(260),
    height: ms(340),
  },
});

/*
 * Shows one of two faces of the gift shop, chosen by giftStore.isRegistered: an invitation to
 * join, or the member's widget under a header that opens the shop. Both faces are MobX observers
 * that read the shared giftStore, so a change there redraws them without props being passed down.
 * Presses either start joining in that store or navigate to the shop or to the details of the
 * target gift.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { giftStore } from './giftStore';
import { ZuziZiroWidget } from './ZuziZiroWidget';

/**
 * The store's isJoining drives the spinner of the join button, and joinNow is handed over as it
 * is, so it must work without its object. The picture lies at the end edge, which changes sides in
 * a right-to-left layout, and is then mirrored to match.
 */
const GiftJoinWidget = observer(function GiftJoinWidget() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <LinearGradient
      colors={['#D6EEFE', '#FAE4FF']}
      end={{ x: 1, y: 0 }}
      start={{ x: 0, y: 0 }}
      style={styles.join}
    >
      <IconView
        icon="illustration_gift_widget"
        height={ms(170)}
        style={[styles.picture, isRtlLayout() && styles.mirrored]}
      />
      <AppText role="heading" fontFamily="f20w700">
        {t('giftWidgetJoinTitle')}
      </AppText>
      <AppText color="gray700" style={styles.message}>
        {t('giftWidgetJoinMessage')}
      </AppText>
      <View style={styles.buttons}>
        <PrimaryButton
          size="small"
          title={t('joinNow')}
          isLoading={giftStore.isJoining}
          onPress={giftStore.joinNow}
        />
        <PrimaryButton
          size="small"
          type="white"
          title={t('learnMore')}
          onPress={() => navigation.navigate('ZuziziroScreen', { scrollToGifts: true })}
        />
      </View>
    </LinearGradient>
  );
});

/** The gift shop on the home tab. */
export const GiftWidgetView = observer(function GiftWidgetView() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const target = giftStore.giftData?.targetGift;

  // This hook has to stay above the early return below, as React needs the same hooks on each
  // render. The data is therefore asked for before membership is known.
  useArrival(giftStore.fetchWidgetData);

  const openShop = (scrollToGifts: boolean) =>
    navigation.navigate('ZuziziroScreen', { scrollToGifts });

  // When isRegistered turns true after joining, the observer renders again and the member's view
  // takes this place.
  if (!giftStore.isRegistered) return <GiftJoinWidget />;
  return (
    <View style={styles.member}>
      <SectionHeader
        title={t('zuziziro')}
        rightButtonColor="brandDark"
        rightButtonTitle={t('openZuziziro')}
        onPress={() => openShop(false)}
      />
      <ZuziZiroWidget
        onGiftPress={() => openShop(Boolean(target))}
        onClaimPress={() => {
          // Without a target there is no id to open, so the press does nothing.
          if (target) navigation.navigate('GiftDetailsScreen', { giftId: target.giftID });
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  join: {
    minHeight: ms(170),
    marginHorizontal: ms(16),
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
  },
  picture: { position: 'absolute', end: 0, bottom: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
  message: { maxWidth: '60%', marginTop: ms(8) },
  // Long ones stand below each other, beside the picture.
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: ms(8),
    maxWidth: '64%',
    marginTop: 'auto',
    paddingTop: ms(16),
  },
  member: { gap: ms(12), marginHorizontal: ms(16) },
});

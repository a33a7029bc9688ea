/*
 * Shows the member's balance beside the gift being saved for, and below them a bar with the
 * progress towards it. The data comes from giftStore.giftData, which each observer reads for
 * itself, so only the presses are passed in as props. The presence of targetGift decides between
 * the filled and the empty form of both the gift tile and the bar. Where a press leads is left to
 * the parent, which lets the same widget serve several screens.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { FittingText } from '@/components/text/FittingText';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { giftStore } from './giftStore';

/**
 * Until giftData has arrived, '0.00' stands in for the balance, so the tile keeps its layout.
 */
const TotalCrowns = observer(function TotalCrowns() {
  const t = useAppTranslation();
  return (
    <View style={[styles.tile, styles.balance, { backgroundColor: appTheme.colors.primary100 }]}>
      <IconView icon="ic_coin" size={ms(32)} />
      <FittingText fontFamily="f22w700">{giftStore.giftData?.balance ?? '0.00'}</FittingText>
      <AppText color="gray600" fontFamily="f12w500" numberOfLines={1}>
        {t('totalCrowns')}
      </AppText>
    </View>
  );
});

/**
 * Has no press handler of its own; the touchable around it in ZuziZiroWidget reacts for both the
 * empty and the filled tile.
 */
const SelectedGift = observer(function SelectedGift() {
  const t = useAppTranslation();
  const gift = giftStore.giftData?.targetGift;
  const { gray100, gray300, fireOpal500, white } = appTheme.colors;
  if (!gift) {
    return (
      <View style={[styles.tile, styles.noGift, { borderColor: gray300 }]}>
        <IconView icon="ic_gift" size={ms(32)} />
        <AppText fontFamily="f14w500">{t('selectGift')}</AppText>
        <IconView icon="ic_warning" color={fireOpal500} style={styles.warning} />
      </View>
    );
  }
  return (
    <View style={[styles.tile, { backgroundColor: gray100 }]}>
      <Image
        aria-hidden
        contentFit="cover"
        source={gift.imageURL}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.giftName, { backgroundColor: white }]}>
        <AppText fontFamily="f12w500" numberOfLines={1} textAlign="center">
          {gift.title}
        </AppText>
      </View>
    </View>
  );
});

/**
 * The least width of the reading on the bar before scaling, so that the coin and the amount have
 * room even when the filled part is close to zero.
 */
const narrowestLabel = 56;

interface ProgressProps {
  onClaimPress: () => void;
}

const TargetPriceProgressCurrent = observer(function TargetPriceProgressCurrent({
  onClaimPress,
}: ProgressProps) {
  const t = useAppTranslation();
  // Width of the filled part as measured after layout, 0 until then. It is kept in state because
  // the fill is sized in percent, while the reading above it needs a number to compare with its
  // least width.
  const [filled, setFilled] = useState(0);
  // The empty object lets the destructuring succeed while there is no target; both amounts are
  // then undefined.
  const { current, target } = giftStore.giftData?.targetGift?.requiredCrowns ?? {};
  // The amounts are texts. A missing one is parsed as '' and gives NaN, and a target of '0' gives
  // Infinity or NaN, all of which the next line catches.
  const ratio = Number.parseFloat(current ?? '') / Number.parseFloat(target ?? '');
  // Keeps the share between 0 and 1: 15 of 20 gives 0.75, 30 of 20 gives 1.5 and is cut to 1, and
  // a ratio that is not finite counts as 0. Without this, the width in percent below could be
  // invalid or overflow.
  const share = Number.isFinite(ratio) ? Math.min(Math.max(ratio, 0), 1) : 0;
  const { gray300, primary400 } = appTheme.colors;
  // Only a full share of 1 brings up the claim link. The reading lies over the fill and pushes its
  // content to its own end, so the amount sits at the tip of the fill: a fill 150 wide gives a
  // reading at least 150 wide, while one of 20 falls back to the least width. The right end of the
  // scale drops decimals, '20.50' becoming 20, and shows 0 if the target cannot be parsed.
  return (
    <View style={[styles.progress, { borderColor: gray300 }]}>
      {share < 1 ? (
        <AppText fontFamily="f14w500">{t('targetClose')}</AppText>
      ) : (
        <View style={styles.reached}>
          <AppText fontFamily="f14w500">{t('giftProgressCongratulation')} </AppText>
          <AppTouchable hitSlop={ms(8)} onPress={onClaimPress}>
            <AppText color="brandDark" fontFamily="f14w500">
              {t('giftClaim')}
            </AppText>
          </AppTouchable>
        </View>
      )}
      <View
        role="progressbar"
        aria-label={t('progress')}
        aria-valuenow={Math.round(share * 100)}
        style={[styles.track, { backgroundColor: gray300 }]}
      >
        <View
          onLayout={({ nativeEvent }) => setFilled(nativeEvent.layout.width)}
          style={[styles.fill, { width: `${share * 100}%`, backgroundColor: primary400 }]}
        />
        <View style={[styles.reading, { minWidth: Math.max(filled, ms(narrowestLabel)) }]}>
          <IconView icon="ic_coin_mini" size={ms(12)} />
          <AppText fontFamily="f12w500">{current}</AppText>
        </View>
      </View>
      <View style={styles.ends}>
        <AppText color="gray600" fontFamily="f12w400">
          0
        </AppText>
        <AppText color="gray600" fontFamily="f12w400">
          {Math.trunc(Number.parseFloat(target ?? '')) || 0}
        </AppText>
      </View>
    </View>
  );
});

/**
 * Keeps the frame and the scale of the real bar, with fixed ends of 0 and 20, so the widget keeps
 * its form once a target is chosen.
 */
function TargetPriceProgressEmpty() {
  const t = useAppTranslation();
  const { gray200, gray300 } = appTheme.colors;
  return (
    <View style={[styles.progress, { borderColor: gray300 }]}>
      <AppText fontFamily="f14w500">{t('selectPriceToSetTarget')}</AppText>
      <View style={[styles.track, styles.noTarget, { backgroundColor: gray200 }]}>
        <AppText color="gray600" fontFamily="f12w400">
          {t('noTargetYet')}
        </AppText>
      </View>
      <View style={styles.ends}>
        {['0', '20'].map((end) => (
          <AppText key={end} color="gray600" fontFamily="f12w400">
            {end}
          </AppText>
        ))}
      </View>
    </View>
  );
}

/**
 * Takes over onClaimPress from the bar's props, since the widget only hands it on.
 */
interface ZuziZiroWidgetProps extends ProgressProps {
  onGiftPress: () => void;
}

/** The customer's Crowns, the gift that they save for, and how far it is. */
export const ZuziZiroWidget = observer(function ZuziZiroWidget({
  onGiftPress,
  onClaimPress,
}: ZuziZiroWidgetProps) {
  const t = useAppTranslation();
  // Read here as well as in the tile, because this component picks the bar and names the touchable
  // after the gift, or after the request to choose one.
  const target = giftStore.giftData?.targetGift;
  return (
    <View style={styles.widget}>
      <View style={styles.row}>
        <TotalCrowns />
        <AppTouchable
          accessibilityLabel={target?.title ?? t('selectGift')}
          onPress={onGiftPress}
          style={appTheme.masterLayout}
        >
          <SelectedGift />
        </AppTouchable>
      </View>
      {target ? (
        <TargetPriceProgressCurrent onClaimPress={onClaimPress} />
      ) : (
        <TargetPriceProgressEmpty />
      )}
    </View>
  );
});

/**
 * The track clips its content, so even a very narrow fill stays within the rounded ends. The
 * reading starts at the start edge, like the fill, and both follow the direction of the layout.
 */
const styles = StyleSheet.create({
  widget: { alignSelf: 'stretch', gap: ms(12) },
  row: { flexDirection: 'row', gap: ms(12) },
  tile: { height: ms(120), borderRadius: ms(12), overflow: 'hidden' },
  balance: { minWidth: ms(120), padding: ms(12), justifyContent: 'space-between' },
  noGift: { alignItems: 'center', justifyContent: 'center', gap: ms(8), borderWidth: 1 },
  warning: { position: 'absolute', top: ms(8), end: ms(8) },
  giftName: {
    position: 'absolute',
    bottom: ms(8),
    alignSelf: 'center',
    maxWidth: '90%',
    paddingHorizontal: ms(12),
    paddingVertical: ms(4),
    borderRadius: ms(12),
  },
  progress: { gap: ms(8), padding: ms(12), borderWidth: 1, borderRadius: ms(12) },
  reached: { flexDirection: 'row', flexWrap: 'wrap' },
  track: { height: ms(20), borderRadius: ms(10), overflow: 'hidden' },
  noTarget: { alignItems: 'center', justifyContent: 'center' },
  fill: { height: '100%', borderRadius: ms(10) },
  reading: {
    position: 'absolute',
    start: 0,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: ms(4),
    paddingHorizontal: ms(8),
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});

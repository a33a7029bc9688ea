/*
 * Draws a gift as a card: picture, price, badges and title on a pressable face, with a dark
 * overlay of actions on top while the card is pressed. The card holds no state; whether it is
 * pressed comes in as a prop, and each press hands the whole gift back to the caller. One set of
 * handlers can thus serve all cards, and memo can skip the cards whose props stay the same,
 * provided the caller keeps those handlers stable.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes, toRgba } from '@/theme';
import type { Gift, GiftReviewStatus } from './giftsApi';

/**
 * Colours and text by review status. The record is partial: a status without an entry gets no
 * badge.
 */
const reviewBadges: Partial<
  Record<GiftReviewStatus, { text: TranslationKey; badge: string; color: string }>
> = {
  STATUS_IN_REVIEW: { text: 'reviewStatusInReview', badge: '#DFDEDE', color: '#4A4A4A' },
  STATUS_ACCEPTED: { text: 'reviewStatusAccepted', badge: '#DBB454', color: '#332513' },
  STATUS_DECLINED: { text: 'reviewStatusDeclined', badge: '#F15A54', color: '#401716' },
};

const Badge = ({ text, badge, color }: { text: string; badge: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: badge }]}>
    <AppText fontFamily="f12w500" style={{ color }}>
      {text}
    </AppText>
  </View>
);

/**
 * An absent status ends the lookup early, and an unlisted one finds nothing; both render null. In
 * the element, text must follow the spread, because it replaces the translation key from the table
 * with the translated words.
 */
function GiftReviewStatusBadge({ status }: { status?: GiftReviewStatus }) {
  const t = useAppTranslation();
  const look = status && reviewBadges[status];
  return look ? <Badge {...look} text={t(look.text)} /> : null;
}

/**
 * A price of 0 is hidden for a gift without a label, but shown as 0 for one with a label, which
 * the caller passes as isDigital. Number() also makes a price that arrives as the text "0.00"
 * count as zero.
 */
function GiftPriceView({ price, isDigital }: { price: number; isDigital: boolean }) {
  if (Number(price) === 0 && !isDigital) return null;
  return (
    <View style={styles.price}>
      <IconView icon="ic_coin" size={ms(23)} />
      <AppText fontFamily="f16w700">{String(price)}</AppText>
    </View>
  );
}

interface OverlayProps {
  gift: Gift;
  onDetailsPress: () => void;
  onTargetPress: () => void;
}

/**
 * An accepted gift shows only a message, with neither button. Otherwise the details are offered,
 * and the target button as well if the gift allows it.
 */
function Overlay({ gift, onDetailsPress, onTargetPress }: OverlayProps) {
  const t = useAppTranslation();
  // Only an explicit false forbids a gift as target: with canBeTarget undefined and isTarget unset
  // the button appears, while the present target never offers itself again.
  const mayBeTarget = !gift.isTarget && gift.canBeTarget !== false;
  return (
    <View style={styles.overlay}>
      {gift.status === 'STATUS_ACCEPTED' ? (
        <AppText color="white" fontFamily="f16w500" textAlign="center">
          {t('crown_accepted')}
        </AppText>
      ) : (
        <>
          <PrimaryButton type="secondary" title={t('giftDetails')} onPress={onDetailsPress} />
          {mayBeTarget && (
            <PrimaryButton startIcon="ic_star" title={t('giftTarget')} onPress={onTargetPress} />
          )}
        </>
      )}
    </View>
  );
}

/**
 * Without onPress the face has no handler and no expanded state for screen readers. The two button
 * handlers matter only together with isPressed.
 */
interface GistListItemProps {
  item: Gift;
  onPress?: (gift: Gift) => void;
  /** With the handlers of the buttons that a pressed card shows. */
  isPressed?: boolean;
  onDetailsPress?: (gift: Gift) => void;
  onTargetPress?: (gift: Gift) => void;
  shouldShowTitle?: boolean;
  shouldShowPrice?: boolean;
}

/** A gift, as large as the screen is wide. */
export const GistListItem = memo(function GistListItem({
  item,
  onPress,
  isPressed,
  onDetailsPress,
  onTargetPress,
  shouldShowTitle = true,
  shouldShowPrice = true,
}: GistListItemProps) {
  // A missing price becomes 0, so GiftPriceView leaves it out unless the gift has a label.
  const { title, imageURL, price = 0, label, status, isTarget } = item;
  // The overlay is a sibling after the face, not a child, so it is drawn above it. Its box-none
  // lets touches beside the buttons fall through to the face, which is how a second press can
  // close it. If the price is switched off, an empty View takes its place and keeps the badges at
  // the end of the row.
  return (
    <View style={styles.card}>
      <AppTouchable
        accessibilityLabel={title}
        aria-expanded={onPress ? isPressed : undefined}
        onPress={onPress && (() => onPress(item))}
        style={[styles.face, { backgroundColor: appTheme.colors.gray200 }]}
      >
        {imageURL ? (
          <Image aria-hidden contentFit="cover" source={imageURL} style={StyleSheet.absoluteFill} />
        ) : null}
        <View style={styles.top}>
          {shouldShowPrice ? <GiftPriceView price={price} isDigital={Boolean(label)} /> : <View />}
          <View style={styles.badges}>
            <GiftReviewStatusBadge status={status} />
            {label ? <Badge text={label} badge="#E0DAFB" color="#5147A2" /> : null}
            {isTarget && <IconView icon="ic_target" />}
          </View>
        </View>
        {shouldShowTitle && (
          <AppText fontFamily="f22w700" style={styles.title}>
            {title}
          </AppText>
        )}
      </AppTouchable>
      {isPressed && (
        <Overlay
          gift={item}
          onDetailsPress={() => onDetailsPress?.(item)}
          onTargetPress={() => onTargetPress?.(item)}
        />
      )}
    </View>
  );
});

/**
 * The screen less a margin of 16 on both sides. The height below keeps the ratio 370 to 343, so a
 * card 343 wide is 370 high.
 */
const width = sizes.screenWidth - ms(32);

const styles = StyleSheet.create({
  card: { width, height: (width * 370) / 343, alignSelf: 'center', marginBottom: ms(16) },
  face: { flex: 1, borderRadius: ms(16), overflow: 'hidden' },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ms(40),
    margin: ms(16),
  },
  badges: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  badge: { paddingHorizontal: ms(8), paddingVertical: ms(4), borderRadius: ms(6) },
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(6),
    height: ms(40),
    paddingHorizontal: ms(12),
    borderRadius: ms(20),
    backgroundColor: appTheme.colors.white,
  },
  title: { marginTop: 'auto', padding: ms(16) },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'stretch',
    justifyContent: 'center',
    gap: ms(20),
    paddingHorizontal: ms(48),
    borderRadius: ms(16),
    backgroundColor: toRgba('#000000', 0.8),
    pointerEvents: 'box-none',
  },
});

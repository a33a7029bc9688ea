/*
 * Shows where the customer stands in the contest. Without a deposit there is only a note and a
 * button that starts one; with it come place and points, followed by hints on earning more.
 * PlaceItem and PointsItem can also be used by themselves and show 0 for a value left out.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { depositToFirstWallet } from '@/core/accounts/depositToFirstWallet';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type FontName, ms } from '@/theme';
import type { AnniversaryParticipant } from './contestApi';

/**
 * The default stands in for undefined only; a null would be passed on as it is.
 */
export function PlaceItem({ place = 0 }: { place?: number }) {
  const t = useAppTranslation();
  return (
    <View style={styles.item}>
      <AppText color="gray600" fontFamily="f14w500">
        {t('place')}
      </AppText>
      <View style={styles.pill}>
        <AppText fontFamily="f20w500">{place}</AppText>
      </View>
    </View>
  );
}

interface PointsItemProps {
  points?: number | string;
  fontFamily?: FontName;
  iconSize?: number;
}

/**
 * Points may be a number or text and are drawn as received. iconSize is in unscaled units, as ms
 * is applied here, so a caller must not scale it first.
 */
export function PointsItem({ points = 0, fontFamily = 'f20w500', iconSize = 13 }: PointsItemProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.item}>
      <AppText color="gray600" fontFamily="f14w500">
        {t('points')}
      </AppText>
      <View style={styles.points}>
        <IconView icon="point" size={ms(iconSize)} />
        <AppText fontFamily={fontFamily}>{points}</AppText>
      </View>
    </View>
  );
}

/** The customer's place and coins, and what brings more of them. */
export function PointHeader({ info }: { info: AnniversaryParticipant }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // An absent flag counts as no deposit, and place and points are then left out even if they were
  // sent.
  if (!info.isMadeDeposit) {
    return (
      <View style={styles.block}>
        <AppText textAlign="center">{t('youAreNotInRatings')}</AppText>
        <PrimaryButton
          onPress={() => depositToFirstWallet(navigation)}
          startIcon="ic_arrow_down_on_square"
          title={t('depositNow')}
        />
      </View>
    );
  }
  // Number lets the comparison below work for text as well: '0' === 0 is false, while Number('0')
  // === 0 shows the extra hint. At 5 points only the general hint remains.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <PlaceItem place={info.place} />
        <PointsItem points={info.points} />
      </View>
      {Number(info.points) === 0 && (
        <AppText fontFamily="f16w400" textAlign="center">
          {t('itLooksLike')}
        </AppText>
      )}
      <AppText fontFamily="f16w400" textAlign="center">
        {t('eachPoint')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: ms(16),
    padding: ms(24),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.primary100,
  },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  item: { alignItems: 'center', gap: ms(8) },
  pill: {
    minWidth: ms(48),
    alignItems: 'center',
    paddingHorizontal: ms(16),
    paddingVertical: ms(4),
    borderRadius: ms(20),
    backgroundColor: '#E9BD1E',
  },
  points: { flexDirection: 'row', alignItems: 'center', gap: ms(4), paddingVertical: ms(4) },
});

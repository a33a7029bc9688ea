/*
 * Draws the partner contest card, whose press opens the partner area screen at the contest's path.
 * It does not check whether there is a contest: HomeTab mounts it while the banner store has that
 * banner.
 */
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { FittingText } from '@/components/text/FittingText';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { PARTNER_CONTEST_IB_PATH } from '@/utils/urls';

export function PartnerContestHomeWidget() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <AppTouchable
      onPress={() => navigation.navigate('IbAreaScreen', { path: PARTNER_CONTEST_IB_PATH })}
      style={[styles.card, { backgroundColor: appTheme.color('gray700') }]}
    >
      <IconView
        icon="partner_contest_banner"
        height={ms(120)}
        style={[styles.picture, isRtlLayout() && styles.mirrored]}
      />
      <FittingText
        color="white"
        fontFamily="f20w500"
        minimumFontScale={0.75}
        numberOfLines={3}
        style={styles.title}
      >
        {t('partnerContestWidgetTitle')}
      </FittingText>
    </AppTouchable>
  );
}

/**
 * The picture is as tall as the card and lies at its end edge, outside the layout, so the title is
 * centred without regard to it. The 58% limit keeps the text from running across the whole
 * picture, and the hidden overflow cuts off what the shifted one pushes past the edge.
 */
const styles = StyleSheet.create({
  card: {
    height: ms(120),
    justifyContent: 'center',
    marginHorizontal: ms(16),
    padding: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
  },
  picture: { position: 'absolute', bottom: 0, end: 0 },
  // Its digits can't be turned round. The wider margin, which is for the title, leaves the card.
  mirrored: { end: -ms(9) },
  title: { maxWidth: '58%' },
});

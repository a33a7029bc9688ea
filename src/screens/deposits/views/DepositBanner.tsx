import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { bannerStore } from '@/core/banners/bannerStore';
import { IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

/** Invites to a prize draw for depositors. */
export const DepositBanner = observer(function DepositBanner() {
  const t = useAppTranslation();
  const banner = bannerStore.depositContest;
  if (!banner) return null;
  const title = t('onlyInMay');
  return (
    <View style={styles.card}>
      <IconView
        icon="illustration_contest_deposit_banner"
        style={[styles.picture, isRtlLayout() && styles.turned]}
      />
      <AppText fontFamily="f18w500">{title}</AppText>
      <AppText color="textSecondary" fontFamily="f12w400" style={styles.message}>
        {t('depositBanner').replace(/\s*\n/, ' ')}
      </AppText>
      {banner.canBeClosed && (
        <CloseButton
          of={title}
          iconSize={ms(10)}
          hitSlop={ms(10)}
          onPress={() => bannerStore.hideBanner(banner.name)}
          style={styles.close}
        />
      )}
    </View>
  );
});

const cardHeight = ms(120);
const pictureWidth = (cardHeight * 1029) / 252;

const styles = StyleSheet.create({
  card: {
    height: cardHeight,
    justifyContent: 'center',
    gap: ms(4),
    marginHorizontal: ms(16),
    paddingHorizontal: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.primary100,
  },
  // As high as the card; its empty side lies under the text.
  picture: { position: 'absolute', top: 0, end: 0, width: pictureWidth, height: cardHeight },
  turned: { transform: [{ scaleX: -1 }] },
  message: { maxWidth: '46%' },
  close: {
    position: 'absolute',
    top: ms(12),
    end: ms(12),
    width: ms(24),
    height: ms(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.white,
  },
});

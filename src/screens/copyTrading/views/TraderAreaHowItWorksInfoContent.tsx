import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { CloseButton } from '@/components/buttons/CloseButton';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { appState } from '@/core/session/appState';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, appTheme, ms } from '@/theme';
import { openLink } from '@/utils/urls';

interface TraderAreaHowItWorksInfoContentProps {
  /** Where the device remembers that the card was closed. */
  storeKey: 'investorBoardHowItWorks' | 'traderAreaHowItWorks';
  title: TranslationKey;
  description: TranslationKey;
}

/** Explains an area until somebody closes it. */
export function TraderAreaHowItWorksInfoContent({
  storeKey,
  title,
  description,
}: TraderAreaHowItWorksInfoContentProps) {
  const t = useAppTranslation();
  const [isShown, setShown] = useState(() => appState.getBoolean(storeKey, true));
  if (!isShown) return null;

  return (
    <InfoContentView backgroundColor="primary100" style={styles.card}>
      <AppText accessibilityRole="header" fontFamily="f16w500" style={styles.title}>
        {t(title)}
      </AppText>
      <AppMarkdownText
        linkColor="brandDark"
        style={styles.text}
        text={t(description)}
        textAlign="auto"
      />
      <View style={styles.button}>
        {/* The words are a link of their own, so they lie over the button. */}
        <AppTouchable
          accessibilityLabel={t('investor_board_top_how_it_works')}
          onPress={() => openLink(settings.copyTradingVideo)}
          style={StyleSheet.absoluteFill}
        />
        <IconView icon="ic_play_circle" size={ms(24)} style={styles.untouched} />
        <AppMarkdownText
          fontFamily="f16w500"
          linkColor="textPrimary"
          text={t('traderAreaHowItWorksButton')}
        />
      </View>
      <CloseButton
        of={t(title)}
        iconSize={ms(16)}
        onPress={() => {
          setShown(false);
          appState.set(storeKey, false);
        }}
        style={styles.close}
      />
    </InfoContentView>
  );
}

const styles = StyleSheet.create({
  card: { gap: ms(8), borderRadius: ms(12) },
  title: { marginEnd: ms(24) },
  text: { alignSelf: 'stretch' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
    height: ms(44),
    marginTop: ms(8),
    borderRadius: ms(4),
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  untouched: { pointerEvents: 'none' },
  close: {
    position: 'absolute',
    top: ms(8),
    end: ms(8),
    width: ms(32),
    height: ms(32),
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/*
 * Draws up to two shortcut cards, one for a deposit and one for the trade tab, each with its own
 * close button. Whether a card is open is kept in appState and read at every draw, so there is no
 * second copy in component state to keep in step. When both are closed, the section goes, heading
 * included.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { CloseButton } from '@/components/buttons/CloseButton';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { useForceUpdate } from '@/components/system/useForceUpdate';
import { depositToFirstWallet } from '@/core/accounts/depositToFirstWallet';
import { navigateToTab, useAppNavigation } from '@/core/navigation/navigation';
import { type AppStateKey, appState } from '@/core/session/appState';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { homeSection } from './homeSection';

interface ShortcutProps {
  icon: IconName;
  title: string;
  onPress: () => void;
  onClosePress: () => void;
}

/**
 * The close button is a sibling laid over the card and not a child of it, so the two presses have
 * separate targets. It also gets the title, which tells two such buttons apart, as in "Close: Make
 * a deposit".
 */
function Shortcut({ icon, title, onPress, onClosePress }: ShortcutProps) {
  return (
    <View>
      <AppTouchable
        onPress={onPress}
        style={[styles.card, { backgroundColor: appTheme.color('backgroundCard') }]}
      >
        <IconView icon={icon} />
        <AppText fontFamily="f14w500" numberOfLines={2}>
          {title}
        </AppText>
      </AppTouchable>
      <CloseButton
        of={title}
        iconSize={ms(10)}
        hitSlop={24}
        onPress={onClosePress}
        style={styles.close}
      />
    </View>
  );
}

/** Shortcuts that stay until the customer closes them. */
export function HomeTabTradeSection() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // The component observes nothing, so a write to appState does not redraw it; this does.
  const update = useForceUpdate();
  // The default is true, so a shortcut that was never closed is shown.
  const isOpen = (key: AppStateKey) => appState.getBoolean(key, true);
  // Takes the key first and returns the press handler. The flag must be written before the update,
  // because the redraw reads it again.
  const close = (key: AppStateKey) => () => {
    appState.setBoolean(key, false);
    update();
  };
  // Without this check the heading would stay above an empty row.
  if (!isOpen('makeDeposit') && !isOpen('openTradingPlatform')) return null;

  return (
    <View style={[homeSection, styles.section]}>
      <SectionHeader title={t('trade')} />
      <View style={styles.row}>
        {isOpen('makeDeposit') && (
          <Shortcut
            icon="ic_make_deposit"
            title={t('makeDeposit')}
            onPress={() => depositToFirstWallet(navigation)}
            onClosePress={close('makeDeposit')}
          />
        )}
        {isOpen('openTradingPlatform') && (
          <Shortcut
            icon="ic_open_trading_platform"
            title={t('openTradingPlatform')}
            onPress={() => navigateToTab(navigation, 'TradeTab')}
            onClosePress={close('openTradingPlatform')}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The cards have a fixed width and a minimum height, so a longer title can make a card taller but
 * not wider.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: ms(16) },
  row: { flexDirection: 'row', gap: ms(12), marginTop: ms(12) },
  card: {
    width: ms(124),
    minHeight: ms(112),
    justifyContent: 'space-between',
    gap: ms(12),
    padding: ms(12),
    borderRadius: ms(12),
  },
  close: { position: 'absolute', top: ms(10), end: ms(10) },
});

/*
 * Picks the message and the buttons from the account's platform and shows them in the shared help
 * sheet. MetaTrader 4 has a branch of its own with a single link; everything else goes on to the
 * MetaTrader 5 choice, where an unknown platform gets disabled buttons.
 */
import type { PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { showHelp } from '@/components/sheets/showHelp';
import type { AccountPlatform } from '@/core/accounts/types';
import { openMeta4Link, openMeta5Link } from '@/core/trading/metaTrader';
import { isolateUnlessRtl, runByLayout } from '@/localization/direction';
import { type TranslationKey, translate } from '@/localization/i18n';

interface TradingPlatform {
  /** Of the account, where there may be several. */
  name?: string;
  login?: string;
  platform?: AccountPlatform;
  server: string;
  /** Only MetaTrader 5 can be traded within the app. */
  onTradeInAppPress?: () => void;
}

/** Leads from an account to the place where it is traded. */
export function openTradingPlatformBottomSheet({
  name,
  login,
  platform,
  server,
  onTradeInAppPress,
}: TradingPlatform) {
  // A name goes on a line above the text; without one, the filter leaves the text alone. The name
  // is isolated and the whole is set by the layout, so its letters do not decide the direction.
  const message = (key: TranslationKey) =>
    runByLayout([isolateUnlessRtl(name), translate(key)].filter(Boolean).join('\n'));
  if (platform === 'PAAP_MT4') {
    showHelp({
      title: translate('mt4SheetWarningTitle'),
      message: message('mt4SheetWarningDescription'),
      buttons: [
        {
          title: translate('goToMt4'),
          endIcon: 'arrow_top_right_on_square',
          onPress: () => openMeta4Link(server, login),
        },
      ],
    });
    return;
  }
  // True for a missing platform too, not only for an invalid one.
  const disabled = platform !== 'PAAP_MT5';
  const buttons: PrimaryButtonProps[] = [
    {
      title: translate('goToMt5'),
      type: 'secondary',
      endIcon: 'arrow_top_right_on_square',
      disabled,
      onPress: () => openMeta5Link(server, login),
    },
  ];
  // MetaTrader 5 with a handler gives two live buttons, without one just the link. An unknown
  // platform gives both, disabled.
  if (onTradeInAppPress || disabled) {
    buttons.push({ title: translate('stayInApp'), disabled, onPress: onTradeInAppPress });
  }
  showHelp({
    title: translate('choosePlatform'),
    message: message('choosePlatformDescription'),
    buttons,
  });
}

import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import type { TradingAccount } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { AccountCardSection } from './AccountCardSection';
import { MtPasswordField } from './MtPasswordField';
import { showTradingHint } from './showTradingHint';

interface RealAccountDetailsMetaTraderSettingsProps {
  store: {
    fullAccountModel?: Pick<TradingAccount, 'login' | 'password' | 'platform' | 'mtServerInfo'>;
    updateMtPassword: (password: string) => Promise<boolean>;
  };
  /** Over the style of the card. */
  style?: StyleProp<ViewStyle>;
}

/** All that MetaTrader asks for, each ready to copy. */
export const RealAccountDetailsMetaTraderSettings = observer(
  function RealAccountDetailsMetaTraderSettings({
    store,
    style,
  }: RealAccountDetailsMetaTraderSettingsProps) {
    const t = useAppTranslation();
    const { login, mtServerInfo } = store.fullAccountModel ?? {};
    const copies = (text?: string) => (text ? () => copyToClipboard(text) : undefined);
    return (
      <AccountCardSection title={t('accountDetailsMetaTraderSettings')} style={style}>
        <HorizontalTitleValueView
          title={t('MTLogin')}
          value={login}
          onInfoPress={() => showTradingHint('login')}
          onCopyPress={copies(login)}
        />
        <MtPasswordField model={store.fullAccountModel} updateMtPassword={store.updateMtPassword} />
        {mtServerInfo && (
          <>
            <HorizontalTitleValueView
              title={t('server')}
              value={mtServerInfo.name}
              onCopyPress={copies(mtServerInfo.name)}
            />
            <HorizontalTitleValueView
              title={t('serverIp')}
              value={mtServerInfo.address}
              onCopyPress={copies(mtServerInfo.address)}
            />
          </>
        )}
      </AccountCardSection>
    );
  },
);

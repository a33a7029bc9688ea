/*
 * Puts the MetaTrader rows of one account into a titled card. It reads the account from the store
 * inside an observer, so the rows follow when an observable store replaces it.
 */
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TradingAccount } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { AccountCardSection } from './AccountCardSection';
import { MetaTraderRows } from './MetaTraderRows';

interface RealAccountDetailsMetaTraderSettingsProps {
  store: {
    /**
     * May be missing; the rows cope with that and still draw the login and the password.
     */
    fullAccountModel?: Pick<TradingAccount, 'login' | 'password' | 'platform' | 'mtServerInfo'>;
    /**
     * Handed on as a bare function, so it must not depend on being called through the store.
     */
    updateMtPassword: (password: string) => Promise<boolean>;
  };
  /** Over the style of the card. */
  style?: StyleProp<ViewStyle>;
}

/** What an account needs in MetaTrader. */
export const RealAccountDetailsMetaTraderSettings = observer(
  function RealAccountDetailsMetaTraderSettings({
    store,
    style,
  }: RealAccountDetailsMetaTraderSettingsProps) {
    const t = useAppTranslation();
    return (
      <AccountCardSection title={t('accountDetailsMetaTraderSettings')} style={style}>
        <MetaTraderRows
          account={store.fullAccountModel}
          updateMtPassword={store.updateMtPassword}
        />
      </AccountCardSection>
    );
  },
);

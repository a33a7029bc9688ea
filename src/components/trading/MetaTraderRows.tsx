/*
 * Turns an account into rows for its login, password, server name and server address. The login
 * and server rows take their copy action from one helper, while the password row looks after its
 * own copying and changing. Without server details those two rows are left out; the login and
 * password rows are drawn even without an account.
 */
import { observer } from 'mobx-react-lite';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import type { TradingAccount } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { MtPasswordField } from './MtPasswordField';
import { showTradingHint } from './showTradingHint';

interface MetaTraderRowsProps {
  account?: Pick<TradingAccount, 'login' | 'password' | 'platform' | 'mtServerInfo'>;
  updateMtPassword: (password: string) => Promise<boolean>;
}

/**
 * Gives a handler only for text that is not empty. For undefined or '' the row gets undefined
 * instead, so an empty value is never copied.
 */
const copies = (text?: string) => (text ? () => copyToClipboard(text) : undefined);

/** All that MetaTrader asks for, each ready to copy. */
export const MetaTraderRows = observer(function MetaTraderRows({
  account,
  updateMtPassword,
}: MetaTraderRowsProps) {
  const t = useAppTranslation();
  const { login, mtServerInfo } = account ?? {};
  return (
    <>
      <HorizontalTitleValueView
        title={t('MTLogin')}
        value={login}
        onInfoPress={() => showTradingHint('login')}
        onCopyPress={copies(login)}
      />
      <MtPasswordField model={account} updateMtPassword={updateMtPassword} />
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
    </>
  );
});

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import { MtPasswordField } from '@/components/trading/MtPasswordField';
import { showTradingHint } from '@/components/trading/showTradingHint';
import {
  META_TRADER_SERVER_DEMO,
  metaTraderServer,
  openMeta5Link,
} from '@/core/trading/metaTrader';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { bonus150Store } from '../Bonus150Store';

/** Opens MetaTrader 5 on the bonus account, as far as there is one. */
export function openMetaTrader() {
  const { accountDetails: account } = bonus150Store;
  openMeta5Link(account ? metaTraderServer(account) : META_TRADER_SERVER_DEMO, account?.login);
}

/** Login and password of the bonus account, once it is there. */
export const AccountRows = observer(function AccountRows() {
  const t = useAppTranslation();
  const { accountDetails: account, updateMtPassword } = bonus150Store;
  if (!account) return null;
  return (
    <>
      <View style={styles.box}>
        <HorizontalTitleValueView
          title={t('MTLogin')}
          value={account.login}
          onCopyPress={() => copyToClipboard(account.login)}
          onInfoPress={() => showTradingHint('login')}
        />
      </View>
      <View style={styles.box}>
        <MtPasswordField model={account} updateMtPassword={updateMtPassword} />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  box: {
    height: ms(54),
    justifyContent: 'center',
    paddingHorizontal: ms(12),
    borderRadius: ms(8),
    backgroundColor: appTheme.color('gray300'),
  },
});

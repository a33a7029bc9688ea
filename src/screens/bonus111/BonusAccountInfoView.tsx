import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import { MtPasswordField } from '@/components/trading/MtPasswordField';
import { showTradingHint } from '@/components/trading/showTradingHint';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';
import type { BonusWidgetStore } from './BonusWidgetStore';

function CopiedRow({ title, value }: { title: string; value: string }) {
  const copy = () => copyToClipboard(value, 'successCopied');
  return (
    <HorizontalTitleValueView
      title={title}
      value={value}
      onCopyPress={copy}
      onPress={copy}
      pressable
    />
  );
}

/** What the customer signs in to MetaTrader with. */
export const BonusAccountInfoView = observer(function BonusAccountInfoView({
  store,
}: {
  store: BonusWidgetStore;
}) {
  const t = useAppTranslation();
  const { account } = store;
  if (!account) return null;
  const { login, mtServerInfo } = account;
  return (
    <View style={styles.rows}>
      <HorizontalTitleValueView
        title={t('login')}
        value={login}
        onCopyPress={() => copyToClipboard(login)}
        onInfoPress={() => showTradingHint('bonusLogin')}
      />
      <MtPasswordField
        model={account}
        secret
        title={t('profilePassword')}
        updateMtPassword={store.updateMtPassword}
      />
      {mtServerInfo && (
        <>
          <CopiedRow title={t('server')} value={mtServerInfo.name} />
          <CopiedRow title={t('serverIp')} value={mtServerInfo.address} />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ rows: { gap: ms(12) } });

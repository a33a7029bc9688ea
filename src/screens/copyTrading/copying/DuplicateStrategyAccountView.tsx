import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { InfoContentView } from '@/components/rows/InfoContentView';
import { InformationView } from '@/components/rows/InformationView';
import { AppRadioButton } from '@/components/selection/AppRadioButton';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { ltrIsolate } from '@/localization/direction';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { leverageTitle } from '@/utils/money';
import { toTitleCase } from '@/utils/toTitleCase';
import type { StrategyAccount } from '../types';
import { Fact } from '../views/Fact';
import type { CopyingAccountStore } from './CopyingAccountStore';

interface DuplicateStrategyAccountViewProps {
  store: CopyingAccountStore;
  account: StrategyAccount;
}

/** A new account with the settings of the strategy's own. */
export const DuplicateStrategyAccountView = observer(function DuplicateStrategyAccountView({
  store: { copyingType, isDuplicateDisabled, selectCopyingType },
  account: { tariffName, platform, leverage, isSwapFree },
}: DuplicateStrategyAccountViewProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.choice}>
      <AppRadioButton
        disabled={isDuplicateDisabled}
        isSelected={copyingType === 'duplicate'}
        onPress={() => selectCopyingType('duplicate')}
        title="duplicateStrategyAccount"
      />
      <InfoContentView style={[styles.card, isDuplicateDisabled && styles.disabled]}>
        <View style={styles.row}>
          <Fact title="accountType" value={toTitleCase(tariffName)} />
          <Fact title="platform" value={translateText(platform)} />
          <Fact title="leverage" value={ltrIsolate(leverageTitle(leverage))} />
        </View>
        <Fact title="swapFree2" value={t(isSwapFree ? 'on' : 'off')} />
      </InfoContentView>
      {isDuplicateDisabled && (
        <InformationView
          icon="ic_triangel_warning"
          text={t('duplicateAccountLimitReached')}
          type="warning"
        />
      )}
      {copyingType === 'duplicate' && (
        <InformationView
          element={
            <AppMarkdownText
              linkColor="brandDark"
              style={styles.notice}
              text={t('duplicateStrategyDescription')}
              textAlign="auto"
            />
          }
          icon="ic_info"
          type="info"
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  choice: { gap: ms(12) },
  card: { gap: ms(12), borderRadius: ms(12) },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', gap: ms(12) },
  notice: { flex: 1 },
});

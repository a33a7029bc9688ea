import { StyleSheet } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

/** In place of the rows that a search or a filter leaves out. */
export function NothingFound() {
  const t = useAppTranslation();
  return (
    <AppText role="status" color="textSecondary" textAlign="center" style={styles.text}>
      {t('emptySearchTransactionsList')}
    </AppText>
  );
}

const styles = StyleSheet.create({ text: { marginVertical: ms(32) } });

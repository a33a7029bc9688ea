import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

interface ArchiveAccountSectionProps {
  store: RealAccountDetailsStore;
  onArchived: () => void;
}

export const ArchiveAccountSection = observer(function ArchiveAccountSection({
  store,
  onArchived,
}: ArchiveAccountSectionProps) {
  const t = useAppTranslation();
  const { isArchiveLimitReached, archiveLimitAmount } = store;
  return (
    <View style={styles.section}>
      {isArchiveLimitReached && (
        <AppText color="textAttention" textAlign="center">
          {t('accountArchiveLimitReached', { maxAmount: archiveLimitAmount })}
        </AppText>
      )}
      <PrimaryButton
        disabled={isArchiveLimitReached}
        isLoading={store.isArchiving}
        onPress={() => store.requestArchive(onArchived)}
        title={t('accountArchiveButton')}
        type={isArchiveLimitReached ? 'text' : 'secondary'}
      />
    </View>
  );
});

const styles = StyleSheet.create({ section: { gap: ms(8), marginTop: ms(24) } });

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { CloseButton } from '@/components/buttons/CloseButton';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { emitter } from '@/core/navigation/emitter';
import type { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { PrefillDataSet } from '@/core/payments/types';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

interface SavedDataViewProps {
  form: PaymentFormModel;
}

/** The data of earlier payments: a card pressed fills the form. */
export const SavedDataView = observer(function SavedDataView({ form }: SavedDataViewProps) {
  const { prefillData, selected } = form.saved;

  const askToDelete = (set: PrefillDataSet) =>
    emitter.emit('showBottomSheetAlertData', {
      title: translate('delete_prefilled_data_title'),
      buttons: [
        { title: translate('no'), type: 'secondary' },
        { title: translate('yes'), onPress: () => form.deletePrefillData(set) },
      ],
    });

  return (
    <View accessibilityRole="radiogroup" style={styles.cards}>
      {prefillData.map((set, index) => (
        <ErrorBoundary key={set.instanceID}>
          <SavedDataCard
            set={set}
            isLastUsed={index === 0}
            isSelected={set === selected}
            onPress={() => form.prefillFormWithValues(set)}
            onDelete={() => askToDelete(set)}
          />
        </ErrorBoundary>
      ))}
    </View>
  );
});

interface SavedDataCardProps {
  set: PrefillDataSet;
  isLastUsed: boolean;
  isSelected: boolean;
  onPress: () => void;
  onDelete: () => void;
}

function SavedDataCard({ set, isLastUsed, isSelected, onPress, onDelete }: SavedDataCardProps) {
  const t = useAppTranslation();
  const lines = set.prefillValues.flatMap(({ value }) => (value ? [value] : []));
  return (
    <View>
      <AppTouchable
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={onPress}
        style={[styles.card, isSelected && styles.selected]}
      >
        {isLastUsed && (
          <AppText color="textSecondary" fontFamily="f12w500" style={styles.besideDelete}>
            {t('lastUsed')}
          </AppText>
        )}
        {lines.map((line, index) => (
          <AppText
            key={index}
            color={index === 0 ? 'textPrimary' : 'textSecondary'}
            fontFamily={index === 0 ? 'f16w500' : 'f14w400'}
            numberOfLines={1}
            style={!isLastUsed && index === 0 && styles.besideDelete}
          >
            {line}
          </AppText>
        ))}
      </AppTouchable>
      <CloseButton
        isDeleting
        of={lines[0]}
        hitSlop={ms(12)}
        onPress={onDelete}
        style={styles.delete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: ms(12) },
  card: {
    gap: ms(4),
    padding: ms(16),
    borderWidth: ms(1),
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray400,
  },
  selected: {
    borderColor: appTheme.colors.primary500,
    backgroundColor: appTheme.colors.primary100,
  },
  besideDelete: { marginEnd: ms(32) },
  delete: { position: 'absolute', top: ms(16), end: ms(16) },
});

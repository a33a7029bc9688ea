import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { RecoveryCodesList } from '@/components/recoveryCodes/RecoveryCodesList';
import { RecoveryCodesWarning } from '@/components/recoveryCodes/RecoveryCodesWarning';
import { saveRecoveryCodes } from '@/core/auth/recoveryCodesFile';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, commonStyles, ms } from '@/theme';

interface TwoFactorStepTwoProps {
  recoveryCodes: string[];
  onConfirmPress: () => void;
}

/** Shows the backup codes, this once. */
export function TwoFactorStepTwo({ recoveryCodes, onConfirmPress }: TwoFactorStepTwoProps) {
  const t = useAppTranslation();
  const [isSaved, setSaved] = useState(false);
  return (
    <>
      <AppText role="heading" fontFamily="f20w500">
        {t('backupCodesTitle')}
      </AppText>
      <AppText color="gray600">{t('backupCodesDescription')}</AppText>
      <RecoveryCodesList recoveryCodes={recoveryCodes} />
      <PrimaryButton
        type="secondary"
        size="small"
        startIcon="ic_arrow_down_tray"
        onPress={() => saveRecoveryCodes(recoveryCodes)}
        title={t('txtButton')}
        style={styles.save}
      />
      <RecoveryCodesWarning />
      <AppTouchable
        accessibilityRole="checkbox"
        aria-checked={isSaved}
        onPress={() => setSaved(!isSaved)}
        style={styles.tick}
      >
        <IconView icon={isSaved ? 'ic_checkbox_checked' : 'ic_checkbox_unchecked'} size={ms(24)} />
        <AppText style={commonStyles.flexOne}>{t('codesCheckbox')}</AppText>
      </AppTouchable>
      <PrimaryButton disabled={!isSaved} onPress={onConfirmPress} title={t('finishButton')} />
    </>
  );
}

const styles = StyleSheet.create({
  save: { alignSelf: 'center', paddingHorizontal: ms(16) },
  tick: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(40) },
});

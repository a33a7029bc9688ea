import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, commonStyles, ms } from '@/theme';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { saveRecoveryCodes } from '../recoveryCodesFile';
import { RecoveryCodesWarning } from './RecoveryCodesWarning';

interface TwoFactorStepTwoProps {
  recoveryCodes: string[];
  onConfirmPress: () => void;
}

/** Shows the backup codes, this once. */
export function TwoFactorStepTwo({ recoveryCodes, onConfirmPress }: TwoFactorStepTwoProps) {
  const translate = useAppTranslation();
  const [isSaved, setSaved] = useState(false);
  return (
    <>
      <AppText role="heading" fontFamily="f20w500">
        {translate('backupCodesTitle')}
      </AppText>
      <AppText color="gray600">{translate('backupCodesDescription')}</AppText>
      <View role="list" style={styles.codes}>
        {recoveryCodes.map((code, index) => (
          <View key={code} role="listitem" style={styles.code}>
            <AppText color="gray600" textAlign={textAlignEnd()} style={styles.position}>
              {index + 1}.
            </AppText>
            <AppText fontFamily="f16w500" style={styles.digits}>
              {code}
            </AppText>
            <AppTouchable
              accessibilityLabel={`${translate('ai_copy_text')} ${index + 1}`}
              hitSlop={ms(8)}
              onPress={() => copyToClipboard(code, 'codeCopied')}
            >
              <IconView icon="ic_copy" size={ms(24)} color={appTheme.colors.brandDark} />
            </AppTouchable>
          </View>
        ))}
      </View>
      <PrimaryButton
        type="secondary"
        size="small"
        startIcon="ic_arrow_down_tray"
        onPress={() => saveRecoveryCodes(recoveryCodes)}
        title={translate('txtButton')}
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
        <AppText style={commonStyles.flexOne}>{translate('codesCheckbox')}</AppText>
      </AppTouchable>
      <PrimaryButton
        disabled={!isSaved}
        onPress={onConfirmPress}
        title={translate('finishButton')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  codes: { alignSelf: 'center', gap: ms(12) },
  code: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  position: { minWidth: ms(24) },
  digits: { fontVariant: ['tabular-nums'] },
  save: { alignSelf: 'center', paddingHorizontal: ms(16) },
  tick: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(40) },
});

import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';

const requirements: TranslationKey[] = [
  'profileMandatoryRequirementsOne',
  'profileMandatoryRequirementsTwo',
  'profileMandatoryRequirementsThree',
];

const examples: { picture: IconName; title: TranslationKey }[] = [
  { picture: 'illustration_clean', title: 'profileClear' },
  { picture: 'illustration_blurry', title: 'profileBlurry' },
  { picture: 'illustration_light_leak', title: 'profileLightLeak' },
  { picture: 'illustration_cropped', title: 'profileCropped' },
];

/** What a document must be like, with examples in a sheet. */
export function ProfileDocumentRequirementsView() {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);

  const open = () => {
    Keyboard.dismiss();
    sheet.current?.present();
  };

  return (
    <View style={styles.list}>
      <AppTouchable hitSlop={ms(8)} onPress={open} style={styles.heading}>
        <AppText fontFamily="f16w500" style={styles.title}>
          {t('profileMandatoryRequirementsForDocuments')}
        </AppText>
        <IconView icon="ic_question_mark_circle" size={ms(24)} color={appTheme.colors.gray600} />
      </AppTouchable>
      {requirements.map((key) => (
        <View key={key} style={styles.line}>
          <AppText color="gray600">•</AppText>
          <AppText color="gray600" style={styles.title}>
            {t(key)}
          </AppText>
        </View>
      ))}
      <AppAutoHeightBottomSheet ref={sheet} title={t('profileDocumentsRequirementSheetTitle')}>
        <SheetScrollView contentContainerStyle={styles.sheet}>
          <View style={styles.examples}>
            {examples.map(({ picture, title }) => (
              <View key={picture} style={styles.example}>
                <IconView icon={picture} scale={3} />
                <AppText textAlign="center">{t(title)}</AppText>
              </View>
            ))}
          </View>
          <PrimaryButton onPress={() => sheet.current?.dismiss()} title={t('profileGotIt')} />
        </SheetScrollView>
      </AppAutoHeightBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: ms(8) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  title: { flexShrink: 1 },
  line: { flexDirection: 'row', gap: ms(8) },
  sheet: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16), gap: ms(24) },
  examples: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ms(16) },
  example: { width: '50%', alignItems: 'center', gap: ms(8) },
});

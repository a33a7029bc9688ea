import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppPager } from '@/components/pager/AppPager';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { FittingPicture } from '@/icons/FittingPicture';
import type { IconName } from '@/icons/ICON_META';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes, toRgba } from '@/theme';

export interface OnboardingPage {
  title: TranslationKey;
  subtitle: TranslationKey;
  illustration: IconName;
}

interface OnboardingPagesProps {
  pages: OnboardingPage[];
  /** Of the last page's button. */
  finishTitle: TranslationKey;
  isFinishing?: boolean;
  /** At the end, or before it by "Skip". */
  onFinish: () => void;
}

/** Pages that explain something new, one after the other. */
export function OnboardingPages({
  pages,
  finishTitle,
  isFinishing,
  onFinish,
}: OnboardingPagesProps) {
  const t = useAppTranslation();
  const [index, setIndex] = useState(0);
  const isLast = index === pages.length - 1;

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppStatusBar barStyle="dark-content" backgroundColor={appTheme.colors.backgroundPrimary} />
      <AppPager index={index} onIndexChange={setIndex}>
        {pages.map((page) => (
          <OnboardingView key={page.title} {...page} />
        ))}
      </AppPager>
      <OnboardingProgress count={pages.length} index={index} />
      <View style={styles.buttons}>
        <PrimaryButton
          isLoading={isFinishing}
          title={t(isLast ? finishTitle : 'next')}
          onPress={isLast ? onFinish : () => setIndex(index + 1)}
        />
        {!isLast && <PrimaryButton type="text" title={t('skip')} onPress={onFinish} />}
      </View>
    </View>
  );
}

function OnboardingView({ title, subtitle, illustration }: OnboardingPage) {
  const t = useAppTranslation();
  return (
    <View style={styles.page}>
      <AppText role="heading" fontFamily="f28w500">
        {t(title)}
      </AppText>
      <AppText fontFamily="f14w400" color="gray600" style={styles.subtitle}>
        {t(subtitle)}
      </AppText>
      <FittingPicture icon={illustration} />
    </View>
  );
}

function OnboardingProgress({ count, index }: { count: number; index: number }) {
  const t = useAppTranslation();
  const { primary600, gray500 } = appTheme.colors;
  return (
    <View
      style={styles.progress}
      role="progressbar"
      aria-label={t('progress')}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={index + 1}
    >
      {Array.from({ length: count }, (_, segment) => (
        <View
          key={segment}
          style={[
            styles.segment,
            { backgroundColor: segment <= index ? primary600 : toRgba(gray500, 0.5) },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: ms(16), paddingTop: sizes.safeAreaTop + ms(40) },
  subtitle: { marginTop: ms(12) },
  progress: {
    position: 'absolute',
    top: sizes.safeAreaTop,
    left: ms(16),
    right: ms(16),
    height: ms(4),
    flexDirection: 'row',
  },
  segment: { flex: 1, height: ms(4), borderRadius: ms(2), marginEnd: ms(4) },
  buttons: {
    // The last page has one button less, but its main one stays under the finger.
    minHeight: ms(6) + 2 * sizes.primaryButtonHeight + sizes.safeAreaBottom,
    paddingTop: ms(6),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom,
  },
});

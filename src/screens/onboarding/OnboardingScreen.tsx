import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppPager } from '@/components/pager/AppPager';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { FittingPicture } from '@/icons/FittingPicture';
import type { IconName } from '@/icons/ICON_META';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes, toRgba } from '@/theme';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    Onboarding: undefined;
  }
}

interface Page {
  title: TranslationKey;
  subtitle: TranslationKey;
  illustration: IconName;
}

const pages: Page[] = [
  { title: 'onboarding1Title', subtitle: 'onboarding1Subtitle', illustration: 'velmora' },
  { title: 'onboarding2Title', subtitle: 'onboarding2Subtitle', illustration: 'trading' },
  { title: 'onboarding3Title', subtitle: 'onboarding3Subtitle', illustration: 'safety' },
  { title: 'onboarding4Title', subtitle: 'onboarding4Subtitle', illustration: 'transaction' },
];

/** Four pages that a new install shows once, before the welcome screen. */
export function OnboardingScreen() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  const [wasShown] = useState(() => appState.getBoolean('didOnboardingShow'));
  const [index, setIndex] = useState(0);
  const isLast = index === pages.length - 1;

  useEffect(() => {
    if (wasShown) navigation.replace('ChooseAuthTypeScreen');
  }, [wasShown, navigation]);

  function finish() {
    appState.set('didOnboardingShow', true);
    navigation.replace('ChooseAuthTypeScreen');
  }

  if (wasShown) return null;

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
          title={translate(isLast ? 'start' : 'next')}
          onPress={isLast ? finish : () => setIndex(index + 1)}
        />
        {!isLast && <PrimaryButton type="text" title={translate('skip')} onPress={finish} />}
      </View>
    </View>
  );
}

function OnboardingView({ title, subtitle, illustration }: Page) {
  const translate = useAppTranslation();
  return (
    <View style={styles.page}>
      <AppText role="heading" fontFamily="f28w500">
        {translate(title)}
      </AppText>
      <AppText fontFamily="f14w400" color="gray600" style={styles.subtitle}>
        {translate(subtitle)}
      </AppText>
      <FittingPicture icon={illustration} />
    </View>
  );
}

function OnboardingProgress({ count, index }: { count: number; index: number }) {
  const translate = useAppTranslation();
  const { primary600, gray500 } = appTheme.colors;
  return (
    <View
      style={styles.progress}
      role="progressbar"
      aria-label={translate('progress')}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={index + 1}
    >
      {Array.from({ length: count }, (_, segment) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: segments have nothing but their place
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

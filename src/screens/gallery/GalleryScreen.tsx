import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { appState } from '@/core/session/appState';
import { IconView } from '@/icons/IconView';
import { appDirection } from '@/localization/direction';
import { restartApp } from '@/platform/restart';
import { AppText, appTheme, commonStyles, ms, SafeAreaSpacer, sizes } from '@/theme';
import { sections } from './sections';

const pages = new Map<string, ComponentType>(
  sections.map(({ title, load }) => [title, lazy(async () => ({ default: await load() }))]),
);

const openedTitle = () => decodeURIComponent(location.hash.slice(1));

function useOpenedTitle() {
  const [title, setTitle] = useState(openedTitle);
  useEffect(() => {
    const follow = () => setTitle(openedTitle());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  }, []);
  return title;
}

const open = (title: string) => {
  location.hash = encodeURIComponent(title);
};

/** Directions belong to languages, and a new one takes a restart, here as everywhere. */
function turnRound() {
  appState.setLanguage(appDirection() === 'rtl' ? 'en' : 'ar');
  restartApp();
}

function Header({ title }: { title: string }) {
  return (
    <View style={styles.header}>
      {title !== '' && (
        <Pressable accessibilityRole="button" accessibilityLabel="Back" onPress={() => open('')}>
          <IconView icon="ic_back" size={ms(24)} />
        </Pressable>
      )}
      <AppText accessibilityRole="header" fontFamily="f18w500" style={commonStyles.flexOne}>
        {title || 'Gallery'}
      </AppText>
      <Pressable accessibilityRole="button" onPress={turnRound} style={styles.turn}>
        <AppText fontFamily="f14w500">
          {appDirection() === 'rtl' ? 'Left to right' : 'Right to left'}
        </AppText>
      </Pressable>
    </View>
  );
}

export function GalleryScreen() {
  const title = useOpenedTitle();
  const Page = pages.get(title);
  return (
    <View style={appTheme.mainMasterLayout}>
      <SafeAreaSpacer type="top" />
      <Header title={Page ? title : ''} />
      {Page ? (
        <Suspense fallback={<ActivityIndicator style={commonStyles.mt32} />}>
          <Page />
        </Suspense>
      ) : (
        <ScrollView>
          {sections.map((section) => (
            <Pressable
              key={section.title}
              accessibilityRole="link"
              onPress={() => open(section.title)}
              style={styles.row}
            >
              <AppText fontFamily="f16w500" style={commonStyles.flexOne}>
                {section.title}
              </AppText>
              <IconView icon="ic_arrow_right" size={ms(20)} color={appTheme.colors.gray500} />
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    height: sizes.headerHeight,
    paddingHorizontal: ms(16),
  },
  turn: {
    paddingHorizontal: ms(12),
    paddingVertical: ms(8),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.primary100,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: ms(16),
    paddingVertical: ms(16),
    borderBottomWidth: 1,
    borderBottomColor: appTheme.colors.gray300,
  },
});

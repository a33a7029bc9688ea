/*
 * Picks what stands under the header from the state of ramadanStore: the record's content, a
 * failure with a retry, or loading. The caller's function receives the record and draws the
 * scrolling part, while the footer stands after the ScrollView and shows only together with it.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import type { RamadanInfo } from './ramadanApi';
import { ramadanStore } from './ramadanStore';

interface RamadanPageProps {
  title?: TranslationKey;
  /**
   * Becomes the nativeID of the ScrollView, so that the scrolling area can be found from outside.
   */
  scrollID?: string;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  /**
   * Called only with a record, so callers needn't check for one. It runs within this component's
   * render, so what it reads from the store is tracked by this observer.
   */
  children: (model: RamadanInfo) => ReactNode;
}

/** The frame of the campaign's screens, with its record on its way, failed or there. */
export const RamadanPage = observer(function RamadanPage({
  title = 'contest',
  scrollID,
  footer,
  children,
}: RamadanPageProps) {
  const t = useAppTranslation();
  const { model, hasFailed, fetchInitial } = ramadanStore;
  // The record is asked for before the failure: when a refresh fails while a record is held, the
  // content stays and FailedView doesn't replace it.
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t(title)} />
      {model ? (
        <>
          <ScrollView
            contentContainerStyle={styles.page}
            nativeID={scrollID}
            showsVerticalScrollIndicator={false}
          >
            {children(model)}
          </ScrollView>
          {footer}
        </>
      ) : hasFailed ? (
        <FailedView onRetry={fetchInitial} />
      ) : (
        <LoadingView />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: {
    gap: ms(32),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(24),
  },
});

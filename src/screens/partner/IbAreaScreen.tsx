import { CommonActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { actualWebViewEndpoint } from '@/core/api/endpoints';
import { showErrorToast } from '@/core/api/showFormErrors';
import { type DownloadRequest, downloadFileToDevice } from '@/core/files/fileDownload';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { currentLanguage, useAppTranslation } from '@/localization/i18n';
import { errorReporting } from '@/platform/errorReporting';
import { log } from '@/platform/log';
import { toastPresenter } from '@/platform/toast';
import { WebView } from '@/platform/WebView';
import type { WebViewHandle } from '@/platform/WebView.types';
import { appTheme, toRgba } from '@/theme';
import { normalizeIbAreaPath } from '@/utils/urls';
import { answerIbArea, openExternal, parseIbAreaMessage } from './ibAreaMessages';
import { openIbAreaPage } from './openIbAreaPage';

/** The partner area of the web cabinet, which lives on the app's session. */
export function IbAreaScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<{ path: string }>();
  const view = useRef<WebViewHandle>(null);
  const [isDownloading, setDownloading] = useState(false);
  const cabinet = actualWebViewEndpoint();
  const [url] = useState(
    () =>
      `${cabinet}${normalizeIbAreaPath(params?.path)}?lng=${encodeURIComponent(currentLanguage())}`,
  );

  async function download(file: DownloadRequest) {
    setDownloading(true);
    try {
      await downloadFileToDevice(file);
      toastPresenter({ props: { title: t('ibAreaFileDownloaded') } });
    } catch (error) {
      errorReporting.captureException(error);
      showErrorToast();
    }
    setDownloading(false);
  }

  async function receive(text: string, sender: string) {
    // The customer may have followed a link: tokens are for the broker's own pages.
    if (sender !== cabinet && !sender.startsWith(`${cabinet}/`)) {
      log('[IbAreaScreen] message of another site ignored');
      return;
    }
    const message = parseIbAreaMessage(text);
    if (!message) return;
    try {
      await answerIbArea(message, {
        reply: (answer) => view.current?.post(JSON.stringify(answer), cabinet),
        download,
        openPage: (page) => openIbAreaPage(navigation, page),
        leave: () =>
          navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'AppTabs' }] })),
      });
    } catch (error) {
      log('[IbAreaScreen] message not answered', message.type);
      errorReporting.captureException(error);
    }
  }

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('homeTab')} />
      <WebView
        ref={view}
        url={url}
        onMessage={receive}
        onOpenWindow={openExternal}
        loading={
          <View style={styles.loading}>
            <ActivityIndicator color={appTheme.colors.primary500} size="large" />
          </View>
        }
        title={t('birthday_for_partners_title')}
        style={appTheme.masterLayout}
      />
      {isDownloading && (
        <View style={styles.cover}>
          <ActivityIndicator color="white" size="large" />
        </View>
      )}
    </View>
  );
}

const centred: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
};

const styles = StyleSheet.create({
  loading: centred,
  cover: {
    ...centred,
    backgroundColor: toRgba('#000000', 0.45),
  },
});

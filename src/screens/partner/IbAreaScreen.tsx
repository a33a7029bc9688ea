import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { WebPageScreen } from '@/components/screen/WebPageScreen';
import { actualWebViewEndpoint } from '@/core/api/endpoints';
import { showErrorToast } from '@/core/api/refuse';
import { type DownloadRequest, downloadFileToDevice } from '@/core/files/fileDownload';
import { resetTo, useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { currentLanguage, useAppTranslation } from '@/localization/i18n';
import { errorReporting } from '@/platform/errorReporting';
import { log } from '@/platform/log';
import { toastPresenter } from '@/platform/toast';
import type { WebViewHandle } from '@/platform/WebView.types';
import { toRgba } from '@/theme';
import { normalizeIbAreaPath } from '@/utils/urls';
import { answerIbArea, openExternal, parseIbAreaMessage } from './ibAreaMessages';
import { openIbAreaPage } from './openIbAreaPage';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    IbAreaScreen: { path?: string } | undefined;
  }
}

/** The partner area of the web cabinet, which lives on the app's session. */
export function IbAreaScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'IbAreaScreen'>();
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
      const outcome = await downloadFileToDevice(file);
      if (outcome === 'saved') toastPresenter({ props: { title: t('ibAreaFileDownloaded') } });
    } catch (error) {
      errorReporting.captureException(error);
      showErrorToast();
    }
    setDownloading(false);
  }

  async function receive(text: string) {
    const message = parseIbAreaMessage(text);
    if (!message) return;
    try {
      await answerIbArea(message, {
        reply: (answer) => view.current?.post(JSON.stringify(answer), cabinet),
        download,
        openPage: (page) => openIbAreaPage(navigation, page),
        leave: () => resetTo(navigation, 'AppTabs'),
      });
    } catch (error) {
      log('[IbAreaScreen] message not answered', message.type);
      errorReporting.captureException(error);
    }
  }

  return (
    <WebPageScreen
      ref={view}
      url={url}
      title={t('homeTab')}
      pageTitle={t('birthday_for_partners_title')}
      messages={{ from: cabinet, receive }}
      onOpenWindow={openExternal}
    >
      {isDownloading && (
        <View style={styles.cover}>
          <Spinner color="white" size="large" />
        </View>
      )}
    </WebPageScreen>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: toRgba('#000000', 0.45),
  },
});

import type { ReactNode, Ref } from 'react';
import { Platform, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { LoadingView } from '@/components/loading/LoadingView';
import { useOutside } from '@/core/loading/useOutside';
import { log } from '@/platform/log';
import { WebView } from '@/platform/WebView';
import type { WebPage, WebViewHandle, WebViewProps } from '@/platform/WebView.types';
import { appTheme, sizes } from '@/theme';

type WebPageScreenProps = WebPage &
  Pick<WebViewProps, 'headers' | 'onAddress' | 'onOpenWindow' | 'onAppLink'> & {
    ref?: Ref<WebViewHandle>;
    title: string;
    titleAlign?: 'left' | 'center';
    /** At the end of the header. */
    right?: () => ReactNode;
    /** Name of the page for screen readers, where the title says something else. */
    pageTitle?: string;
    /** Whose messages count, as "https://host", and what is done with them. */
    messages?: { from: string; receive: (text: string) => void };
    /** The screen stands above the bottom tab bar. */
    isInTab?: boolean;
    /** Over the page. */
    children?: ReactNode;
  };

/** A page of the web below the header of the app. */
export function WebPageScreen({
  title,
  titleAlign,
  right,
  pageTitle = title,
  messages,
  isInTab,
  children,
  ...page
}: WebPageScreenProps) {
  useOutside();

  // The customer may have followed a link: only the page that was meant is heard.
  function receive(text: string, sender: string) {
    if (!messages) return;
    if (sender === messages.from || sender.startsWith(`${messages.from}/`)) messages.receive(text);
    else log('[WebPageScreen] message of another site ignored');
  }

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={title} titleAlign={titleAlign} right={right} />
      <WebView
        {...page}
        loading={<LoadingView />}
        onMessage={receive}
        style={appTheme.masterLayout}
        title={pageTitle}
      />
      {/* A browser keeps its bars and its keyboard off the page by itself. */}
      {Platform.OS !== 'web' && (
        <KeyboardSpacer
          defaultBottomSpacing={isInTab ? 0 : sizes.safeAreaBottom}
          isBottomTabBarPresent={isInTab}
        />
      )}
      {children}
    </View>
  );
}

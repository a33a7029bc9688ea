import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { links } from './links';
import { appLinkOf, isOutwardLink } from './outwardLink';
import type { WebViewProps } from './WebView.types';

/** A page of the web inside a screen. */
export function WebView({
  ref,
  url,
  html,
  headers,
  onAddress,
  onMessage,
  onOpenWindow,
  onAppLink,
  loading,
  title,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const [run, setRun] = useState(0);

  useImperativeHandle(
    ref,
    () => ({
      post(text, origin) {
        view.current?.injectJavaScript(
          `if (location.origin === ${JSON.stringify(origin)}) {
            window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }));
          }
          true;`,
        );
      },
    }),
    [],
  );

  return (
    <NativeWebView
      // Android may end the page while the customer is in another app: its view stays blank for good.
      key={run}
      ref={view}
      accessibilityLabel={title}
      javaScriptCanOpenWindowsAutomatically
      javaScriptEnabled
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={(state) => onAddress?.(state.url)}
      onOpenWindow={
        onOpenWindow &&
        (({ nativeEvent: { targetUrl } }) => {
          if (isOutwardLink(targetUrl)) onOpenWindow(targetUrl);
        })
      }
      onRenderProcessGone={() => setRun((previous) => previous + 1)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (/^(https?|about):/i.test(url)) return true;
        const appLink = appLinkOf(url);
        if (isOutwardLink(url)) links.open(url).catch(() => {});
        else if (appLink) onAppLink?.(appLink);
        return false;
      }}
      // Every address is put to the function above; the kit would hand the others to the system.
      originWhitelist={['*']}
      renderLoading={loading && (() => <View style={styles.overPage}>{loading}</View>)}
      // Without them a new window's page opens in this view.
      setSupportMultipleWindows={onOpenWindow !== undefined}
      sharedCookiesEnabled
      source={url === undefined ? { html, baseUrl: headers?.Origin } : { uri: url, headers }}
      startInLoadingState={loading !== undefined}
      style={style}
    />
  );
}

// The kit draws it beside the page, which would leave that only a part of the height.
const styles = StyleSheet.create({
  overPage: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

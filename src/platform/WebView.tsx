import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { links } from './links';
import { appLinkOf, isOutwardLink } from './outwardLink';
import type { WebViewProps } from './WebView.types';

const originOf = (address = '') => /^https?:\/\/[^/?#]+/i.exec(address)?.[0];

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
  const address = useRef<string>(undefined);
  const [resumed, setResumed] = useState<{ run: number; url?: string }>({ run: 0 });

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

  const first = url === undefined ? { html, baseUrl: headers?.Origin } : { uri: url, headers };
  // Where the customer was, and not at the beginning of a payment. Other sites get no headers.
  const again = (uri: string) => (originOf(uri) === originOf(url) ? { uri, headers } : { uri });

  return (
    <NativeWebView
      // Android may end the page while the customer is in another app: its view stays blank for good.
      key={resumed.run}
      ref={view}
      accessibilityLabel={title}
      javaScriptCanOpenWindowsAutomatically
      javaScriptEnabled
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={(state) => {
        const origin = originOf(state.url);
        // A page that was handed over as text bears the address of its sender.
        if (origin && (url || origin !== originOf(headers?.Origin))) address.current = state.url;
        onAddress?.(state.url);
      }}
      onOpenWindow={
        onOpenWindow &&
        (({ nativeEvent: { targetUrl } }) => {
          if (isOutwardLink(targetUrl)) onOpenWindow(targetUrl);
        })
      }
      onRenderProcessGone={() => setResumed(({ run }) => ({ run: run + 1, url: address.current }))}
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
      source={resumed.url === undefined ? first : again(resumed.url)}
      startInLoadingState={loading !== undefined}
      style={style}
    />
  );
}

// The kit draws it beside the page, which would leave that only a part of the height.
const styles = StyleSheet.create({
  overPage: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

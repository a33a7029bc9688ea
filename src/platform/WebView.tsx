import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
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
  loading,
  title,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);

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
      ref={view}
      accessibilityLabel={title}
      javaScriptCanOpenWindowsAutomatically
      javaScriptEnabled
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={(state) => onAddress?.(state.url)}
      onOpenWindow={({ nativeEvent }) => onOpenWindow?.(nativeEvent.targetUrl)}
      renderLoading={loading && (() => loading)}
      sharedCookiesEnabled
      source={url === undefined ? { html, baseUrl: headers?.Origin } : { uri: url, headers }}
      startInLoadingState={loading !== undefined}
      style={style}
    />
  );
}

import { useEffect, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { richMedia } from '@/platform/richMedia';
import { type RichMediaFrameProps, withPageObjects } from './pageObjects';

const post = '((text) => ReactNativeWebView.postMessage(text))';

/** A page without an origin, files or storage. */
export function RichMediaFrame({ html, onTell }: RichMediaFrameProps) {
  const view = useRef<WebView>(null);

  useEffect(() => {
    richMedia.connect((...answer) =>
      view.current?.injectJavaScript(`answerRequest(...${JSON.stringify(answer)}); true;`),
    );
    return () => richMedia.connect(undefined);
  }, []);

  return (
    <WebView
      ref={view}
      source={{ html: withPageObjects(html, post) }}
      onMessage={({ nativeEvent }) => onTell(nativeEvent.data)}
      // Every address is put to the function below; the kit would hand the others to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (/^(about|data):/.test(url)) return true;
        onTell(JSON.stringify({ kind: 'link', value: url }));
        return false;
      }}
      setSupportMultipleWindows={false}
      domStorageEnabled={false}
      allowFileAccess={false}
      incognito
    />
  );
}

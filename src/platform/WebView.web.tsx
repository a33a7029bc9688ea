import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './WebView.types';

// All that a page may do in a phone's web view; it can't lead the app itself away.
const allowed = [
  'allow-downloads',
  'allow-forms',
  'allow-modals',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-scripts',
].join(' ');

/** A frame may have an opener, but is no window. */
const isWindowOf = (page: Window, sender: Window) =>
  sender.parent === sender && sender.opener === page;

/** A page of the web inside a screen. */
export function WebView({
  ref,
  url,
  html,
  onAddress,
  onMessage,
  loading,
  title,
  style,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setLoading] = useState(true);

  useImperativeHandle(
    ref,
    () => ({ post: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin) }),
    [],
  );

  const receive = useEffectEvent(({ data, origin, source }: MessageEvent) => {
    const shown = frame.current?.contentWindow;
    const sender = source as Window | null;
    if (!shown || !sender) return;
    if (sender === shown && typeof data === 'string') onMessage?.(data, origin);
    if (typeof data?.address !== 'string') return;
    // The page has ended at our own address, or a window has that it opened. Whatever else is within
    // the page, such as an advertisement, has no say, and neither have the windows that it opens.
    if (sender === shown) onAddress?.(data.address);
    else if (origin === location.origin && isWindowOf(shown, sender)) {
      sender.close();
      onAddress?.(data.address);
    }
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  function finish() {
    setLoading(false);
    try {
      const href = frame.current?.contentWindow?.location.href;
      if (href && !href.startsWith('about:')) onAddress?.(href);
    } catch {
      // A page of somebody else keeps its address to itself.
    }
  }

  return (
    <View style={style}>
      {isLoading && loading}
      <iframe
        ref={frame}
        onLoad={finish}
        // A text has no site of its own: it would run as a part of the app.
        sandbox={html === undefined ? `${allowed} allow-same-origin` : allowed}
        src={url}
        srcDoc={html}
        style={filling}
        title={title}
      />
    </View>
  );
}

const filling = { ...StyleSheet.absoluteFill, width: '100%', height: '100%', border: 0 } as object;

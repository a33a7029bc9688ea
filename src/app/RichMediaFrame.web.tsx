/*
 * Shows a pushed page in a sandboxed iframe and carries messages both ways: what the page posts
 * goes to onTell, and the answers of richMedia go back into the frame.
 */
import { useEffect, useRef } from 'react';
import { richMedia } from '@/platform/richMedia';
import { type RichMediaFrameProps, withPageObjects } from './pageObjects';

const post = "((text) => parent.postMessage(text, '*'))";

/** A page in an origin of its own: it reaches neither the app's storage nor its page. */
export function RichMediaFrame({ html, onTell }: RichMediaFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const page = () => frame.current?.contentWindow;
    const hear = ({ source, data }: MessageEvent) => {
      // The sender is known by its window. Without the first check, a message with a null source
      // would equal the null window of a detached frame.
      if (source && source === page()) onTell(data);
    };
    addEventListener('message', hear);
    richMedia.connect((requestId, response) => page()?.postMessage({ requestId, response }, '*'));
    return () => {
      removeEventListener('message', hear);
      richMedia.connect(undefined);
    };
  }, [onTell]);

  return (
    <iframe
      ref={frame}
      title="Velmora"
      sandbox="allow-scripts"
      referrerPolicy="no-referrer"
      srcDoc={withPageObjects(html, post)}
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  );
}

import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Hands the page a "message" event with the text, unless it shows another origin by now. */
  post: (text: string, origin: string) => void;
}

/** A page at an address, or one that came as its text. */
export type WebPage = { url: string; html?: undefined } | { html: string; url?: undefined };

export type WebViewProps = WebPage & {
  ref?: Ref<WebViewHandle>;
  /** Sent with the page's first load. A browser sends none of ours with a frame. */
  headers?: Record<string, string>;
  /** Each address to which the page has moved, maybe more than once. A browser tells only our own. */
  onAddress?: (url: string) => void;
  /** A text that the page posted, with the address of that page. */
  onMessage?: (text: string, url: string) => void;
  /**
   * The page wants a new window, which takes the page's place when nobody listens. A browser opens
   * it by itself.
   */
  onOpenWindow?: (url: string) => void;
  /**
   * The page asks for another app by this address, in vain when nobody listens. A browser deals with
   * it by itself.
   */
  onAppLink?: (url: string) => void;
  /** Shown until the page has loaded. */
  loading?: ReactElement;
  /** Name for screen readers. */
  title?: string;
  style?: StyleProp<ViewStyle>;
};

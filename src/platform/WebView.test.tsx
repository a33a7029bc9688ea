import { useEffect } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { expect, test, vi } from 'vitest';
import { render } from '@/testing/render';
import { links } from './links';
// A phone's, which the browser's stands in for elsewhere.
import { WebView } from './WebView.tsx';

const view = vi.hoisted(() => ({ props: {} as WebViewProps, starts: 0 }));
vi.mock('react-native-webview', () => ({
  WebView(props: WebViewProps) {
    view.props = props;
    useEffect(() => {
      view.starts += 1;
    }, []);
    return null;
  },
}));

test('a new window takes the place of a page that nobody opens windows for', async () => {
  view.props = {};
  render(<WebView url="https://velmora.test/" />);
  await vi.waitFor(() => expect(view.props.setSupportMultipleWindows).toBe(false));
  expect(view.props.onOpenWindow).toBeUndefined();
});

test('a page that the system has ended goes on where it was', async () => {
  view.starts = 0;
  render(<WebView url="https://velmora.test/" />);
  await vi.waitFor(() => expect(view.starts).toBe(1));
  view.props.onNavigationStateChange?.({ url: 'https://bank.test/approve?id=1' } as never);
  view.props.onRenderProcessGone?.({} as never);
  await vi.waitFor(() => expect(view.starts).toBe(2));
  expect(view.props.source).toEqual({ uri: 'https://bank.test/approve?id=1' });
});

test.each([
  ['https://velmora.test/terms', 'in place'],
  ['about:srcdoc', 'in place'],
  ['mailto:care@velmora.test', 'by the system'],
  ['TEL:+6221500', 'by the system'],
  ['metatrader5://account?login=1', 'by another app', 'metatrader5://account?login=1'],
  ['intent://pay?id=1#Intent;package=x;scheme=bank;S.a=b;end', 'by another app', 'bank://pay?id=1'],
  ['intent:#Intent;component=com.bank/.Pay;end', 'not at all'],
  ['intent:///data#Intent;scheme=file;end', 'not at all'],
  ['content://com.larkstone.files/1', 'not at all'],
  ['file:///data/data/com.larkstone/files', 'not at all'],
  ['javascript:alert(1)', 'not at all'],
])('a page opens %s %s', async (url, way, appLink = '') => {
  view.props = {};
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  const onOpenWindow = vi.fn();
  const onAppLink = vi.fn();
  render(<WebView url="https://velmora.test/" onAppLink={onAppLink} onOpenWindow={onOpenWindow} />);
  await vi.waitFor(() => expect(view.props.onOpenWindow).toBeDefined());

  const { originWhitelist, onShouldStartLoadWithRequest } = view.props;
  // Whatever this list lacks, the kit hands to the system by itself.
  expect(originWhitelist).toEqual(['*']);
  expect(onShouldStartLoadWithRequest?.({ url } as never)).toBe(way === 'in place');
  expect(open.mock.calls).toEqual(way === 'by the system' ? [[url]] : []);
  expect(onAppLink.mock.calls).toEqual(way === 'by another app' ? [[appLink]] : []);

  view.props.onOpenWindow?.({ nativeEvent: { targetUrl: url } } as never);
  expect(onOpenWindow).toHaveBeenCalledTimes(
    way === 'by the system' || url.startsWith('https') ? 1 : 0,
  );
});

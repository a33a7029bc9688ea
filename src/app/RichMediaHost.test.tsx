/*
 * Runs RichMediaHost in a real browser with pages written as HTML strings. Each test pushes pages
 * through richMedia.show and then looks at the iframes in the document or at the actions that come
 * out of the emitter. The path under test is thus the whole one: page script, frame,
 * RichMediaPage, richMedia and the push bridge.
 */
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { emitter } from '@/core/navigation/emitter';
import { subscribeOnRichMedia } from '@/core/push/richMediaBridge';
import { appState } from '@/core/session/appState';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { richMedia } from '@/platform/richMedia';
import { render } from '@/testing/render';
import { RichMediaHost } from './RichMediaHost';

type Action = { action: string; payload: Record<string, unknown> };

let actions: Action[];

// The queue in richMedia outlives a test, so it is emptied before the host renders; a page left
// waiting would show up in the next test. Both subscriptions return their own undoing, which
// onTestFinished runs.
beforeEach(() => {
  actions = [];
  richMedia.pending = [];
  onTestFinished(subscribeOnRichMedia());
  onTestFinished(emitter.on('pushwooshRichMediaAction', (action) => actions.push(action)));
  render(<RichMediaHost />);
});

// The lock makes Maya's page wait, and the logout must drop it, so unlocking afterwards finds
// nothing to show. The second page proves that the queue still works.
test('a page goes with the customer to whom it was pushed', async () => {
  AppModuleManager.lockRichMedia();
  richMedia.show('<p>Offer for Maya</p>');
  appState.logout();
  AppModuleManager.showPendingRichMedia();
  expect(richMedia.shown).toBeUndefined();
  richMedia.show('<p>Welcome</p>');
  expect(richMedia.shown?.html).toBe('<p>Welcome</p>');
});

const frames = () => document.querySelectorAll('iframe').length;

/**
 * The payload is pasted in as source text, not as a string, so '{ reached, answers }' picks up
 * variables of the page's script.
 */
const action = (name: string, payload = '{}') =>
  `Velmora.postMessage(JSON.stringify({ version: 1, type: 'action', action: '${name}', payload: ${payload} }));`;

/**
 * The two meta tags differ in quotes and in the order of their attributes, so readMeta has to cope
 * with both forms.
 */
const sheet = (body: string) => `<!doctype html>
  <meta content='bottom_sheet' name='vl_presentation'>
  <meta name="vl_dismiss_action" content="put_off">
  <div data-vl-sheet-content>${body}</div>`;

describe('a pushed page', () => {
  test('reaches neither storage nor page of the app, and asks only what it may', async () => {
    localStorage.setItem('secret', '1');
    // An attempt counts as reached unless it throws, hence the empty list below. The name toString
    // is one that plain objects inherit, so a bare lookup among the methods would find it; it must
    // be refused like an unknown one.
    richMedia.show(`<script>
      const reach = {
        storage: () => localStorage.length,
        cookies: () => document.cookie,
        page: () => parent.document.title,
        appStorage: () => parent.localStorage.length,
        window: () => open('about:blank').document,
        navigation: () => { top.location = 'about:blank'; },
      };
      const reached = Object.keys(reach).filter((name) => {
        try { reach[name](); return true; } catch { return false; }
      });
      const ask = (method) => new Promise((resolve) => Velmora.request(
        JSON.stringify({ version: 1, type: 'request', requestId: method, method }),
        (text) => resolve(JSON.parse(text)),
      ));
      Promise.all(['notifications.getPermissionStatus', 'toString'].map(ask)).then((answers) => {
        ${action('report', '{ reached, answers }')}
      });
    </script>`);
    await vi.waitFor(() => expect(actions).toHaveLength(1));
    expect(actions[0]?.payload).toEqual({
      reached: [],
      answers: [
        expect.objectContaining({ ok: true, requestId: 'notifications.getPermissionStatus' }),
        expect.objectContaining({ ok: false, requestId: 'toString' }),
      ],
    });
  });

  test('alone is heard, no other window', async () => {
    richMedia.show(`<p>Hello</p>`);
    await vi.waitFor(() => expect(frames()).toBe(1));
    const value = JSON.stringify({ version: 1, type: 'action', action: 'forged' });
    // Well formed, but posted by the test's own window and not by the frame.
    postMessage(JSON.stringify({ kind: 'message', value }));
    await new Promise((done) => setTimeout(done, 50));
    expect(actions).toEqual([]);
  });

  // The first page names put_off for its dismissal, yet only first and second arrive: a page that
  // closes itself is not dismissed by the customer.
  test('closes itself, and the next one shows', async () => {
    richMedia.show(sheet(`First<script>${action('first')} pushwoosh.closeInApp();</script>`));
    richMedia.show(`<script>${action('second')}</script><a href="pushwoosh://close">Close</a>`);
    await vi.waitFor(() => expect(actions.map((item) => item.action)).toEqual(['first', 'second']));
    await page.frameLocator(page.getByTitle('Velmora')).getByText('Close').click();
    await vi.waitFor(() => expect(frames()).toBe(0));
  });

  test('waits while the app is locked', async () => {
    richMedia.setLocked(true);
    richMedia.show(sheet('Hello'));
    await new Promise((done) => setTimeout(done, 50));
    expect(frames()).toBe(0);
    richMedia.setLocked(false);
    await vi.waitFor(() => expect(frames()).toBe(1));
  });
});

test('a sheet is as high as its page, and closing it counts as the answer it names', async () => {
  richMedia.show(sheet('<div style="height: 321px">Hello</div>'));
  // Undefined until the iframe exists, then 1, then the 321 that the page tells.
  const height = () => document.querySelector('iframe')?.getBoundingClientRect().height;
  await vi.waitFor(() => expect(height()).toBe(321));
  await page.getByRole('button', { name: 'Close' }).click({ position: { x: 20, y: 20 } });
  await vi.waitFor(() => expect(frames()).toBe(0));
  expect(actions.map((item) => item.action)).toEqual(['put_off']);
});

// This page names no dismiss action, so closing it sends nothing.
test('a page over the whole screen can always be closed', async () => {
  richMedia.show('<h1>Sale</h1>');
  await page.getByRole('button', { name: 'Close' }).click();
  await vi.waitFor(() => expect(frames()).toBe(0));
  expect(actions).toEqual([]);
});

import { randomUUID } from 'expo-crypto';
import { openStore } from './keyValueStore';
import { log } from './log';

const store = openStore('attribution');

interface Options {
  appToken: string;
  environment: string;
  /** A session was counted: `adid` names this installation. */
  onSession(session: { adid: string }): void;
  /** The link that led to the installation. */
  onDeferredLink(url: string): void;
}

/** Tells which advertisement an installation came from. What it would send goes to the device log. */
export const attribution = {
  /** Returns the end of it. */
  start({ appToken, environment, onSession }: Options) {
    log('[Attribution.start]', appToken, environment);
    const adid = store.getString('adid') ?? randomUUID().replaceAll('-', '');
    store.set('adid', adid);
    const session = setTimeout(() => onSession({ adid }));
    return () => clearTimeout(session);
  },
  openLink(url: string) {
    log('[Attribution.openLink]', url.split(/[?#]/)[0]);
  },
};

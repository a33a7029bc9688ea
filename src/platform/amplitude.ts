import type { Types } from '@amplitude/analytics-react-native';
import { settings } from '@/settings';
import { openStore } from './keyValueStore';

/** The kit keeps here what it has not sent yet, and who the customer is. */
function openKitStorage<Kept>(): Types.Storage<Kept> {
  const store = openStore('amplitude');
  return {
    isEnabled: async () => true,
    async get(key) {
      const text = store.getString(key);
      return text === undefined ? undefined : JSON.parse(text);
    },
    getRaw: async (key) => store.getString(key),
    set: async (key, value) => store.set(key, JSON.stringify(value)),
    remove: async (key) => store.delete(key),
    reset: async () => store.clear(),
  };
}

async function startKit() {
  // The screen that is counted first has precedence.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  const { createInstance } = await import('@amplitude/analytics-react-native');
  const client = createInstance();
  await client.init(settings.amplitude.key, undefined, {
    serverUrl: settings.amplitude.server,
    storageProvider: openKitStorage(),
    cookieStorage: openKitStorage(),
    attribution: { disabled: true },
  }).promise;
  return client;
}

let kit: ReturnType<typeof startKit> | undefined;

function use(call: (client: Awaited<ReturnType<typeof startKit>>) => void) {
  kit ??= startKit();
  kit.then(call).catch(() => {});
}

/** Product analytics. The kit is fetched when there is something to count. */
export const amplitude = {
  track: (name: string) =>
    use((client) =>
      // The kit would look up who it was only later, after a sign-out maybe.
      client.track(name, undefined, {
        user_id: client.getUserId(),
        device_id: client.getDeviceId(),
      }),
    ),
  setUserId: (id: string) => use((client) => client.setUserId(id)),
  /** What comes next is counted as somebody else's. */
  reset: () => use((client) => client.reset()),
};

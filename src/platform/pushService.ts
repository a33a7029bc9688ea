import { log } from './log';

/** What the push service knows of this device. */
export const pushDevice = {
  registered: false,
  userId: undefined as string | undefined,
  email: undefined as string | undefined,
  lang: undefined as string | undefined,
};

type Binding = { userId: string; email?: string } | { lang: string };

export const pushService = {
  async registerPushes() {
    pushDevice.registered = true;
    log('[Push] registered');
    return { status: 'registered' };
  },
  async unregisterPushes() {
    pushDevice.registered = false;
    log('[Push] unregistered');
    return { status: 'unregistered' };
  },
  async setPushWooshData(data: Binding) {
    Object.assign(pushDevice, data);
    log('[Push] synced', Object.keys(data).join(', '));
    return { status: 'synced' };
  },
  async resetPushWooshUser() {
    Object.assign(pushDevice, { userId: undefined, email: undefined });
    log('[Push] reset');
    return { status: 'reset' };
  },
  /** Tells the push service what happened in the app; it may answer with a page. */
  postEvent(name: string, attributes: Record<string, unknown>) {
    log('[Push] event', name, attributes);
  },
  getPushDiagnostics: async (): Promise<Record<string, unknown> | string> => ({
    state: {
      userPresent: pushDevice.userId !== undefined,
      registeredOnServer: pushDevice.registered,
    },
  }),
};

import { settings } from '@/settings';
import { device } from './device';
import { saveDownloadedFile } from './files';
import type { SavedFile } from './files.types';
import { openUrl } from './links';
import { locales } from './locales';
import { log } from './log';
import { pushService } from './pushService';
import { richMedia } from './richMedia';
import { windowInsets } from './windowInsets';

interface ChatStart {
  name: string;
  email?: string;
  jwtToken?: string;
  messagingOptions: { botName: string };
}

/** What the app's own native part offers. Any call may fail, answer late or not at all. */
export const AppModuleManager = {
  packageName: 'com.larkstone',
  storeTarget: settings.storeTarget,
  pushDiagnosticsEnabled: settings.environment !== 'production',
  pushwooshRichMediaDebugEnabled: settings.environment !== 'production',

  /** Height in points that the system's navigation bar takes; negative when nobody can tell. */
  navType: () => windowInsets.bottom,

  getCurrentLocale: async () => ({ code: device.language() }),
  availableLocales: async () => locales,

  async initChatSDK(options: { appId: string; clientId: string; zendeskUrl: string }) {
    log('[AppModuleManager.initChatSDK]', options.zendeskUrl);
  },
  /**
   * Opens the support site, where the chat is; the chat kit itself is no part of this build. Gives
   * an error text when it could not.
   */
  async startChat({ messagingOptions }: ChatStart): Promise<string | undefined> {
    log('[AppModuleManager.startChat]', messagingOptions.botName);
    try {
      await openUrl(settings.chat.zendeskUrl);
    } catch (error) {
      return String(error);
    }
  },
  saveDownloadedFile: (file: SavedFile) => saveDownloadedFile(file),

  ...pushService,
  ...richMedia.module,
};

import type { ReactElement } from 'react';
import type { AccountPlatform, BackendId } from '../accounts/types';
import type { ActiveTraderSession } from '../trading/types';
import type { RouteCall } from './navigation';

type Loose = Record<string, unknown>;

/**
 * Every event of the app with the arguments it carries. A component whose record holds what is drawn
 * adds its event beside itself (`declare module`).
 */
export interface AppEvents {
  adjustDeferredDeeplink: [{ url: string }];
  bonus111Closed: [{ source: 'bonus111' | 'bonus150' }];
  changeActiveTrader: [accountID: BackendId];
  checkActiveTraderSession: [{ onHandled: (session: ActiveTraderSession) => void }];
  contentKitPopupPresentationChanged: [isPresented: boolean];
  didSubscribeOnStrategy: [strategyID: string];
  hidePresentedBottomSheet: [];
  localAuthPinPresentationChanged: [isPresented: boolean];
  navigate: RouteCall;
  navigateBack: [];
  onRefreshVuzeduvozView: [];
  openAppLink: [{ url: string; onHandling: (isHandled: Promise<boolean>) => void }];
  openMetaTrader: [
    { server: string; login?: string; platformType?: AccountPlatform; hideMT4?: boolean },
  ];
  presentContentKitPopup: [];
  presentDebugContentKitPopup: [];
  pushwooshRichMediaAction: [{ version: 1; type: 'action'; action: string; payload: Loose }];
  ramadanScroll: [];
  recoveryPasswordConfirmationCode: [{ code: string }];
  resetEmailCodeTimer: [{ skipNotifyBack?: boolean; timer?: number }];
  scrollToBonusOnHomePage: [{ tariffName?: string }];
  showAuthPinIfNeed: [];
  showBottomSheet: [
    {
      view: ReactElement;
      title?: string;
      enablePanDownToClose?: boolean;
      onDismiss?: () => void;
    },
  ];
  showTraderAccountSelector: [{ selectedAccountId?: BackendId }];
  showTwoFAVerifySheet: [{ onSuccess: () => unknown; isDisable?: boolean }];
  startTutorial: [];
  /** The customer has read that the outcome of something isn't known. */
  unknownOutcomeRead: [];
  toggleAlertLoading: [isLoading: boolean];
}

type Handler = (...args: never[]) => void;

const handlers = new Map<keyof AppEvents, Handler[]>();

/** The app-wide event bus. An event that nobody listens to is lost. */
export const emitter = {
  /** Calls every handler at once, in the order in which they subscribed. */
  emit<Name extends keyof AppEvents>(name: Name, ...args: AppEvents[Name]) {
    for (const handler of handlers.get(name) ?? []) handler(...(args as never[]));
  },
  /** Returns the end of the subscription. */
  on<Name extends keyof AppEvents>(name: Name, handler: (...args: AppEvents[Name]) => void) {
    // Each subscription is its own entry, also when one handler subscribes twice.
    const entry: Handler = (...args) => handler(...(args as unknown as AppEvents[Name]));
    handlers.set(name, [...(handlers.get(name) ?? []), entry]);
    return () => {
      handlers.set(
        name,
        (handlers.get(name) ?? []).filter((item) => item !== entry),
      );
    };
  },
};

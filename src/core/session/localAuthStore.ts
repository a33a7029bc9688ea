import { makeAutoObservable } from 'mobx';
import { errorReporting } from '@/platform/errorReporting';
import { defaultStore } from '@/platform/keyValueStore';
import { log } from '@/platform/log';
import { appState } from './appState';

export type LoginState =
  | 'init'
  | 'unauthorized'
  | 'emailCode'
  | 'createPin'
  | 'expiredLink'
  | 'askPermissions'
  | 'authorized'
  | 'maintenance'
  | 'serverUnavailable';

/** States that only say why nothing else shows. */
const waitingStates: LoginState[] = ['init', 'maintenance', 'serverUnavailable'];

const onAuthorized: (() => void)[] = [];

/** Runs whenever a customer enters the signed-in app. */
export function whenAuthorized(action: () => void) {
  onAuthorized.push(action);
}

export class LocalAuthStore {
  isUseBiometric = defaultStore.getBoolean('biometric') ?? false;
  isUse2FA = defaultStore.getBoolean('twoFactorAuth') ?? false;
  loginState: LoginState = 'init';
  /** What maintenance broke off. The customer goes on there when it ends. */
  interruptedState: LoginState | undefined = undefined;
  private isPasscodeStored = false;

  constructor() {
    makeAutoObservable(this);
  }

  get hasPasscode() {
    return this.isPasscodeStored;
  }

  /** Where the customer is. Maintenance covers that and changes nothing of it. */
  get step() {
    return this.interruptedState ?? this.loginState;
  }

  setLoginState(next: LoginState) {
    const previousState = this.loginState;
    const isInterrupted = next === 'maintenance' && !waitingStates.includes(this.step);
    this.interruptedState = isInterrupted ? this.step : undefined;
    this.loginState = next;
    log('[LocalAuthStore.setLoginState]', next);
    errorReporting.setTag('auth.login_state', next);
    errorReporting.addBreadcrumb({
      category: 'auth.state',
      type: 'navigation',
      level: 'info',
      message: 'Local auth login state changed',
      data: { previousState, nextState: next },
    });
    if (next === 'authorized') for (const action of onAuthorized) action();
  }

  setUseBiometric(isOn: boolean) {
    this.isUseBiometric = isOn;
    appState.setUseBiometric(isOn);
    log('[LocalAuthStore.setUseBiometric]', isOn);
  }

  setUse2FA(isOn: boolean) {
    this.isUse2FA = isOn;
    appState.setUse2FA(isOn);
    log('[LocalAuthStore.setUse2FA]', isOn);
  }

  restore() {
    this.isUseBiometric = appState.isUseBiometric;
    this.isPasscodeStored = appState.hasAppPin;
    log('[LocalAuthStore.restore]', this.isPasscodeStored, this.isUseBiometric);
  }
}

export const localAuthStore = new LocalAuthStore();

/** The state after start-up and after a maintenance check that went through. */
export function resolveBootstrapLoginState(known: {
  isLoggedIn: boolean;
  hasPassword: boolean;
  hasPin: boolean;
  isUserPresent: boolean;
  isEmailConfirmed: boolean;
  isMaintenance: boolean;
}): LoginState {
  if (!known.isLoggedIn) return 'unauthorized';
  if (!known.isUserPresent) return known.isMaintenance ? 'maintenance' : 'serverUnavailable';
  // The welcome screen leads on to it.
  if (!known.hasPassword) return 'unauthorized';
  if (!known.isEmailConfirmed) return 'emailCode';
  return known.hasPin ? 'askPermissions' : 'createPin';
}

/** Policy of this app: the PIN lock is asked, and a session without a PIN ends. */
export const shouldAskPin = () => true;
export const shouldLogoutWithoutPin = () => true;

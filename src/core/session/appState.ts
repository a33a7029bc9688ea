/*
 * Keeps the app's persistent entries in two stores: secrets as strings in the protected one, the
 * rest in the plain one. The table of kinds decides both where `set`, `getString` and `delete` go
 * and what `forgetCustomer` wipes at a sign-in or sign-out. Once another tab has overtaken this
 * one, writes are silently dropped while reads go on. `localAuthStore` holds observable copies of
 * some entries, so it has to be restored after they change here. At the end, a listener follows
 * changes to secrets that come from outside.
 */
import { makeAutoObservable } from 'mobx';
import { defaultStore, type Value } from '@/platform/keyValueStore';
import { log } from '@/platform/log';
import { protectedStore } from '@/platform/protectedStore';
import { restartApp } from '@/platform/restart';
import { tabs } from '@/platform/tabs';
import type { Identification } from '../api/types';
import { type LoginState, localAuthStore } from './localAuthStore';
import { resetForSignOut } from './signOut';

/**
 * All that the app remembers between runs, each entry under its own name. A sign-out forgets what
 * belongs to the customer; secrets do too, and lie encrypted.
 */
const entries = {
  appPin: 'secret',
  token: 'secret',
  refreshToken: 'secret',
  password: 'secret',
  sentOrders: 'secret',
  openScreens: 'secret',
  biometric: 'customer',
  twoFactorAuth: 'customer',
  userId: 'customer',
  didCloseDepositBonusWidget: 'customer',
  loggedInViaSocial: 'customer',
  emailConfirmed: 'customer',
  email: 'customer',
  inviteFriendBanner: 'customer',
  walletsInfoBanner: 'customer',
  makeDeposit: 'customer',
  openTradingPlatform: 'customer',
  makeOrderEasily: 'customer',
  didShowPermissions: 'customer',
  didAskNotifications: 'customer',
  didAskBiometric: 'customer',
  moveToLoginOnLogout: 'customer',
  isDepositBonusEnabled: 'customer',
  wrongPins: 'customer',
  awaitsEmailCode: 'customer',
  recoveryEmail: 'customer',
  restartsItself: 'customer',
  firstPasswords: 'device',
  adJustId: 'device',
  didShowTutorial: 'device',
  appleData: 'device',
  language: 'device',
  communicationLanguage: 'device',
  didRequestNotificationsSystemPermission: 'device',
  didOnboardingShow: 'device',
  endpoint: 'device',
  investorBoardHowItWorks: 'device',
  allStrategiesHowItWorks: 'device',
  traderAreaHowItWorks: 'device',
  didAcceptAiConsent: 'device',
} as const;

/**
 * Derived from the table, so a new entry needs a kind there before any method accepts its name.
 */
export type AppStateKey = keyof typeof entries;

const isSecret = (key: AppStateKey) => entries[key] === 'secret';

/** An older version kept secrets in the clear; the first look moves one to where it belongs. */
function moveSecret(key: AppStateKey) {
  // Tested against undefined, so an empty string is moved as well.
  const clear = defaultStore.getString(key);
  if (clear === undefined) return;
  // A value already in the protected store wins; the clear one is then just dropped.
  if (!protectedStore.has(key)) protectedStore.set(key, clear);
  defaultStore.delete(key);
}

export class AppStateStore {
  /**
   * Observable copy of the stored entry: false until `restore()` or `setShowPermissions()` runs.
   */
  didShowPermissions = false;

  constructor() {
    // These getters read the stores, which MobX can't observe. As computed values they could be
    // cached and go stale, so they are left as plain getters.
    makeAutoObservable(this, {
      isLoggedIn: false,
      hasAppPin: false,
      appPin: false,
      isUseBiometric: false,
      isUse2FA: false,
    });
  }

  get isLoggedIn() {
    // An empty token counts as signed out, whereas `hasAppPin` asks only whether an entry exists.
    return Boolean(this.getString('token'));
  }

  get hasAppPin() {
    return this.getString('appPin') !== undefined;
  }

  get appPin() {
    return this.getString('appPin');
  }

  get isUseBiometric() {
    return this.getBoolean('biometric');
  }

  get isUse2FA() {
    return this.getBoolean('twoFactorAuth');
  }

  /**
   * Reading a secret can write: a clear copy is moved first, so that the protected store has the
   * value by the time it is read.
   */
  getString(key: AppStateKey) {
    if (!isSecret(key)) return defaultStore.getString(key);
    moveSecret(key);
    return protectedStore.getString(key);
  }

  getNumber(key: AppStateKey) {
    return defaultStore.getNumber(key);
  }

  getBoolean(key: AppStateKey, fallback = false) {
    // The fallback stands in for a missing entry only; a stored false stays false.
    return defaultStore.getBoolean(key) ?? fallback;
  }

  set(key: AppStateKey, value: Value) {
    if (tabs.isOvertaken()) return;
    if (isSecret(key)) {
      // Secrets are kept as text: a PIN given as the number 2580 comes back from `getString` as
      // '2580'.
      protectedStore.set(key, String(value));
      defaultStore.delete(key);
    } else {
      defaultStore.set(key, value);
    }
    log('[AppStateStore.set]', key);
  }

  setBoolean(key: AppStateKey, value: boolean) {
    if (!tabs.isOvertaken()) defaultStore.set(key, value);
  }

  delete(key: AppStateKey) {
    if (tabs.isOvertaken()) return;
    // A secret leaves both stores. A clear copy left behind would be brought back by the next
    // `getString`.
    if (isSecret(key)) protectedStore.delete(key);
    defaultStore.delete(key);
  }

  getPassword() {
    return this.getString('password');
  }

  setPassword(password: string) {
    this.set('password', password);
  }

  getLanguage() {
    return this.getString('language');
  }

  setLanguage(code: string) {
    this.set('language', code);
  }

  getCommunicationLanguage() {
    return this.getString('communicationLanguage');
  }

  setCommunicationLanguage(code: string) {
    this.set('communicationLanguage', code);
  }

  getAdjustId() {
    return this.getString('adJustId');
  }

  setAdjustId(id: string) {
    this.set('adJustId', id);
  }

  setAppPin(pin: string) {
    this.set('appPin', pin);
    // `localAuthStore.hasPasscode` is a copy and would miss the new PIN without this.
    localAuthStore.restore();
  }

  setUse2FA(isOn: boolean) {
    this.set('twoFactorAuth', isOn);
  }

  /**
   * Writes the entry alone. `localAuthStore.setUseBiometric` changes its own copy and then calls
   * this; after a direct call that copy stays old until its next `restore()`.
   */
  setUseBiometric(isOn: boolean) {
    this.set('biometric', isOn);
  }

  setShowPermissions() {
    this.set('didShowPermissions', true);
    this.didShowPermissions = true;
  }

  restore() {
    this.didShowPermissions = this.getBoolean('didShowPermissions');
  }

  /** A customer comes in. Nothing stays of whoever was here before, or began a registration. */
  openSession(tokens: Identification) {
    // Must come first, as it deletes the tokens too. Customer entries set before this call are
    // lost, so a caller stores the password or email afterwards.
    this.forgetCustomer();
    this.renewSession(tokens);
  }

  /**
   * For the same customer: replaces both tokens and leaves the PIN, password and other entries
   * alone.
   */
  renewSession({ accessToken, refreshToken }: Identification) {
    this.set('token', accessToken);
    this.set('refreshToken', refreshToken);
  }

  /** Lets go of the tokens alone. */
  closeSession() {
    if (this.isLoggedIn && !tabs.isOvertaken()) tabs.takeOver();
    this.delete('token');
    this.delete('refreshToken');
  }

  /** Ends the session on this device. Safe to call when nobody is signed in. */
  logout() {
    log('[AppStateStore.logout]');
    // Whoever has come in by another tab stays: this one starts anew.
    if (tabs.isOvertaken()) return;
    // The entries go before the state changes, so whatever reacts to 'unauthorized' finds no token
    // or PIN.
    this.forgetCustomer();
    localAuthStore.setLoginState('unauthorized');
    resetForSignOut();
  }

  private forgetCustomer() {
    if (tabs.isOvertaken()) return;
    tabs.takeOver();
    for (const key of Object.keys(entries) as AppStateKey[]) {
      if (entries[key] !== 'device') this.delete(key);
    }
    // The stored values are gone, so the copies in memory are read anew here and in
    // `localAuthStore`.
    this.restore();
    localAuthStore.restore();
  }
}

export const appState = new AppStateStore();

/** By the entry that ends them, the steps that another tab may have taken. */
const stepsUntil: Partial<Record<string, LoginState[]>> = {
  password: ['unauthorized'],
  appPin: ['unauthorized', 'emailCode', 'createPin', 'askPermissions'],
};

// A PIN stored elsewhere while this tab is at 'createPin' restarts it; at 'authorized' it only
// refreshes `hasPasscode`. A removed entry restarts nothing. `step` looks through maintenance to
// the state it broke off.
protectedStore.onOutsideChange((key) => {
  if (key === 'appPin') localAuthStore.restore();
  // The customer has gone on in another tab: this one follows.
  if (protectedStore.has(key) && stepsUntil[key]?.includes(localAuthStore.step)) restartApp();
});

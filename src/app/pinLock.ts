import { makeAutoObservable } from 'mobx';
import { Keyboard } from 'react-native';
import { emitter } from '@/core/navigation/emitter';
import { areTabsOpen } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import { appState } from '@/core/session/appState';
import { runIfBiometricSetup, showFaceId } from '@/core/session/biometricUnlock';
import { localAuthStore, shouldAskPin, whenAuthorized } from '@/core/session/localAuthStore';
import { onSignOut } from '@/core/session/signOut';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { openAlerts } from '@/platform/alert';
import { subscribeOnAppLifecycle } from '@/platform/lifecycle';
import { offerPinLogout } from '@/screens/security/offerPinLogout';
import { PinEntry } from '@/screens/security/PinEntry';
import { isPinJustCreated } from '@/screens/security/shouldSkipEmitter';

const longestAbsenceMs = 5 * 60 * 1000;
/** By so much a phone corrects its clock by itself. */
const clockSlackMs = 1000;
const richMediaDelayMs = 500;

const isGuarding = () => shouldAskPin() && localAuthStore.hasPasscode;

/** Decides when the signed-in app is locked, and what unlocks it. */
class PinLock {
  isPresented = false;
  /** In the background nothing of the app shows, so that nothing can be read on the way back. */
  isCovered = false;
  readonly entry = new PinEntry();
  private leftAt?: { date: number; run: number } = undefined;
  /** The lock came up as the signed-in screens opened, before they could ask for it themselves. */
  private isAhead = false;

  constructor() {
    makeAutoObservable<this, 'leftAt' | 'isAhead'>(
      this,
      { leftAt: false, isAhead: false },
      { autoBind: true },
    );
  }

  /** Listens to the app until the returned function is called. */
  follow() {
    // Android may end the window and keep the code: nobody heard of the way back.
    this.isCovered = false;
    const lifecycle = subscribeOnAppLifecycle(['active', 'background'], (state) =>
      state === 'active' ? this.comeBack() : this.leave(),
    );
    const stopListening = emitter.on('showAuthPinIfNeed', this.answerTabs);
    return () => {
      lifecycle.remove();
      stopListening();
      this.announce(false);
    };
  }

  /** The signed-in screens open: the lock is drawn together with them. */
  enter() {
    if (!isGuarding() || isPinJustCreated()) return;
    // After maintenance they are still there, and ask no more.
    this.isAhead = !areTabsOpen();
    this.show();
  }

  press(digit: number) {
    const outcome = this.entry.press(digit);
    if (outcome === 'right') this.unlock();
    if (outcome === 'exhausted') appState.logout();
  }

  async unlockByBiometry() {
    if ((await showFaceId()) && this.isPresented) this.unlock();
  }

  offerLogout() {
    logEvent('forgotYourPinAlert');
    offerPinLogout();
  }

  /** After a sign-out there is no PIN left to ask for. */
  reset() {
    this.entry.clear();
    this.leftAt = undefined;
    this.isAhead = false;
    openAlerts.closeAll();
    if (this.isPresented) this.close();
  }

  private answerTabs() {
    if (!shouldAskPin()) return;
    if (!localAuthStore.hasPasscode) {
      AppModuleManager.showPendingRichMedia();
      return;
    }
    const isAnswered = this.isAhead && !this.isPresented;
    this.isAhead = false;
    if (isAnswered) this.unlock();
    else this.show();
  }

  private leave() {
    if (!isGuarding()) return;
    this.isCovered = localAuthStore.loginState === 'authorized';
    this.leftAt = { date: Date.now(), run: performance.now() };
    Keyboard.dismiss();
    AppModuleManager.lockRichMedia();
  }

  private comeBack() {
    this.isCovered = false;
    const { leftAt } = this;
    if (!isGuarding() || leftAt === undefined) return;
    if (localAuthStore.loginState !== 'authorized') return;
    this.leftAt = undefined;
    const absenceMs = Date.now() - leftAt.date;
    // Nobody can set this one, but it stands still while a phone sleeps.
    const isClockSetBack = performance.now() - leftAt.run > absenceMs + clockSlackMs;
    if (isClockSetBack || absenceMs > longestAbsenceMs) {
      this.show();
      return;
    }
    runIfBiometricSetup(this.unlockByBiometry);
    this.releaseRichMedia();
  }

  private show() {
    if (this.isPresented) return;
    this.isPresented = true;
    openAlerts.isLocked = true;
    Keyboard.dismiss();
    AppModuleManager.lockRichMedia();
    this.announce(true);
    runIfBiometricSetup(this.unlockByBiometry);
  }

  private unlock() {
    this.entry.accept();
    this.close();
    emitter.emit('presentContentKitPopup');
  }

  private close() {
    this.isPresented = false;
    openAlerts.isLocked = false;
    this.announce(false);
    this.releaseRichMedia();
  }

  /** Listeners hear of it when the lock is drawn or gone. */
  private announce(isPresented: boolean) {
    setTimeout(() => emitter.emit('localAuthPinPresentationChanged', isPresented), 0);
  }

  private releaseRichMedia() {
    setTimeout(() => {
      if (!this.isPresented) AppModuleManager.showPendingRichMedia();
    }, richMediaDelayMs);
  }
}

export const pinLock = new PinLock();

whenAuthorized(pinLock.enter);
onSignOut(pinLock.reset);

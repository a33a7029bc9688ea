// What the run does on the phone, by the names that it prints.

const decoratedTree = {
  email: 'demo@velmora.test',
  campaign: 'newYear',
  stage: 'Running',
  participant: 'Participant',
  hasTree: true,
};

/** Opens every screen. Those that can't follow the others on one phone get a new one. */
const openAll = (language) => async (open) => {
  // What is still to be opened. The first phone starts at HomeTab and tries all routeNames; a
  // later one starts at the first route that was left and tries the others.
  let left = ['HomeTab'];
  // After the first round the list shrinks by at least one each time: with A, B and C left, the
  // next phone starts at A, or throws if A doesn't stay, and tries only B and C.
  for (let isFirst = true; left.length > 0; isFirst = false) {
    const [first, ...others] = left;
    const phone = await open({ route: first, language });
    const { showScreen, openRoutes, routeNames } = phone.app;
    // Compares whole words, so a route doesn't count as open because its name is part of a longer
    // one.
    const isOpen = (route) => openRoutes().split(/\W+/).includes(route);
    // It draws nothing, and leads on at once.
    if (first !== 'StartAskPermissionsScreen' && !isOpen(first))
      throw new Error(`${first} doesn't stay: look at its parameters in sandbox/open`);
    await phone.steer('raffle', decoratedTree);
    left = [];
    for (const route of isFirst ? routeNames : others) {
      // Set before the screen is shown, because a fault is noted with the screen that stands here
      // at that moment.
      phone.screen = route;
      // Whether a screen is left for the next phone depends on isOpen alone, not on what
      // showScreen says.
      if (await showScreen(route)) await phone.dragAll();
      if (!isOpen(route)) left.push(route);
    }
    // Stopped here already, so that it doesn't run on beside the next phone; the run stops it once
    // more at the end.
    phone.stop();
  }
};

/**
 * The balances that the steps expect follow from a start of $2,150: paying in 120.50 gives
 * $2,270.5, moving 100 leaves $2,050, and withdrawing 120 leaves $2,030. They don't add up across
 * steps, as a phone that is opened without a memory gets a new one.
 */
async function seeWallet(phone, balance) {
  await phone.app.showScreen('HomeTab');
  await phone.press('Wallets');
  await phone.see(balance);
}

/**
 * A word on the command line is matched against these keys. A step fails not only when it throws,
 * but also when anything is reported on one of its phones while its own checks pass.
 */
export const steps = {
  'opens every screen': openAll('en'),
  'opens every screen in Arabic': openAll('ar'),
  async 'signs in and creates a PIN, which the next start asks for'(open) {
    const phone = await open();
    await phone.press('Skip');
    await phone.press('Log in');
    await phone.type('Email', 'demo@velmora.test');
    await phone.type('Password', 'Velmora2026');
    await phone.press('Continue');
    await phone.type('Create a PIN', '2580');
    await phone.type('Confirm the PIN', '2580');
    await phone.press('Not now');
    await phone.see('Hello, Maya');
    // Stopped before its memory goes to the next phone, so that the two don't work on it at once.
    phone.stop();
    const again = await open(undefined, phone.memory);
    // The digits are keys here, pressed one by one, while the PIN was typed into a field when it
    // was created.
    for (const digit of '2580') await again.press(digit);
    await again.see('Hello, Maya');
  },
  // Three phones use one memory in turn. The first stops at the password, the second has to start
  // there and stops at the code, and the third has to start at the code.
  async 'comes back to the password of a registration, and to its code'(open) {
    const phone = await open();
    await phone.press('Skip');
    await phone.press('Sign up with Email');
    await phone.type('Email', 'nina@mail.test');
    await phone.type('First name', 'Nina');
    await phone.type('Last name', 'Berg');
    await phone.press('Continue');
    await phone.see('Create password');
    phone.stop();
    const again = await open(undefined, phone.memory);
    await again.type('Password', 'Nordlicht7');
    await again.press('Continue');
    await again.see('Confirm your email');
    again.stop();
    await (await open(undefined, again.memory)).see('Confirm your email');
  },
  // The history lies one screen above the profile. If both taps counted, the profile would be left
  // as well and its "Log out" would not be seen.
  async 'goes back by one screen on a double tap'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    await phone.press('Login history');
    await phone.see('Log time');
    await phone.pressTwice('Back');
    await phone.see('Log out');
  },
  // A language from the list stands for the sheet: it is seen while the sheet is open, and has to
  // be gone once it is pulled down.
  async 'pulls a sheet down'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    await phone.press('Communication language');
    await phone.see('日本語');
    await phone.pullDown();
    await phone.until('The sheet stays', () => !phone.find('日本語'));
  },
  async 'opens a link, and goes back out of the app'(open) {
    const phone = await open({});
    phone.emit('url', { url: 'https://velmora.test/user/deposit' });
    await phone.see('Deposit to');
    phone.goBack();
    // The second step back has to wait until the first has closed the screen. With nothing left
    // beneath, it must reach Android, which shows as a call of invokeDefaultBackPressHandler.
    await phone.until('The screen stays', () => !phone.find('Deposit to'));
    phone.goBack();
    await phone.until('The app stays', () =>
      phone.called('DeviceEventManager.invokeDefaultBackPressHandler'),
    );
  },
  async 'follows the page that a push brings'(open) {
    const phone = await open({});
    phone.app.richMedia.show('<h1>Bonus</h1>');
    await phone.until('The page stays away', phone.webPage);
    phone.browse('https://velmora.test/user/deposit');
    // The link is followed within the web page, yet has to end on the app's own deposit screen, as
    // a link from outside does.
    await phone.see('Deposit to');
  },
  async 'keeps the button above the keyboard'(open) {
    const phone = await open({ route: 'SignInScreen' });
    // The upper edge of the keyboard, whose lower edge is at 524 + 320 = 844. A button at 460 with
    // a height of 48 ends at 508 and passes; at 480 it would end at 528 and be covered.
    const top = 524;
    phone.emit('keyboardDidShow', {
      endCoordinates: { screenX: 0, screenY: top, width: 390, height: 320 },
    });
    // The button is looked up anew at each try, since it moves only after the app has dealt with
    // the event.
    await phone.until('The keyboard covers the button', () => {
      const { pageY, layout } = phone.find('Continue').view;
      return pageY + layout.height <= top;
    });
  },
  async 'signs in with Google outside the app'(open) {
    const phone = await open({ route: 'SignInScreen' });
    await phone.press('Sign in with Google');
    // A call is noted as its name followed by its arguments, so the address is the second item.
    const [, address] = await phone.until('No page of Google opens', () =>
      phone.called('ExpoWebBrowser.openBrowserAsync'),
    );
    // The step plays the browser. The way back is turned to a page of the sandbox, and only the
    // query of the address where the form ends is put behind the app's own link.
    const returned = await phone.submit(
      address.replace(/redirect_uri=[^&]+/, 'redirect_uri=/api/sandbox/outside/social/return'),
      { account: 'google-maya' },
    );
    phone.emit('url', { url: `vltrade://social/return${new URL(returned).search}` });
    await phone.see('Create a PIN');
  },
  async 'sends a photo of a document'(open) {
    const phone = await open({ route: 'ProfileVerificationScreen', customer: 'new' });
    await phone.press('Date of birth');
    await phone.press('Confirm');
    await phone.type('ID number', 'A1234567');
    await phone.press('Upload a document');
    await phone.press('Photo gallery');
    // Waits for the photo, as the request would otherwise go out without it.
    await phone.until('No photo comes', () => phone.find('photo.png'));
    await phone.press('Submit request');
    await phone.see('on the waiting list');
  },
  async 'cuts out a picture that the camera took'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    await phone.press('Choose avatar');
    await phone.press('Camera');
    await phone.until('No picture comes', () => phone.find('Choose'));
    await phone.dragAll();
    await phone.press('Choose');
    // Pressing the button proves little by itself: the picture counts as cut only when the native
    // crop was called.
    await phone.until('The picture stays whole', () =>
      phone.called('ExpoImageManipulator.Context.crop'),
    );
    // Leaves time for what follows the cut, so that its faults still count for this step before
    // the phone is stopped.
    await phone.settle();
  },
  async 'hands a picture of what it shows to other apps'(open) {
    const phone = await open({ route: 'NewYearScreen' });
    await phone.press('Share');
    await phone.until('Nothing is shared', () => phone.called('ExpoSharing.shareAsync'));
  },
  // A link goes out through React Native's ShareModule, a picture through ExpoSharing, so the
  // noted call tells which way the app took.
  async 'hands a link to other apps'(open) {
    const phone = await open({ route: 'StrategyPreviewView' });
    await phone.press('Share');
    await phone.until('Nothing is shared', () => phone.called('ShareModule.share'));
  },
  async 'starts anew for a language that runs the other way'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    await phone.press('App language');
    await phone.press('العربية');
    await phone.until('The app goes on', () => phone.called('reloadAppAsync'));
  },
  async 'pays in on the page of a provider'(open) {
    const phone = await open({ route: 'DepositScreen' });
    await phone.press('Bank card');
    await phone.press('Continue');
    const page = await phone.until('No payment page comes', phone.webPage);
    // The form is sent straight to the answer path of the payment page, and the web view is then
    // led to where that ends. The app shows the 120.50 without its last zero.
    const form = { answer: 'approved', amount: '120.50' };
    phone.browse(await phone.submit(`${page.props.newSource.uri}/answer`, form));
    await phone.see('Success');
    await phone.see('$120.5');
    await seeWallet(phone, '$2,270.5');
  },
  async 'moves money between wallets'(open) {
    const phone = await open({ route: 'InternalTransferScreen' });
    await phone.type('Amount', '100');
    await phone.press('Continue');
    await phone.press('Submit');
    await phone.see('Success');
    await seeWallet(phone, '$2,050');
  },
  async 'withdraws to a card with a code'(open) {
    const phone = await open({ route: 'WithdrawScreen' });
    await phone.press('Bank card');
    await phone.press('Continue');
    await phone.press('To');
    await phone.press('•• 4821');
    await phone.type('Withdrawal amount', '120');
    await phone.press('Confirm');
    await phone.type('Enter code', '123456');
    await phone.press('Confirm');
    await phone.see('Payment is in process');
    await seeWallet(phone, '$2,030');
  },
  async 'locks after five minutes away, until it has the finger or the PIN'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    // The name of the switch, and of the key beside the digits.
    await phone.press('Biometrics');
    // Two rounds with different ways in: the list holds one key with a long name, while the text
    // is walked through as four digits.
    for (const keys of [['Biometrics'], '2580']) {
      // One more than the five minutes of the lock, so it has to close in both rounds.
      phone.leave(6);
      await phone.see('Enter your PIN code');
      for (const key of keys) await phone.press(key);
      await phone.until('It stays locked', () => !phone.find('Enter your PIN code'));
    }
  },
  async 'signs out'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    await phone.press('Log out');
    // The question has the same "Log out" as the profile, so it must be there before the second
    // press, or that would meet the first button again.
    await phone.see('Are you sure you want to log out?');
    await phone.press('Log out');
    await phone.see('Already have an account?');
  },
};

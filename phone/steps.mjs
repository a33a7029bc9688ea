// What the run does on the phone, by the names that it prints.

/** Opens every screen: what can't follow the others on one phone gets a new one. */
const openAll = (language) => async (open) => {
  let left;
  do {
    const [first, ...others] = left ?? ['HomeTab'];
    const phone = await open({ route: first, language });
    const { showScreen, routeNames } = phone.context.phoneRun;
    const shut = [];
    for (const route of left ? others : routeNames) {
      phone.screen = route;
      if (await showScreen(route)) await phone.settle();
      else shut.push(route);
    }
    phone.stop();
    left = shut;
  } while (left.length > 0);
};

export const steps = {
  async 'signs in, creates a PIN and sees the home tab'(open) {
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
  },
  async 'goes back by one screen on a double tap'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    await phone.press('Login history');
    await phone.see('Log time');
    await phone.pressTwice('Back');
    await phone.see('Log out');
  },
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
    phone.emit('hardwareBackPress');
    await phone.until('The screen stays', () => !phone.find('Deposit to'));
    phone.emit('hardwareBackPress');
    await phone.until('The app stays', () =>
      phone.called('DeviceEventManager.invokeDefaultBackPressHandler'),
    );
  },
  async 'keeps the button above the keyboard'(open) {
    const phone = await open({ route: 'SignInScreen' });
    const top = 524;
    phone.emit('keyboardDidShow', {
      endCoordinates: { screenX: 0, screenY: top, width: 390, height: 320 },
    });
    await phone.until('The keyboard covers the button', () => {
      const { pageY, layout } = phone.find('Continue').view;
      return pageY + layout.height <= top;
    });
  },
  async 'signs out'(open) {
    const phone = await open({ route: 'ProfileScreen' });
    await phone.press('Log out');
    await phone.see('Are you sure you want to log out?');
    await phone.press('Log out');
    await phone.see('Already have an account?');
  },
  'opens every screen': openAll('en'),
  'opens every screen in Arabic': openAll('ar'),
};

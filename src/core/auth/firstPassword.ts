import { appState } from '../session/appState';
import { currentUserStore } from '../session/currentUserStore';

const read = (): string[] => JSON.parse(appState.getString('firstPasswords') ?? '[]');
const write = (addresses: string[]) => appState.set('firstPasswords', JSON.stringify(addresses));

/**
 * The addresses that were registered on this device by e-mail. Until their customers have chosen a
 * password, these accounts have only one of the backend's, which nobody knows.
 */
export const firstPassword = {
  /** False when the address was registered before. */
  expect(email: string) {
    const addresses = read();
    const address = email.toLowerCase();
    if (addresses.includes(address)) return false;
    write([...addresses, address]);
    return true;
  },
  /** Whether the customer who is signed in has yet to choose one. */
  isExpected() {
    const email = currentUserStore.currentUser?.email || appState.getString('email');
    return appState.isLoggedIn && read().includes((email ?? '').toLowerCase());
  },
  settle(email: string) {
    write(read().filter((address) => address !== email.toLowerCase()));
  },
};

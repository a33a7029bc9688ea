import { useEffect } from 'react';
import { appState } from '../session/appState';
import { loadAccountsAndWallets } from './loadAccountsAndWallets';

/**
 * For a page of a provider: only the backend knows what money has moved there, also when the page is
 * left halfway. Whoever leaves it finds the new balances.
 */
export function useFreshBalances() {
  useEffect(
    () => () => {
      if (appState.isLoggedIn) loadAccountsAndWallets();
    },
    [],
  );
}

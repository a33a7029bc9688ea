import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { useUpdateObservedBottomTabBarHeight } from '@/components/inputs/useUpdateObservedBottomTabBarHeight';
import { WebPageScreen } from '@/components/screen/WebPageScreen';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { isSameId } from '@/core/accounts/isSameId';
import type { BackendId } from '@/core/accounts/types';
import { appSharedUrls } from '@/core/links/appSharedUrls';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import type { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import type { TradeAccount } from '@/core/trading/types';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { openLink } from '@/utils/urls';
import { TraderWebViewChooseAccountSheetView } from './TraderWebViewChooseAccountSheetView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    TraderWebViewScreen: { account: TradeAccount; store: TraderChooseAccountStore };
  }
}

/** The terminal that was on screen last: no other one answers and obeys the rest of the app. */
let activeTerminal: object | undefined;

const terminalUrl = ({ type, login }: TradeAccount) =>
  type.includes('ACCOUNT_TYPE_DEMO')
    ? appSharedUrls.meta5Demo(login)
    : appSharedUrls.meta5Real(login);

/** MetaTrader's web terminal, opened on the account that its store names. */
export const TraderWebViewScreen = observer(function TraderWebViewScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'TraderWebViewScreen'>();
  const sheet = useRef<AppSheetHandle>(null);
  const isSelectorOpen = useRef(false);
  const afterSheet = useRef<() => void>(undefined);
  const [self] = useState({});
  useUpdateObservedBottomTabBarHeight();

  // The account stays when a tab of the sheet hides it, or a fetch brings it no more.
  const { actualAccount } = store;
  const [account, setAccount] = useState(actualAccount);
  if (actualAccount && actualAccount !== account) setAccount(actualAccount);

  useFocusEffect(
    useCallback(() => {
      activeTerminal = self;
    }, [self]),
  );

  const openSelector = useEffectEvent((accountID?: BackendId) => {
    if (activeTerminal !== self || isSelectorOpen.current) return;
    if (accountID && isSameId(accountID, store.actualAccountId)) return;
    isSelectorOpen.current = true;
    if (accountID) store.selectAccount(accountID, { syncActiveTab: true });
    else store.clearSelectedAccount();
    store.fetchAccounts();
    sheet.current?.present();
  });
  const leaveWithoutAccount = useEffectEvent(() => {
    if (!account) navigation.goBack();
  });
  useEffect(() => {
    activeTerminal = self;
    logEvent('MtWebViewScreen');
    leaveWithoutAccount();
    const ends = [
      emitter.on('checkActiveTraderSession', ({ onHandled }) => {
        if (activeTerminal !== self) return;
        const { accountID, type, tariffName } = store.actualAccount ?? {};
        onHandled({ accountID, accountType: type, tariffName });
      }),
      emitter.on('showTraderAccountSelector', ({ selectedAccountId }) =>
        openSelector(selectedAccountId),
      ),
      emitter.on('changeActiveTrader', (accountID) => openSelector(accountID)),
    ];
    return () => {
      for (const end of ends) end();
      if (activeTerminal === self) activeTerminal = undefined;
    };
  }, [self, store]);

  function changeAccount() {
    // Another may have been picked in a sheet that was closed.
    if (account) {
      store.selectAccount(account.accountID, {
        syncActiveTab: !store.actualAccount,
        isOnScreen: false,
      });
    }
    sheet.current?.present();
  }

  function finishSheet() {
    isSelectorOpen.current = false;
    const next = afterSheet.current;
    afterSheet.current = undefined;
    next?.();
  }

  if (!account) return null;
  return (
    <>
      <WebPageScreen
        // Another account gets a terminal of its own.
        key={account.accountID}
        title={account.name}
        titleAlign="left"
        right={() => (
          <AppTouchable hitSlop={ms(12)} onPress={changeAccount}>
            <AppText color="brandDark" fontFamily="f14w500">
              {t('changeAccount')}
            </AppText>
          </AppTouchable>
        )}
        isInTab
        onOpenWindow={openLink}
        url={terminalUrl(account)}
      />
      <AppAutoHeightBottomSheet
        ref={sheet}
        title={t('selectMetaTraderAccount')}
        maxHeight={sizes.bottomSheetMaxHeight}
        onDismiss={finishSheet}
      >
        <TraderWebViewChooseAccountSheetView
          store={store}
          leave={(next) => {
            afterSheet.current = next;
            sheet.current?.dismiss();
          }}
        />
      </AppAutoHeightBottomSheet>
    </>
  );
});

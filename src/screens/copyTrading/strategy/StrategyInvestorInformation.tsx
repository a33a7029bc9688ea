/*
 * Shows a card for each copy the customer has of this strategy, and lets a copy get another
 * proportion or be stopped. A card's menu button opens a shared menu sheet, whose choice is kept
 * until that sheet is gone; only then does the editor or the alert appear. Both end in a call to
 * the store with the copy the menu was opened for.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { emitter } from '@/core/navigation/emitter';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { CopySubscription } from '../types';
import { EditProportionSheetView } from '../views/EditProportionSheetView';
import type { StrategyDetailStore } from './StrategyDetailStore';
import {
  askToStop,
  StrategyInformationInitialSheetView,
} from './StrategyInformationInitialSheetView';
import { StrategyInvestorInformationListItem } from './StrategyInvestorInformationListItem';

/** The customer's own copies of the strategy. */
export const StrategyInvestorInformation = observer(function StrategyInvestorInformation({
  store,
}: {
  store: StrategyDetailStore;
}) {
  const t = useAppTranslation();
  // One editor serves all cards: the copy given to present comes back as the argument of the child
  // function below.
  const editor = useRef<AppSheetHandle<CopySubscription>>(null);
  // While the model is absent the list is empty too, and the section vanishes with its heading.
  // The hooks stand above this return because React needs the same ones on each render.
  const copies = store.fullModel?.subscriptions ?? [];
  if (copies.length === 0) return null;

  function showMenu(copy: CopySubscription) {
    // Belongs to this one opening of the menu, so closing it without a choice runs nothing.
    let next: (() => void) | undefined;
    emitter.emit('showBottomSheet', {
      view: (
        <StrategyInformationInitialSheetView
          onChoose={(choice) => {
            // Picks a function without calling it: 'stop' stores the one that will ask.
            next = {
              edit: () => editor.current?.present(copy),
              stop: () => askToStop((isClosing) => store.stopCopying(copy, isClosing)),
            }[choice];
          }}
        />
      ),
      title: t('copyingAccount'),
      enablePanDownToClose: true,
      onDismiss: () => next?.(),
    });
  }

  return (
    <View style={styles.section}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('investorInformation')}
      </AppText>
      {copies.map((copy) => (
        <StrategyInvestorInformationListItem
          key={copy.subscriptionID}
          item={copy}
          onMenuPress={showMenu}
        />
      ))}
      <AppAutoHeightBottomSheet<CopySubscription> ref={editor} title={t('proportionValue')}>
        {(copy) => (
          <EditProportionSheetView
            item={copy}
            onConfirm={(value) => store.updateProportion(copy, value)}
            onHide={() => editor.current?.dismiss()}
          />
        )}
      </AppAutoHeightBottomSheet>
    </View>
  );
});

const styles = StyleSheet.create({ section: { gap: ms(12) } });

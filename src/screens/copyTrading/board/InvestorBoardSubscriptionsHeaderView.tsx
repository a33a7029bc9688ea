/*
 * Renders what stands above the list of running copies: the explanation block, the heading and a
 * card for each draft. Deleting goes through askToDeleteDraft, while finishing first asks the
 * store whether the draft can still be copied and only then opens the first step. The store's
 * checkingDraftID ties that check to the one card that shows progress.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { SubscriptionDraft } from '../types';
import { TraderAreaHowItWorksInfoContent } from '../views/TraderAreaHowItWorksInfoContent';
import { askToDeleteDraft } from './copyActions';
import type { InvestorBoardStore } from './InvestorBoardStore';
import { InvestorBoardSubscriptionDraftListItem } from './InvestorBoardSubscriptionDraftListItem';

/** Stands over the customer's copies, with those that were not finished. */
export const InvestorBoardSubscriptionsHeaderView = observer(
  function InvestorBoardSubscriptionsHeaderView({ store }: { store: InvestorBoardStore }) {
    const t = useAppTranslation();
    const navigation = useAppNavigation();
    // React sets this to null when the block is unmounted, which is how finish learns that the
    // header has gone while it waited.
    const block = useRef<View>(null);

    async function finish(draft: SubscriptionDraft) {
      // The answer may come late, so the two signs of visibility are read after the await; read
      // before it, they would tell nothing about where the customer is now.
      const isAvailable = await store.checkDraftCopyingAvailable(draft);
      // The customer may have gone to another part of the tab.
      const isShown = block.current !== null && navigation.isFocused();
      // Any one of these ends the attempt without navigation; the check on the strategy also
      // narrows its type for the next line.
      if (!isAvailable || !draft.strategy || !isShown) return;
      const { strategyID } = draft.strategy;
      // Only the strategy's ID goes along as the item; the draft carries what was already filled
      // in.
      navigation.navigate('StartCopyingStepOneScreen', { item: { strategyID }, draft });
    }

    return (
      <View ref={block} style={styles.block}>
        <TraderAreaHowItWorksInfoContent
          storeKey="investorBoardHowItWorks"
          title="investorBoardHowItWorksInfoTitle"
          description="investorBoardHowItWorksInfoDescription"
        />
        <AppText accessibilityRole="header" fontFamily="f20w500" style={styles.title}>
          {t('myCopies')}
        </AppText>
        {store.draftsOnly.map((draft) => (
          <InvestorBoardSubscriptionDraftListItem
            key={draft.draftID}
            item={draft}
            isEditLoading={store.checkingDraftID === draft.draftID}
            onDeletePress={(item) => askToDeleteDraft(store, item)}
            onEditPress={finish}
          />
        ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  block: { gap: ms(12) },
  title: { marginTop: ms(8) },
});

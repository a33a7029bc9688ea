import { SegmentedTabsView } from '@/components/tabs/SegmentedTabsView';
import { useAppNavigation } from '@/core/navigation/navigation';
import type { CreateAccountStore } from './CreateAccountStore';
import { showCreateAccountUnavailableReason } from './showCreateAccountUnavailableReason';

/** Real or demo. */
export function AccountKindSection({ store }: { store: CreateAccountStore }) {
  const navigation = useAppNavigation();
  return (
    <SegmentedTabsView
      store={store}
      onDisabledPress={(index) =>
        showCreateAccountUnavailableReason(store.getAccountKindUnavailableReason(index), navigation)
      }
    />
  );
}

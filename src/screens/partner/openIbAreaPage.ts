import { investorTab } from '@/core/navigation/copyTradingTabs';
import { type AppNavigation, navigateToTab } from '@/core/navigation/navigation';

const pages: Record<string, (navigation: AppNavigation) => void> = {
  vuzeduvoz: (navigation) => navigateToTab(navigation, 'VuzeduvozTab', { tab: investorTab }),
  ib_area: (navigation) => navigation.navigate('IbAreaScreen'),
  trade: (navigation) => navigateToTab(navigation, 'TradeTab'),
  verification: (navigation) => navigation.navigate('ProfileScreen'),
};

/** Opens a screen that the partner area names; false when there is none of that name. */
export function openIbAreaPage(navigation: AppNavigation, page: string) {
  if (!Object.hasOwn(pages, page)) return false;
  navigation.popToTop();
  pages[page]?.(navigation);
  return true;
}

import { useState } from 'react';
import { ChartTab } from '@/components/tabs/ChartTab';
import { SegmentedTabsView } from '@/components/tabs/SegmentedTabsView';
import { TabsView } from '@/components/tabs/TabsView';
import { Sample, Samples } from './Samples';

const ranges = ['overall', 'sixMonth', 'threeMonth', 'oneMonth', 'oneWeek'].map((title) => ({
  title,
}));

const tabs = [
  { title: 'accounts' },
  { title: 'wallets' },
  { title: 'MT4', isDisabled: true },
  { title: 'financialHistory' },
  { title: 'MT5' },
];

export function TabsSection() {
  const [activeTab, setActiveTab] = useState(0);
  const store = { tabs, activeTab, setActiveTab };
  const range = { tabs: ranges, activeTab, setActiveTab };
  return (
    <Samples>
      <Sample title="Tabs">
        <TabsView store={store} />
        <TabsView isPrimary store={store} />
      </Sample>
      <Sample title="Tabs that share the width">
        <SegmentedTabsView store={{ ...store, tabs: tabs.slice(0, 3) }} />
      </Sample>
      <Sample title="Over a chart">
        <ChartTab {...range} />
        <ChartTab {...range} isSmall />
      </Sample>
    </Samples>
  );
}

import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '@/testing/render';
import { ChartTab } from './ChartTab';
import { TabsView } from './TabsView';

const titles = [
  'accounts',
  'MT4',
  'wallets',
  'financialHistory',
  'Very long title of a tab',
  'MT5',
];

it('switches tabs and leaves disabled ones alone', async () => {
  const setActiveTab = vi.fn();
  const tabs = titles.map((title) => ({ title, isDisabled: title === 'MT4' }));
  render(<TabsView store={{ tabs, activeTab: 0, setActiveTab }} />);
  await expect.element(page.getByRole('tab', { selected: true })).toHaveTextContent('Accounts');
  await page.getByRole('tab', { name: 'MT4' }).click({ force: true });
  await page.getByRole('tab', { name: 'Accounts' }).click();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  expect(setActiveTab.mock.calls).toEqual([[0], [2]]);
});

function Ranges({ order }: { order: string[] }) {
  const [activeTab, setActiveTab] = useState(0);
  return (
    <ChartTab
      activeTab={activeTab}
      onPressTab={() => order.push('press')}
      setActiveTab={(index) => {
        order.push(`tab ${index}`);
        setActiveTab(index);
      }}
      tabs={titles.map((title) => ({ title }))}
    />
  );
}

it('brings a pressed tab into view', async () => {
  const order: string[] = [];
  render(<Ranges order={order} />);
  const tab = page.getByRole('tab', { name: 'Very long title of a tab' });
  await expect.element(tab).toBeInTheDocument();
  (tab.element() as HTMLElement).click();
  await vi.waitFor(() => {
    const { left, right } = tab.element().getBoundingClientRect();
    expect(left).toBeGreaterThanOrEqual(0);
    expect(right).toBeLessThanOrEqual(innerWidth);
  });
  expect(order).toEqual(['press', 'tab 4']);
});

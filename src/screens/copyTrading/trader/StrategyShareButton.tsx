import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { SheetButton } from '@/components/sheets/SheetButton';
import { buildStrategyShareLink } from '@/utils/urls';
import type { TraderStrategy } from '../types';
import { share } from './share';

interface StrategyShareButtonProps {
  strategy: TraderStrategy;
  type: 'sheet' | 'navigation';
  /** Comes before the share, which waits for it. */
  onPress?: () => Promise<void> | void;
}

/** Offers the address of a strategy's page to other apps. */
export function StrategyShareButton({ strategy, type, onPress }: StrategyShareButtonProps) {
  async function press() {
    await onPress?.();
    const link = strategy.publicStrategyLink;
    if (link) await share({ url: buildStrategyShareLink(link) });
  }
  return type === 'sheet' ? (
    <SheetButton icon="ic_share" onPress={press} title="strategyActionShare" />
  ) : (
    <NavigationHeaderIconButton icon="ic_share" onPress={press} tint="textPrimary" />
  );
}

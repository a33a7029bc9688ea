import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { showTradingHint, type TradingHint } from '@/components/trading/showTradingHint';

interface HintedSectionProps extends PropsWithChildren {
  title: string;
  hint: TradingHint;
}

/** One choice of a new account, with its explanation at hand. */
export const HintedSection = ({ title, hint, children }: HintedSectionProps) => (
  <View>
    <SectionHeader
      title={title}
      titleFontFamily="f14w500"
      rightIcon="ic_help"
      iconTint="gray500"
      onPress={() => showTradingHint(hint)}
    />
    {children}
  </View>
);

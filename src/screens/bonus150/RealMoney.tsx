/*
 * Explains how traded lots become money, through a title with a question mark, a formula and a
 * bottom sheet. The title only reports its press, and the sheet opens only through the handle it
 * gives to its parent, so it is up to the parent to connect the two. The sheet contains the
 * formula in its longer form. `sumLots` passes through as finished text: nothing is calculated or
 * formatted here.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { Bonus150SlotMachineCounter } from './SlotMachineCounter';

/**
 * `centered` changes more than the alignment: the title also takes another font and the primary
 * text colour. Text and icon form one touch target, so a press on either calls `onQuestionPress`.
 */
interface Bonus150TitleWithQuestionProps {
  title: string;
  centered?: boolean;
  onQuestionPress: () => void;
}

/** A title that explains itself when it is pressed. */
export const Bonus150TitleWithQuestion = ({
  title,
  centered = false,
  onQuestionPress,
}: Bonus150TitleWithQuestionProps) => (
  <AppTouchable
    hitSlop={ms(8)}
    onPress={onQuestionPress}
    style={[styles.question, centered && styles.centered]}
  >
    <AppText
      color={centered ? 'textPrimary' : 'textSecondary'}
      fontFamily={centered ? 'f18w500' : 'f14w400'}
      style={styles.title}
      textAlign={centered ? 'center' : undefined}
    >
      {title}
    </AppText>
    <IconView icon="ic_question_mark_circle" size={ms(20)} color={appTheme.color('textTertiary')} />
  </AppTouchable>
);

/** The traded lots, times a number that the reel will bring. */
export function RealMoneyFormula({ sumLots, isSum = false }: { sumLots: string; isSum?: boolean }) {
  // With `sumLots` of "2.5" the row reads 2.5, the unit, × and the counter. `isSum` adds = and $
  // with no amount after them, as the result isn't worked out here.
  const t = useAppTranslation();
  return (
    <View style={styles.formula}>
      <AppText fontFamily="f24w500">{sumLots}</AppText>
      <AppText color="gray600" fontFamily="f16w400">
        {t('lotsUnit')}
      </AppText>
      <AppText fontFamily="f20w500">×</AppText>
      <Bonus150SlotMachineCounter />
      {isSum && <AppText fontFamily="f24w500">=</AppText>}
      {isSum && <AppText fontFamily="f24w500">$</AppText>}
    </View>
  );
}

/**
 * All that a parent can do with the sheet. Dismissing isn't part of it: the sheet's own button
 * does that.
 */
export interface RealMoneySheetHandle {
  present: () => void;
}

interface Bonus150RealMoneySheetProps {
  /**
   * Optional for the types, but without it nothing can open the sheet.
   */
  ref?: Ref<RealMoneySheetHandle>;
  /** Shown as it is. */
  sumLots: string;
}

/** Explains how traded lots become money. */
export function Bonus150RealMoneySheet({ ref, sumLots }: Bonus150RealMoneySheetProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  // Built once, hence the empty dependencies. It stays correct because `sheet.current` is read at
  // the time of the call; while there is no sheet, the call does nothing.
  useImperativeHandle(ref, () => ({ present: () => sheet.current?.present() }), []);
  return (
    <AppAutoHeightBottomSheet
      ref={sheet}
      title={t('bonus150_real_money_sheet_title')}
      enablePanDownToClose
    >
      <SheetScrollView contentContainerStyle={styles.sheet}>
        <AppText color="textSecondary" fontFamily="f16w400">
          {t('bonus150_real_money_sheet_description')}
        </AppText>
        <View style={styles.box}>
          <RealMoneyFormula sumLots={sumLots} isSum />
          <AppText color="gray600" textAlign="center">
            {t('bonus150_real_money_sheet_limit')}
          </AppText>
        </View>
        <AppText color="textSecondary" fontFamily="f16w400">
          {t('bonus150_real_money_sheet_info')}
        </AppText>
        <PrimaryButton
          onPress={() => sheet.current?.dismiss()}
          title={t('bonus150_real_money_sheet_continue')}
        />
      </SheetScrollView>
    </AppAutoHeightBottomSheet>
  );
}

/**
 * `formula` wraps, so a long sum of lots continues on another line instead of leaving the box. In
 * `sheet`, a bottom inset of 0 counts as missing and ms(16) is used.
 */
const styles = StyleSheet.create({
  question: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: ms(6) },
  centered: { alignSelf: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  formula: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
  },
  sheet: {
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom || ms(16),
    gap: ms(20),
  },
  box: {
    padding: ms(16),
    gap: ms(12),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.backgroundCard,
  },
});

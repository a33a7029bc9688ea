import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { NumberInput } from '@/components/inputs/NumberInput';
import { useBusy } from '@/core/loading/useBusy';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { readProportion, validateProportion } from './proportion';

interface EditProportionSheetViewProps<Item> {
  item: Item;
  /**
   * True once the value is saved, which hides the editor. Without it there is no button: the caller
   * follows the value.
   */
  onConfirm?: (value: number, item: Item) => Promise<boolean>;
  onHide?: () => void;
  /** Receives the value as it opens and after each change; no number while it can't be used. */
  onChangeProportion?: (value: number) => void;
}

const presets = ['0.5', '1.0', '2.0'];

/** "1" and "1.0" are one preset. */
const isPreset = (preset: string, text: string) => text === preset || `${text}.0` === preset;

/** How much of a strategy's volume the copy takes. */
export function EditProportionSheetView<Item extends { proportion?: number | string }>({
  item,
  onConfirm,
  onHide,
  onChangeProportion,
}: EditProportionSheetViewProps<Item>) {
  const t = useAppTranslation();
  const { isBusy, run } = useBusy();
  const [text, setText] = useState(() => {
    const proportion = String(item.proportion || '');
    return proportion === '1' ? '1.0' : proportion;
  });
  const errorText = validateProportion(text);

  const report = useEffectEvent((value: number) => onChangeProportion?.(value));
  useEffect(() => report(errorText ? Number.NaN : readProportion(text)), [text, errorText]);

  // By the end of a save the sheet may hold the editor of another copy.
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const confirm = () =>
    run(async () => {
      const isSaved = await onConfirm?.(readProportion(text), item);
      if (isSaved && isShown.current) onHide?.();
    });

  return (
    <View style={onConfirm && styles.sheet}>
      <View role="radiogroup" aria-label={t('proportion')} style={styles.presets}>
        {presets.map((preset) => {
          const isChosen = isPreset(preset, text);
          return (
            <AppTouchable
              key={preset}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => setText(preset)}
              style={[styles.preset, isChosen && styles.chosen]}
            >
              <AppText color={isChosen ? 'white' : 'gray600'} fontFamily="f16w500">
                {preset}
              </AppText>
            </AppTouchable>
          );
        })}
      </View>
      <NumberInput
        decimals={1}
        errorText={errorText}
        onChange={setText}
        placeholder={t('orAddCustomValuePlaceholder')}
        value={text}
        withBottomText
      />
      {onHide && (
        <PrimaryButton
          isLoading={isBusy}
          onPress={onHide}
          style={styles.cancel}
          title={t('cancel')}
          type="secondary"
        />
      )}
      {onConfirm && (
        <>
          <PrimaryButton
            disabled={errorText !== undefined}
            isLoading={isBusy}
            onPress={confirm}
            title={t('confirm')}
          />
          <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} openedSpacing={8} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: ms(16) },
  presets: {
    flexDirection: 'row',
    marginBottom: ms(16),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.gray300,
  },
  preset: {
    flex: 1,
    height: ms(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(8),
  },
  chosen: { backgroundColor: appTheme.colors.primary500 },
  cancel: { marginTop: ms(8), marginBottom: ms(12) },
});

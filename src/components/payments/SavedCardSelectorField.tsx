import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { emitter } from '@/core/navigation/emitter';
import { formFieldError } from '@/core/payments/formFields';
import type { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField, SavedCardOption } from '@/core/payments/types';
import { IconView } from '@/icons/IconView';
import { translate, useAppTranslation } from '@/localization/i18n';
import { settings } from '@/settings';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { fieldID } from './formScroll';
import { GatewayLogo } from './GatewayLogo';

const cardText = ({ title, isNewCard, key }: SavedCardOption) =>
  title || (isNewCard ? translate('field.saved_card_selector.option.new_card') : key);

const CardLogo = ({ option }: { option?: SavedCardOption }) => (
  <GatewayLogo uri={option?.logoUrl || settings.defaultCardPicture} size={ms(32)} />
);

function CardRow({
  option,
  isChosen,
  onPress,
}: {
  option: SavedCardOption;
  isChosen: boolean;
  onPress: () => void;
}) {
  return (
    <AppTouchable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.row}
    >
      <CardLogo option={option} />
      <AppText fontFamily="f16w500" numberOfLines={1} style={styles.text}>
        {cardText(option)}
      </AppText>
      {isChosen && (
        <IconView icon="ic_check_circle" size={ms(24)} color={appTheme.colors.primary500} />
      )}
    </AppTouchable>
  );
}

interface SavedCardSelectorFieldProps {
  form: PaymentFormModel;
  field: FormField;
}

/** Pays with a card that the backend knows, or with a new one. */
export const SavedCardSelectorField = observer(function SavedCardSelectorField({
  form,
  field,
}: SavedCardSelectorFieldProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const options = field.params?.FIELD_TYPE_SAVED_CARD_SELECTOR?.options ?? [];
  const chosen = options.find(({ key }) => key === field.value);
  const isOnlyNewCard = options.length === 1 && options[0]?.isNewCard === true;
  const error = formFieldError(form, field);
  const caption = t('deposit.brightcard.field.savedCardLabel');
  const text = chosen ? cardText(chosen) : caption;

  function open() {
    if (!isOnlyNewCard) {
      sheet.current?.present();
      return;
    }
    emitter.emit('showBottomSheetAlertData', {
      title: t('deposit.brightcard.noSavedCardsTitle'),
      message: t('deposit.brightcard.noSavedCardsMessage'),
      buttons: [{ title: t('sharedOk') }],
    });
  }

  return (
    <View nativeID={fieldID(form, field)}>
      <AppTouchable
        accessibilityLabel={[caption, chosen && text, error].filter(Boolean).join(', ')}
        accessibilityRole="button"
        onPress={open}
        style={[styles.box, { borderColor: appTheme.color(error ? 'textNegative' : 'gray400') }]}
      >
        <CardLogo option={chosen} />
        <View style={styles.text}>
          <AppText color={error ? 'textNegative' : 'textTertiary'} numberOfLines={1}>
            {caption}
          </AppText>
          <AppText fontFamily="f16w400" numberOfLines={1}>
            {text}
          </AppText>
        </View>
        <IconView icon="ic_down2" size={ms(24)} color={appTheme.colors.gray700} />
      </AppTouchable>
      {!!error && (
        <AppText accessibilityLiveRegion="polite" color="textNegative" style={styles.error}>
          {error}
        </AppText>
      )}
      <AppAutoHeightBottomSheet
        ref={sheet}
        maxHeight={sizes.bottomSheetMaxHeight}
        title={t('deposit.brightcard.savedCardLabel')}
      >
        <SheetScrollView contentContainerStyle={styles.sheet}>
          {options.map((option) => (
            <CardRow
              key={option.key}
              option={option}
              isChosen={option === chosen}
              onPress={() => {
                form.onValueChange(field, option.key);
                sheet.current?.dismiss();
              }}
            />
          ))}
        </SheetScrollView>
      </AppAutoHeightBottomSheet>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    minHeight: ms(56),
    paddingHorizontal: ms(12),
    borderWidth: ms(1),
    borderRadius: ms(4),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), height: ms(56) },
  text: { flex: 1 },
  error: { marginTop: ms(5) },
  sheet: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
});

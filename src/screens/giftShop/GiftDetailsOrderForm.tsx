/*
 * Draws the fields that a gift order needs and writes each change straight into the store handed
 * in. It keeps no state of its own: as an observer it redraws when a store value that it has read
 * changes. A phone gift gets the number field alone; other gifts get name, phone, country, postal
 * code and address, and a size picker when the gift asks for one. Sending, and the decision to
 * show errors, lie with the page that owns the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CountryField } from '@/components/countries/CountryField';
import { countryRegionKeys } from '@/components/countries/countryRegionKeys';
import { NameInput } from '@/components/inputs/NameInput';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { SimpleDropdownSelectionSheet } from '@/components/selection/SimpleDropdownSelectionSheet';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { GiftDetailsFormStore } from './GiftDetailsFormStore';

/** Each code is also the key of its label. */
export const giftSizes = ['PACS_S', 'PACS_M', 'PACS_L', 'PACS_XL'];

/** Native id of whichever form the gift brings. */
export const ORDER_FORM = 'orderGiftForm';

interface GiftDetailsOrderFormProps {
  /**
   * Shared with the page, which builds the request from the same values once the order is
   * confirmed.
   */
  store: GiftDetailsFormStore;
  /** A telephone number is all that the gift needs. */
  isPhoneGift: boolean;
  /**
   * 'SIZE' is the one entry looked for here; others change nothing in this form.
   */
  additionalFields?: string[];
}

/** Where the gift goes. */
export const GiftDetailsOrderForm = observer(function GiftDetailsOrderForm({
  store,
  isPhoneGift,
  additionalFields = [],
}: GiftDetailsOrderFormProps) {
  const t = useAppTranslation();
  // Until showErrors is set, the fields stay quiet. From then on a change to a checked field
  // recomputes the errors. A filled field carries '', which the "|| undefined" further down turns
  // into no error at all.
  const errors = store.showErrors ? store.formErrors : undefined;
  // Built once and placed in either branch, so both kinds of gift show and store the number alike.
  const phone = (
    <PhoneNumberInput
      placeholder={t('profilePhoneNumber')}
      phone={store.phone ?? ''}
      onChange={store.setPhone}
      error={errors?.phone || undefined}
    />
  );
  // The page scrolls to this native id. The size items are mapped from giftSizes in order, so the
  // selected index leads back to the code: index 1 stores 'PACS_M'. Sorting or filtering the items
  // alone would store the wrong size.
  return (
    <View nativeID={ORDER_FORM} style={styles.form}>
      <AppText role="heading" fontFamily="f22w700" textAlign="center">
        {t('orderGiftFormTitle')}
      </AppText>
      <AppText color="gray700" textAlign="center">
        {t('orderGiftFormDescription')}
      </AppText>
      {isPhoneGift ? (
        phone
      ) : (
        <>
          <NameInput
            placeholder={t('firstName')}
            value={store.firstName}
            onChange={store.setFirstName}
            errorText={errors?.firstName || undefined}
          />
          <NameInput
            placeholder={t('lastName')}
            value={store.lastName}
            onChange={store.setLastName}
            errorText={errors?.lastName || undefined}
          />
          {phone}
          {additionalFields.includes('SIZE') && (
            <SimpleDropdownSelectionSheet
              title="t-shirt-size"
              value={store.size}
              items={giftSizes.map((code) => ({
                id: code,
                title: translateText(code),
                selected: code === store.size,
              }))}
              hideIcon={false}
              onSelect={(index) => store.setSize(giftSizes[index] as string)}
            />
          )}
          <CountryField
            placeholder={countryRegionKeys.country}
            code={store.country}
            onSelect={store.setCountry}
            errorText={errors?.country || undefined}
          />
          <PrimaryInput
            placeholder={t('postalCode')}
            value={store.postalCode}
            onChange={store.setPostalCode}
            errorText={errors?.postalCode || undefined}
          />
          <PrimaryInput
            placeholder={t('profileAddress')}
            value={store.address}
            onChange={store.setAddress}
            errorText={errors?.address || undefined}
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ form: { gap: ms(12) } });

/*
 * Holds what the customer enters for one gift order, checks it and turns it into the request that
 * is sent. Name, phone and country start from the signed-in user, and the setters replace them as
 * the inputs change. Delivery fields are checked by the computed formErrors, an exchange amount by
 * validateExchange, which needs conversion to be set first and leaves its result in
 * exchangeErrors.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { ApiFieldErrors } from '@/core/api/apiErrors';
import { currentUserStore } from '@/core/session/currentUserStore';
import { translate } from '@/localization/i18n';
import { toE164 } from '@/utils/phoneNumbers';
import { addressSanitize, nameSanitize } from '@/utils/validators';
import type { CrownsConversion, GiftOrderRequest } from './giftsApi';

/** What the customer types to order one gift. */
export class GiftDetailsFormStore {
  firstName?: string;
  lastName?: string;
  /**
   * The explicit undefined creates the property before makeAutoObservable runs, which makes
   * observable only what already exists on the instance.
   */
  postalCode?: string = undefined;
  phone?: string;
  /** Alpha-3 code. */
  country?: string;
  address = '';
  size?: string = undefined;
  /** From the first press on: the fields say what is wrong with them while the customer types. */
  showErrors = false;
  crowns = '';
  dollars = '';
  exchangeErrors?: ApiFieldErrors = undefined;
  conversion?: CrownsConversion = undefined;

  constructor() {
    const { firstName, lastName, phone, country } = currentUserStore.currentUser ?? {};
    this.firstName = firstName;
    this.lastName = lastName;
    this.phone = phone;
    this.country = country;
    // autoBind lets the setters go to inputs as bare handlers. A change of conversion alone
    // redraws nothing, and exchangeErrors is observed only as a whole, so replace the object
    // instead of editing it.
    makeAutoObservable(
      this,
      { conversion: false, exchangeErrors: observableRef },
      { autoBind: true },
    );
  }

  /** Nothing when everything is there. */
  get formErrors() {
    const missing = (isThere: unknown, text: Parameters<typeof translate>[0]) =>
      isThere ? '' : translate(text);
    // A filled field gives an empty string, so one truthy entry means that something is missing.
    const errors = {
      firstName: missing(this.firstName, 'latinCharactersOnly'),
      lastName: missing(this.lastName, 'latinCharactersOnly'),
      phone: missing(toE164(this.phone ?? ''), 'enterValidContactPhoneNumber'),
      country: missing(this.country, 'completeThisField'),
      address: missing(this.address, 'completeThisField'),
      postalCode: missing(this.postalCode, 'completeThisField'),
    };
    return Object.values(errors).some(Boolean) ? errors : undefined;
  }

  setFirstName(text: string) {
    this.firstName = nameSanitize(text);
  }

  setLastName(text: string) {
    this.lastName = nameSanitize(text);
  }

  setPostalCode(text: string) {
    this.postalCode = text;
  }

  setPhone(text: string) {
    this.phone = text;
  }

  setCountry(code: string) {
    this.country = code;
  }

  setAddress(text: string) {
    this.address = addressSanitize(text);
  }

  setSize(code: string) {
    this.size = code;
  }

  setShowErrors() {
    this.showErrors = true;
  }

  setCrows(text: string) {
    this.exchangeErrors = undefined;
    this.crowns = text;
  }

  setDollars(text: string) {
    this.dollars = text;
  }

  setErrors(errors: ApiFieldErrors) {
    this.exchangeErrors = errors;
  }

  validateExchange() {
    this.exchangeErrors = undefined;
    // A missing or unreadable minimum becomes 1, and an empty amount 0. With a minimum of 50,
    // '49.9' parses to 49 and is refused, while '50' passes.
    const minimum = Number.parseInt(String(this.conversion?.minCrownsAmount), 10) || 1;
    const amount = Number.parseInt(this.crowns, 10) || 0;
    if (amount < Math.max(minimum, 1)) {
      this.setErrors({ crownsAmount: translate('min_exchange_error', { count: minimum }) });
    }
  }

  /**
   * The delivery fields stay. The next exchange has to set conversion again before it validates.
   */
  clear() {
    this.crowns = '';
    this.dollars = '';
    this.conversion = undefined;
  }

  filledForm(giftID: string): GiftOrderRequest {
    const { address, phone, country, firstName, lastName, postalCode, size } = this;
    return {
      giftID,
      orderForm: {
        address,
        contactNumber: phone,
        country,
        firstName,
        lastName,
        postalCode,
        size,
      },
    };
  }
}

/*
 * Shows one gift and takes the customer through ordering it, exchanging Crowns, downloading a
 * template or sending in a review. GiftDetailsScreen loads the gift and hands it to GiftDetails,
 * where kindOf and the balance decide which parts appear. The order button leads to pressOrder,
 * which checks the form and asks for confirmation; only then does order or exchange send the
 * request through useOrderGift. That hook is also given the refresh of balance, gift list and
 * gift. The outcome ends in a sheet, a toast or errors in the form.
 */
import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { LockedFields } from '@/components/inputs/LockedFields';
import { LoadView } from '@/components/loading/LoadView';
import { InformationView } from '@/components/rows/InformationView';
import { viewHelpers } from '@/components/system/viewHelpers';
import type { ApiFieldErrors } from '@/core/api/apiErrors';
import { showErrorToast } from '@/core/api/refuse';
import { downloadFileToDevice } from '@/core/files/fileDownload';
import { Load } from '@/core/loading/Load';
import { useBusy } from '@/core/loading/useBusy';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { moneyMoved } from '@/core/payments/moneyMoved';
import { translate, useAppTranslation } from '@/localization/i18n';
import { errorReporting } from '@/platform/errorReporting';
import { log } from '@/platform/log';
import { toastPresenter } from '@/platform/toast';
import { AppText, appTheme, commonStyles, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { GiftCovertCrownsOrderForm } from './GiftCovertCrownsOrderForm';
import { GiftDetailsFormStore } from './GiftDetailsFormStore';
import { GiftDetailsOrderForm, ORDER_FORM } from './GiftDetailsOrderForm';
import { GiftReviewScreenshotForm } from './GiftReviewScreenshotForm';
import { GistListItem } from './GistListItem';
import { giftStore } from './giftStore';
import { type Gift, type GiftOrderRequest, giftsApi } from './giftsApi';
import { offerTarget } from './offerTarget';
import { useOrderGift } from './useOrderGift';
import { ZuziZiroWidget } from './ZuziZiroWidget';

/**
 * Adds the route to the app's typed list, so that navigating here and reading the params are both
 * checked for giftId.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    GiftDetailsScreen: { giftId: string };
  }
}

const keyboardMs = 500;

/** What kind of gift it is decides how it is ordered. */
const kindOf = ({ giftType, orderAvailability }: Gift) => {
  // hasForm and needsNoForm are never both true: a phone gift marked AVAILABLE_WITHOUT_FORM still
  // counts as one with a form. Both are false for, say, a different kind of gift marked
  // NOT_AVAILABLE, and pressOrder then refuses it.
  const isPhoneGift = giftType === 'GIFT_TYPE_NON_MATERIAL_DELIVERY_PHONE';
  return {
    isPhoneGift,
    isReviewGift: giftType === 'GIFT_TYPE_BONUS_CROWNS_REVIEW_SCREENSHOT',
    isTemplate: giftType === 'GIFT_TYPE_MERCH_TEMPLATES',
    hasForm: orderAvailability === 'AVAILABLE_WITH_FORM' || isPhoneGift,
    isAvailable: orderAvailability !== 'NOT_AVAILABLE',
    needsNoForm: orderAvailability === 'AVAILABLE_WITHOUT_FORM' && !isPhoneGift,
  };
};

/** For a refusal that none of the fields carries. */
const refusalText = ({ field: _, ...texts }: ApiFieldErrors) =>
  Object.values(texts).find(Boolean) ?? translate('errorToast');

/**
 * Only the yes button carries the callback, so the other one orders nothing.
 */
function confirm(
  texts: { title: string; message: string; no: string; yes: string },
  order: () => void,
) {
  emitter.emit('showBottomSheetAlertData', {
    eventName: 'bottomsheet_hint_gift_order_confirmation',
    title: texts.title,
    message: texts.message,
    buttons: [
      { title: texts.no, type: 'secondary' },
      { title: texts.yes, isWeighty: true, onPress: order },
    ],
  });
}

const GiftDetails = observer(function GiftDetails({
  gift,
  load,
}: {
  gift: Gift;
  /**
   * Needed beside the gift itself, to reload it after an order and to put in a copy marked as the
   * target.
   */
  load: Load<Gift>;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // Two gift pages can be stacked, each with a child called ORDER_FORM. An id of its own for the
  // scroll view tells which page is meant.
  const scrollID = useId();
  // The lazy initializer makes one store per mounted page. Creating it in the render itself would
  // throw away the typed text on every redraw.
  const [form] = useState(() => new GiftDetailsFormStore());
  const download = useBusy();
  const { id: giftID, conversion, bonusReview, title, description } = gift;
  // What an order can change is fetched again here. moneyMoved runs only for an exchange; for
  // other gifts the entry is a falsy value, which Promise.all simply lets through.
  const { isOrdering, orderGift } = useOrderGift(gift, () =>
    Promise.all([
      giftStore.fetchWidgetData(),
      giftStore.fetchGifts(),
      load.load(),
      conversion && moneyMoved(),
    ]),
  );
  const { isPhoneGift, isReviewGift, isTemplate, hasForm, isAvailable, needsNoForm } = kindOf(gift);
  // The order button and the order forms depend on this, so a refresh that lowers the balance can
  // remove them while the page is open.
  const isReached = giftStore.isReachedBalanceForGift(gift.price);
  const target = giftStore.giftData?.targetGift;

  const scrollToForm = () =>
    viewHelpers.scrollToChild({ scrollNativeID: scrollID, childNativeID: ORDER_FORM });

  function openHistory() {
    // From [AppTabs, GiftDetailsScreen] the gift is replaced, which gives [AppTabs,
    // ZuziziroScreen]. With ZuziziroScreen already beneath, pop goes back to it instead of
    // stacking a second one. When the page has been left, navigate opens the history from the
    // screen that is current by then.
    const below = navigation.getState().routes.at(-2)?.name;
    // Whoever has left the gift meanwhile keeps the screen that they are on.
    if (navigation.isFocused() && below !== 'ZuziziroScreen') {
      navigation.replace('ZuziziroScreen', { scrollToHistories: true });
    } else {
      navigation.navigate('ZuziziroScreen', { scrollToHistories: true }, { pop: true });
    }
  }

  // The sheet goes out through the emitter and isn't drawn by this page, so it can still open
  // after the customer has left the gift.
  const showPlaced = () =>
    emitter.emit('showBottomSheetAlertData', {
      eventName: 'bottomsheet_hint_gift_order_placed',
      title: translate('giftOrderPlacedTitle'),
      message: translate('giftOrderPlacedMessage'),
      buttons: [
        { title: translate('orderHistory'), type: 'secondary', onPress: openHistory },
        { title: translate('close') },
      ],
    });

  const showExchanged = () =>
    emitter.emit('showBottomSheetAlertData', {
      eventName: 'bottomsheet_hint_gift_order_placed',
      title: translate('exchange_success_title'),
      message: translate('exchange_success_message'),
      buttons: [
        { title: translate('close'), type: 'secondary' },
        { title: translate('orderHistory'), onPress: openHistory },
      ],
    });

  // true means that the order was placed, and an object carries the texts of a refusal. Any other
  // outcome shows nothing from here.
  async function order(request: GiftOrderRequest) {
    const outcome = await orderGift(request);
    if (outcome === true) showPlaced();
    else if (outcome) showErrorToast(refusalText(outcome));
  }

  async function exchange() {
    const outcome = await orderGift({ giftID, crownsAmount: form.crowns });
    if (outcome === true) {
      // Only a success empties the amounts; after a refusal the customer can correct what was
      // typed.
      form.clear();
      showExchanged();
    } else if (outcome) {
      // refusalText leaves out the entry called field and takes the first text that isn't empty: {
      // field: 'a', msg: '', crownsAmount: 'Too few' } gives 'Too few'. Without any text it falls
      // back to the general error.
      const msg = refusalText(outcome);
      // msg comes last so that it replaces one that outcome may already hold.
      form.setErrors({ ...outcome, msg });
      // Spent elsewhere, the Crowns have taken the form away.
      if (!giftStore.isReachedBalanceForGift(gift.price)) showErrorToast(msg);
    }
  }

  // The widget's claim button leads here too, and it can be on the page when the order button
  // isn't. That is why availability is checked again at the press and not left to the layout.
  function pressOrder() {
    if (conversion) {
      // validateExchange reads the minimum from the store, so this has to come first. It is set at
      // every press because clear removes it after a success.
      form.conversion = conversion;
      form.validateExchange();
      if (form.exchangeErrors) scrollToForm();
      else {
        confirm(
          {
            title: t('exchange_confirmation_title'),
            message: t('exchange_confirmation_message'),
            no: t('no'),
            yes: t('yes'),
          },
          exchange,
        );
      }
      return;
    }
    if (!needsNoForm && !hasForm) {
      showErrorToast(t('giftNotAvailable'));
      return;
    }
    if (!needsNoForm) {
      // The fields show their errors from now on, even if this press passes the check and a field
      // is emptied later.
      form.setShowErrors();
      const { formErrors } = form;
      // A phone gift shows no address or postal code, so their errors must not stop it. With only
      // the number filled in, formErrors is still an object, but its phone entry is ''.
      if (isPhoneGift ? formErrors?.phone : formErrors) {
        scrollToForm();
        return;
      }
    }
    // The request is built when yes is pressed, from the values that the form holds at that
    // moment. A gift that needs no form sends its id alone.
    confirm(
      {
        title: t('giftConfirmTitle'),
        message: t('giftConfirmMessage'),
        no: t('back'),
        yes: t('confirm'),
      },
      () => order(needsNoForm ? { giftID } : form.filledForm(giftID)),
    );
  }

  const pressDownload = () =>
    download.run(async () => {
      if (!gift.downloadURL) return;
      try {
        const outcome = await downloadFileToDevice({ url: gift.downloadURL });
        // Closing the save dialog is the customer's choice and not a failure, so any outcome but
        // 'saved' passes without a message.
        if (outcome === 'saved') toastPresenter({ props: { title: t('ibAreaFileDownloaded') } });
      } catch (error) {
        // Caught inside run, a failed download ends in a toast and isn't thrown on to the press
        // handler.
        errorReporting.captureException(error);
        showErrorToast();
        log('[GiftDetailsScreen.onDownloadPress]', error);
      }
    });

  async function keepFormInSight(isKeyboardOpen: boolean) {
    // The delivery form is higher than the rest of the screen: the field in use would go out of sight.
    if (!isKeyboardOpen || !(conversion || isPhoneGift)) return;
    // Gives the keyboard half a second to open, so that the scroll works with the space that is
    // left.
    await delay(keyboardMs);
    scrollToForm();
  }

  // One element for two places: near the top for an available gift within reach that is neither
  // template nor review, and once more below a delivery form. Both show the same loading state.
  const orderButton = (
    <PrimaryButton title={t('giftOrderNow')} isLoading={isOrdering} onPress={pressOrder} />
  );

  // The optional parts have separate conditions because the kinds can overlap. A gift with a
  // conversion gets the exchange form even if hasForm is true, since the delivery form excludes
  // it. The screenshot form returns after a declined review, but stays away while one is in
  // review.
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.column}
        keyboardShouldPersistTaps="handled"
        nativeID={scrollID}
        showsVerticalScrollIndicator={false}
      >
        <GistListItem
          item={{ ...gift, status: gift.status ?? bonusReview?.status }}
          shouldShowPrice={!isReviewGift}
          shouldShowTitle={false}
        />
        <AppText role="heading" fontFamily="f22w700" textAlign="center">
          {title}
        </AppText>
        <AppText color="gray700" textAlign="center">
          {description}
        </AppText>
        {isReviewGift && (
          <AppText color="gray600" textAlign="center" style={commonStyles.italic}>
            {t('rewards_available_once')}
          </AppText>
        )}
        {bonusReview?.status === 'STATUS_IN_REVIEW' && (
          <>
            <InformationView
              type="info"
              icon="ic_transaction_status_pending"
              element={
                <View style={appTheme.masterLayout}>
                  <AppText fontFamily="f14w500">{t('reviewStatusInProgressTitle')}</AppText>
                  <AppText color="gray700">{t('reviewStatusInProgressMessage')}</AppText>
                </View>
              }
            />
            <PrimaryButton type="secondary" title={t('moreGifts')} onPress={navigation.goBack} />
          </>
        )}
        {bonusReview?.status === 'STATUS_DECLINED' && (
          <InformationView
            type="error"
            icon="ic_warning"
            element={
              <View style={appTheme.masterLayout}>
                <AppText fontFamily="f14w500">{t('reviewStatusRejected')}</AppText>
                <AppText color="gray700">{bonusReview.rejectReason}</AppText>
              </View>
            }
          />
        )}
        {!gift.isTarget && gift.canBeTarget !== false && (
          <PrimaryButton
            type="secondary"
            startIcon="ic_star"
            title={t('giftTarget')}
            isLoading={giftStore.isUpdatingTarget}
            onPress={() => offerTarget(gift, () => load.set({ ...gift, isTarget: true }))}
          />
        )}
        {isReached && isAvailable && !isTemplate && !isReviewGift && orderButton}
        {giftStore.isRegistered && !isReviewGift && !isTemplate && (
          <>
            <AppText role="heading" fontFamily="f20w700">
              {t('progress')}
            </AppText>
            <ZuziZiroWidget
              onGiftPress={navigation.goBack}
              onClaimPress={() => {
                // The widget shows the shop's current target, which may be another gift. That one
                // gets a page of its own through push: the load of this page stays bound to the
                // giftId it began with, so new params alone would not bring the other gift.
                if (!target || target.giftID === giftID) pressOrder();
                else navigation.push('GiftDetailsScreen', { giftId: target.giftID });
              }}
            />
          </>
        )}
        {isReached && hasForm && !conversion && (
          <>
            <LockedFields isSending={isOrdering}>
              <GiftDetailsOrderForm
                store={form}
                isPhoneGift={isPhoneGift}
                additionalFields={gift.formAdditionalFields}
              />
            </LockedFields>
            {orderButton}
          </>
        )}
        {isReached && conversion && (
          <LockedFields isSending={isOrdering}>
            <GiftCovertCrownsOrderForm
              store={form}
              conversion={conversion}
              isOrdering={isOrdering}
              onOrderPress={pressOrder}
            />
          </LockedFields>
        )}
        {isReviewGift &&
          bonusReview &&
          ['STATUS_NOT_SET', 'STATUS_DECLINED'].includes(bonusReview.status) && (
            <GiftReviewScreenshotForm
              bonusReview={bonusReview}
              isOrdering={isOrdering}
              onSubmit={(bonusReviewValue) => order({ giftID, bonusReviewValue })}
            />
          )}
        {isTemplate && (
          <PrimaryButton
            startIcon="ic_arrow_down_tray"
            title={t('giftDownload')}
            disabled={!gift.downloadURL}
            isLoading={download.isBusy}
            onPress={pressDownload}
          />
        )}
      </ScrollView>
      <KeyboardSpacer toggleVisible={keepFormInSight} />
    </>
  );
});

/** One gift, and every way to spend Crowns on it. */
export const GiftDetailsScreen = observer(function GiftDetailsScreen() {
  const t = useAppTranslation();
  const { giftId } = useRouteParams<'GiftDetailsScreen'>();
  // Kept for the life of the page, so that a redraw doesn't begin again with an empty load.
  const [load] = useState(() => new Load(() => giftsApi.fetchGiftDetails(giftId)));
  // The page measures the gift's price against the balance in giftStore, so both sources are
  // handed over and not the gift alone.
  useArrival(load.lookAgain);
  useArrival(giftStore.lookAgain);
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('giftDetails')} />
      <LoadView load={load}>{(gift) => <GiftDetails gift={gift} load={load} />}</LoadView>
    </View>
  );
});

/**
 * The safe area is added to the bottom padding so that the last button can be scrolled clear of
 * the screen's edge.
 */
const styles = StyleSheet.create({
  column: {
    gap: ms(16),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
});

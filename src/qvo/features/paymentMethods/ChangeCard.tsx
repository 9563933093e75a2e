/*
 * Sets up the form for a new card and decides who may enter, which form appears and where the user
 * goes afterwards. `useEntry` holds the form back until the permission is known. The `useCase`
 * route param then selects the wallet form, or the single-card form when it is missing. After
 * success the wallet form goes back, while the single-card form goes on to a payment if
 * `useNextScreen` names a screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useNavigationState } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ChangeCardObject } from '@qvo/analytics/eventValues';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Form } from '@qvo/design-system/forms/Form';
import { useMultipleFundingInstruments } from '@qvo/experimentation/eligibility/fundingInstruments';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { toTextParams, useTextParams } from '@qvo/navigation/useTextParams';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import { AddCardForm } from './AddCardForm';
import { AddOrUpdateCardForm } from './AddOrUpdateCardForm';
import { toAddressFields, toStateCode } from './billingDetails';
import { AddCardContentVariant, AddOrUpdateCardContentVariant } from './contentVariants';
import { useAddCardSchema } from './useAddCardSchema';
import { useCanAddCard } from './useCanAddCard';
import { useCards } from './useCards';

const { CcChangeCardClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;

/**
 * A use case that is not listed here, such as 'updateBackup', falls to UPDATE_BACKUP_CARD where
 * the variant is chosen.
 */
const variantsByUseCase: Readonly<Record<string, AddOrUpdateCardContentVariant>> = {
  updatePrimary: AddOrUpdateCardContentVariant.UPDATE_PRIMARY_CARD,
  addBackup: AddOrUpdateCardContentVariant.ADD_BACKUP_CARD,
  addCard: AddOrUpdateCardContentVariant.ADD_CARD,
};
/**
 * Only these can be refused in `useEntry`. CardInfoPage also sends 'addCard' when it replaces a
 * card without a role, so that replacement passes through the same test.
 */
const useCasesOfOneMoreCard = ['addBackup', 'addCard'];

/**
 * Checks before each step, so a request for two screens ends on the home screen when the stack
 * runs out on the way.
 */
function goBack(screens = 1) {
  for (let count = 0; count < screens; count++) {
    // After a link there may be nothing to go back to.
    if (!router.canGoBack()) return router.replace(Screens.HOME);
    router.back();
  }
}

/** Replaces the card on file or, in a wallet with several cards, adds or replaces one of them. */
export function ChangeCard() {
  const params = useTextParams();
  const { useCase, multiBillBillerAccountPublicId } = params;

  const { logEvent } = useAnalytics();
  const { addCardSchema } = useAddCardSchema();
  const { customerName } = useAccount();
  const { cards, defaultCard } = useCards();
  const { isBillsCustomer } = useMultiBillAccount();
  const entry = useEntry(useCase);
  const nextScreen = useNextScreen(params);

  // Logs only when the params carry a multi-bill account id; otherwise leaving is silent.
  const logSuccess = () => {
    if (!multiBillBillerAccountPublicId) return;
    void logEvent(CcChangeCardClickedAnalyticsEvent({ object_name: ChangeCardObject.ADD_CARD }));
  };

  const leaveCardForm = () => {
    logSuccess();
    // Replacing instead of pushing keeps the used card form out of the history, so going back from
    // the payment does not return to it. The params are passed on whole, with the `paymentId`
    // among them.
    if (nextScreen) router.replace({ pathname: nextScreen, params });
    else goBack();
  };

  const leaveWalletForm = () => {
    logSuccess();
    // The second step skips the page that opened this form, such as CardInfoPage, whose card may
    // just have been replaced. Only the presence of the param counts; its value is not used as a
    // destination here.
    goBack(params.changeCardSuccessRoute === undefined ? 1 : 2);
  };

  if (entry === 'loading') return <FullScreenLoadingSpinner testID="change-card-loading-spinner" />;
  // Nothing is drawn in the moment before the effect in `useEntry` leaves the screen.
  if (entry === 'refused') return null;
  // `state` stands after the spread so that the value from `toStateCode` wins over one from
  // `toAddressFields`. `Object.hasOwn` matters because `useCase` is free text from the route: a
  // plain lookup of 'toString' would find an inherited function instead of a variant.
  return (
    <Form
      schema={addCardSchema}
      defaultValues={{
        card: false,
        name: customerName ?? '',
        ...toAddressFields(defaultCard?.address),
        state: toStateCode(defaultCard?.address?.state),
      }}
    >
      {useCase ? (
        <AddOrUpdateCardForm
          variant={
            Object.hasOwn(variantsByUseCase, useCase)
              ? variantsByUseCase[useCase]!
              : AddOrUpdateCardContentVariant.UPDATE_BACKUP_CARD
          }
          primaryCardLastFour={defaultCard?.cardMask ?? ''}
          primaryCardType={defaultCard?.cardType ?? ''}
          backupCardAlreadyAdded={(cards?.cards?.length ?? 0) > 1}
          isMultiBillFlow={isBillsCustomer}
          replaceCardPaymentMethodId={params.replaceCardPaymentMethodId}
          onNext={leaveWalletForm}
        />
      ) : (
        <AddCardForm
          variant={AddCardContentVariant.CHANGE_CARD}
          isMultiBillFlow={isBillsCustomer}
          onNext={leaveCardForm}
        />
      )}
    </Form>
  );
}

/** Where the user goes on to pay, unless the form was opened from a page that waits below it. */
function useNextScreen(params: ReturnType<typeof useTextParams>) {
  const { paymentId, isServiceIssue, multiBillBillerAccountPublicId } = params;
  // Looks at the screen directly below this one. If that is already the page for the same payment,
  // going back is enough, and opening another would put the payment into the history twice. At
  // index 0 there is nothing below, which gives false.
  const isOverItsPayment = useNavigationState(({ routes, index }) => {
    const below = routes[index - 1];
    return (
      below?.name === 'make-payment' && toTextParams(below.params ?? {}).paymentId === paymentId
    );
  });
  const { payType } = useBillStatus();
  const { billerAccountPublicId } = useAccount();
  // Fetched only with a `paymentId`, since without one the result is not used.
  const { downPayment } = usePaymentStatus({ billerAccountPublicId }, undefined, {
    enabled: Boolean(paymentId),
  });

  // Undefined makes `leaveCardForm` go back instead of opening a screen.
  if (!paymentId || isOverItsPayment) return undefined;
  const isPaidByPortal =
    payType === BillStatusOrvaVozezarePayType.STANDARD_DDA ||
    payType === BillStatusOrvaVozezarePayType.VIRTUAL_CARD;
  // The review always leads to the rent's current first payment.
  const isReviewed =
    isServiceIssue === 'true' && !multiBillBillerAccountPublicId && paymentId === downPayment?.id;
  // The review needs every condition at once. With `paymentId` 'p2' and a current first payment
  // 'p1' the user goes to MAKE_PAYMENT, because the review would show 'p1'. The same happens while
  // the payment status has not loaded, since its id is then undefined.
  return isPaidByPortal && isReviewed ? Screens.REVIEW_PAYMENTS : Screens.MAKE_PAYMENT;
}

/**
 * Whether the user may add a card. That is decided once: the card that is added here may be the
 * last one that the wallet has room for.
 */
function useEntry(useCase: string | undefined): 'loading' | 'refused' | 'open' {
  const { isMultipleFundingInstrumentsEnabled } = useMultipleFundingInstruments();
  const { canAddCard, isSettled } = useCanAddCard();
  const { isLoading } = useMultiBillAccount();
  const [entry, setEntry] = useState<'refused' | 'open'>();

  // Setting state during render is allowed here because the `!entry` guard stops the branch from
  // running again. It waits for both sources, as an answer from half-loaded data would stand for
  // as long as the screen is mounted.
  if (!entry && isSettled && !isLoading) {
    const isOneMoreCard = useCasesOfOneMoreCard.includes(useCase ?? '');
    // All three must hold for a refusal. With the feature off, or for 'updatePrimary', a user
    // whose `canAddCard` is false still gets in.
    const isRefused = isMultipleFundingInstrumentsEnabled && isOneMoreCard && !canAddCard;
    setEntry(isRefused ? 'refused' : 'open');
  }

  // Navigation is a side effect, so it waits for the effect below instead of running during
  // render. As an effect event, `leave` is no dependency, and only a change of `entry` can trigger
  // it.
  const leave = useEffectEvent(() => goBack());
  useEffect(() => {
    if (entry === 'refused') leave();
  }, [entry]);

  return entry ?? 'loading';
}

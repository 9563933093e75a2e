/*
 * Wraps three calls to the card processor so that a failure ends in a reason for `onFailure` and
 * an undefined result. A new card is also checked for its funding and country before its id is
 * handed out. The confirmation step takes such an id with a client secret, and gives back the id
 * that the processor confirmed.
 */
import { cardProcessor } from '@qvo/services/cardProcessor/cardProcessor';
import type { CardBillingDetails, CardPaymentMethod } from '@qvo/services/cardProcessor/contract';
import { getLogger } from '@qvo/utils/logger';

import { AddCardFailureReason, getStripeFailureMessage } from './addCardFailure';

const logger = getLogger('use-stripe');

/** The client secret comes along when there is a set-up to cancel. */
type OnFailure = (reason: AddCardFailureReason, clientSecret?: string) => void;

/**
 * The order decides the reason when several apply: a prepaid card from abroad is PREPAID, and a
 * foreign credit card is NON_US even with `debitOnly`. Undefined means accepted.
 */
function getRefusal(
  { funding, country }: CardPaymentMethod,
  debitOnly: boolean,
): AddCardFailureReason | undefined {
  if (funding === 'prepaid') return AddCardFailureReason.PREPAID;
  if (country !== 'US') return AddCardFailureReason.NON_US;
  if (debitOnly && funding === 'credit') return AddCardFailureReason.NON_DEBIT;
  return undefined;
}

/**
 * The steps of adding a card that the card processor takes. Each gives an id, or nothing once it has
 * told `onFailure` why.
 */
export function useStripePaymentMethod(onFailure: OnFailure, { debitOnly = false } = {}) {
  const handleCreateStripePaymentMethod = async (details: CardBillingDetails) => {
    const paymentMethod = await cardProcessor.createPaymentMethod(details);
    const refusal = paymentMethod
      ? getRefusal(paymentMethod, debitOnly)
      : AddCardFailureReason.GENERIC;
    // A missing payment method has already become GENERIC above, so the id exists here.
    if (!refusal) return paymentMethod?.id;
    onFailure(refusal);
    return undefined;
  };

  const handleCreateStripeToken = async (details: CardBillingDetails) => {
    const id = await cardProcessor.createToken(details);
    if (!id) onFailure(AddCardFailureReason.GENERIC);
    return id;
  };

  const handleConfirmStripeSetupIntent = async (paymentMethodId: string, clientSecret: string) => {
    const confirmation = await cardProcessor.confirmSetup(clientSecret, paymentMethodId);
    if (confirmation?.isConfirmed && confirmation.paymentMethodId) {
      return confirmation.paymentMethodId;
    }
    // Confirmed without an id is handled like no answer at all: a generic reason and no client
    // secret.
    if (!confirmation || confirmation.isConfirmed) {
      onFailure(AddCardFailureReason.GENERIC);
      return undefined;
    }
    logger.error(confirmation.message ?? 'the card was not confirmed');
    // The set-up is known to be unconfirmed here, so its secret goes along.
    onFailure(getStripeFailureMessage(confirmation.declineCode), clientSecret);
    return undefined;
  };

  return {
    handleCreateStripePaymentMethod,
    handleCreateStripeToken,
    handleConfirmStripeSetupIntent,
  };
}

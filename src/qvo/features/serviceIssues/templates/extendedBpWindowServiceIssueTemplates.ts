/*
 * Builds the rows for bills whose payment window has been extended or can be. Each of the four
 * payment-failure codes goes through paymentFailureRows, which returns four variants that the
 * table then places under their own keys. The balance, past-due and relink rows are written out
 * and require a window that is already extended. Priority follows the order of the keys in the
 * table, not the order in which the helper returns its rows.
 */
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import {
  canOverwriteMissingRent,
  hasCode,
  isGuided,
  isOrvaVozezareBiller,
  LINK_BUTTON,
  NO_PAYMENT_LABEL,
  not,
  serviceIssueRow,
  type ServiceIssueAction,
} from './rowBuilders';
import type { ServiceIssueTable } from './ServiceIssueTemplate';
import {
  changeCardAction,
  confirmRentAction,
  firstPaymentAction,
  guidedAction,
  learnMoreAction,
  needMoreTimeAction,
  relinkAction,
  updateRentAction,
} from './sharedActions';

/**
 * The table lists each extended variant before its extendable counterpart, so a context with both
 * flags set gets the extended text and is not offered more time.
 */
const isExtended = (context: ServiceIssueTemplateContext) => context.hasExtendedBpWindow;
/**
 * Used only by the payment-failure rows. For the other codes here, a window that could merely be
 * extended does not match.
 */
const canExtend = (context: ServiceIssueTemplateContext) => context.eligibleForBPExtension;

/**
 * Fills only the right side, so it can be spread after a row's own left action without replacing
 * it.
 */
const withLearnMore = { rightCtaAction: learnMoreAction, rightButtonProps: LINK_BUTTON };
/**
 * For rows with no other action, which puts the link on the left. Spread into a row that already
 * has a left action, it would replace that action.
 */
const onlyLearnMore = { leftCtaAction: learnMoreAction, leftButtonProps: LINK_BUTTON };

/** The four rows of a failed first payment: guided or not, with the window extended or extendable. */
function paymentFailureRows(
  code: BillStatusServiceIssueCode,
  group: string,
  leftCtaAction: ServiceIssueAction,
) {
  // Both conditions go into all four variants, so none of them matches an Orva biller, whatever
  // its window flags say.
  const failed = [hasCode(code), not(isOrvaVozezareBiller)];
  // The two unguided rows take their texts from different subgroups but share these two keys. For
  // the group insufficientFunds, the texts come from insufficientFunds.hasExtendedBpWindow or
  // insufficientFunds.eligibleForBpWindow, while the header is insufficientFunds.header in both.
  // The guided rows do not use these keys.
  const keys = { header: `${group}.header`, paymentLabel: `${group}.paymentLabel` };
  // The variants overlap: a guided context with an extended window meets the conditions of
  // guidedExtended and of extended. The table therefore has to list the guided ones first. The
  // leftCtaAction argument reaches only the unguided rows, since guided ones always use
  // guidedAction.
  return {
    guidedExtended: serviceIssueRow({
      when: [...failed, isGuided, isExtended],
      texts: `${group}Guided.hasExtendedBpWindow`,
      leftCtaAction: guidedAction,
    }),
    guidedExtendable: serviceIssueRow({
      when: [...failed, isGuided, canExtend],
      texts: `${group}Guided`,
      leftCtaAction: guidedAction,
    }),
    extended: serviceIssueRow({
      when: [...failed, isExtended],
      texts: `${group}.hasExtendedBpWindow`,
      keys,
      leftCtaAction,
      ...withLearnMore,
    }),
    extendable: serviceIssueRow({
      when: [...failed, canExtend],
      texts: `${group}.eligibleForBpWindow`,
      keys,
      leftCtaAction,
      rightCtaAction: needMoreTimeAction,
      rightButtonProps: LINK_BUTTON,
    }),
  };
}

const insufficientFunds = paymentFailureRows(
  'INSUFFICIENT_FUNDS',
  'insufficientFunds',
  firstPaymentAction,
);
const genericFailure = paymentFailureRows(
  'GENERIC_PAYMENT_FAILURE',
  'genericPaymentFailure',
  firstPaymentAction,
);
/**
 * The left button changes the card here. The right one is already taken by learn-more or
 * need-more-time, so these rows have no first-payment button, unlike the common row for the same
 * code.
 */
const defaultFailure = paymentFailureRows(
  'DEFAULT_PAYMENT_FAILURE',
  'defaultPaymentFailure',
  changeCardAction,
);
const updateCard = paymentFailureRows('UPDATE_DEBIT_CARD', 'updateDebitCard', changeCardAction);

/** The first table of every split-rent set. No row matches unless the deadline is or can be extended. */
export const extendedBpWindowServiceIssueTemplates = {
  BALANCE_TOO_HIGH_EXTENDED_BP_WINDOW: serviceIssueRow({
    when: [isExtended, hasCode('BALANCE_TOO_HIGH')],
    texts: 'balanceTooHighExtendedBpWindow',
    leftCtaAction: confirmRentAction,
    ...withLearnMore,
  }),
  PAST_DUE_RENT_EXTENDED_BP_WINDOW: serviceIssueRow({
    when: [isExtended, hasCode('PAST_DUE_RENT')],
    texts: 'pastDueRentExtendedBpWindow',
    ...onlyLearnMore,
  }),
  INSUFFICIENT_FUNDS_GUIDED_HAS_EXTENDED_BP_WINDOW: insufficientFunds.guidedExtended,
  INSUFFICIENT_FUNDS_GUIDED_ELIGIBLE_FOR_BP_EXTENSION: insufficientFunds.guidedExtendable,
  INSUFFICIENT_FUNDS_HAS_EXTENDED_BP_WINDOW: insufficientFunds.extended,
  INSUFFICIENT_FUNDS_ELIGIBLE_FOR_BP_WINDOW: insufficientFunds.extendable,
  GENERIC_PAYMENT_FAILURE_GUIDED_HAS_EXTENDED_BP_WINDOW: genericFailure.guidedExtended,
  GENERIC_PAYMENT_FAILURE_GUIDED_ELIGIBLE_FOR_BP_EXTENSION: genericFailure.guidedExtendable,
  GENERIC_PAYMENT_FAILURE_HAS_EXTENDED_BP_WINDOW: genericFailure.extended,
  GENERIC_PAYMENT_FAILURE_ELIGIBLE_BP_WINDOW: genericFailure.extendable,
  DEFAULT_PAYMENT_FAILURE_GUIDED_HAS_EXTENDED_BP_WINDOW: defaultFailure.guidedExtended,
  DEFAULT_PAYMENT_FAILURE_GUIDED_ELIGIBLE_FOR_BP_EXTENSION: defaultFailure.guidedExtendable,
  DEFAULT_PAYMENT_FAILURE_HAS_EXTENDED_BP_WINDOW: defaultFailure.extended,
  DEFAULT_PAYMENT_FAILURE_ELIGIBLE_BP_WINDOW: defaultFailure.extendable,
  UPDATE_DEBIT_CARD_GUIDED_HAS_EXTENDED_BP_WINDOW: updateCard.guidedExtended,
  UPDATE_DEBIT_CARD_GUIDED_ELIGIBLE_FOR_BP_EXTENSION: updateCard.guidedExtendable,
  UPDATE_DEBIT_CARD_HAS_EXTENDED_BP_WINDOW: updateCard.extended,
  UPDATE_DEBIT_CARD_ELIGIBLE_FOR_BP_WINDOW: updateCard.extendable,
  BALANCE_TOO_LOW_EXTENDED_BP_WINDOW: serviceIssueRow({
    when: [isExtended, hasCode('BALANCE_TOO_LOW')],
    texts: 'balanceTooLowExtendedBpWindow',
    leftCtaAction: confirmRentAction,
    ...withLearnMore,
  }),
  ZERO_BALANCE_OVERWRITE_ALLOWED_EXTENDED_BP_WINDOW: serviceIssueRow({
    when: [isExtended, hasCode('ZERO_BALANCE'), canOverwriteMissingRent],
    texts: 'zeroBalanceOverwriteAllowedExtendedBpWindow',
    leftCtaAction: updateRentAction,
    ...withLearnMore,
  }),
  ZERO_BALANCE_NO_OVERWRITE_ALLOWED_EXTENDED_BP_WINDOW: serviceIssueRow({
    when: [isExtended, hasCode('ZERO_BALANCE'), not(canOverwriteMissingRent)],
    texts: 'zeroBalanceNoOverwriteAllowedExtendedBpWindow',
    ...onlyLearnMore,
  }),
  RELINK_PROPERTY_EXTENDED_BP_WINDOW: serviceIssueRow({
    when: [isExtended, hasCode('RELINK_PROPERTY')],
    texts: 'relinkPropertyExtendedBpWindow',
    keys: NO_PAYMENT_LABEL,
    leftCtaAction: relinkAction,
    ...withLearnMore,
  }),
} satisfies ServiceIssueTable;

/*
 * Covers move-in payments, from failed charges to installments that are past due. The past-due
 * rows go by the number of past-due payments and not by a bill code: one payment matches the
 * first, two or more match the second, and none or a missing list matches neither. They stand
 * above the insufficient-funds row, so they take priority when both apply.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import { hasCode, serviceIssueRow } from './rowBuilders';
import type { ServiceIssueTable } from './ServiceIssueTemplate';
import { tileAction } from './sharedActions';

/**
 * Every row starts with this test, which keeps the shared failure codes from matching other
 * categories here.
 */
const isMoveIn = ({ categoryType }: ServiceIssueTemplateContext) =>
  categoryType === ProductConnectionCategoryType.MOVE_IN;

/**
 * Serves both past-due rows, so a single payment and several open the same screen with one amount.
 * The amount is turned into a string for the route, and a missing one becomes '0'.
 */
const payInstallment = tileAction(({ paymentId, pastDuePaymentAmount = 0 }) =>
  router.navigate({
    pathname: Screens.MAKE_INSTALLMENT_PAYMENT,
    params: { paymentId, paymentAmount: String(pastDuePaymentAmount) },
  }),
);

/** The failure rows have button labels but no actions, so their tiles show no button. */
export const moveInServiceIssueTemplate = {
  MOVE_IN_PAYMENT_FAILED: serviceIssueRow({
    when: [isMoveIn, hasCode('GENERIC_PAYMENT_FAILURE')],
    texts: 'moveInPaymentFailed',
    keys: { leftCtaLabel: 'moveInPaymentFailed.leftCtaLabel' },
  }),
  MOVE_IN_UPDATE_PAYMENT: serviceIssueRow({
    when: [isMoveIn, hasCode('UPDATE_DEBIT_CARD')],
    texts: 'moveInUpdatePayment',
    keys: {
      leftCtaLabel: 'moveInUpdatePayment.leftCtaLabel',
      rightCtaLabel: 'moveInUpdatePayment.rightCtaLabel',
    },
  }),
  MOVE_IN_PAST_DUE: serviceIssueRow({
    when: [isMoveIn, ({ pastDuePayments = [] }) => pastDuePayments.length === 1],
    texts: 'moveInPastDue',
    leftCtaAction: payInstallment,
  }),
  MOVE_IN_PAST_DUE_MULTIPLE: serviceIssueRow({
    when: [isMoveIn, ({ pastDuePayments = [] }) => pastDuePayments.length > 1],
    texts: 'moveInPastDueMultiple',
    leftCtaAction: payInstallment,
  }),
  MOVE_IN_PAYMENT_FAILED_INSUFFICIENT_FUNDS: serviceIssueRow({
    when: [isMoveIn, hasCode('INSUFFICIENT_FUNDS')],
    texts: 'moveInPaymentFailedInsufficientFunds',
    keys: { leftCtaLabel: 'moveInPaymentFailedInsufficientFunds.leftCtaLabel' },
  }),
} satisfies ServiceIssueTable;

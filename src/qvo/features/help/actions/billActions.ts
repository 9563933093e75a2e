/*
 * Builds one reschedule row for each household bill that has a payment the customer can still
 * move. Payments are narrowed to the movable ones, matched to their bill and sorted by due date,
 * and the first one fills the link. The rows carry no `shouldRender`, because bills without such a
 * payment are already left out here.
 */
import { CalendarIcon } from '@qvo/assets/icons';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { isStillToPay } from '@qvo/utils/payments/isStillToPay';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import { actionIcon } from './actionIcon';
import type { HelpActionDefinition, HelpT } from './types';

/**
 * A missing `availableActions` gives undefined, which `filter` treats as not movable.
 */
const canMove = (payment: PaymentStatusFull) =>
  payment.category === PaymentStatusFullCategory.REPAYMENT &&
  isStillToPay(payment) &&
  payment.availableActions?.includes(PaymentStatusFullAvailableActionsItem.RESCHEDULE);

/** Household bills have a second payment each, so a row names its bill. It moves the earliest one. */
export const getBillActions = (
  t: HelpT,
  bills: MultiBillStatus[],
  payments: PaymentStatusFull[],
): HelpActionDefinition[] =>
  bills.flatMap(({ billerAccountPublicId, billerName }) => {
    // Dates compare as text, so '2026-03-05' comes before '2026-03-20'; a missing date becomes ''
    // and sorts first. `filter` makes a new array, so the in-place sort leaves the caller's list
    // in order.
    const [payment] = paymentsOfBill(payments.filter(canMove), billerAccountPublicId).sort((a, b) =>
      (a.dueDate ?? '').localeCompare(b.dueDate ?? ''),
    );
    // `flatMap` drops the empty array, so the bill gets no row.
    if (!payment || !billerName) return [];
    return {
      id: `reschedule-second-payment-${billerAccountPublicId}`,
      title: t('paymentActions.rescheduleSecondPayment'),
      subtext: billerName,
      icon: actionIcon(CalendarIcon),
      path: {
        pathname: Screens.TRANSACTION_DETAILS,
        params: {
          id: payment.id,
          billerAccountPublicId,
          overrideBpMonth: payment.billPayMonth,
          withRescheduleOpen: 'true',
        },
      },
    };
  });

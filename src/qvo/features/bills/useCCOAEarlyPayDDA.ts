/*
 * Joins a bill, its account's payments and its bank account details into the state of one card.
 * The first payment and the repayment are picked from the payments and, with the bill and the bank
 * account's status, form the context that selects a template. The template gives the look, while
 * the texts draw on the bill and the payments.
 */
import { useTranslation } from 'react-i18next';

import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { getUnread } from '@qvo/providers/api/reads';
import { formatLocalDate } from '@qvo/utils/dates';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { getCardTextValues, pickPayments, toCardLook, type OACardState } from './ccoa/cardState';
import {
  buildOACardContext,
  ccOaEarlyPayDDATemplates,
  type OACardContext,
} from './ccoa/ccOaEarlyPayDDATemplates';
import { useBillPayments } from './ccoa/useBillPayments';
import { useDDADetails } from './useDDADetails';

const { EARLY_PAY_DDA } = BillStatusOrvaVozezarePayType;

/** The status card of a household bill that is paid from an early-pay bank account. */
export function useCCOAEarlyPayDDA(bill?: MultiBillStatus): OACardState<OACardContext> {
  const { t } = useTranslation('multiBill');
  // As isMultiBill is set, the details are requested even while the bill has no transaction ID.
  const dda = useDDADetails({
    billTransactionId: bill?.billTransactionId,
    isOrvaVozezare: true,
    isMultiBill: true,
    payType: EARLY_PAY_DDA,
  });
  const status = useBillPayments(bill?.billerAccountPublicId);
  const { payments } = status;

  const { downPayment, repayment } = pickPayments(payments);
  const context = bill && buildOACardContext(bill, downPayment, repayment, dda.status);
  // This return has to stay below the hooks, which must run in the same order on every render.
  // Callers already get the context while loading.
  if (status.isLoading || dda.isLoading) return { isLoading: true, unread: [], context };

  // Without a bill there is no context, hence no template and no payment method data.
  const template = context && matchTemplate(context, ccOaEarlyPayDDATemplates, []).template;
  return {
    ...toCardLook(template),
    translationOptions: {
      ...getCardTextValues(bill, payments),
      billDueDate: formatLocalDate(bill?.billDueDate),
    },
    paymentMethodData:
      template && dda.ddaDetails
        ? {
            type: EARLY_PAY_DDA,
            theme: template.theme,
            translationNamespace: template.namespace,
            accountNumber: dda.ddaDetails.accountNumber ?? '',
            routingNumber: dda.ddaDetails.routingNumber ?? '',
          }
        : undefined,
    headerOverride: t('ccOaEarlyPayDDA.header'),
    isLoading: false,
    unread: getUnread(status, dda),
    context,
  };
}

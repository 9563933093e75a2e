/*
 * Turns a household bill into the state of its virtual card's status card. The account supplies
 * the customer's name and the bill's category, which go into the request for the card. The bill,
 * its payments and the card's status then form the context that selects a template. Look, texts
 * and payment method data are put together once both the payments and the card have loaded.
 */
import { useTranslation } from 'react-i18next';

import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { getUnread } from '@qvo/providers/api/reads';
import { formatExpirationDateWithWeekday } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import {
  formatPaymentAmount,
  getCardTextValues,
  toCardLook,
  type OACardState,
} from './ccoa/cardState';
import {
  buildOACardContext,
  ccOaVirtualCardTemplates,
  type OACardContext,
} from './ccoa/ccOaVirtualCardTemplates';
import { useBillPayments } from './ccoa/useBillPayments';
import { useVirtualCard } from './useVirtualCard';

const { VIRTUAL_CARD } = BillStatusOrvaVozezarePayType;

/** The status card of a household bill that is paid with a virtual card. */
export function useCCOAVirtualCardTemplate(oaBill?: MultiBillStatus): OACardState<OACardContext> {
  const { t } = useTranslation('multiBill');
  const { data: account, customerName, categoryType } = useMultiBillAccount();
  const billerAccountPublicId = oaBill?.billerAccountPublicId;
  // With several bills, the account's first connection may belong to another category.
  const connection = account?.productConnections?.find(
    ({ billerConnection }) => billerConnection?.billerAccountPublicId === billerAccountPublicId,
  );
  // The category of the bill's own connection comes first, and the account-wide one serves when no
  // connection matches or the match has no category. Without a transaction ID the card is not
  // requested at all.
  const card = useVirtualCard({
    billTransactionId: oaBill?.billTransactionId,
    customerName,
    isOrvaVozezare: true,
    payType: VIRTUAL_CARD,
    categoryType: connection?.categoryType ?? categoryType,
  });
  const status = useBillPayments(billerAccountPublicId);
  const { payments } = status;

  const context = oaBill && buildOACardContext(oaBill, payments, card.status);
  // While either read is loading, callers get the context but no look or texts. The return stays
  // below all hooks, because React needs them to run in the same order on every render.
  if (status.isLoading || card.isLoading) return { isLoading: true, unread: [], context };

  // No bill means no context and no template, so paymentMethodData is then undefined and the
  // card's URL is not passed on.
  const template = context && matchTemplate(context, ccOaVirtualCardTemplates, []).template;
  return {
    ...toCardLook(template),
    translationOptions: {
      ...getCardTextValues(oaBill, payments),
      downPaymentAmount: formatPaymentAmount(context?.downPayment),
      billAmount: formatDollarAmount(oaBill?.estimatedBalance, { showCents: false }),
      expirationDate: formatExpirationDateWithWeekday(card.expirationDateTime),
    },
    paymentMethodData: template && {
      type: VIRTUAL_CARD,
      theme: template.theme,
      translationNamespace: template.namespace,
      customerName: customerName ?? null,
      status: card.status ?? null,
      url: card.url ?? null,
      isLoading: card.isLoading,
      timeToExpiryMs: card.timeToExpiryMs,
      dataUpdatedAt: card.dataUpdatedAt,
      billerAccountPublicId,
    },
    headerOverride: t('ccOaVirtualCard.header'),
    isLoading: false,
    unread: getUnread(status, card),
    context,
  };
}

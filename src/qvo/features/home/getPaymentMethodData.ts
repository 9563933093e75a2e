/*
 * Turns the payment type of the bill's card template into the props of the messaging card. The
 * template decides which branch applies and how the card looks, while the bill status supplies the
 * numbers or the card link.
 */
import { OACardThemes } from '@qvo/features/bills/OACardThemes';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';

import type { useBillStatusTemplate } from './useBillStatusTemplate';
import type { useOACardTemplate } from './useOACardTemplate';

/** The virtual card or bank account to show in the messaging card of a portal bill. */
export function getPaymentMethodData(
  { virtualCard, dda }: Pick<ReturnType<typeof useBillStatusTemplate>, 'virtualCard' | 'dda'>,
  oaCard: ReturnType<typeof useOACardTemplate>,
  customerName: string | undefined,
) {
  const type = oaCard.context.payType;
  const look = {
    theme: oaCard.theme ?? OACardThemes.DEFAULT,
    translationNamespace: oaCard.translationNamespace ?? 'oaCard',
  };
  switch (type) {
    case BillStatusOrvaVozezarePayType.VIRTUAL_CARD:
      // Missing values become null here, whereas the account branch below falls back to empty
      // strings, so consumers must test the two differently.
      return {
        type,
        ...look,
        url: virtualCard.url ?? null,
        status: virtualCard.status ?? null,
        isLoading: false,
        customerName: customerName ?? null,
        timeToExpiryMs: virtualCard.timeToExpiryMs,
        dataUpdatedAt: virtualCard.dataUpdatedAt,
      };
    case BillStatusOrvaVozezarePayType.STANDARD_DDA:
    case BillStatusOrvaVozezarePayType.EARLY_PAY_DDA:
      return {
        type,
        ...look,
        accountNumber: dda.accountNumber ?? '',
        routingNumber: dda.routingNumber ?? '',
      };
    // With no portal payment type there is nothing to show, so callers must handle undefined.
    default:
      return undefined;
  }
}

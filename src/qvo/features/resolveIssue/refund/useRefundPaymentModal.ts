import { useTranslation } from 'react-i18next';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { cardTypeByPaymentMethodType } from '@qvo/features/serviceIssues/cardTypeByPaymentMethodType';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

const ICON_SIZE = 40;

interface Options {
  translationNamespace: string;
  /** Already formatted. */
  amount: string;
  /** Shown while no card is known. */
  fallbackMessage?: string;
  onDismiss: () => void;
}

/**
 * Returns what tells that a payment is refunded, and where the money goes: to what the payment was
 * made with, or if that is unknown, to the card on file.
 */
export function useRefundPaymentModal({
  translationNamespace,
  amount,
  fallbackMessage,
  onDismiss,
}: Options) {
  const { t } = useTranslation(translationNamespace);
  const { openOutcomeModal } = useCommonModal();
  const { defaultCard } = usePaymentMethods();

  return (paidWith: PaymentStatusFull['paymentMethod']) => {
    const card = paidWith?.paymentMethodId
      ? {
          brand: paidWith.cardBrand,
          brandDisplayText: paidWith.cardBrandDisplayText,
          cardType: cardTypeByPaymentMethodType[paidWith.paymentMethodType ?? ''],
          cardMask: paidWith.paymentMethodId,
        }
      : defaultCard;
    openOutcomeModal({
      type: 'success',
      iconSize: ICON_SIZE,
      title: t('headerTitle', { amount }),
      message: card
        ? t('body', {
            cardBrand: getCardBrandDisplayText(card.brandDisplayText, card.brand),
            cardType: card.cardType,
            lastFour: card.cardMask,
          })
        : fallbackMessage,
      maskMessageForSessionReplay: true,
      ctaText: t('confirmButton'),
      onDismiss,
      testID: 'refund-payment-modal',
    });
  };
}

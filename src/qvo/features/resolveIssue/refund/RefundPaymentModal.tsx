/*
 * Confirms a refund and names the card the money goes back to. The card is taken from the payment
 * itself if that is known, otherwise from the default card on file, and if neither exists the
 * caller's fallback text is shown. The remaining props, including ref and the closing handlers,
 * pass straight to UserFeedbackModal.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { cardTypeByPaymentMethodType } from '@qvo/features/serviceIssues/cardTypeByPaymentMethodType';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { useLastFound } from '@qvo/utils/useLastFound';

const ICON_SIZE = 40;

interface Props {
  ref: Ref<ModalHandle>;
  closeModal: () => void;
  onDismiss: () => void;
  /** Already formatted. */
  amount: string;
  /** Where the money goes back to; the card on file if that is unknown. */
  paidWith?: PaymentStatusFull['paymentMethod'];
  /** Shown while no card is known. */
  fallbackMessage?: string;
  translationNamespace: string;
}

export function RefundPaymentModal({
  amount,
  paidWith,
  fallbackMessage,
  translationNamespace,
  ...modal
}: Props) {
  const { t } = useTranslation(translationNamespace);
  // Read on every render, even when paidWith decides the card, because hooks can't be called
  // conditionally.
  const defaultCard = useLastFound(usePaymentMethods().defaultCard);
  // Both sources are brought to one shape for the message below. A paidWith without a
  // paymentMethodId counts as unknown: given only a cardBrand, for example, the whole object is
  // passed over for the default card rather than mixed with it.
  const card = paidWith?.paymentMethodId
    ? {
        brand: paidWith.cardBrand,
        brandDisplayText: paidWith.cardBrandDisplayText,
        cardType: cardTypeByPaymentMethodType[paidWith.paymentMethodType ?? ''],
        cardMask: paidWith.paymentMethodId,
      }
    : defaultCard;

  return (
    <UserFeedbackModal
      {...modal}
      type="success"
      iconSize={ICON_SIZE}
      title={t('headerTitle', { amount })}
      message={
        card
          ? t('body', {
              cardBrand: getCardBrandDisplayText(card.brandDisplayText, card.brand),
              cardType: card.cardType,
              lastFour: card.cardMask,
            })
          : fallbackMessage
      }
      maskMessageForSessionReplay
      ctaText={t('confirmButton')}
      testID="refund-payment-modal"
    />
  );
}

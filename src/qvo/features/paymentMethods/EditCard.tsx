/*
 * Resolves one card from the wallet, shows its address form and runs deletion through confirmation
 * sheets. The form's delete button just opens the sheets; they call back here to delete the card,
 * report progress and leave the screen. That progress is kept in state because the card can drop
 * out of the list before the sheets have finished.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { useDeleteCard } from '@qvo/providers/api/codegen/wallet/wallet';
import { useInvalidateCardQueries } from '@qvo/providers/api/hooks/useInvalidateCardQueries';

import { useGoBackWhen } from './cardInfo/useGoBackWhen';
import { CardAddressForm } from './editCard/CardAddressForm';
import { EditCardForm } from './editCard/EditCardForm';
import { RemoveCardSheets } from './removal/RemoveCardSheets';
import { useCards } from './useCards';

/** Edits the billing address of a card, by default the default card, or deletes the card. */
export function EditCard() {
  const { t } = useTranslation('editCard');
  const { paymentMethodId } = useTextParams();
  const { cards, defaultCard, isLoading } = useCards();
  const { mutateAsync: deleteCard } = useDeleteCard();
  const invalidate = useInvalidateCardQueries();
  const { modalRef, openModal } = useModalRef();
  // Set by the sheets through `onRemovingChange` and read by the go-back condition below.
  const [isDeleting, setIsDeleting] = useState(false);

  // Route params are text, so the id is compared as a string. An id that matches no card gives
  // undefined and does not fall back to the default card.
  const card = paymentMethodId
    ? cards?.cards?.find((entry) => String(entry.paymentMethodId) === paymentMethodId)
    : defaultCard;
  // True once loading has ended without a card. Deletion is excluded because the refetch can
  // remove the card while the sheets are still open, and `onRemoved` does the leaving then.
  useGoBackWhen(!card && !isLoading && !isDeleting);

  const handleConfirmDelete = async (gone: WalletCard) => {
    // The deletion has to finish before the refetch, or the list could come back with the card
    // still in it. If it rejects, the refetch is skipped and the error reaches the caller.
    await deleteCard({ pathParams: { paymentMethodId: gone.paymentMethodId ?? '' } });
    await invalidate();
  };

  // The `key` remounts the form when the card changes, so state held for one card is not carried
  // over to another.
  return (
    <>
      {isLoading && <FullScreenLoadingSpinner />}
      {card && (
        <CardAddressForm key={card.paymentMethodId} card={card}>
          <EditCardForm card={card} onDeletePress={openModal} />
        </CardAddressForm>
      )}
      <RemoveCardSheets
        ref={modalRef}
        card={card}
        confirmation={{
          title: t('deleteConfirmTitle'),
          message: t('deleteConfirmBody'),
          ctaText: t('deleteConfirmPrimaryCta'),
          secondaryCtaText: t('deleteConfirmSecondaryCta'),
        }}
        remove={handleConfirmDelete}
        onRemovingChange={setIsDeleting}
        onRemoved={() => goBackOr(Screens.HOME)}
        getErrorTexts={() => ({
          title: t('deleteErrorTitle'),
          message: t('deleteErrorBody'),
          ctaText: t('deleteErrorCta'),
        })}
      />
    </>
  );
}

/*
 * Lets a person enter a new estimated rent, saves it and confirms the result in a modal. The page
 * supplies the form, and the component inside it joins the input to the save hook, whose success
 * callback opens the modal through a ref. The modal reads the same form, so the amount it names is
 * the one in the field. The URL params decide which offer is saved and where the modal leads
 * afterwards.
 */
import type { Ref } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { RentAmountInput } from '@qvo/features/offer/RentAmountInput';
import { readInAppRoute } from '@qvo/navigation/readInAppRoute';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatDollarAmount } from '@qvo/utils/money';

import { RentAmountFormProvider, type RentAmountValues } from './RentAmountFormProvider';
import { useUpdateOfferInput } from './useUpdateOfferInput';

interface ModalProps {
  ref: Ref<ModalHandle>;
  closeModal: () => void;
  redirectOnSuccessRoute?: string;
}

function RentAmountUpdatedModal({ ref, closeModal, redirectOnSuccessRoute }: ModalProps) {
  const { t } = useTranslation('updateOffer');
  // Needs the form context, so the modal has to stay inside the provider.
  const amount = useWatch<RentAmountValues, 'rentAmountInCents'>({ name: 'rentAmountInCents' });

  // The route is a URL param, so it goes through readInAppRoute first. A result of nothing, for a
  // missing or unusable param, falls back to goBackOr with home as its target.
  const leave = () => {
    const route = readInAppRoute(redirectOnSuccessRoute);
    if (route) router.dismissTo(route);
    else goBackOr(Screens.HOME);
  };

  return (
    <UserFeedbackModal
      ref={ref}
      closeModal={closeModal}
      canClose={false}
      type="success"
      title={t('rentAmountUpdatedModalHeader', {
        rentAmount: formatDollarAmount(amount, { showCents: false }),
      })}
      ctaText={t('rentAmountUpdatedModalCta')}
      onCtaPress={leave}
      testID="rent-amount-updated-modal"
    />
  );
}

function UpdateOfferRentAmountForm() {
  const { offerId, redirectOnSuccessRoute } = useTextParams();
  const { modalRef, openModal, closeModal } = useModalRef();
  const input = useUpdateOfferInput({ offerId, onSuccess: openModal });

  return (
    <>
      <RentAmountInput {...input} isGuidedResolutionFlow={false} />
      <RentAmountUpdatedModal
        ref={modalRef}
        closeModal={closeModal}
        redirectOnSuccessRoute={redirectOnSuccessRoute}
      />
    </>
  );
}

/** Changes the estimated rent that future months are planned with. */
function UpdateOfferRentAmountPage() {
  return (
    <RentAmountFormProvider>
      <UpdateOfferRentAmountForm />
    </RentAmountFormProvider>
  );
}

export const UpdateOfferRentAmount = () => <UpdateOfferRentAmountPage />;

import { useWatch } from 'react-hook-form';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { RentAmountInput } from '@qvo/features/offer/RentAmountInput';
import { readInAppRoute } from '@qvo/navigation/readInAppRoute';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatDollarAmount } from '@qvo/utils/money';

import { RentAmountFormProvider, type RentAmountValues } from './RentAmountFormProvider';
import { useUpdateOfferInput } from './useUpdateOfferInput';

function UpdateOfferRentAmountForm() {
  const { offerId, redirectOnSuccessRoute } = useTextParams();
  const { modalRef, openModal, closeModal } = useModalRef();
  const input = useUpdateOfferInput({ offerId, onSuccess: openModal });
  const amount = useWatch<RentAmountValues, 'rentAmountInCents'>({ name: 'rentAmountInCents' });

  const leave = () => {
    const route = readInAppRoute(redirectOnSuccessRoute);
    if (route) router.dismissTo(route);
    else goBackOr(Screens.HOME);
  };

  return (
    <>
      <RentAmountInput {...input} isGuidedResolutionFlow={false} />
      <UserFeedbackModal
        ref={modalRef}
        closeModal={closeModal}
        canClose={false}
        type="success"
        title={input.t('rentAmountUpdatedModalHeader', {
          rentAmount: formatDollarAmount(amount, { showCents: false }),
        })}
        ctaText={input.t('rentAmountUpdatedModalCta')}
        onCtaPress={leave}
        testID="rent-amount-updated-modal"
      />
    </>
  );
}

/** Changes the estimated rent that future months are planned with. */
export function UpdateOfferRentAmountPage() {
  return (
    <RentAmountFormProvider>
      <UpdateOfferRentAmountForm />
    </RentAmountFormProvider>
  );
}

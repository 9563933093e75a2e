/*
 * Connects the rent form to the offer update and chooses the text shown with the field. A submit
 * goes through a single-flight wrapper, and a failure is stored together with the amount that
 * caused it. Comparing that amount with the watched one tells whether the failure still applies.
 */
import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useRentAmountLimits } from '@qvo/providers/product/useRentAmountLimits';
import { useUpdateOffer } from '@qvo/features/offer/useUpdateOffer';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import type { RentAmountValues } from './RentAmountFormProvider';

/** Saves the form's rent as the offer's estimate. */
export function useUpdateOfferInput({
  offerId,
  onSuccess,
}: {
  offerId?: string;
  onSuccess: () => void;
}) {
  const { t } = useTranslation('updateOffer');
  const account = useAccount();
  const { interpolate } = useRentAmountLimits();
  const { updateOffer, isUpdating } = useUpdateOffer();
  const { handleSubmit, formState } = useFormContext<RentAmountValues>();
  const amount = useWatch<RentAmountValues, 'rentAmountInCents'>({ name: 'rentAmountInCents' });
  // The reset below happens during render. React then renders again at once, and the undefined
  // failure keeps it from looping.
  const [failure, setFailure] = useState<{ amount: number; text: string }>();
  // Editing the field clears the failure, which would otherwise keep the save button off.
  if (failure && failure.amount !== amount) setFailure(undefined);

  const tOptions = { month: 'Current', ...interpolate };
  const errorText = t('rentAmountErrorText', tOptions);

  // An empty offerId also falls back to the account's offer, because of ||. Failures are reported
  // through onError, so the final catch only keeps the rejection from going unhandled.
  const handleFormSubmit = useSingleFlight(({ rentAmountInCents }: RentAmountValues) =>
    updateOffer({
      offerId: offerId || account.offerId,
      data: { estimatedBillAmountCent: Number(rentAmountInCents) },
      onSuccess,
      onError: (error) =>
        setFailure({
          amount: Number(rentAmountInCents),
          text: (error instanceof Error && error.message) || errorText,
        }),
    }).catch(() => undefined),
  );

  return {
    t,
    tOptions,
    handleSubmit,
    handleFormSubmit,
    // A failed save comes first, then the form's own error, then the neutral helper text.
    getErrorText: () =>
      failure?.text ??
      (formState.errors.rentAmountInCents ? errorText : t('rentAmountHelperText', tOptions)),
    showCustomError: failure !== undefined,
    isPaymentStatusLoading: isUpdating,
  };
}

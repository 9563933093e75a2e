/*
 * Sends the billing address held by the enclosing form and reports the outcome in a sheet. A press
 * validates first, and valid values go to the server; then the cached card list is invalidated,
 * the outcome is stored and the sheet opens. That stored outcome picks the sheet's look and texts
 * and decides what its button does.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import {
  getGetCardsQueryKey,
  useUpdateBillingAddress,
} from '@qvo/providers/api/codegen/wallet/wallet';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import type { AddressValues } from '../addressRules';

/**
 * Translation keys for each outcome. The names 'success' and 'error' double as the values of
 * `result` and as the modal's `type`.
 */
const results = {
  success: { title: 'successTitle', message: 'successMessage', cta: 'successCta' },
  error: { title: 'errorTitle', message: 'errorMessage', cta: 'errorCta' },
};

/** Submits the enclosing `CardAddressForm` and shows the result. */
export function SaveAddressButton({ card, label }: { card: WalletCard; label: string }) {
  const { t } = useTranslation('editCard');
  const { handleSubmit } = useFormContext<AddressValues>();
  const { mutateAsync: updateAddress } = useUpdateBillingAddress();
  const invalidate = useInvalidateQueryPrefixes();
  const { modalRef, openModal, closeModal } = useModalRef();
  // The starting value just gives the closed sheet something to render; a save sets it before
  // opening the sheet.
  const [result, setResult] = useState<keyof typeof results>('success');

  const save = useSingleFlight(async (values: AddressValues) => {
    // The form and the request name these fields differently. An absent value is sent as an empty
    // string.
    const address = {
      addressLine1: values.addressLineOne ?? '',
      addressLine2: values.addressLineTwo ?? '',
      city: values.city ?? '',
      state: values.state ?? '',
      zipCode: values.zip ?? '',
    };
    try {
      await updateAddress({
        pathParams: { paymentMethodId: card.paymentMethodId ?? '' },
        data: { address },
      });
      // Runs after the update has succeeded and before the sheet opens. A rejection here also
      // leads to the error texts.
      await invalidate([getGetCardsQueryKey()]);
      setResult('success');
    } catch {
      setResult('error');
    }
    openModal();
  });

  // After an error nothing navigates, so the form stays on screen with its values for another try.
  const handleModalCTA = () => {
    if (result === 'success') goBackOr(Screens.HOME);
  };

  return (
    <>
      <SubmitButton
        label={label}
        testID="save-address-button"
        onPress={handleSubmit((values) => save(values))}
      />
      <UserFeedbackModal
        ref={modalRef}
        type={result}
        title={t(results[result].title)}
        message={t(results[result].message)}
        messageAlign="center"
        ctaText={t(results[result].cta)}
        testID="save-address-modal"
        onCtaPress={handleModalCTA}
        closeModal={closeModal}
      />
    </>
  );
}

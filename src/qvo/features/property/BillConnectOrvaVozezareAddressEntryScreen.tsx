/*
 * Collects an address by hand and passes it on as route params. The outer screen waits for the
 * stored entry and sets up the form with it, and the inner form requests a suggestion for the
 * typed address while the fields are valid. Continuing either submits at once or opens a sheet
 * with both addresses. Both answers in the sheet end in the same submit, which remembers the
 * address line, stores the address and then navigates.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useMemo, useState } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Form } from '@qvo/design-system/forms/Form';
import { StateSelectModal } from '@qvo/design-system/forms/StateSelectModal';
import { useStateSelectionModalRef } from '@qvo/design-system/forms/useStateSelectionModalRef';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { router } from '@qvo/navigation/router';
import { useSuggestAddress } from '@qvo/providers/api/codegen/billers/billers';
import type { Address } from '@qvo/providers/api/codegen/models';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentObjectState } from '@qvo/utils/storage/usePersistentState';
import { states } from '@qvo/utils/usStates';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';

import {
  buildAddressSchema,
  readStoredAddress,
  type AddressValues,
} from './addressEntry/addressSchema';
import { ConfirmSuggestedAddressModal } from './addressEntry/ConfirmSuggestedAddressModal';
import { OrvaVozezareAddressEntryPage } from './addressEntry/OrvaVozezareAddressEntryPage';
import { rememberAddressLine } from './rememberAddressLine';
import type { AnalyticsFlow } from './useBillerConnect';

const {
  RentPortalAddressContinueClickedAnalyticsEvent,
  RentPortalAddressModalClickedAnalyticsEvent,
  RentPortalAddressOriginalClickedAnalyticsEvent,
  RentPortalAddressSuggestedClickedAnalyticsEvent,
} = AnalyticsV2.BillConnectEvents;

interface Props {
  analyticsFlow: AnalyticsFlow;
  /** Receives the address as route params. */
  nextOrvaVozezareIntroScreen: string;
}

interface AddressEntryProps extends Props {
  storeAddress: (address: AddressValues) => Promise<void>;
}

/** The address form for an unlisted property, prefilled with the last entry. */
export function BillConnectOrvaVozezareAddressEntryScreen(props: Props) {
  const { t } = useTranslation('onboardingOrvaVozezareAddressEntry');
  const schema = useMemo(() => buildAddressSchema(t), [t]);
  const [stored, storeAddress, , isLoading] = usePersistentObjectState<AddressValues>({
    key: PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY,
  });
  // A form takes its default values when it is first set up, so it must not render before the
  // stored entry has been read. Otherwise it would start without that entry.
  if (isLoading) return null;
  return (
    <Form schema={schema} mode="onTouched" defaultValues={readStoredAddress(stored)}>
      <OrvaVozezareAddressEntryForm {...props} storeAddress={storeAddress} />
    </Form>
  );
}

function OrvaVozezareAddressEntryForm({
  analyticsFlow: flow,
  nextOrvaVozezareIntroScreen,
  storeAddress,
}: AddressEntryProps) {
  const { t } = useTranslation('onboardingOrvaVozezareAddressEntry');
  const { t: tSheet } = useTranslation('onboardingOrvaVozezareConfirmSuggestedAddress');
  const { logEvent } = useAnalytics();
  const { watch, getValues, setValue, handleSubmit } = useFormContext<AddressValues>();
  const { isValid } = useFormState<AddressValues>();
  // Calling watch without arguments follows every field, so the suggestion request below is built
  // from the current text. The zip code is renamed here because the request calls it zip while the
  // form calls it zipCode.
  const { zipCode: zip, state, ...typed } = watch();
  const { addressLine1, addressLine2, city } = typed;
  const { data: suggestion, isFetched } = useSuggestAddress(
    { addressLine1, addressLine2, city, state, zip },
    { query: { enabled: isValid } },
  );
  const { stateSelectionModalRef, openStateSelectionModal, onStateSelectionModalSaveClicked } =
    useStateSelectionModalRef();
  const { modalRef, openModal, closeModal } = useModalRef();
  // Accepting the suggestion triggers a new one while the sheet is still closing.
  const [offered, setOffered] = useState({ original: {} as Address, suggested: {} as Address });
  const submission = useBusyUntilAway();

  const submit = () =>
    submission.run(async () => {
      // handleSubmit skips the callback when validation fails and returns nothing to show it. The
      // flag carries that out: it is true only after the push, so run receives false for an
      // invalid form.
      let isSubmitted = false;
      await handleSubmit(async (address) => {
        rememberAddressLine(address.addressLine1, address.addressLine2);
        // Storing is awaited before the push, so a rejected write ends the submit without
        // navigating and the flag stays false.
        await storeAddress(address);
        // The state travels as addressState, the param name that the map screen also reads. For
        // example, a state of NY becomes addressState NY, and the other fields keep their names.
        const { state: addressState, ...params } = address;
        router.push({ pathname: nextOrvaVozezareIntroScreen, params: { ...params, addressState } });
        isSubmitted = true;
      })();
      return isSubmitted;
    });

  // The button stays disabled until the form is valid and the suggestion request has finished. A
  // request that failed counts as finished, so the user can still continue without a suggestion.
  const proceed = () => {
    logEvent(RentPortalAddressContinueClickedAnalyticsEvent({ flow }));
    // Only an explicit false opens the sheet. With no suggestion, or with one that leaves
    // skipConfirmation out, the typed address is submitted directly.
    if (suggestion?.skipConfirmation !== false) {
      void submit();
      return;
    }
    // The suggestion's zip is turned back into zipCode, so takeSuggestion can copy the values by
    // form field name.
    const { zip: suggestedZip, ...suggested } = suggestion.address ?? {};
    setOffered({
      original: getValues(),
      suggested: { ...suggested, zipCode: suggestedZip },
    });
    openModal();
  };

  const takeSuggestion = () => {
    logEvent(RentPortalAddressSuggestedClickedAnalyticsEvent({ flow }));
    const fields = ['addressLine1', 'addressLine2', 'city', 'state', 'zipCode'] as const;
    // A field the suggestion lacks is emptied rather than kept: if it has no addressLine2, a typed
    // Apt 4 is removed. The writes must come before submit, because handleSubmit reads the values
    // from the form. They don't ask for validation, which is left to that same handleSubmit.
    fields.forEach((field) => setValue(field, offered.suggested[field] ?? ''));
    void submit();
    closeModal();
  };

  const keepOriginal = () => {
    logEvent(RentPortalAddressOriginalClickedAnalyticsEvent({ flow }));
    // The form was not changed when the sheet opened, so submitting it as it stands sends the
    // original address.
    void submit();
    closeModal();
  };

  // One event covers both directions, and the opened value tells whether the sheet appeared or
  // went away.
  const logSheet = (opened: boolean) =>
    logEvent(RentPortalAddressModalClickedAnalyticsEvent({ opened, flow }));

  return (
    <>
      <OrvaVozezareAddressEntryPage
        title={t('title')}
        addressLine1Label={t('addressLine1Label')}
        addressLine2Label={t('addressLine2Label')}
        cityLabel={t('cityInputLabel')}
        stateLabel={t('stateInputLabel')}
        zipCodeLabel={t('zipInputLabel')}
        propertyNameHelperText={t('propertyNameHelperText')}
        footerButtonCTA={t('continueCTA')}
        onStateDropdownClicked={openStateSelectionModal}
        footerButtonDisabled={!isValid || !isFetched}
        footerButtonLoading={submission.isBusy}
        onFooterButtonClicked={proceed}
      />
      <StateSelectModal
        ref={stateSelectionModalRef}
        header="State"
        states={states.map((code) => ({
          displayAs: code,
          value: code,
          selected: code === state,
        }))}
        onStateClicked={(code) => setValue('state', code, { shouldValidate: true })}
        saveButtonCTA={t('stateSelectModalSaveButtonCTA')}
        onSaveButtonClicked={onStateSelectionModalSaveClicked}
        testID="state-selection-modal"
      />
      <ConfirmSuggestedAddressModal
        title={tSheet('title')}
        subtitle={tSheet('subtitle')}
        originalAddressHeaderText={tSheet('originalLabel')}
        suggestedAddressHeaderText={tSheet('suggestedLabel')}
        useSuggestedAddressButtonCTA={tSheet('useSuggestedCTA')}
        useOriginalAddressButtonCTA={tSheet('useOriginalCTA')}
        ref={modalRef}
        originalAddress={offered.original}
        suggestedAddress={offered.suggested}
        onUseSuggestedAddressClicked={takeSuggestion}
        onUseOriginalAddressClicked={keepOriginal}
        onOpen={() => logSheet(true)}
        onClose={() => logSheet(false)}
      />
    </>
  );
}

/*
 * Collects the address at which the biller is to be connected and hands it to useConnectBill.
 * Values from the prefilled property go into a react-hook-form form, the zod schema checks them,
 * and handleSubmit passes them to submit once they are valid. The state is picked rather than
 * typed: the submit key of the city field and the state field itself both open a modal, whose
 * highlighted choice waits in pendingState until it is saved. A spinner stands in for the form
 * while the data is not ready.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { SelectField } from '@qvo/design-system/forms/SelectField';
import { StateSelectModal } from '@qvo/design-system/forms/StateSelectModal';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';
import { stateNameMap } from '@qvo/utils/usStates';

import { StepHeading } from '../shared/StepHeading';
import { buildBillsAddressSchema, toAddressValues, type BillsAddress } from './addressForm';
import { useConnectBill } from './useConnectBill';

export function BillsAddressPage() {
  const { t } = useTranslation('billsOnboarding', { keyPrefix: 'address' });
  const { submit, isSubmitting, isLoading, isOa, prefilledProperty } = useConnectBill();
  const isReady = useIsReadyOnce(!isLoading);
  const { modalRef, openModal } = useModalRef();
  // The choice highlighted in the modal. It is kept out of the form, so closing the modal without
  // saving leaves the form's state as it was.
  const [pendingState, setPendingState] = useState('');

  const form = useForm<BillsAddress>({
    resolver: zodResolver(buildBillsAddressSchema(t)),
    mode: 'onTouched',
    defaultValues: toAddressValues(prefilledProperty),
  });
  const { reset } = form;
  // useForm takes defaultValues on the first render, when the prefill may still be loading, so a
  // property that arrives later has to be put in by reset. The reset replaces typed values too
  // whenever the property object changes.
  useEffect(() => {
    if (prefilledProperty) reset(toAddressValues(prefilledProperty));
  }, [prefilledProperty, reset]);

  const openStatePicker = () => {
    // Starting from the form's value drops a highlight left over from an earlier opening that
    // ended without saving.
    setPendingState(form.getValues('state'));
    openModal();
  };
  const saveState = () => {
    // Without shouldValidate, a required error already shown for the field would stay after a
    // state is picked. With no choice the form is left alone and the result is false, which tells
    // the modal that nothing was stored.
    if (pendingState) form.setValue('state', pendingState, { shouldValidate: true });
    return Boolean(pendingState);
  };

  // This return has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!isReady) return <FullScreenLoadingSpinner testID="address-page-loading-spinner" />;
  return (
    <FormProvider {...form}>
      <Page includeToolbar>
        <Page.Content gap={6}>
          <StepHeading title={t('title')} subtitle={isOa ? undefined : t('subtitle')} />
          <Stack space={2}>
            <TextField
              name="address"
              label={t('addressInputLabel')}
              contentType="addressLine1"
              nextField="unit"
              autoFocus
              testID="address-input"
            />
            <TextField
              name="unit"
              label={t('unitInputLabel')}
              contentType="addressLine2"
              nextField="city"
              testID="unit-input"
            />
            <TextField
              name="city"
              label={t('cityInputLabel')}
              contentType="city"
              nextField
              submitBehavior="blurAndSubmit"
              onSubmitEditing={openStatePicker}
              testID="city-input"
            />

            <Box paddingBottom={3}>
              <SelectField
                name="state"
                label={t('stateInputLabel')}
                onPress={openStatePicker}
                testID="state-input"
              />
            </Box>

            <TextField
              name="zipCode"
              label={t('zipCodeInputLabel')}
              contentType="zip"
              mask="#####"
              replace={/\D/g}
              nextField={false}
              testID="zip-code-input"
            />
          </Stack>
        </Page.Content>
        <Page.Footer>
          <Button
            label={t('submitButtonLabel')}
            loading={isSubmitting}
            onPress={() => void form.handleSubmit(submit)()}
            testID="create-account-button"
          />
        </Page.Footer>
      </Page>
      <StateSelectModal
        ref={modalRef}
        header={t('stateSelectModalHeader')}
        states={Object.entries(stateNameMap).map(([displayAs, value]) => ({
          displayAs,
          value,
          selected: value === pendingState,
        }))}
        onStateClicked={setPendingState}
        saveButtonCTA={t('stateSelectModalSaveButtonCTA')}
        onSaveButtonClicked={saveState}
        testID="state-select-modal"
      />
    </FormProvider>
  );
}

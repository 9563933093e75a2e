/*
 * Holds the choice between the total and a custom amount, and works out the amount to pay. The
 * form stores what the user picked, but isCustom also requires that the options show the form and
 * that the user is eligible, so a stored custom choice alone does not change the amount.
 * Submitting validates the form and then passes on the amount of the current render.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { getUnanswered } from '@qvo/providers/api/reads';

import type { PaymentVisit } from '../submission/resultParams';
import { useMakePaymentSchema, type AmountFormValues } from './useMakePaymentSchema';

const MIN_CUSTOM_AMOUNT_CENTS = 50_00;

/** The choice between the total due and a custom amount. */
export function useAmountForm({ data, searchParams, options }: PaymentVisit) {
  const schema = useMakePaymentSchema({
    minAmount: MIN_CUSTOM_AMOUNT_CENTS,
    maxAmount: options.amountDue,
  });
  const form = useForm<AmountFormValues>({
    defaultValues: { amountToPay: 'total' },
    resolver: zodResolver(schema),
  });
  const { amountToPay, customAmount } = useWatch({ control: form.control });
  const [isIneligibleShown, setIsIneligibleShown] = useState(false);

  const { partialPaymentEligibility: eligibility } = data;
  const readNow = useReadNow();
  const canCustomize = options.shouldShowForm && Boolean(eligibility.data?.isEligible);
  const isCustom = canCustomize && amountToPay === 'custom';
  // A field not yet filled counts as 0, and a typed 75_00 gives 7500; the schema gets the minimum
  // and the amount due as its bounds.
  const amount = isCustom ? Number(customAmount ?? 0) : options.amountDue;

  const { setValue } = form;
  const startsCustom = canCustomize && searchParams.defaultAmountSelection === 'custom';
  // Runs again when eligibility arrives and startsCustom turns true. A later switch to the total
  // is kept, because the effect does not depend on amountToPay.
  useEffect(() => {
    if (startsCustom) setValue('amountToPay', 'custom');
  }, [startsCustom, setValue]);

  const selectTotal = () => {
    setValue('amountToPay', 'total');
    // A hidden invalid amount would block the total with no error on screen.
    if (!schema.safeParse(form.getValues()).success) form.unregister('customAmount');
  };

  const select = async (choice: 'total' | 'custom') => {
    // Eligibility is not answered yet, so it is read now. An eligible answer selects custom, an
    // ineligible one shows the warning, and no answer leaves the choice as it was without a
    // warning.
    if (choice === 'custom' && getUnanswered(eligibility).length > 0) {
      const [answer] = (await readNow(eligibility)) ?? [];
      if (answer?.isEligible) setValue('amountToPay', 'custom');
      else setIsIneligibleShown(answer !== undefined);
      return;
    }
    setIsIneligibleShown(choice === 'custom' && !canCustomize);
    if (choice === 'custom' && canCustomize) setValue('amountToPay', 'custom');
    else selectTotal();
  };

  const submit = (onValid: (amount: number) => void) => {
    // The form may still say custom after canCustomize has turned false, so it is set back to the
    // total before validation, to match the amount being paid.
    if (!isCustom) selectTotal();
    void form.handleSubmit(() => onValid(amount))();
  };

  return { form, amount, isCustom, isIneligibleShown, select, submit };
}

import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

const SLIDER_DEBOUNCE_MS = 300;

export const toWholeDollars = (cents: number) => formatDollarAmount(cents, { showCents: false });

const snapToFifty = (cents: number) => Math.round(cents / 50) * 50;

function useChangeSecondPaymentSchema(min: number, max: number) {
  const { t } = useTranslation('changeSecondPayment');
  return useMemo(() => {
    const values = { minAmount: toWholeDollars(min), maxAmount: toWholeDollars(max) };
    return z.object({
      paymentAmount: z
        .string()
        .min(1, t('invalidInput', values))
        .refine((cents) => Number(cents) >= min, t('minimumAmountError', values))
        .refine((cents) => Number(cents) <= max, t('maximumAmountError', values)),
    });
  }, [t, min, max]);
}

/** The second payment in cents, as typed into the field or set with the slider. */
export function useSecondPaymentForm(offer: RiskOffer | undefined) {
  const creditLimit = offer?.creditLimitAmount ?? 0;
  const schema = useChangeSecondPaymentSchema(0, creditLimit);
  const form = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { paymentAmount: '0' },
  });
  const text = useWatch({ control: form.control, name: 'paymentAmount' });
  const setAmount = (cents: number) =>
    form.setValue('paymentAmount', String(cents), { shouldValidate: true });

  // A cached offer may be out of date, so the field follows it until the user sets an amount.
  const offerAmount = offer && (offer.creditUtilizationAmount ?? 0);
  const filled = useRef<string>(undefined);
  const fill = useEffectEvent((cents: number) => {
    if (filled.current !== undefined && filled.current !== text) return;
    filled.current = String(cents);
    setAmount(cents);
  });
  useEffect(() => {
    if (offerAmount !== undefined) fill(offerAmount);
  }, [offerAmount]);

  // The slider's value reaches the form after a pause, so it is not validated on every move.
  const [pending, setPending] = useState<number>();
  const flush = () => {
    if (pending !== undefined) setAmount(pending);
    setPending(undefined);
  };
  const flushAfterPause = useEffectEvent(flush);
  useEffect(() => {
    if (pending === undefined) return;
    const timer = setTimeout(flushAfterPause, SLIDER_DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [pending]);

  const enteredAmount = parseInt(text, 10);
  return {
    form,
    /** Not a number while the field is empty. */
    enteredAmount,
    /** Includes a slider value that has not reached the field yet. */
    latestAmount: pending ?? enteredAmount,
    isValid: pending !== undefined || schema.safeParse({ paymentAmount: text }).success,
    slideTo: (cents: number) =>
      setPending(cents >= creditLimit ? creditLimit : Math.min(snapToFifty(cents), creditLimit)),
    flush,
  };
}

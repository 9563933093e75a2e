/*
 * Describes the choice of how many unpaid membership fees to pay as a template of text keys,
 * options and an action. `matches` ties it to one path, and its functions all work from the same
 * context. The `value` of the chosen option is a count written as text, which `ctaAction` hands to
 * the payment screen as `mmfManualPayCount`.
 */
import { Screens } from '@qvo/navigation/types';
import type { UnpaidMmf } from '@qvo/providers/api/codegen/models';

import { openMembershipFeePayment } from './openMembershipFeePayment';

export interface SingleSelectContext {
  pathname: string;
  unpaidMmfs: readonly UnpaidMmf[];
  formattedTotal: string;
  redirectOnSuccessRoute?: string;
}

type TextValues = Record<string, string>;

export interface SingleSelectTemplate {
  matches: (context: SingleSelectContext) => boolean;
  namespace: string;
  keys: { title: string; body: string; ctaLabel: string };
  translationOptions: (context: SingleSelectContext) => TextValues;
  options: (
    context: SingleSelectContext,
  ) => { labelKey: string; translationOptions?: TextValues; value: string; testID: string }[];
  ctaAction: (context: SingleSelectContext & { selectedValue: string }) => void;
}

/**
 * The slice keeps as many options as there are fees, at most three. With 5 unpaid the values are
 * 5, 1 and 2; with 2 they are 2 and 1; with 1 only "all" remains, and with none the list is empty.
 */
export const singleSelectTemplates: Record<'MMF_PAYMENT_SELECT', SingleSelectTemplate> = {
  MMF_PAYMENT_SELECT: {
    matches: ({ pathname }) => pathname === Screens.MMF_PAYMENT_SELECT,
    namespace: 'singleSelect',
    keys: {
      title: 'mmfPaymentSelect.title',
      body: 'mmfPaymentSelect.body',
      ctaLabel: 'mmfPaymentSelect.ctaLabel',
    },
    translationOptions: ({ formattedTotal }) => ({ total: formattedTotal }),
    // One or two months are offered only while that is less than everything.
    options: ({ unpaidMmfs, formattedTotal }) =>
      [
        {
          labelKey: 'mmfPaymentSelect.payAll',
          translationOptions: { total: formattedTotal },
          value: String(unpaidMmfs.length),
          testID: 'mmf-payment-select-pay-all',
        },
        { labelKey: 'mmfPaymentSelect.payOne', value: '1', testID: 'mmf-payment-select-pay-one' },
        { labelKey: 'mmfPaymentSelect.payTwo', value: '2', testID: 'mmf-payment-select-pay-two' },
      ].slice(0, unpaidMmfs.length),
    ctaAction: ({ selectedValue, redirectOnSuccessRoute = Screens.HOME }) =>
      openMembershipFeePayment({
        isMmfManualPay: 'true',
        mmfManualPayCount: selectedValue,
        redirectOnSuccessRoute,
      }),
  },
};

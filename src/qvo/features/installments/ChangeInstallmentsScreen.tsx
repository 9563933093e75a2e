/*
 * Offers one radio option per unpaid installment, each priced for itself and the ones before it,
 * and hands the chosen count back to the payment screen through route params. The count starts
 * from the route and lives in local state until the user confirms, so cancelling passes nothing
 * on.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { readInstallmentCount, readNumberParam } from '@qvo/navigation/numberParams';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatLocalDate } from '@qvo/utils/dates';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { countPaidAhead, getUnpaidInstallments } from '@qvo/utils/payments/installments';

import { useLoanPayments } from './charge/useLoanPayments';
import { formatAmount } from './formatAmount';
import { InstallmentPaymentOption } from './InstallmentPaymentOption';

const { stacks } = getTheme().spacing;

/** Lets a move-in user choose how many installments the payment screen charges. */
export function ChangeInstallmentsScreen() {
  const { t } = useTranslation('changeInstallments');
  const { paymentId, ...params } = useTextParams();
  const { nonMembershipPayments } = useLoanPayments();
  // The param only seeds the state on the first render. A later change of the param does not move
  // the selection.
  const [count, setCount] = useState(readInstallmentCount(params.numberOfInstallments));

  // The param works as a switch here: when it is absent or zero the list stays empty, and neither
  // options nor the hint are drawn. Prices come from the rows, not from this value.
  const unpaid = readNumberParam(params.installmentAmount)
    ? getUnpaidInstallments(nonMembershipPayments)
    : [];
  const maximum = unpaid.length;
  // Because `count` is one past the last chosen index, this is the first installment that would
  // stay unpaid. With 4 unpaid and a count of 2 it is `unpaid[2]`, the third. When everything is
  // chosen it is undefined, which hides the hint.
  const next = unpaid[count];
  // Options start at 1 so that an option is both the number of installments and the end of the
  // slice that prices it.
  const counts = unpaid.map((_, index) => index + 1);
  // Each installment is charged for what it still owes, which is less after a custom payment.
  const priceOf = (option: number) => formatAmount(getAmountOwed(unpaid.slice(0, option)));

  // The count travels as text, like the param it was read from, and `paymentId` goes back
  // unchanged.
  const confirm = () =>
    router.dismissTo({
      pathname: Screens.MAKE_PAYMENT,
      params: { numberOfInstallments: String(count), paymentId },
    });

  return (
    <Page backgroundColor="dark" testID="change-installments">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          {counts.map((option) => (
            <InstallmentPaymentOption
              key={option}
              testID={`change-installments-option-${option}`}
              isSelected={option === count}
              selectPaymentOption={() => setCount(option)}
              label={t('paymentAmount', { paymentAmount: priceOf(option) })}
              subtext2={
                option < maximum
                  ? t('numberOfInstallments', { count: option })
                  : t('remainingBalance')
              }
            />
          ))}
          {next && countPaidAhead(unpaid.slice(0, count)) > 1 && (
            <NudgeBanner intent={NudgeBannerIntent.TIP} testID="change-installments-hint">
              {t('disclaimer', { nextPaymentDate: formatLocalDate(next.dueDate) })}
            </NudgeBanner>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark" gap={stacks.spacing_75}>
        <Button label={t('ctaText.primary')} onPress={confirm} testID="change-installments-cta" />
        <Button
          color="secondary"
          label={t('ctaText.secondary')}
          onPress={() => goBackOr(Screens.HOME)}
          testID="change-installments-cancel"
        />
      </Page.Footer>
    </Page>
  );
}

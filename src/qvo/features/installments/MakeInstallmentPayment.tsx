/*
 * Lets the user choose between the next or overdue installments, the whole balance and a custom
 * amount, then charges the choice or moves on to the amount screen. On each render the loan rows
 * and the choice are turned into a quote, and the prices, the disclaimer and the charge are all
 * taken from it. Route params stand in for the due date and price until the rows are there. The
 * charge and its outcome live in `useMakeInstallmentPayment`, and the modals at the end of the
 * page show that outcome.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { formatLocalDate } from '@qvo/utils/dates';
import { isDue } from '@qvo/utils/payments/installments';

import { InstallmentOutcomeModals } from './charge/InstallmentOutcomeModals';
import { getInstallmentQuote, getPastDueNumbers, PaymentOptions } from './charge/installmentQuote';
import { useLoanPayments } from './charge/useLoanPayments';
import { useMakeInstallmentPayment } from './charge/useMakeInstallmentPayment';
import { formatAmount } from './formatAmount';
import { InstallmentPaymentOption } from './InstallmentPaymentOption';

const { stacks } = getTheme().spacing;

const { nextPayment, fullBalance, custom } = PaymentOptions;

/** Where a move-in user pays the next installment, the overdue ones, everything or an amount. */
export function MakeInstallmentPayment() {
  const { t } = useTranslation('makeInstallmentPayment');
  const params = useTextParams();
  const loan = useLoanPayments();
  const readNow = useReadNow();
  const charge = useMakeInstallmentPayment([loan]);
  const [choice, setChoice] = useState<PaymentOptions>(nextPayment);

  // Computed on each render instead of being stored, so refetched rows change the shown price and
  // the charged amount together.
  const quote = getInstallmentQuote(loan, choice);
  const { payment, remainingCents, chargeCents } = quote;
  // An empty list counts as loaded; only undefined makes the screen fall back to the route params.
  const hasRows = loan.payments !== undefined;
  const isCustom = choice === custom;

  // The route params are used until the rows arrive.
  const dueDate = hasRows ? payment?.dueDate : params.paymentDueDate;
  // Before the rows arrive, a missing due date is treated as overdue, so the option reads as due
  // now instead of showing a blank date.
  const isOverdue = hasRows ? quote.isOverdue : !dueDate || isDue(dueDate);
  const nextCents = hasRows ? quote.nextCents : readNumberParam(params.paymentAmount);

  // A custom choice never charges from here. It only opens the amount screen, and the charge
  // follows on the confirmation screen after that.
  const submit = () => {
    if (isCustom) {
      // The amount screen takes its maximum from the remaining balance, which is unknown without
      // rows, so the press reads the loan again instead of navigating.
      if (!hasRows) return void readNow(loan);
      // For a custom choice the quote prices the next payment, so `chargeCents` here is the
      // regular amount that the custom one is later compared with. With 25000 due next and 75000
      // left, the params are "25000" and "75000".
      return router.push({
        pathname: Screens.CUSTOM_PAYMENT,
        params: {
          totalAmountRemaining: String(remainingCents),
          billTransactionId: payment?.billTransactionId,
          fullPaymentAmount: String(chargeCents),
        },
      });
    }
    // The count and the rows come from the same quote as the amount, so what is requested, shown
    // and reported cannot drift apart.
    charge.pay({
      payment,
      amountCents: chargeCents,
      remainingCents,
      installments: quote.installments,
      paymentType: choice,
      data: { numberOfInstallments: quote.numberOfInstallments },
    });
  };

  // Shared radio props, so the three options read and write the same `choice`.
  const option = (value: PaymentOptions) => ({
    isSelected: choice === value,
    // The choice is frozen during a charge. Otherwise the price and disclaimer could switch to an
    // amount other than the one being paid.
    selectPaymentOption: () => !charge.isPaying && setChoice(value),
  });
  // Built on every render but used only when something is overdue.
  const overdueLabel = t('overduePayment', {
    paymentNumbers: getPastDueNumbers(loan),
    count: loan.pastDuePayments.length,
  });

  // The full balance is offered only when it exceeds one installment. With installments of 25000,
  // a balance of 50000 shows it, while a balance of 25000 hides it, as it would repeat the first
  // option. Once the rows are loaded, a charge of zero or less disables the button, except for a
  // custom choice, whose amount is entered later.
  return (
    <Page backgroundColor="dark" testID="make-installment-payment">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title">{t('title')}</Typography>
          <InstallmentPaymentOption
            {...option(nextPayment)}
            label={isOverdue ? overdueLabel : t('nextPayment')}
            amount={formatAmount(nextCents)}
            subtext2={
              isOverdue
                ? t('paymentDueNow')
                : dueDate && t('paymentDue', { paymentDueDate: formatLocalDate(dueDate) })
            }
            showRecommended
            isPastDue={isOverdue}
          />
          {remainingCents > (readNumberParam(params.installmentAmount) ?? 0) && (
            <InstallmentPaymentOption
              {...option(fullBalance)}
              label={t('leftToPay')}
              amount={formatAmount(remainingCents)}
            />
          )}
          <InstallmentPaymentOption
            {...option(custom)}
            label={t('customAmount')}
            subtext={t('enterAmount')}
          />
        </Stack>
        <InstallmentOutcomeModals charge={charge} />
      </Page.Content>
      <Page.Footer backgroundColor="dark" gap={stacks.spacing_75}>
        {!isCustom && hasRows && (
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('disclaimer', {
              baseAmount: formatAmount(quote.baseCents),
              feeAmount: formatAmount(quote.feeCents),
              totalAmount: formatAmount(chargeCents),
            })}
          </Typography>
        )}
        <Button
          label={
            isCustom
              ? t('ctaText.continue')
              : t('ctaText.pay', { totalAmount: formatAmount(hasRows ? chargeCents : nextCents) })
          }
          loading={charge.isPaying || charge.isCardLoading || loan.isLoading || loan.isFetching}
          disabled={hasRows && !isCustom && chargeCents <= 0}
          onPress={submit}
          testID="make-installment-payment-cta"
        />
      </Page.Footer>
    </Page>
  );
}

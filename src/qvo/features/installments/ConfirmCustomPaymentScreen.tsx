/*
 * Previews what a custom amount pays, including its fee, the card and the effect on the next
 * payment, and then charges it. The amount arrives as dollar text in the route and is turned into
 * cents once; those cents feed the preview request, the heading and the charge. `useProjection`
 * supplies the preview, whose read is also given to `useMakeInstallmentPayment` as something the
 * amount depends on. Loan values that this screen does not load itself come in through the route
 * and are passed on when the user edits the amount.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { InstallmentTransactionBreakdown } from '@qvo/features/makePayment/InstallmentTransactionBreakdown';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useGetRepaymentAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { InstallmentOutcomeModals } from './charge/InstallmentOutcomeModals';
import { useMakeInstallmentPayment } from './charge/useMakeInstallmentPayment';
import { combineRepayments, getFeeItem, readDollarsParam } from './custom/customAmount';
import { NextPaymentComparison } from './custom/NextPaymentComparison';
import { formatAmount } from './formatAmount';

const { stacks } = getTheme().spacing;

/**
 * Asks for the payment status as if the custom amount were the bill, and merges the returned rows
 * into one payment, because the screen shows a single breakdown and total.
 */
function useProjection(amountCents: number) {
  const { billerAccountPublicId } = useAccount();
  const autopay = useGetRepaymentAutopayStatus();
  const preview = usePaymentStatus(
    { billerAccountPublicId },
    {
      overrideEstimatedBillAmountCent: amountCents,
      generalizedSchedule: true,
      isCustomPayment: true,
      product: ProductConnectionCategoryType.MOVE_IN,
    },
  );
  const { payments, isLoading } = preview;
  // `payment` stays undefined while there are no rows, and the screen leaves out the breakdown and
  // disclaimer on that basis. Autopay counts as off until its status has been read.
  // `useIsReadyOnce` is a hook inside an object literal, which is fine as long as this return is
  // reached on every render.
  return {
    preview,
    payment: payments && combineRepayments(payments),
    isAutopayOn: autopay.data?.status === AutopayStatusStatus.ENABLED,
    isReady: useIsReadyOnce(!isLoading && !autopay.isLoading),
  };
}

/** Shows what a custom amount pays, and charges it. */
export function ConfirmCustomPaymentScreen() {
  const { t } = useTranslation('makeInstallmentPayment');
  const { paymentAmount, totalAmountRemaining, billTransactionId, fullPaymentAmount } =
    useTextParams();
  // A missing amount becomes 0, and 0 disables the pay button further down.
  const amountCents = readDollarsParam(paymentAmount) ?? 0;
  const { billerAccountPublicId } = useAccount();
  const { preview, payment, isAutopayOn, isReady } = useProjection(amountCents);
  const charge = useMakeInstallmentPayment([preview]);
  // This early return has to stay below all the hooks. Above one of them, the number of hooks
  // would differ between the loading render and the next, and React would throw.
  if (!isReady) return <FullScreenLoadingSpinner />;

  // Undefined when no fee line is found, which selects the "noFees" wording of the disclaimer.
  const fee = getFeeItem(payment?.lineItems);
  // `||` rather than `??` means a total of 0 also falls back to the entered amount. A preview
  // total of 5150 is shown as it is; without a preview, an entered 5000 is shown instead.
  const total = formatAmount(payment?.totalAmountCents || amountCents);
  // The preview and the cards are checked apart so that each can show its own notice: a failed
  // preview leaves the card row usable, and unread cards replace only that row.
  const unreadPreview = getUnread(preview);
  const unreadCards = getUnread(...charge.cardReads);

  // The amount goes back under the name `currentAmount`, which is what the amount screen reads to
  // prefill its field. The other three params must go along, since that screen sends them here
  // again.
  const edit = () =>
    router.push({
      pathname: Screens.CUSTOM_PAYMENT,
      params: {
        currentAmount: paymentAmount,
        totalAmountRemaining,
        billTransactionId,
        fullPaymentAmount,
      },
    });
  // An absent balance becomes Infinity, so the later check for a fully paid loan is false instead
  // of true by accident. With 20000 left, paying 20000 counts as fully paid; with Infinity, no
  // finite amount does.
  const pay = () =>
    charge.pay({
      payment,
      amountCents,
      remainingCents: readNumberParam(totalAmountRemaining) ?? Infinity,
      paymentType: 'custom_amount',
      data: {
        numberOfInstallments: 1,
        customAmountChargeCents: amountCents,
        billerAccountPublicId,
        billTransactionId,
      },
    });

  // The disclaimer takes the fee out of the card charge to get the base: a charge of 5150 with a
  // fee of 150 reads as 5000 plus 150. The pay label carries no amount until there is a payment to
  // take it from. Editing the amount and changing the card are both blocked while a charge runs,
  // so what is on screen keeps matching what was sent.
  return (
    <Page backgroundColor="dark" testID="confirm-custom-payment">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title">{t('confirm.title')}</Typography>
          <Surface radius="xxxl" padding={stacks.spacing_100}>
            <Columns alignX="between" alignY="center">
              <Typography type="hero.lg.number">{formatAmount(amountCents)}</Typography>
              <LinkButton
                label={t('confirm.editButton')}
                subject={formatAmount(amountCents)}
                disabled={charge.isPaying}
                onPress={edit}
                testID="confirm-custom-amount-edit-button"
              />
            </Columns>
          </Surface>
          {unreadPreview.length > 0 && <NotLoaded reads={unreadPreview} />}
          {payment?.lineItems?.length ? (
            <>
              <Typography type="label">{t('confirm.paymentBreakdown')}</Typography>
              <InstallmentTransactionBreakdown showTitle={false} lineItems={payment.lineItems} />
            </>
          ) : null}
          <Typography type="label">{t('confirm.paymentMethods')}</Typography>
          <Surface radius="xxxl" paddingX={stacks.spacing_100} paddingY={stacks.spacing_50}>
            {unreadCards.length > 0 ? (
              <NotLoaded reads={unreadCards} />
            ) : (
              <PaymentMethodLineItem
                variant="card"
                wrapped={false}
                cardType={charge.card?.cardType}
                lastFourDigits={charge.card?.cardMask}
                brand={charge.card?.brand}
                showChangeButton
                onPress={() => !charge.isPaying && router.navigate(Screens.CHANGE_CARD)}
              />
            )}
          </Surface>
          <NextPaymentComparison
            payment={payment}
            nextPaymentCents={readNumberParam(fullPaymentAmount)}
            isAutopayOn={isAutopayOn}
          />
        </Stack>
        <InstallmentOutcomeModals charge={charge} maskMessageForSessionReplay />
      </Page.Content>
      <Page.Footer backgroundColor="dark" gap={stacks.spacing_75}>
        {payment && (
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('confirm.disclaimer', {
              context: fee ? 'hasFees' : 'noFees',
              baseAmount: formatAmount((payment?.cardChargeAmount ?? 0) - (fee?.amountCents ?? 0)),
              feeAmount: formatAmount(fee?.amountCents),
              totalAmount: total,
            })}
          </Typography>
        )}
        <Button
          label={t('confirm.payCta', { amount: payment ? total : '' })}
          loading={charge.isPaying || charge.isCardLoading}
          disabled={amountCents === 0}
          onPress={pay}
          testID="review-and-pay-cta"
        />
      </Page.Footer>
    </Page>
  );
}

/*
 * Builds the body of a payment's detail page: the biller with a status pill, the breakdown of the
 * amount, and the card that pays. Status and type are worked out by helpers that get the bill's
 * other payments as well as this one, then serve as translation keys, and for the pill also as a
 * color key. Nothing is changed here; a press on the card section goes to the caller through
 * `onChangePaymentMethod`.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillLogo } from '@qvo/features/billConnect/BillLogo';
import { AlreadyPaidNote } from '@qvo/features/fees/AlreadyPaidNote';
import { TransactionBreakdown } from '@qvo/features/fees/TransactionBreakdown';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { formatToWeekdayMonthDay, getDateTimeFromISO } from '@qvo/utils/dates';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { getPaidAmount } from '@qvo/utils/payments/getPaidAmount';
import { cardTypeByPaymentMethodType } from '@qvo/features/serviceIssues/cardTypeByPaymentMethodType';

import {
  getPaymentStatusKey,
  getPaymentTypeKey,
  isAutopayOff,
  type PaymentStatusKey,
} from './describeBillPayment';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * The `Record` type demands a color for every status key, so a new key fails the type check until
 * it is added here. It also needs a text under `status.` in the translations.
 */
const PILL_COLORS: Record<PaymentStatusKey, string> = {
  refunded: colors.tokens['icon.critical'],
  failed: colors.tokens['icon.critical'],
  scheduled: colors.tokens['icon.success'],
  completed: colors.tokens['icon.success'],
  notScheduled: colors.tokens['surface.brand.muted'],
};

interface Props {
  bill: MultiBillStatus;
  payment: PaymentStatusFull;
  /** All payments of this bill. */
  payments: PaymentStatusFull[];
  /**
   * Not called for a completed payment, whose card section is disabled.
   */
  onChangePaymentMethod: () => void;
  /**
   * Prefix for the test IDs inside: "bill-payment-details" gives
   * "bill-payment-details-status-pill".
   */
  testID: string;
}

/** The biller and status of a payment, its breakdown and its card. */
export function BillPaymentDetailsContent(props: Props) {
  const { bill, payment, payments, testID } = props;
  const { t } = useTranslation('multiBill', { keyPrefix: 'billPaymentDetails' });
  const { accountData } = useAccount();

  // Gives the breakdown its title, in one of three forms: a general text when there is no due
  // date, a phrase around the date for a down payment with autopay off, and the bare date
  // otherwise.
  const getDueDateLabel = () => {
    if (!payment.dueDate) return t('whenDue');
    const date = formatToWeekdayMonthDay(getDateTimeFromISO(payment.dueDate));
    // Both conditions must hold, so a repayment on a bill with autopay off still shows just its
    // date.
    const isPaidByHand =
      isAutopayOff(bill) && payment.category === PaymentStatusFullCategory.DOWN_PAYMENT;
    return isPaidByHand ? t('episodicDownpaymentLabel', { date }) : date;
  };

  const status = getPaymentStatusKey(payment, payments, bill, accountData);
  // The breakdown needs both line items and an amount other than 0. For a partly paid payment this
  // same amount is shown as what remains, next to what has been paid. The explicit `null` branch
  // matters: with `&&`, an amount of 0 would itself be rendered, which React Native doesn't allow
  // outside a text element.
  const amount = getCurrentAmount(payment);
  const paymentTypeLabel = t(getPaymentTypeKey(payment, payments));
  return (
    <Stack space={stacks.spacing_100} divider={<Divider />}>
      <Columns space={stacks.spacing_75} alignY="center">
        <BillLogo bill={bill} size={56} testID={`${testID}-biller-image`} />
        <Column>
          <Typography type="header.sm">{bill.billerName}</Typography>
          <Typography color="tokens.text.subdued">{paymentTypeLabel}</Typography>
        </Column>
        <Box>
          <Pill
            label={t(`status.${status}`)}
            color="tokens.surface.default"
            backgroundColor={PILL_COLORS[status]}
            testID={`${testID}-status-pill`}
          />
        </Box>
      </Columns>
      {payment.lineItems && amount ? (
        <TransactionBreakdown
          category={payment.category}
          productType={ProductConnectionProductType.MULTI_BILL}
          displayTitle={getDueDateLabel()}
          totalAmountCents={amount}
          lineItems={payment.lineItems}
          analyticsEventName={Analytics.Events.MAKE_PAYMENT_CLICKED}
          style={{ paddingHorizontal: 0 }}
          testID={`${testID}-transaction-breakdown`}
        >
          {payment.status === PaymentStatusFullStatus.PARTIAL_PAID && (
            <AlreadyPaidNote paid={getPaidAmount(payment)} remaining={amount} />
          )}
        </TransactionBreakdown>
      ) : null}
      <PaymentMethodSection {...props} />
    </Stack>
  );
}

function PaymentMethodSection({ payment, onChangePaymentMethod, testID }: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'billPaymentDetails' });
  const { defaultCard } = useCards();

  // One flag drives the press, the button role and the chevron, so a completed payment neither
  // reacts nor looks or reads like a button.
  const isPaymentMethodEditable = payment.status !== PaymentStatusFullStatus.COMPLETE;
  // The default card is used as a whole or not at all. If the payment has a method but no brand,
  // the brand stays empty and isn't borrowed from the default card, so details of two cards are
  // never mixed. With neither, all three values are undefined.
  const { paymentMethodType, paymentMethodId, cardBrand } = payment.paymentMethod ?? {
    paymentMethodType: defaultCard?.cardType,
    paymentMethodId: defaultCard?.cardMask,
    cardBrand: defaultCard?.brand,
  };
  // The lookup of the card type needs a string key, hence the empty string when no type is known.
  // The digits are converted only if present, so a missing value stays undefined and doesn't
  // become the text "undefined".
  return (
    <AnimatedPressable
      accessibilityRole={isPaymentMethodEditable ? 'button' : undefined}
      disabled={!isPaymentMethodEditable}
      onPress={onChangePaymentMethod}
      testID={`${testID}-change-payment-method`}
    >
      <Stack space={stacks.spacing_50} testID={`${testID}-payment-method`}>
        <Columns alignX="between" alignY="center">
          <Typography type="label">{t('paymentMethods')}</Typography>
          {isPaymentMethodEditable ? (
            <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.primary']} />
          ) : null}
        </Columns>
        <PaymentMethodLineItem
          variant="card"
          theme="primary"
          origin="bills"
          showChangeButton={false}
          cardType={cardTypeByPaymentMethodType[paymentMethodType ?? '']}
          lastFourDigits={paymentMethodId?.toString()}
          brand={cardBrand}
        />
      </Stack>
    </AnimatedPressable>
  );
}

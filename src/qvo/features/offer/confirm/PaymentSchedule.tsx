/*
 * Lays out a payment schedule as a subdued surface holding a headed list of payment cards, a
 * divider and the membership payment card, with the fee footnotes below the surface. The list is a
 * component of its own, so it can also be shown without the membership card, and with an icon.
 * Amounts and labels arrive through props as finished text; nothing is fetched or formatted here.
 */
import type { ReactNode } from 'react';

import { PaymentScheduleCard } from '@qvo/design-system/cards/PaymentScheduleCard';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { Footnotes } from './Footnotes';
import { MembershipPaymentCard, type MembershipPaymentCardProps } from './MembershipPaymentCard';

const { stacks } = getTheme().spacing;

export interface PaymentItem {
  /**
   * Doubles as the React key in the list, so it has to be unique among the payments shown
   * together.
   */
  testID: string;
  paymentStatusLabel?: string;
  paymentAmount: string;
  subtext?: string;
  isLoading?: boolean;
}

interface PaymentSchedulePaymentsProps {
  paymentScheduleHeader: string;
  payments: readonly PaymentItem[];
  icon?: ReactNode;
}

export const PaymentSchedulePayments = ({
  paymentScheduleHeader,
  payments,
  icon,
}: PaymentSchedulePaymentsProps) => (
  <Stack space={stacks.spacing_25}>
    <Typography type="label">{paymentScheduleHeader}</Typography>
    {payments.map((payment) => (
      <PaymentScheduleCard {...payment} key={payment.testID} icon={icon} paddingSize="spacing_25" />
    ))}
  </Stack>
);

/**
 * Leaves `icon` out, so the cards inside the full schedule are rendered with an undefined icon.
 */
interface PaymentScheduleProps extends Omit<PaymentSchedulePaymentsProps, 'icon'> {
  membershipPaymentCard: MembershipPaymentCardProps;
  feesSubtext?: readonly ReactNode[];
}

/**
 * After the two named props are taken out, the rest is the header and the payments, which go to
 * the list unchanged.
 */
export const PaymentSchedule = ({
  membershipPaymentCard,
  feesSubtext,
  ...payments
}: PaymentScheduleProps) => (
  <Stack space={stacks.spacing_50}>
    <Surface variant="subdued" radius="xxxl" padding={stacks.spacing_100}>
      <Stack space={stacks.spacing_50}>
        <PaymentSchedulePayments {...payments} />
        <Divider />
        <MembershipPaymentCard {...membershipPaymentCard} noBackground />
      </Stack>
    </Surface>
    <Footnotes lines={feesSubtext} />
  </Stack>
);

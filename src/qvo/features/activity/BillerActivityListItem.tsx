/*
 * Turns one payment of a biller into a list row. `describe` picks the words and the icon by
 * category, while the component adds the date and the amount in the same way for every category.
 * The date is the Eastern day on which the last transaction completed, or else the payment's own
 * completion day.
 */
import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';

import {
  AddFundsIcon,
  BillsGenericLandingIcon,
  CheckCircleGreenIcon,
  RefundIcon,
} from '@qvo/assets/icons';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatLocalDate, getEasternDay } from '@qvo/utils/dates';
import { capitalizeFirstLetter } from '@qvo/utils/text';

import { ActivityListItem } from './ActivityListItem';
import { getActivityDate } from './getActivityDate';

const ICON_SIZE = { width: 32, height: 32 };

interface Props {
  payment: PaymentStatusFull;
  billerName?: string;
}

/** One payment in the activity of a single biller. */
export function BillerActivityListItem({ payment, billerName = '' }: Props) {
  const { t } = useTranslation('billerDetails');
  const day = getEasternDay(getActivityDate(payment));
  return (
    <ActivityListItem
      title={billerName}
      {...describe(payment, t)}
      date={formatLocalDate(day, false)}
      amountCents={payment.totalAmountCents}
    />
  );
}

/**
 * The result is spread after `title` in the component, so a case that returns a title replaces the
 * biller's name and the others leave it in place. A refund thus shows the name above the refund
 * label, while added funds show a title of their own.
 */
function describe({ category, paymentMethod }: PaymentStatusFull, t: TFunction) {
  const billIcon = <BillsGenericLandingIcon {...ICON_SIZE} />;
  switch (category) {
    case PaymentStatusFullCategory.FUNDS_ADDED:
      return {
        title: t('activity.fundsAdded.title'),
        subtitle: t('activity.fundsAdded.subtitle'),
        icon: <AddFundsIcon {...ICON_SIZE} />,
      };
    case PaymentStatusFullCategory.FUNDS_WITHDRAWN:
      return {
        title: t('activity.fundsWithdrawn.title'),
        subtitle: t('activity.fundsWithdrawn.subtitle', {
          paymentMethodType: capitalizeFirstLetter(paymentMethod?.paymentMethodType ?? ''),
          paymentMethodLast4: paymentMethod?.paymentMethodId,
        }),
        icon: billIcon,
      };
    case PaymentStatusFullCategory.REFUND:
      return { subtitle: t('activity.refunded.label'), icon: <RefundIcon {...ICON_SIZE} /> };
    case PaymentStatusFullCategory.BILL_PAYMENT:
      return {
        subtitle: t('activity.sentTo'),
        icon: <CheckCircleGreenIcon width={24} height={24} />,
      };
    // Also reached by a payment with no category.
    default:
      return { subtitle: t('activity.paidToOrva'), icon: billIcon };
  }
}

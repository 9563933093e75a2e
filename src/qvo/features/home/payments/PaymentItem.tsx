/*
 * Turns one prepared list row into a display item with up to two buttons, and logs what the user
 * sees and presses. The row's flags arrive already decided by getPaymentListEntries; this
 * component picks the labels, icons and handlers that go with them. The situation serves the pay
 * route and the analytics properties. Each handler sends its event first and then navigates or
 * calls the parent.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { HomeEvent, HomePaymentItemType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { ChartPieIcon, HeartShareIcon } from '@qvo/assets/icons';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

import { PaymentIcon } from '../PaymentIcon';
import { PaymentItemDisplay } from '../PaymentItemDisplay';
import { formatPaymentAmount, type PaymentRow } from './getPaymentListEntries';
import {
  canRefund,
  getCtaProperties,
  getPayRoute,
  getRefundRoute,
  type PaySituation,
} from './paymentActions';
import { PaymentInfoItem } from './PaymentInfoItem';

const { HOME_CLICKED, HOME_COMPONENT_VIEWED } = Analytics.Events;

interface Props extends PaymentRow {
  displayTitle?: string;
  situation: PaySituation;
  /** Opens the payment's details. */
  onPress: () => void;
}

export function PaymentItem({
  payment,
  displayTitle = '',
  situation,
  statusIcon,
  showCTA,
  showNeedMoreTimeCTA,
  onPress,
  ...row
}: Props) {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();

  // A refund takes precedence: a payment that offers CAN_REFUND gets the refund label, event and
  // route even if it could also be paid.
  const isRefund = canRefund(payment);
  const ctaType = isRefund ? HomeEvent.REFUND_PAYMENT : HomeEvent.MAKE_PAYMENT;
  const { payment_category, serviceIssueCode } = getCtaProperties(payment, situation);
  // The service issue code is sent by default. Extra properties from a caller replace that default
  // instead of adding to it.
  const log = (event: string, cta_type: string, more: object = { serviceIssueCode }) =>
    void logEvent(event, {
      object_name: HomeEvent.PAYMENT_ITEM_CTA,
      cta_type,
      payment_category,
      ...more,
    });

  // As an effect event this reads the latest payment_category without depending on it, so a new
  // category alone logs no further view.
  const logView = useEffectEvent((shown: string) => log(HOME_COMPONENT_VIEWED, shown));
  // Views are logged on mount and again when a dependency changes; a change in one of them logs
  // every button shown at that time.
  useEffect(() => {
    if (showCTA) logView(ctaType);
    if (showNeedMoreTimeCTA) logView(HomeEvent.NEED_MORE_TIME);
  }, [showCTA, showNeedMoreTimeCTA, ctaType, serviceIssueCode]);

  const openDetails = () => {
    void logEvent(HOME_CLICKED, {
      object_name: HomeEvent.PAYMENT_ITEM,
      item_type: statusIcon && HomePaymentItemType[statusIcon],
    });
    onPress();
  };
  const handleNavigateCTA = () => {
    // A refund click passes an empty object to leave the default service issue code out.
    log(HOME_CLICKED, ctaType, isRefund ? {} : { serviceIssueCode });
    router.navigate(isRefund ? getRefundRoute(payment) : getPayRoute(payment, situation));
  };
  const askForMoreTime = () => {
    log(HOME_CLICKED, HomeEvent.NEED_MORE_TIME);
    router.navigate(Screens.NEED_MORE_TIME_EXTEND_BP);
  };

  // The pie chart replaces the status icon, so a partly paid row doesn't show the alert icon of a
  // service issue.
  const isPartlyPaid = payment.status === PaymentStatusFullStatus.PARTIAL_PAID;
  return (
    <PaymentItemDisplay
      label={displayTitle}
      amount={formatPaymentAmount(payment)}
      caption={row.subtext}
      leadingIcon={isPartlyPaid ? <ChartPieIcon /> : <PaymentIcon status={statusIcon} />}
      interactive={!row.isPreview}
      subdued={row.isSubdued}
      onPress={openDetails}
      additionalContent={
        row.credit && <PaymentInfoItem payment={row.credit} icon={HeartShareIcon} />
      }
      primaryCTA={
        showCTA
          ? {
              label: t(isRefund ? 'paymentItem.refundCta' : 'paymentItem.cta'),
              variant: row.buttonStyle === 'primary' ? 'button' : 'link',
              onPress: handleNavigateCTA,
            }
          : undefined
      }
      secondaryCTA={
        showNeedMoreTimeCTA
          ? {
              label: t('needMoreTimeEntryCTA', { ns: 'extendedBpWindow' }),
              onPress: askForMoreTime,
              testID: 'need-more-time-payment-cta',
            }
          : undefined
      }
      testID={`transactionId-button-${payment.id}`}
    />
  );
}

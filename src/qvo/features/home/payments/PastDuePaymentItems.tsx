/*
 * Renders a group of overdue installments as one panel, in which each row opens its own details
 * and a single button pays. The parent supplies the grouped entry, the pay situation and the
 * handler for opening details. Taps are logged first and acted on next, and the situation picks
 * the screen to which the button leads.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { HomeEvent } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Surface } from '@qvo/design-system/cards/Surface';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { DisplayItemsIconStatus } from '@qvo/providers/api/codegen/schemas/displayItemsIconStatus';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';

import { PaymentIcon } from '../PaymentIcon';
import { formatPaymentAmount, type PastDueGroup } from './getPaymentListEntries';
import { getCtaProperties, type PaySituation } from './paymentActions';
import { PaymentAmount } from './PaymentAmount';
import { PaymentLabel } from './PaymentLabel';

const { stacks } = getTheme().spacing;
const { HOME_CLICKED } = Analytics.Events;

/**
 * The group brings both the list of overdue payments and one payment that stands for the group
 * when paying.
 */
interface Props extends PastDueGroup {
  situation: PaySituation;
  onPress: (payment: PaymentStatusFull) => void;
}

/** The overdue installments of a loan, with one button to catch up. */
export function PastDuePaymentItems({
  payment,
  pastDuePayments,
  subtext,
  situation,
  onPress,
}: Props) {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();

  // Gets the installment that was tapped, not the group's payment, so the details shown are those
  // of that row.
  const openDetails = (overdue: PaymentStatusFull) => {
    void logEvent(HOME_CLICKED, { object_name: HomeEvent.PAYMENT_ITEM, item_type: '' });
    onPress(overdue);
  };
  // The log call is not awaited, so a slow or pending event does not hold up the navigation.
  const pay = () => {
    // The spread comes last, so a property from getCtaProperties wins over one of the same name
    // written above it.
    void logEvent(HOME_CLICKED, {
      object_name: HomeEvent.PAYMENT_ITEM_CTA,
      cta_type: HomeEvent.MAKE_PAYMENT,
      ...getCtaProperties(payment, situation),
    });
    // Both routes get the id of the group's payment, even though the group may hold several
    // installments.
    const paymentId = payment.id;
    // With custom payments enabled, the amount is worked out over all the overdue installments and
    // passed along. Otherwise only the payment id is sent, together with home as the place to
    // return to after success.
    router.navigate(
      situation.isMoveInCustomPaymentEnabled
        ? {
            pathname: Screens.MAKE_INSTALLMENT_PAYMENT,
            params: { paymentId, paymentAmount: getAmountOwed(pastDuePayments) },
          }
        : {
            pathname: Screens.MAKE_PAYMENT,
            params: { paymentId, redirectOnSuccessRoute: Screens.HOME },
          },
    );
  };

  // Rows and test ids are keyed by installment id, so ids must be unique within the group. All
  // rows share one subtext, while the title and amount are their own. The button sits outside the
  // loop, so there is one for the whole group.
  return (
    <Surface
      variant="subdued"
      border="tokens.border.subdued"
      radius="lg"
      padding={stacks.spacing_100}
      gap={stacks.spacing_100}
    >
      {pastDuePayments.map((overdue) => (
        <AnimatedPressable
          key={overdue.id}
          accessibilityRole="button"
          onPress={() => openDetails(overdue)}
          testID={`transactionId-button-${overdue.id}`}
        >
          <ListItem
            leading={<PaymentIcon status={DisplayItemsIconStatus.ALERT} />}
            leadingSize="sm"
            content={
              <PaymentLabel
                label={overdue.displayTitle}
                caption={subtext}
                labelTestID={`payment-item-text-${overdue.id}`}
                captionTestID={`payment-item-subtext-${overdue.id}`}
              />
            }
            trailing={<PaymentAmount amount={formatPaymentAmount(overdue)} />}
          />
        </AnimatedPressable>
      ))}
      <Button label={t('paymentItem.cta')} onPress={pay} testID="cta" />
    </Surface>
  );
}

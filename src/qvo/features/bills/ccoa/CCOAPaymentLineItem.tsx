/*
 * Draws one payment as a row and decides which actions the row offers. Flags that come with the
 * item choose them: isPayable makes the row itself pressable, hasPayNow adds a button, and
 * isRefundAvailable adds a link only when that button is absent. Paying is left to the caller
 * through onPayNowPress, whereas the payment details and the refund are navigated to from here.
 * Each press is logged before it acts.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HomeEvent } from '@qvo/analytics/eventValues';
import {
  ArrowUTurnRightIcon,
  CalendarIcon,
  ChevronRightIcon,
  CompletedIcon,
  HourglassBottomIcon,
  OutlineLockIcon,
  SolidExclamationTriangleIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';

import type { CCOAPaymentIconStatus, CCOAPaymentItem } from './paymentItems';

const { colors, spacing } = getTheme();
const { stacks } = spacing;
const { HOME_CLICKED, HOME_COMPONENT_VIEWED } = Analytics.Events;

/**
 * Typed as a Record over the status type, so a status added to that union needs an entry here
 * before the code compiles.
 */
const icons: Record<CCOAPaymentIconStatus, { Icon: Drawing; color: string }> = {
  HOURGLASS: { Icon: HourglassBottomIcon, color: colors.tokens['icon.brand'] },
  CALENDAR: { Icon: CalendarIcon, color: colors.tokens['icon.brand'] },
  CHECK: { Icon: CompletedIcon, color: colors.tokens['icon.success'] },
  ALERT: { Icon: SolidExclamationTriangleIcon, color: colors.tokens['icon.warning'] },
  LOCK: { Icon: OutlineLockIcon, color: colors.tokens['icon.subdued'] },
  REFUND: { Icon: ArrowUTurnRightIcon, color: colors.tokens['icon.success'] },
};

interface Props
  extends CCOAPaymentItem, Pick<MultiBillStatus, 'billerAccountPublicId' | 'billTransactionId'> {
  /**
   * Called after the press has been logged. The caller decides where the payment is made.
   */
  onPayNowPress: () => void;
}

/** One payment of a portal bill, with its "Pay now" button or its refund link. */
export function CCOAPaymentLineItem({
  payment,
  iconStatus,
  label,
  subtitle,
  footnoteMarker,
  isPayable,
  subdued,
  hasPayNow,
  isRefundAvailable,
  billerAccountPublicId,
  billTransactionId = '',
  onPayNowPress,
}: Props) {
  const { t } = useTranslation('multiBill');
  const { logEvent } = useAnalytics();
  const { Icon, color: iconColor } = icons[iconStatus];
  // Affects the label and the amount. The subtitle is subdued either way.
  const textColor = subdued ? 'tokens.text.subdued' : 'tokens.text.default';

  // Views and presses share this payload and differ only in the event, with cta_type telling the
  // button from the refund link. `void` drops the result, so navigation does not wait for the
  // logging.
  const logCta = (event: string, ctaType: string) =>
    void logEvent(event, { object_name: HomeEvent.PAYMENT_ITEM_CTA, cta_type: ctaType });
  // An effect event sees the current logEvent without being a dependency, so a new logEvent
  // function does not cause another view to be logged.
  const logViewed = useEffectEvent((ctaType: string) => logCta(HOME_COMPONENT_VIEWED, ctaType));
  // Runs on mount and again when either flag changes, not on other renders of the row.
  useEffect(() => {
    if (hasPayNow) logViewed(HomeEvent.MAKE_PAYMENT);
    if (isRefundAvailable) logViewed(HomeEvent.REFUND_PAYMENT);
  }, [hasPayNow, isRefundAvailable]);

  // Reached only from a row with isPayable, since any other row is drawn without a pressable
  // around it.
  const openDetails = () => {
    void logEvent(HOME_CLICKED, { object_name: HomeEvent.PAYMENT_ITEM });
    router.navigate({
      pathname: Screens.BILLS_PAYMENT_DETAILS,
      params: { billerAccountPublicId, paymentStatusId: payment.id },
    });
  };

  const payNow = () => {
    logCta(HOME_CLICKED, HomeEvent.MAKE_PAYMENT);
    onPayNowPress();
  };

  // The amount travels as text in cents: 12550 becomes "12550", not a formatted dollar amount. It
  // comes from totalAmountCents, while the row shows getCurrentAmount, so the two need not be
  // equal. Without totalAmountCents the param is undefined.
  const refund = () => {
    logCta(HOME_CLICKED, HomeEvent.REFUND_PAYMENT);
    router.navigate({
      pathname: Screens.CC_OA_REFUND_FIRST_PAYMENT,
      params: {
        amount: payment.totalAmountCents?.toString(),
        billerAccountPublicId,
        billTransactionId,
        intentId: payment.intentId ?? '',
      },
    });
  };

  // Shared by the row and the button's accessibility label. The footnote marker is added only to
  // the visible text, so the label reads the plain amount.
  const amount = formatDollarAmount(getCurrentAmount(payment));
  // Built once because it is placed either inside the pressable or bare. The chevron follows the
  // same isPayable flag, so it appears just on rows that open something.
  const row = (
    <Columns space={stacks.spacing_75} alignY="center">
      <Icon width={24} height={24} color={iconColor} />
      <Column>
        <Typography color={textColor}>{label}</Typography>
        {subtitle ? <Typography color="tokens.text.subdued">{subtitle}</Typography> : null}
      </Column>
      <Typography type="number" color={textColor}>
        {amount + (footnoteMarker ?? '')}
      </Typography>
      {isPayable && (
        <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.subdued']} />
      )}
    </Columns>
  );

  // The button and the refund link are siblings of the pressable row, not children, so each press
  // has one target. In the button's accessibility label, filter(Boolean) drops an absent subtitle,
  // which leaves no stray comma at the end.
  return (
    <Surface
      variant="subdued"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      testID={`ccoa-payment-${payment.category}`}
    >
      {isPayable ? (
        <AnimatedPressable accessibilityRole="button" onPress={openDetails}>
          {row}
        </AnimatedPressable>
      ) : (
        row
      )}
      {hasPayNow && (
        <Button
          label={t('ccOaPayments.payNow')}
          // Several rows can have the same button.
          accessibilityLabel={[t('ccOaPayments.payNow'), amount, label, subtitle]
            .filter(Boolean)
            .join(', ')}
          testID={`pay-now-${payment.category}`}
          onPress={payNow}
        />
      )}
      {!hasPayNow && isRefundAvailable && (
        <>
          <Divider />
          <LinkButton
            size="sm"
            color="primary"
            label={t('ccOaPayments.refundPayment')}
            onPress={refund}
          />
        </>
      )}
    </Surface>
  );
}

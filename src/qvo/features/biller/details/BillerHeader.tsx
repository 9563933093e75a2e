/*
 * Draws a bill's summary as one large button that logs a click and opens the bill's settings. The
 * flags arrive ready-made from useBillerDetailsData and decide three things: the badge on the
 * logo, the middle row and the sync line at the bottom. Suspension outranks the rest for the badge
 * and replaces the middle row, but the sync line follows unableToLogin alone.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BillerDetailsObject } from '@qvo/analytics/eventValues';
import { ArrowPathRoundedSquareIcon, ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillLogo } from '@qvo/features/billConnect/BillLogo';
import { PAYMENT_PLAN } from '@qvo/features/billConnect/PAYMENT_PLAN';
import { BillerImageStatus } from '@qvo/features/bills/BillerImageStatus';
import { StatusDescription } from '@qvo/features/home/StatusDescription';

import { openBillerSettings } from '../shared/billRoutes';
import type { BillerDetailsData } from './useBillerDetailsData';

const { CcBillerDetailsClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;
const { colors, spacing } = getTheme();
const { stacks } = spacing;

const smallIcon = {
  width: spacing.spacing_100,
  height: spacing.spacing_100,
  color: colors.tokens['icon.subdued'],
};

/**
 * Picking from BillerDetailsData ties these props to the hook's return value, so a field renamed
 * there fails to compile here. The screen spreads its whole data object in, and the fields not
 * picked are ignored.
 */
type Props = Pick<
  BillerDetailsData,
  | 'currentBill'
  | 'isAutopayEnabled'
  | 'unableToLogin'
  | 'isSuspended'
  | 'paymentPlan'
  | 'isBpFailed'
>;

/**
 * The order of the tests is the order of precedence: a suspended bill with a payment issue gets
 * SUSPENDED, not BP_FAILED. With unableToLogin alone there is no badge at all, since undefined is
 * returned instead of CONNECTED.
 */
function getBadge({ isSuspended, isBpFailed, unableToLogin }: Props) {
  if (isSuspended) return BillerImageStatus.SUSPENDED;
  if (isBpFailed) return BillerImageStatus.BP_FAILED;
  return unableToLogin ? undefined : BillerImageStatus.CONNECTED;
}

/** The top card of a bill: logo, autopay, plan and sync state. It opens the bill's settings. */
export function BillerHeader(props: Props) {
  const { currentBill, isAutopayEnabled, unableToLogin, isSuspended, paymentPlan } = props;
  const { t } = useTranslation('billerDetails');
  const { logEvent } = useAnalytics();

  const openSettings = () => {
    // The promise is not awaited, so opening the settings doesn't wait for the event to be logged.
    void logEvent(
      CcBillerDetailsClickedAnalyticsEvent({ object_name: BillerDetailsObject.SETTINGS }),
    );
    openBillerSettings(currentBill?.billerAccountPublicId, currentBill);
  };

  // The autopay and plan row is left out for a suspended bill, and the chevron goes with it,
  // though the card can still be pressed. A plan other than PAY_IN_FULL, including none, reads as
  // split pay.
  return (
    <AnimatedPressable
      accessibilityRole="button"
      onPress={openSettings}
      testID="biller-settings-button"
    >
      <Stack
        space={stacks.spacing_75}
        align="center"
        padding={stacks.spacing_100}
        radius="md"
        border="partner.border.subdued"
      >
        <BillLogo bill={currentBill} size={72} status={getBadge(props)} testID="biller-image" />
        {isSuspended ? (
          <Typography type="label" color="tokens.text.critical">
            {t('suspended')}
          </Typography>
        ) : (
          <Columns space={stacks.spacing_50} alignY="center">
            <Columns space={stacks.spacing_25} alignY="center">
              <ArrowPathRoundedSquareIcon {...smallIcon} />
              <Typography
                type="label"
                color={isAutopayEnabled ? 'tokens.text.success' : 'tokens.text.subdued'}
              >
                {t(isAutopayEnabled ? 'autopay.billAutopayOn' : 'autopay.billAutopayOff')}
              </Typography>
            </Columns>
            <Typography color="tokens.text.disabled">|</Typography>
            <Columns space={stacks.spacing_25} alignY="center">
              <Typography type="label">
                {t(paymentPlan === PAYMENT_PLAN.PAY_IN_FULL ? 'payInFull' : 'splitPay')}
              </Typography>
              <ChevronRightIcon {...smallIcon} />
            </Columns>
          </Columns>
        )}
        <Box>
          <StatusDescription
            size="sm"
            translationNamespace="billerDetails"
            statusDescriptionKey={`connectionStatus.${unableToLogin ? 'stopped' : 'connected'}`}
            statusColor={unableToLogin ? 'yellow' : 'green'}
            testID="status-description"
          />
        </Box>
      </Stack>
    </AnimatedPressable>
  );
}

/*
 * A sheet with two ways out: accept paying the rent in full, or decline and go on with the autopay
 * change. Both buttons log their press and then hand over to the caller, which does the saving and
 * closes the sheet. While the caller reports loading, the sheet can't be dismissed or declined.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CalendarUpdatedIcon, CheckmarkIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { formatDollarAmount } from '@qvo/utils/money';

const { AutopayOptOutPifModalClickedAnalyticsEvent } = AnalyticsV2.PaymentPlanEvents;

/**
 * Read once when the module loads, for the icon color, which is passed as a plain value rather
 * than a token name.
 */
const { tokens } = getTheme().colors;

/**
 * Also the prefix of the button IDs, as in 'autopay-opt-out-pif-modal-accept-button'.
 */
const TEST_ID = 'autopay-opt-out-pif-modal';

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * In cents, so 150000 stands for 1,500 dollars; formatting happens at render.
   */
  payInFullAmountCents: number;
  billPayFeePercent: number;
  /**
   * Changes only the wording of the first benefit. Left out, it counts as on.
   */
  isAutopayOn?: boolean;
  /**
   * Covers the work behind either button, so that a second choice can't be made while the first is
   * being carried out.
   */
  loading: boolean;
  onAcceptPif: () => void;
  onDecline: () => void;
}

/** Offers paying rent all at once to a customer who is about to turn autopay off. */
export function AutopayOptOutPifModal({
  ref,
  payInFullAmountCents,
  billPayFeePercent,
  isAutopayOn = true,
  loading,
  onAcceptPif,
  onDecline,
}: Props) {
  const { t } = useTranslation('paymentPlan', { keyPrefix: 'pifIntervention' });
  const { logEvent } = useAnalytics();
  // Passed on as the i18next context, which selects the variant of the second benefit that fits
  // how fees are named for this customer.
  const { feeNamingContext: context } = useFeeNamingContext();
  // The translated texts double as React keys in the list below, so the three must differ from
  // each other.
  const benefits = [
    t(isAutopayOn ? 'benefit1On' : 'benefit1Off'),
    t('benefit2', { context, billPayFeePercent }),
    t('benefit3'),
  ];
  // Wraps an action in a press handler: logged('primary_cta', onAcceptPif) returns a function that
  // logs 'primary_cta' and then calls onAcceptPif. The name tells the two buttons apart in
  // analytics.
  const logged = (cta_name: string, action: () => void) => () => {
    // Not awaited, so the action starts without waiting for the event to be sent.
    void logEvent(AutopayOptOutPifModalClickedAnalyticsEvent({ cta_name }));
    action();
  };

  return (
    <BottomSheet ref={ref} variant="custom" testID={TEST_ID} dismissable={!loading}>
      <Stack space={4} paddingX={6} paddingTop={4}>
        <Typography type="page.title" align="center">
          {t('title')}
        </Typography>
        <Stack space={1}>
          <Typography type="overline" color="tokens.text.subdued">
            {t('overline')}
          </Typography>
          <Typography type="label">{t('payInFullLabel')}</Typography>
        </Stack>
        <Surface variant="brand" radius="lg" direction="row" alignY="center" gap={3} padding={4}>
          <CalendarUpdatedIcon width={24} height={24} />
          <Box sizing="fluid">
            <Typography type="header.sm">{t('scheduleLabel')}</Typography>
            <Typography type="body.md">{t('scheduleSubLabel')}</Typography>
          </Box>
          <Typography type="number.bold">{formatDollarAmount(payInFullAmountCents)}</Typography>
        </Surface>
        <Stack space={2}>
          {benefits.map((benefit) => (
            <Stack key={benefit} horizontal space={2} align="center">
              <CheckmarkIcon width={20} height={20} color={tokens['icon.success']} />
              <Box sizing="fluid">
                <Typography type="body.md">{benefit}</Typography>
              </Box>
            </Stack>
          ))}
        </Stack>
      </Stack>
      <Stack space={3} paddingX={4} paddingY={6}>
        <Button
          label={t('ctaPrimary')}
          loading={loading}
          testID={`${TEST_ID}-accept-button`}
          onPress={logged('primary_cta', onAcceptPif)}
        />
        <LinkButton
          label={t('ctaSecondary')}
          disabled={loading}
          testID={`${TEST_ID}-decline-button`}
          onPress={logged('secondary_cta', onDecline)}
        />
      </Stack>
    </BottomSheet>
  );
}

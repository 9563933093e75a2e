/*
 * Shows a full-page reminder of an unpaid membership fee, with one button to pay it and one to go
 * home. The fee is looked up once and supplies the month and amount for the texts. Both ways out
 * log the same event, told apart by its object_name, before they navigate.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getMonthNameFromDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { hasStanding } from '@qvo/utils/payments/hasStanding';
import { useLastFound } from '@qvo/utils/useLastFound';

import { openMembershipFeePayment } from './membershipFees/openMembershipFeePayment';

const { stacks } = getTheme().spacing;

const { MmfDueWarningClickedAnalyticsEvent } = AnalyticsV2.MmfEnforcementEvents;
const ILLUSTRATION_SIZE = 80;

/** Reminds a renter who has just paid of the one membership fee that is past due. */
function MmfDueWarningPage() {
  const { t } = useTranslation('mmfDueWarning');
  const { logEvent } = useAnalytics();
  const { productStatus } = useAccount();
  // Paying the fee empties the list while this page is still on its way out.
  const fee = useLastFound(useMmfEnforcement().mostRecentUnpaidMmf);
  // Shared by the body and the label of the pay button, so both name the same amount. The page can
  // render without a fee, which is why each field is read optionally.
  const values = {
    bp_month: getMonthNameFromDate(fee?.dueDate) ?? '',
    mmf_fee: formatDollarAmount(fee?.baseAmountCents),
  };

  // Opens the payment with a flag that marks it as coming from this reminder. The event is not
  // awaited, so logging does not delay the payment.
  const pay = () => {
    void logEvent(MmfDueWarningClickedAnalyticsEvent({ object_name: 'pay_now' }));
    openMembershipFeePayment({ isMmfEncouragement: 'true' });
  };
  // Goes back down the stack to home instead of pushing a new one, so this page and those between
  // are not left underneath.
  const close = () => {
    void logEvent(MmfDueWarningClickedAnalyticsEvent({ object_name: 'dismiss' }));
    router.dismissTo(Screens.HOME);
  };
  // The hardware back button does the same as the close button, including the "dismiss" event.
  // Otherwise it could lead back to the screen before this one.
  useHardwareBack(close);

  // The extra paragraph is left out for a canceled product, while the title, the body and both
  // buttons stay the same.
  return (
    <Page backgroundColor="dark" testID="mmf-due-warning-page">
      <Page.Content fillHeight>
        <Stack sizing="fluid" align="center" alignY="center" space={stacks.spacing_100}>
          <BellWithWarning width={ILLUSTRATION_SIZE} height={ILLUSTRATION_SIZE} />
          <Typography type="page.title" align="center" testID="mmf-due-warning-title">
            {t('title')}
          </Typography>
          <Typography align="center" testID="mmf-due-warning-body">
            {t('body', values)}
          </Typography>
          {!hasStanding(productStatus, 'canceled') && (
            <Typography align="center" testID="mmf-due-warning-sub-body">
              {t('subBody')}
            </Typography>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark" gap={stacks.spacing_75}>
        <Button label={t('payCta', values)} onPress={pay} testID="mmf-due-warning-pay-cta" />
        <LinkButton label={t('closeCta')} onPress={close} testID="mmf-due-warning-close-cta" />
      </Page.Footer>
    </Page>
  );
}

export const MmfDueWarning = () => <MmfDueWarningPage />;

/*
 * Gives the user two ways on from a posted bill: review the payment now, or go to the final screen
 * and pay later. The container reads the route params and hands them to the page as props. Each
 * button logs its own click and then navigates, without waiting for the log call to finish.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ScissorsImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { BillsFinalScreenVariant } from '../endScreens/finalScreenVariant';

const { CcMakePaymentIntroClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/**
 * All but testID come from the route and may be absent, hence the optional fields.
 */
interface Props {
  billerAccountPublicId?: string;
  billerName?: string;
  billMonth?: string;
  testID: string;
}

/**
 * testID stands after the spread, so a route param of the same name cannot replace it.
 */
export const BillPayNowOrLaterContainer = () => (
  <BillPayNowOrLaterPage {...useTextParams()} testID="bill-pay-now-or-later-wrapper" />
);

/** Offers the first payment of a posted bill to a user who has turned autopay off. */
function BillPayNowOrLaterPage({
  billerAccountPublicId,
  billerName,
  billMonth = '',
  testID,
}: Props) {
  // The description puts the month into its text; billMonth defaults to an empty text, so the
  // translation gets a string even when the param is absent.
  const { t } = useTranslation('billPayNowOrLater');
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();

  const payNow = () => {
    void logEvent(CcMakePaymentIntroClickedAnalyticsEvent({ object_name: 'pay_now' }));
    // Only the account id goes along; the biller's name is not passed to the review.
    router.navigate({
      pathname: screens.ONBOARDING_BILLS_PAY_NOW_REVIEW,
      params: { billerAccountPublicId },
    });
  };
  const payLater = () => {
    void logEvent(CcMakePaymentIntroClickedAnalyticsEvent({ object_name: 'later' }));
    // The variant tells the final screen which case it is in: autopay is off and a bill is already
    // available. The account id and biller name go with it.
    router.navigate({
      pathname: screens.ONBOARDING_BILLS_FINAL_SCREEN,
      params: {
        billerAccountPublicId,
        billerName,
        variant: BillsFinalScreenVariant.AUTOPAY_OFF_BILL_AVAILABLE,
      },
    });
  };

  return (
    <Page backgroundColor="brand" testID={testID}>
      <Page.Content fillHeight alignY="center" gap={8}>
        <Stack space={4} align="center">
          <ScissorsImage width={185} height={98} />
          <Typography type="hero.md" align="center" testID={`${testID}-header`}>
            {t('heading')}
          </Typography>
          <Typography align="center" testID={`${testID}-description`}>
            {t('description', { month: billMonth })}
          </Typography>
        </Stack>
        <Stack space={2}>
          <Button label={t('payNow')} onPress={payNow} testID={`${testID}-pay-now-button`} />
          <LinkButton
            label={t('payLater')}
            onPress={payLater}
            testID={`${testID}-pay-later-button`}
          />
        </Stack>
      </Page.Content>
    </Page>
  );
}

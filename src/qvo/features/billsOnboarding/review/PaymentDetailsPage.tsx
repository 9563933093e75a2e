/*
 * Lets the customer check the paying card and choose autopay before the final review. The bill in
 * progress supplies the account and offer ids, and those feed the cards, the fees and the autopay
 * choice. The card row leads to the change-card screen and the button to the review. What could
 * not be loaded is reported inside the card box, so the rest of the page stays usable.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  ArrowPathRoundedSquareIcon,
  BankSpotImage,
  ChevronRightIcon,
  CreditCardIcon,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerGraphic } from '@qvo/design-system/pickers/NudgeBanner';
import { Typography } from '@qvo/design-system/theme/Typography';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { useBillAutopayChoice } from '@qvo/features/billConnect/useBillAutopayChoice';

import { DefaultCardLine } from '../shared/DefaultCardLine';
import { DetailRow } from '../shared/DetailRow';
import { StepHeading } from '../shared/StepHeading';
import { useBillInProgress } from '../shared/useBillInProgress';

const { CcPaymentDetailsClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/** Shows the card that pays the bill and asks about autopay. The choice is sent with the acceptance. */
export function PaymentDetailsPage() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'paymentDetails' });
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();
  // The name falls back to an empty text so that the autopay description has a value to insert
  // while the bill is still loading.
  const { billerAccountPublicId, offerId, billerName = '' } = useBillInProgress();
  // Held back until the account id of the bill is known.
  const cards = useCards({ query: { enabled: Boolean(billerAccountPublicId) } });
  const { defaultCard } = cards;
  // The percentage is taken out by itself for the nudge text; the rest is kept for its reads,
  // which tell whether the fees were loaded.
  const { creditCardFeePercent, ...fees } = usePaymentFees(offerId);
  // False as well while no default card is known, so the debit wording is the fallback.
  const isCredit = defaultCard?.cardType === CardCardType.credit;
  // The fee appears in the text for credit cards alone, so its reads count just for them. With a
  // debit card, fees that fail to load do not put an error on the page; with a credit card they
  // do, because the nudge would otherwise name a percentage that is not there.
  const unread = getUnread(cards, ...(isCredit ? fees.reads : []));
  // The choice belongs to the biller account, not to this page. While it loads, the "off" card
  // checks isLoading as well, since an isAutopayOn that is still false would otherwise look like a
  // decision the customer had made. The "on" card needs no such check.
  const { isAutopayOn, setAutopayOn, isLoading } = useBillAutopayChoice(billerAccountPublicId);

  // The account id travels along as a parameter so that the next screen knows which bill the card
  // is for.
  const changeCard = () =>
    router.navigate({
      pathname: screens.ONBOARDING_BILLS_CHANGE_CARD,
      params: { billerAccountPublicId },
    });
  // Nothing about autopay is sent from here except the analytics value. The log is not awaited, so
  // the review opens at once even if logging is slow.
  const goOn = () => {
    void logEvent(
      CcPaymentDetailsClickedAnalyticsEvent({
        object_name: 'continue',
        autopay_setting: isAutopayOn ? 'on' : 'off',
      }),
    );
    router.navigate(screens.ONBOARDING_BILLS_REVIEW_AND_CONFIRM);
  };

  // The upper box holds the card row and, beneath it, either the error for unread data or the
  // nudge, never both. The row stays pressable in both cases, so the customer can still pick
  // another card when the fees fail to load.
  return (
    <Page testID="payment-details-screen">
      <Page.Content gap={6} paddingBottom={4}>
        <StepHeading image={<BankSpotImage />} title={t('title')} />
        <Stack space={3}>
          <Typography type="body.bold">{t('funding')}</Typography>
          <Surface variant="outlined" radius="md" clipped testID="payment-method-card">
            <Pressable
              accessibilityRole="button"
              onPress={changeCard}
              testID="change-payment-method-button"
            >
              <Box padding={4}>
                <DetailRow
                  Icon={CreditCardIcon}
                  label={t('paymentMethod')}
                  testID="payment-method-tile"
                >
                  <Box direction="row" alignY="center" gap={1}>
                    <DefaultCardLine card={defaultCard} theme="brand" />
                    <ChevronRightIcon />
                  </Box>
                </DetailRow>
              </Box>
            </Pressable>
            {unread.length > 0 ? (
              <NotLoaded reads={unread} />
            ) : (
              <NudgeBanner
                nested
                graphic={NudgeBannerGraphic.NONE}
                backgroundColor="tokens.surface.subdued"
                testID="payment-method-nudge"
              >
                {isCredit
                  ? t('paymentMethodNudgeCredit', { creditCardFee: creditCardFeePercent })
                  : t('paymentMethodNudge')}
              </NudgeBanner>
            )}
          </Surface>
        </Stack>
        <Stack space={3}>
          <Box direction="row" gap={2} alignY="center">
            <ArrowPathRoundedSquareIcon width={20} height={20} />
            <Typography type="body.bold">{t('autopay')}</Typography>
          </Box>
          <SelectorCard
            label={t('autopayOnTitle')}
            subtext={t('autopayOnDescription', { billerName })}
            caption={t('autopayOnRecommended')}
            selected={isAutopayOn}
            onPress={() => setAutopayOn(true)}
            testID="autopay-on-card"
          />
          <SelectorCard
            label={t('autopayOffTitle')}
            subtext={t('autopayOffDescription')}
            selected={!isLoading && !isAutopayOn}
            onPress={() => setAutopayOn(false)}
            testID="autopay-off-card"
          />
        </Stack>
      </Page.Content>
      <Page.Footer shadow>
        <Button label={t('cta')} onPress={goOn} testID="continue-cta" />
      </Page.Footer>
    </Page>
  );
}

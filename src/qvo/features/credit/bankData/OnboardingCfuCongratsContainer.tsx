/*
 * Congratulates users whose offer was approved by the CFU method and sends everybody else to
 * another onboarding screen. The container reads the account, the experiment and the offer, and
 * renders nothing final until all of them have settled. The page below it is plain presentation
 * with a single action, which logs the click and moves on to the identity check.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SpotPaperplaneV2 } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferEvaluationMethod } from '@qvo/providers/api/codegen/schemas/riskOfferEvaluationMethod';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getUnread } from '@qvo/providers/api/reads';

const { stacks } = getTheme().spacing;
const { CfuFinalstepsFinishSetupClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingOaCfuExperimentEvents;

/** Only users approved with bank data see the page. Everyone else is redirected. */
export function OnboardingCfuCongratsContainer() {
  const { ONBOARDING_CONFIRM_SCHEDULE, ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  // The redirect below rests on the account and the experiment, so both are asked to refetch on
  // mount.
  const account = useAccount({ refetchOnMount: true });
  const { offerId, customer } = account;
  const experiment = useOnboardingOrvaVozezareCFUExperiment({ refetchOnMount: true });
  // The offer id comes from the account, so the request stays off until the account has supplied
  // one.
  const offer = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });

  const unread = getUnread(offer);
  // Deciding on half the answers could redirect a user who belongs here, so this check comes
  // before the others. A refused offer leads to the tech issue screen, while one that was merely
  // lost keeps the user waiting on this path.
  if (account.isLoading || experiment.isLoading || unread.length > 0) {
    return <PageNotLoaded reads={unread} refused={<Redirect href={ONBOARDING_TECH_ISSUE} />} />;
  }
  // Nothing is loading any more, so a missing offer ends here and the next line can read
  // offer.data.
  if (!offer.data) return <Redirect href={ONBOARDING_TECH_ISSUE} />;
  // Both conditions must hold: a CFU offer with the experiment off goes to the schedule, just like
  // a SOFT_CREDIT_CHECK offer.
  return experiment.enabled && offer.data.evaluationMethod === RiskOfferEvaluationMethod.CFU ? (
    <OnboardingCFUCongratsPage firstName={customer?.firstName} variant={experiment.variant} />
  ) : (
    <Redirect href={ONBOARDING_CONFIRM_SCHEDULE} />
  );
}

interface PageProps {
  firstName?: string;
  variant: string;
}

/**
 * The customer may be absent, so the title gets an empty name instead of undefined.
 */
function OnboardingCFUCongratsPage({ firstName = '', variant }: PageProps) {
  const { t } = useTranslation('onboardingCFUCongrats');
  const { logEvent } = useAnalytics();
  const { ONBOARDING_CFU_CONFIRM_IDENTITY } = useOnboardingScreens();

  const finishSetup = () => {
    void logEvent(CfuFinalstepsFinishSetupClickedAnalyticsEvent({ variant }));
    // Pushing keeps this page in the history, so the user can come back to it from the identity
    // check.
    router.push(ONBOARDING_CFU_CONFIRM_IDENTITY);
  };
  return (
    <Page backgroundColor="brand" removeScrollView>
      <Page.Content sizing="fluid">
        <Stack space={stacks.spacing_150}>
          <Stack space={stacks.spacing_100} align="center">
            <SpotPaperplaneV2 />
            <Typography type="hero.md" align="center">
              {t('title', { firstName })}
            </Typography>
          </Stack>
          <Surface padding={stacks.spacing_100} radius="xl">
            <Typography type="overline">{t('sectionHeader')}</Typography>
            <NumberedList testID="cfu-congrats-steps">
              <Typography>{t('step1')}</Typography>
              <Typography>{t('step2')}</Typography>
              <Typography>{t('step3')}</Typography>
            </NumberedList>
          </Surface>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('continueButton')}
          onPress={finishSetup}
          testID="cfu-congrats-continue-button"
        />
      </Page.Footer>
    </Page>
  );
}

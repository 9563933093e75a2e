/*
 * Shows the closing page of an accepted offer, in a pay-in-full or a regular wording, and moves
 * the user on when they press the button. Where that leads depends on the flow: in onboarding it
 * opens the question of how they heard about the service, otherwise it completes the accept-offer
 * step. Alongside this, a pricing survey is requested when the user is onboarding and the pricing
 * feature is enabled.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OutlineLightBulbIcon, PaperPlaneImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { usePricingOnboardingUxGA } from '@qvo/experimentation/eligibility/usePricingOnboardingUxGA';
import { SprigEvent, useSprig } from '@qvo/features/messaging/useSprig';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

const { stacks } = getTheme().spacing;
const ICON_SIZE = 24;
const { OnboardingReadyToGoContinueClickedAnalyticsEvent } = AnalyticsV2.OnboardingEvents;

interface ReadyToGoPageProps {
  /** Its full name. */
  startingMonth?: string;
  /**
   * Overrides where onboarding goes next; when left out, the page uses the same screen from
   * useOnboardingScreens. It has no effect outside onboarding.
   */
  howDidYouHearScreen?: string;
  isPif?: boolean;
}

/** Shows the pricing survey at most once per visit. */
function usePricingSurvey() {
  const { isOnboarding } = useUserOnboardingFlow();
  const { isPricingOnboardingUxGAEnabled } = usePricingOnboardingUxGA();
  const { trackAndPresentSurvey } = useSprig();
  // A ref, because it has to outlast re-renders without causing one. It starts again at false when
  // the page is mounted anew, so a new visit can ask again.
  const isAsked = useRef(false);
  // Either value may turn true after the first render, which is why the effect depends on it
  // instead of running only on mount.
  const isWanted = isOnboarding && isPricingOnboardingUxGAEnabled;
  useEffect(() => {
    if (!isWanted || isAsked.current) return;
    // Set before the call, so a rerun of the effect, for instance when trackAndPresentSurvey gets
    // a new identity, stops at the check above.
    isAsked.current = true;
    trackAndPresentSurvey({ event: SprigEvent.PRE_BP_PRICING_COMPREHENSION });
  }, [isWanted, trackAndPresentSurvey]);
}

export function ReadyToGoPage({
  startingMonth,
  howDidYouHearScreen,
  isPif = false,
}: ReadyToGoPageProps) {
  const { t } = useTranslation('readyToGo');
  const { logEvent } = useAnalytics();
  const { isOnboarding } = useUserOnboardingFlow();
  const { completeStep } = useOnboardingNavigation();
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  // run wraps the whole finish step and isBusy drives the button's loading state, so a quick
  // second press doesn't navigate twice.
  const { isBusy, run } = useBusyUntilAway();
  usePricingSurvey();

  const finish = async () => {
    void logEvent(OnboardingReadyToGoContinueClickedAnalyticsEvent({ is_pif: isPif }));
    // The push returns at once, while completing the step is awaited, so run stays pending until
    // that work is done. If completeStep rejects, the true below is never returned.
    if (isOnboarding) router.push(howDidYouHearScreen ?? ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
    else await completeStep(OnboardingStepStep.ACCEPT_OFFER);
    return true;
  };

  // Prefixes the translation keys, so the header is pif.readyToGoHeader for pay in full and
  // readyToGoHeader otherwise. A text added with this prefix needs both keys; the button label
  // goes without it and is shared.
  const variant = isPif ? 'pif.' : '';
  return (
    <Page backgroundColor="brand">
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Stack space={stacks.spacing_100} align="center">
            <PaperPlaneImage />
            <Typography type="hero.lg" align="center">
              {t(`${variant}readyToGoHeader`, { startingMonth })}
            </Typography>
            <Typography align="center" testID="ready-to-go-subtext">
              {t(`${variant}readyToGoHeaderSubtext`, { startingMonth })}
            </Typography>
          </Stack>
          <Surface radius="xxxl" padding={stacks.spacing_100}>
            <Columns space={stacks.spacing_50}>
              <OutlineLightBulbIcon width={ICON_SIZE} height={ICON_SIZE} />
              <Column>
                <Typography type="body.md" testID="ready-to-go-disclaimer">
                  {t(`${variant}readyToGoDisclaimer`)}
                </Typography>
              </Column>
            </Columns>
          </Surface>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          testID="ready-to-go-submit"
          label={t('readyToGoCTA')}
          loading={isBusy}
          onPress={() => void run(finish)}
        />
      </Page.Footer>
    </Page>
  );
}

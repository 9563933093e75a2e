/*
 * Puts the shared survey page into the embedded flow and decides where the user goes afterwards.
 * The destination comes from a route parameter and is followed if it is in a fixed list.
 */
import { HowDidYouHearAboutUsPage } from '@qvo/features/onboarding/HowDidYouHearAboutUsPage';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useHasOnboardedInSession } from '@qvo/providers/embed/useHasOnboardedInSession';

const ALLOWED_TARGETS: readonly string[] = [Screens.EMBED_PAYMENT_STARTED, Screens.EMBED_CONGRATS];

export function EmbedHowDidYouHearAboutUsScreen() {
  const { redirectOnFinishRoute: target = Screens.EMBED_PAYMENT_STARTED } = useTextParams();
  const { clearHasOnboardedInSession } = useHasOnboardedInSession();

  const onNext = async () => {
    // The target is text from the route, so a value outside the list pushes nothing.
    if (ALLOWED_TARGETS.includes(target)) router.push(target);
    // Navigation comes first so that it does not wait for the flag to clear.
    // EmbedPayNowReviewPageContainer reads this flag when it chooses whether to route through the
    // survey.
    await clearHasOnboardedInSession();
  };

  return (
    <HowDidYouHearAboutUsPage onNext={onNext} removeScrollView={false} useScrollContentStyle />
  );
}

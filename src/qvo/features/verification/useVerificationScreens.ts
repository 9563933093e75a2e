/*
 * Translates a verification screen key into a path of the onboarding or the reapply tree, so one
 * page can serve both flows.
 */
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';

export type VerificationKind = 'INCOME_VERIFICATION' | 'DOCUMENT_VERIFICATION';
type ScreenKey =
  | 'DENIED'
  | 'TECH_ISSUE'
  | `${VerificationKind}_HANG_TIGHT`
  | `${VerificationKind}_JUST_A_LITTLE_LONGER`
  | 'INCOME_VERIFICATION_BANK_LINK'
  | 'INCOME_VERIFICATION_MANUAL_REVIEW'
  | 'DOCUMENT_VERIFICATION_RESUBMIT'
  | 'DOCUMENT_VERIFICATION_VERIFY_IDENTITY';

export type GetScreen = (key: ScreenKey) => string;

/** Resolves a verification screen in the current route tree. */
export function useVerificationScreens(): GetScreen {
  const { isReapply, isStepUp } = useUserOnboardingFlow();
  const onboarding = useOnboardingScreens();
  const reapply = useReapplyScreens();
  // The onboarding map has prefixed keys: 'DENIED' is read as ONBOARDING_DENIED there and as
  // DENIED in the reapply map. Step-up users get the reapply paths too.
  return (key) => (isReapply || isStepUp ? reapply[key] : onboarding[`ONBOARDING_${key}`]);
}

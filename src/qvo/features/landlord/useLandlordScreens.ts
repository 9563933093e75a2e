/*
 * Maps the current flow to the routes of its landlord screens, so that shared code can navigate
 * without knowing which flow it runs in. Reapply, step-up and relink have fixed tables; any other
 * flow gets the onboarding routes from useOnboardingScreens.
 */
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';

/**
 * One role per landlord screen. Apart from the approval screen every role is required, so a new
 * flow table that lacks one does not compile.
 */
interface LandlordScreens {
  /** A relink has no approval screen. */
  approved?: string;
  setUp: string;
  invite: string;
  remind: string;
  waiting: string;
  accept: string;
  portalIntro: string;
}

/**
 * Partial because flows may be left out. A flow without an entry here raises no type error and
 * silently takes the onboarding routes.
 */
const trees: Partial<Record<UserOnboardingFlow, LandlordScreens>> = {
  [UserOnboardingFlow.REAPPLY]: {
    approved: Screens.REAPPLY_APPROVED,
    setUp: Screens.REAPPLY_INVITE_PROPERTY_SET_UP,
    invite: Screens.REAPPLY_INVITE_YOUR_PROPERTY,
    remind: Screens.REAPPLY_REMIND_YOUR_PROPERTY,
    waiting: Screens.REAPPLY_WAITING_FOR_PROPERTY_TO_CONFIRM,
    accept: Screens.REAPPLY_PROPERTY_ACCEPT,
    portalIntro: Screens.REAPPLY_ORVA_VOZEZARE_INTRO,
  },
  [UserOnboardingFlow.STEP_UP]: {
    approved: Screens.STEP_UP_APPROVED,
    setUp: Screens.STEP_UP_INVITE_PROPERTY_SET_UP,
    invite: Screens.STEP_UP_INVITE_YOUR_PROPERTY,
    remind: Screens.STEP_UP_REMIND_YOUR_PROPERTY,
    waiting: Screens.STEP_UP_WAITING_FOR_PROPERTY_TO_CONFIRM,
    accept: Screens.STEP_UP_PROPERTY_ACCEPT,
    portalIntro: Screens.STEP_UP_ORVA_VOZEZARE_INTRO,
  },
  [UserOnboardingFlow.RELINK]: {
    setUp: Screens.RELINK_INVITE_PROPERTY_SET_UP,
    invite: Screens.RELINK_INVITE_YOUR_PROPERTY,
    remind: Screens.RELINK_REMIND_YOUR_PROPERTY,
    waiting: Screens.RELINK_WAITING_FOR_PROPERTY_TO_CONFIRM,
    accept: Screens.RELINK_PROPERTY_ACCEPT,
    portalIntro: Screens.RELINK_ORVA_VOZEZARE_INTRO,
  },
};

/** The landlord routes of the current flow. */
export function useLandlordScreens(): LandlordScreens {
  const { userOnboardingFlow } = useUserOnboardingFlow();
  // Called even when a table matches, because hooks must run in the same order on every render.
  const screens = useOnboardingScreens();
  return (
    trees[userOnboardingFlow] ?? {
      approved: screens.ONBOARDING_APPROVED,
      setUp: screens.ONBOARDING_INVITE_PROPERTY_SET_UP,
      invite: screens.ONBOARDING_INVITE_YOUR_PROPERTY,
      remind: screens.ONBOARDING_REMIND_YOUR_PROPERTY,
      waiting: screens.ONBOARDING_WAITING_FOR_PROPERTY_TO_CONFIRM,
      accept: screens.ONBOARDING_PROPERTY_ACCEPT,
      portalIntro: screens.ONBOARDING_ORVA_VOZEZARE_INTRO,
    }
  );
}

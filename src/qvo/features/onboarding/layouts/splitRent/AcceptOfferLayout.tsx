/*
 * Lays out the split-rent screens from confirming the schedule to setting up the bank account, all
 * behind the ACCEPT_OFFER step. The standard flow header supplies the stack's defaults together
 * with a help modal, which is rendered beside the stack. Screens that differ override those
 * defaults one by one.
 */
import { Stack } from 'expo-router';

import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { useStandardFlowHeader } from '@qvo/features/onboarding/useStandardFlowHeader';
import { StepAccessGuard } from '@qvo/navigation/onboarding/StepAccessGuard';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';

import { BACK_DISABLED, BRAND, HIDDEN, NO_HEADER } from '../../screenOptions';
import { useBankAccountTitles } from '../useBankAccountTitles';

/**
 * Common to the two orva-anywhere screens, so that their headers stay alike.
 */
const hiddenBrandOptions = { ...HIDDEN, ...NO_HEADER, ...BRAND };
/**
 * Gives the bank detail screens a visible header and a back button. It is spread before the titles
 * below, so a key set by a title wins over the one here.
 */
const withBack = { headerShown: true, headerLeft: renderDefaultBackHeader };

export function AcceptOfferLayout() {
  const { screenOptions, helpMenuModal } = useStandardFlowHeader();
  const titles = useBankAccountTitles();
  return (
    <StepAccessGuard step={OnboardingStepStep.ACCEPT_OFFER}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="confirm-schedule" />
        <Stack.Screen name="pif-accept-offer" />
        <Stack.Screen name="change-card" />
        <Stack.Screen name="cfu-confirm-identity" />
        <Stack.Screen name="where-do-you-pay-rent" />
        <Stack.Screen name="cfu-congrats" options={BRAND} />
        <Stack.Screen name="ready-to-go" options={{ ...NO_HEADER, ...BRAND }} />
        <Stack.Screen name="how-did-you-hear-about-us" options={{ ...HIDDEN, ...BACK_DISABLED }} />
        <Stack.Screen name="orva-anywhere-how-it-works" options={hiddenBrandOptions} />
        <Stack.Screen name="orva-anywhere-dda-add-bank" options={hiddenBrandOptions} />
        <Stack.Screen name="dda-portal" options={HIDDEN} />
        <Stack.Screen
          name="dda-account-details"
          options={{ ...withBack, ...titles.accountDetails }}
        />
        <Stack.Screen name="dda-how-to-verify" options={{ ...withBack, ...titles.howToVerify }} />
        <Stack.Screen name="dda-need-help" options={{ ...withBack, ...titles.needHelp }} />
      </Stack>
      {helpMenuModal}
    </StepAccessGuard>
  );
}

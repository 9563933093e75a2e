/*
 * Prepares the server answers for an application that waits for verification and renders chosen
 * screens in an Expo Router stack. Call beginVerification before openInStack, because the rendered
 * screens read those answers. completeStep is shared with the tests, which can check the steps
 * that a screen completed.
 */
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import type { ComponentType } from 'react';

import { beginSignUp, SignUp, signUp, wait } from '@qvo/testing/signUp';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

export const EVALUATION = 'GET /account/onboarding/continue-evaluation';
export const OFFER = 'GET /offer/o1';
export const START_INCOME = 'POST /account/verification/income-1/start';

export const completeStep = jest.fn(async () => {});

/** Somebody whose application waits for a verification. Needs a mocked `@qvo/providers/api/client`. */
export async function beginVerification() {
  await beginSignUp();
  // The mock outlives a test, so its calls are cleared. mockReset also drops the implementation,
  // hence the new resolved value.
  completeStep.mockReset().mockResolvedValue(undefined);
  signUp.navigation = { completeStep };
  signUp.answers['GET /account'] = {
    customer: {},
    productConnections: [
      {
        categoryType: 'SPLIT_RENT',
        status: 'PENDING',
        offerId: 'o1',
        billerConnection: { billerAccountPublicId: 'ba1' },
      },
    ],
  };
  signUp.answers['GET /payment/ba1/status'] = [];
  // The ids tie the answers together: the account names offer 'o1', which OFFER serves, and the
  // offer names 'income-1', which START_INCOME uses.
  signUp.answers[OFFER] = {
    offerId: 'o1',
    offerState: 'PENDING',
    onboardingIncomeVerificationId: 'income-1',
    onboardingIdentityDocumentVerification: { verificationId: 'document-1' },
  } satisfies RiskOffer;
}

const Nothing = () => null;

function Screens() {
  // As the app's root does at all times.
  useAccount();
  return <Stack screenOptions={{ headerShown: false }} />;
}

/** Opens a screen in a stack that also has the others; those without a component are empty. */
export async function openInStack(
  url: string,
  screens: Readonly<Record<string, ComponentType | undefined>>,
) {
  const Layout = () => (
    <SignUp>
      <Screens />
    </SignUp>
  );
  // The router wants route names without the leading slash, so '/iv-suspension/about' becomes
  // 'iv-suspension/about'.
  const routes = Object.entries(screens).map(([path, Screen]) => [
    path.slice(1),
    Screen ?? Nothing,
  ]);
  const app = renderRouter({ _layout: Layout, ...Object.fromEntries(routes) }, { initialUrl: url });
  await wait();
  // Lists the routes below the root layout from bottom to top, with the slash put back and without
  // params.
  const getStack = () =>
    app.getRouterState()?.routes[0]?.state?.routes.map((route) => `/${route.name}`);
  return { ...app, getStack };
}

/*
 * Tests the congratulations and the identity check that follows as routes in a small stack, with
 * prepared answers for the API. A test sets the answer, opens a path, and then compares the path
 * it ended on, the request sent or the text shown.
 */
import { screen } from '@testing-library/react-native';

import { enter, getSent, press, signUp } from '@qvo/testing/signUp';
import {
  beginVerification,
  OFFER,
  openInStack,
} from '@qvo/features/verification/testing/application';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';

import { OnboardingCfuConfirmIdentityContainer } from '../containers';
import { OnboardingCfuCongratsContainer } from './OnboardingCfuCongratsContainer';

// Jest hoists this call above the imports, so the screens load the mocked client.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const CONGRATS = '/onboarding/cfu-congrats';
const IDENTITY = '/onboarding/cfu-confirm-identity';
const SCHEDULE = '/onboarding/confirm-schedule';
const DENIED = '/onboarding/denied';
const VERIFY = '/offer/o1/verify-ssn';
const ANSWER = `POST ${VERIFY}`;

/**
 * The paths without a component are mere destinations: the tests check that they were reached, not
 * what they show.
 */
const open = (url: string) =>
  openInStack(url, {
    [CONGRATS]: OnboardingCfuCongratsContainer,
    [IDENTITY]: OnboardingCfuConfirmIdentityContainer,
    [SCHEDULE]: undefined,
    [DENIED]: undefined,
    '/onboarding/tech-issue': undefined,
  });
const confirm = async () => {
  const app = await open(IDENTITY);
  await enter('cfu-confirm-identity-ssn-input', '123450001');
  await press('cfu-confirm-identity-continue-button');
  return app;
};

// The tests overwrite answers, so the starting state is set up again before each one. The account
// answer has to exist before its first connection can be changed in place.
beforeEach(async () => {
  await beginVerification();
  signUp.variants = { 'onboarding-orva-anywhere-cfu': 'push-to-cfu' };
  const { productConnections } = signUp.answers['GET /account'] as {
    productConnections: { billerConnection: object }[];
  };
  Object.assign(productConnections[0]!.billerConnection, {
    billerType: 'ORVA_VOZEZARE',
    billerName: 'Out of network',
  });
});

// An object is the offer returned, and an HttpError makes the request fail.
it.each([
  ['congratulates users approved by bank data', { evaluationMethod: 'CFU' }, CONGRATS],
  ['passes others on', { evaluationMethod: 'SOFT_CREDIT_CHECK' }, SCHEDULE],
  ['gives up without an offer', new HttpError(500, ''), '/onboarding/tech-issue'],
])('%s', async (_, offer, path) => {
  signUp.answers[OFFER] = offer;
  const app = await open(CONGRATS);
  expect(app.getPathname()).toBe(path);
});

it.each([
  ['APPROVED', SCHEDULE],
  ['DENIED', DENIED],
])('checks the number, and leads the %s on to %s', async (offerState, path) => {
  signUp.answers[ANSWER] = { offerId: 'o1', offerState };
  const app = await confirm();
  // The nine digits typed, 123450001, are sent with dashes.
  expect(getSent(VERIFY)).toEqual([[VERIFY, { ssn: '123-45-0001' }]]);
  expect(app.getPathname()).toBe(path);
});

// PENDING opens the generic modal, while a response without an offer id opens the failure sheet.
it.each([
  ['an undecided offer', { offerId: 'o1', offerState: 'PENDING' }, /Oops/],
  ['no offer', {}, /support team/],
  ['frozen credit', new OrvaError({ code: 'O80002', message: 'It is frozen.' }), /It is frozen/],
  ['a failure', new HttpError(500, ''), /support team/],
])('explains %s, and stays', async (_, answer, text) => {
  signUp.answers[ANSWER] = answer;
  const app = await confirm();
  expect(screen.getByText(text)).toBeVisible();
  expect(app.getPathname()).toBe(IDENTITY);
});

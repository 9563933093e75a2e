/*
 * Tests the credit check stage at two levels. The tables call decideStage directly and compare the
 * screen or action for many inputs. The last block opens the container in a navigation stack with
 * prepared server answers, and checks what the tables can't: the number of requests, the replaced
 * history, the route parameter and the completed step. Its setup has to leave the account pending,
 * or the container wouldn't request an evaluation at all.
 */
import { signUp } from '@qvo/testing/signUp';
import {
  beginVerification,
  completeStep,
  EVALUATION,
  openInStack,
} from '@qvo/features/verification/testing/application';
import { getOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { getContinueEvaluationQueryKey } from '@qvo/providers/api/codegen/account/account';
import { HttpError } from '@qvo/providers/api/errors';

import { CreditCheckPageContainer } from './CreditCheckPageContainer';
import { decideStage, type Evaluation, type StageInput } from './decideStage';

// Jest hoists this above the imports, so the modules under test load the mocked client instead of
// the real one.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const STAGE = '/onboarding/credit-check-stage';
/**
 * Serves twice: as the default connection of the tables and as the patch that makes the account
 * pending for the rendered tests.
 */
const judged = { offerState: 'PENDING', offerStateLegacy: 'PENDINGEVALUATE' } as const;

/**
 * A row's input is spread over the defaults, so an explicit undefined, as in the rows for a
 * missing connection, really removes the default.
 */
const decide = (input: Partial<StageInput>) => {
  const decision = decideStage({
    connection: judged,
    canVerifyDocument: true,
    canVerifyIncome: true,
    isCfuPrimary: false,
    isReapply: false,
    screens: getOnboardingScreens(STAGE),
    ...input,
  });
  return decision.action === 'open' ? decision.screen : decision.action;
};

/**
 * Switching off just one verification isn't enough to leave the verification flow, so these rows
 * switch off both.
 */
const none = { canVerifyDocument: false, canVerifyIncome: false };
it.each<[string, Partial<StageInput>]>([
  ['/onboarding/tech-issue', { connection: undefined }],
  ['/onboarding/soft-credit-check', none],
  ['/onboarding/approved', { ...none, connection: { offerState: 'APPROVED' } }],
  ['/onboarding/denied', { connection: { offerState: 'DENIED' } }],
  ['/onboarding/soft-credit-check', { connection: { offerState: 'PENDING' } }],
  ['wait', { evaluation: undefined }],
  ['/onboarding/tech-issue', { evaluation: null }],
])('leads to %s without an evaluation', (screen, input) => {
  expect(decide(input)).toBe(screen);
});

type Step = 'VerifyIncome' | 'IdentityDocumentVerification';
/**
 * Builds an evaluation that waits at the given step. Leaving out the instruction stands for a
 * verification that hasn't started.
 */
const waitingFor = (
  currentEvaluationStep: Step | undefined,
  instruction?: Evaluation['instruction'],
  more?: Evaluation['riskOffer'],
): Evaluation => ({
  instruction,
  riskOffer: { offerState: 'PENDING', currentEvaluationStep, ...more },
});
const INCOME = 'VerifyIncome';
const DOCUMENT = 'IdentityDocumentVerification';
/**
 * Takes effect on the income routes only along with isCfuPrimary, which is why 'MANUAL_REVIEW'
 * appears both with and without that flag.
 */
const cfu = { evaluationMethod: 'CFU' } as const;

// The first rows show precedence: a denial beats the open income step, and an approval completes
// the step only if the user can do the verification that the offer names.
it.each<[string, Evaluation, Partial<StageInput>?]>([
  ['/onboarding/denied', waitingFor(INCOME, undefined, { offerState: 'DENIED' })],
  [
    '/onboarding/denied',
    waitingFor(INCOME, undefined, { offerState: 'APPROVED' }),
    { canVerifyIncome: false },
  ],
  ['/onboarding/denied', waitingFor(DOCUMENT), { canVerifyDocument: false }],
  ['completeStep', waitingFor(INCOME, undefined, { offerState: 'APPROVED' })],
  ['/onboarding/tech-issue', waitingFor(undefined, 'PENDING')],
  ['/onboarding/iv-income-amount', waitingFor(INCOME)],
  ['/onboarding/iv-bank-link', waitingFor(INCOME, 'NEEDS_FURTHER_VERIFICATION')],
  ['/onboarding/iv-manual-review', waitingFor(INCOME, 'MANUAL_REVIEW')],
  ['/onboarding/iv-manual-review', waitingFor(INCOME, 'MANUAL_REVIEW', cfu)],
  ['/onboarding/tech-issue', waitingFor(INCOME, 'A_NEW_ONE' as 'PENDING')],
  ['/onboarding/iv-hang-tight', waitingFor(INCOME, 'MANUAL_REVIEW', cfu), { isCfuPrimary: true }],
  ['/onboarding/cfu-waiting', waitingFor(INCOME, 'IN_PROGRESS', cfu), { isCfuPrimary: true }],
  ['/onboarding/verify-identity', waitingFor(DOCUMENT)],
  ['/onboarding/docv-resubmit', waitingFor(DOCUMENT, 'RESUBMIT')],
  ['/onboarding/docv-just-a-little-longer', waitingFor(DOCUMENT, 'MANUAL_REVIEW')],
  ['/reapply/(reapply)/verify-identity', waitingFor(DOCUMENT), { isReapply: true }],
  ['/reapply/(reapply)/tech-issue', waitingFor(INCOME, 'EXPIRED'), { isReapply: true }],
])('leads to %s with the evaluation %j', (screen, evaluation, input = {}) => {
  expect(decide({ evaluation, ...input })).toBe(screen);
});

describe('the stage', () => {
  // Registers the stage and the screens that these tests may land on. The destinations get no
  // component of their own, since only the path is checked.
  const open = () =>
    openInStack(STAGE, {
      [STAGE]: CreditCheckPageContainer,
      '/onboarding/iv-income-amount': undefined,
      '/onboarding/tech-issue': undefined,
      '/onboarding/cfu-unlock': undefined,
    });
  beforeEach(async () => {
    await beginVerification();
    // Assigns a new object instead of adding a key, so the CFU variant that one test sets doesn't
    // carry over to the next.
    signUp.variants = { 'onboarding-in-app-income-verification-qvo': 'treatment' };
    const { productConnections } = signUp.answers['GET /account'] as {
      productConnections: { billerConnection: object }[];
    };
    // Edits the prepared account answer in place and so keeps its other fields. Without these two
    // states the evaluation query would stay disabled.
    Object.assign(productConnections[0]!, judged);
    Object.assign(productConnections[0]!.billerConnection, {
      billerType: 'ORVA_VOZEZARE',
      billerName: 'Out of network',
    });
  });

  it('asks again after an earlier failure, but only once', async () => {
    // Rejects every call, so a repeated request would show up in the count below.
    const ask = jest.fn().mockRejectedValue(new HttpError(500, ''));
    signUp.answers[EVALUATION] = ask;
    // prefetchQuery swallows the rejection and leaves a failed query in the cache. The key needs
    // the category type that the container asks with, or the container would start from an empty
    // entry and the test would show nothing about a cached failure.
    await signUp.queryClient.prefetchQuery({
      queryKey: getContinueEvaluationQueryKey({ categoryType: 'SPLIT_RENT' }),
      queryFn: () => Promise.reject(new HttpError(500, '')),
    });
    const app = await open();
    // One call proves both halves: the cached failure was not taken as the answer, and the new
    // failure was not followed by another attempt.
    expect(ask).toHaveBeenCalledTimes(1);
    expect(app.getPathname()).toBe('/onboarding/tech-issue');
  });

  it('has bank data linked without judging the application anew', async () => {
    // Together with the CFU method in the answer, this variant selects the CFU routes, where a
    // 'PENDING' income step leads to the unlock screen.
    signUp.variants['onboarding-orva-anywhere-cfu'] = 'push-to-cfu';
    signUp.answers[EVALUATION] = waitingFor(INCOME, 'PENDING', cfu);
    const app = await open();
    expect(app.getPathnameWithParams()).toBe('/onboarding/cfu-unlock?skipEvaluateOffer=true');
    // A single entry shows that the stage was replaced, so going back can't return to it and
    // redirect again.
    expect(app.getStack()).toEqual(['/onboarding/cfu-unlock']);
  });

  it('completes the step of an application that is approved by now', async () => {
    signUp.answers[EVALUATION] = { riskOffer: { offerState: 'APPROVED' } };
    await open();
    // Comparing the whole list of calls also checks that the step is completed exactly once.
    expect(completeStep.mock.calls).toEqual([['CREDIT_CHECK']]);
  });
});

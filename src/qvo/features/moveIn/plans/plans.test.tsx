/*
 * Runs the loan duration page against canned API answers and checks which plan is open, what is
 * sent and where the user ends up. The setup signs a user in with an approved move-in offer and a
 * payment schedule; a test then replaces single answers before opening the page, or between two
 * steps to make a later read differ from the first. Assertions go through test IDs, visible text,
 * the recorded requests and the completeStep mock.
 */
import { act, screen } from '@testing-library/react-native';

import {
  allowRequests,
  beginSignUp,
  getSent,
  openScreen,
  press,
  signUp,
  wait,
} from '@qvo/testing/signUp';
import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { OrvaError } from '@qvo/providers/api/errors';

import { moveInSchedule } from '../testing/schedule';
import { CustomizeLoanDurationPage } from './CustomizeLoanDurationPage';

// Replaces the API client with a mock function, so the page never reaches a real server.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const PLACE = '/onboarding/customize-loan-duration';
const TECH_ISSUE = '/onboarding/tech-issue';
const EXPERIMENT = 'move-in-payment-plan-screen-nov-25';
const goOn = 'customize-loan-duration-continue-button';

const completeStep = jest.fn();
const open = () => openScreen(CustomizeLoanDurationPage, PLACE, [TECH_ISSUE]);
const item = (type: string) => `customize-loan-duration-${type}-accordion-item`;
/**
 * Reads the expanded state that the accordion exposes to accessibility tools. getByTestId throws
 * when the row is missing, so getOpenPlans works only while all three plans are on screen.
 */
const isOpen = (type: string) => screen.getByTestId(item(type)).props.accessibilityState?.expanded;
const planTypes = ['3M', '6M', 'FULL'];
const getOpenPlans = () => planTypes.filter(isOpen);

// Mock calls are cleared first, so completeStep starts each test with no calls. The answers are
// assigned afresh as well, which lets a test overwrite one without affecting the next.
beforeEach(async () => {
  jest.clearAllMocks();
  await beginSignUp();
  signUp.product = { categoryType: 'MOVE_IN' };
  signUp.navigation = { completeStep };
  signUp.flags = ['move-in-v2'];
  Object.assign(signUp.answers, {
    'GET /account': {
      customer: {},
      productConnections: [
        {
          categoryType: 'MOVE_IN',
          status: 'PENDING',
          offerState: 'APPROVED',
          offerId: 'o',
          billerConnection: { billerAccountPublicId: 'ba' },
        },
      ],
    },
    'GET /offer/o': {},
    'GET /payment/ba/status': moveInSchedule,
  });
  allowRequests('GET /bill/ba', 'POST /offer/o');
});

// The stored plan is 6M and the server keeps answering 6M after the invalidation. The pick of FULL
// must survive that second read and be the one that is sent.
it('saves the plan that is picked, whatever is read meanwhile', async () => {
  signUp.answers['GET /offer/o'] = { selectedInstallmentOption: 'key-6M' };
  await open();
  expect(getOpenPlans()).toEqual(['6M']);

  await press(item('FULL'));
  act(
    () =>
      void signUp.queryClient.invalidateQueries({
        queryKey: getGetOfferQueryKey({ offerId: 'o' }),
      }),
  );
  await wait();
  expect(getOpenPlans()).toEqual(['FULL']);
  await press(goOn);
  expect(getSent()).toEqual([['/offer/o', { installmentOption: 'key-FULL' }]]);
  expect(completeStep.mock.calls).toEqual([['SCHEDULE_REPAYMENT']]);
});

// The failing answer is set after the page has opened, so the first read works and the read that
// follows the save is the one that fails. The 3M plan is open at the start because no plan is
// stored and the first one is used.
it('does not lead on to a plan that could not be read again', async () => {
  await open();
  expect(getOpenPlans()).toEqual(['3M']);
  signUp.answers['GET /offer/o'] = new OrvaError({ code: 'G20000', message: '' });
  await press(goOn);
  expect(screen.getByText('Oops, we hit a snag.')).toBeVisible();
  expect(completeStep).not.toHaveBeenCalled();
});

it('has no plan to offer without a schedule', async () => {
  signUp.answers['GET /payment/ba/status'] = new OrvaError({ code: 'G20000', message: '' });
  const app = await open();
  expect(app.getPathname()).toBe(TECH_ISSUE);
});

// With FULL as the sole plan the row has no radio icon and is disabled, so pressing it must not
// record an option click.
it('explains itself where there is nothing but to pay at once', async () => {
  signUp.answers['GET /payment/ba/status'] = moveInSchedule.filter(
    ({ installmentPlanType }) => installmentPlanType === 'FULL',
  );
  await open();
  expect(screen.getByText('You’re approved to pay in full')).toBeVisible();
  expect(screen.getByText('Includes 1% fee')).toBeVisible();
  expect(screen.queryByTestId('customize-loan-duration-FULL-radio-icon')).toBeNull();
  await press(item('FULL'));
  await press('pif-only-help-cta');
  expect(screen.getByTestId('pif-only-help-modal-list-2-bullet-2')).toBeVisible();
  expect(signUp.events.map(([name]) => name)).not.toContainEqual(
    expect.stringContaining('option_clicked'),
  );
});

// Each row gives the experiment variant, the test ID of its 6M plan and texts expected after
// pressing it. An undefined variant leaves the experiment unset and covers the accordion. The
// first match is checked because a text may occur more than once.
it.each([
  [undefined, item('6M'), ['Includes origination fee', '35.99% APR', 'Due today', '$407.00']],
  [
    'treatment-1',
    'variant-1-content-6M-item',
    ['Lowest monthly payments', 'origination fee | 35.99% APR', 'Due monthly', '$407.00'],
  ],
  [
    'treatment-2',
    'variant-2-content-6M',
    ['Monthly: origination fee (35.99% APR)', '$51.00 per month for 6 months'],
  ],
])('shows what a plan costs in the layout %s', async (variant, plan, texts) => {
  if (variant) signUp.variants[EXPERIMENT] = variant;
  await open();
  await press(plan);
  texts.forEach((text) => expect(screen.getAllByText(text)[0]).toBeVisible());
});

// The 3M plan takes index 0 in the breakdowns but gets no accordion row, so 6M is the first row
// while its index is 1. Using the row position instead of planIndex would save key-3M.
it('picks the right plan after one that has no payments to show', async () => {
  const empty = { installmentPlanType: '3M', installmentPlanKey: 'key-3M', category: 'MMF' };
  signUp.answers['GET /payment/ba/status'] = [
    empty,
    ...moveInSchedule.filter(({ installmentPlanType }) => installmentPlanType !== '3M'),
  ];
  await open();
  await press(item('6M'));
  await press(goOn);
  expect(getSent()).toEqual([['/offer/o', { installmentOption: 'key-6M' }]]);
});

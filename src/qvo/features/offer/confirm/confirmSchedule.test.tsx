import { fireEvent, screen } from '@testing-library/react-native';

import { mapPaymentsToPaymentScheduleCard } from '@qvo/features/settings/useMapPaymentsToPaymentSchedulePayment';
import {
  allowRequests,
  beginSignUp,
  getSent,
  openScreen,
  press,
  signUp,
  wait,
} from '@qvo/testing/signUp';
import { router } from '@qvo/navigation/router';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';

import { answerForRenter, schedule } from '../testing/renter';
import { getAgreementsToAccept } from './agreementsToAccept';
import { OnboardingConfirmScheduleContainer } from './OnboardingConfirmScheduleContainer';
import { getMarkedAmount, getOrdinalDay, sortByDueDate } from './scheduleRows';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
jest.mock('@qvo/navigation/router', () => ({ router: { replace: jest.fn(), push: jest.fn() } }));

const ACCEPT = '/offer/offer/accept';
const DATA = 'GET /account/onboarding/data';
const PREVIEW = 'GET /account/agreements/preview';
const accepted = {
  agreements: ['CREDIT_LINE_AGREEMENT', 'AUTOPAY_AUTHORIZATION'],
  autopayOptOut: false,
};
const lostAnswer = new HttpError(502, '');

const open = () => openScreen(OnboardingConfirmScheduleContainer, '/onboarding/confirm-schedule');
const confirm = () => press('confirm-schedule-submit');
const agree = async () => {
  await press('confirm-schedule-accept-checkbox');
  await press('accept-membership-fee-checkbox');
};
const hasMovedOn = () => jest.mocked(router.replace).mock.calls.length > 0;

beforeEach(async () => {
  await beginSignUp();
  jest.mocked(router.replace).mockClear();
  answerForRenter();
  allowRequests('POST /offer/offer/accept');
});

it('accepts what is shown, once, whatever becomes of analytics and of the bill', async () => {
  await open();
  expect(screen.getByTestId('downpayment')).toHaveTextContent('When rent is due$909*');
  expect(screen.getByTestId('repayment')).toHaveTextContent('15th of the month$900.50*');
  expect(screen.getByTestId('confirm-schedule-accept-disclaimer')).toHaveTextContent(
    /documents: Credit Line Agreement and Autopay Authorization\.$/,
  );
  await confirm();
  await press('confirm-schedule-accept-checkbox');
  await confirm();
  expect(getSent(ACCEPT)).toEqual([]);

  await press('accept-membership-fee-checkbox');
  signUp.isAnalyticsDown = true;
  signUp.answers['GET /bill/home'] = lostAnswer;
  fireEvent.press(screen.getByTestId('confirm-schedule-submit'));
  await confirm();
  expect(getSent(ACCEPT)).toEqual([[ACCEPT, accepted]]);
  expect(jest.mocked(router.replace).mock.calls).toEqual([['/onboarding/ready-to-go']]);
  expect(screen.queryByTestId('generic-error-modal')).toBeNull();

  await wait(2_000);
  await confirm();
  expect(getSent(ACCEPT)).toHaveLength(1);
  expect(router.replace).toHaveBeenCalledTimes(2);
});

it('leads renters who pay in a portal to what they have to do there', async () => {
  answerForRenter({
    billerConnection: { billerAccountPublicId: 'home', billerType: 'ORVA_VOZEZARE' },
  });
  await open();
  await agree();
  await confirm();
  expect(router.replace).toHaveBeenCalledWith('/onboarding/orva-anywhere-how-it-works');
});

describe('autopay', () => {
  it.each([
    ['nothing is stored', { storedData: {} }, false],
    ['it was left off', { storedData: { autopayOptOut: { autopay_enabled: false } } }, true],
  ])('goes by the stored choice: %s', async (_, answer, autopayOptOut) => {
    signUp.answers[DATA] = answer;
    await open();
    await agree();
    await confirm();
    expect(getSent(ACCEPT)).toEqual([[ACCEPT, { ...accepted, autopayOptOut }]]);
  });

  it.each([
    ['a lost response', lostAnswer],
    ['an error of the service', new OrvaError({ code: 'G20000', message: '' })],
  ])('is never guessed after %s', async (_, failure) => {
    signUp.answers[DATA] = failure;
    await open();
    await agree();
    await confirm();
    expect(getSent(ACCEPT)).toEqual([]);
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();

    signUp.answers[DATA] = { storedData: { autopayOptOut: { autopay_enabled: false } } };
    await confirm();
    expect(getSent(ACCEPT)).toEqual([[ACCEPT, { ...accepted, autopayOptOut: true }]]);
  });
});

describe('where autopay is a choice', () => {
  const BOX = 'confirm-schedule-accept-checkbox';
  it.each([
    ['2026-03-10', false, false, 'Confirm'],
    ['2026-03-02', false, true, 'Confirm'],
    ['2026-03-10', true, true, 'Confirm'],
    ['2026-03-05', true, true, 'Confirm and pay'],
  ])('on %s with autopay %s asks for the card: %s', async (day, isOn, isAsked, button) => {
    jest.setSystemTime(new Date(`${day}T17:00:00Z`));
    signUp.variants['autopay-opt-out'] = 'treatment';
    signUp.answers[DATA] = { storedData: { autopayOptOut: { autopay_enabled: isOn } } };
    signUp.answers['GET /payment/home/status'] = schedule.slice(0, 2);
    await open();
    expect(screen.queryByTestId(BOX) !== null).toBe(isAsked);
    expect(screen.getByTestId('confirm-schedule-submit')).toHaveTextContent(button);
    await confirm();
    expect(getSent(ACCEPT)).toHaveLength(isAsked ? 0 : 1);
  });
});

it('shows agreements that could not be loaded before they can be accepted', async () => {
  const answer = signUp.answers[PREVIEW];
  signUp.answers[PREVIEW] = lostAnswer;
  await open();
  await agree();
  await confirm();
  expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();

  signUp.answers[PREVIEW] = answer;
  await confirm();
  expect(screen.getByTestId('credit-line-agreement-link')).toBeOnTheScreen();
  expect(getSent(ACCEPT)).toEqual([]);
  await confirm();
  expect(getSent(ACCEPT)).toEqual([[ACCEPT, accepted]]);
});

describe('when the answer to the acceptance is lost', () => {
  const loseAnswer = async () => {
    await open();
    await agree();
    signUp.answers[`POST ${ACCEPT}`] = lostAnswer;
  };

  it('the offer tells that it has arrived', async () => {
    await loseAnswer();
    signUp.answers['GET /offer/offer'] = { offerState: 'ACTIVE' };
    await confirm();
    expect(hasMovedOn()).toBe(true);
  });

  it('it is not sent again before that is known', async () => {
    await loseAnswer();
    signUp.answers['GET /offer/offer'] = lostAnswer;
    await confirm();
    await confirm();
    expect(getSent(ACCEPT)).toHaveLength(1);
    expect(hasMovedOn()).toBe(false);

    signUp.answers['GET /offer/offer'] = { offerState: 'ACTIVE' };
    await confirm();
    expect(getSent(ACCEPT)).toHaveLength(1);
    expect(hasMovedOn()).toBe(true);
  });
});

it('passes on the reason for which the server refuses', async () => {
  signUp.answers[`POST ${ACCEPT}`] = new OrvaError({ code: 'O80007', message: 'Ask your bank.' });
  await open();
  await agree();
  await confirm();
  expect(screen.getByTestId('accept-offer-error-modal-body')).toHaveTextContent('Ask your bank.');
  expect(hasMovedOn()).toBe(false);
});

it('leaves when there is no schedule to agree to', async () => {
  signUp.answers['GET /payment/home/status'] = lostAnswer;
  await open();
  await wait();
  expect(router.replace).toHaveBeenCalledWith('/onboarding/tech-issue');
});

describe('the rows of the schedule', () => {
  const fees: PaymentStatusFull[] = [
    { category: 'DOWN_PAYMENT', totalAmountCents: 100, lineItems: [] },
    {
      category: 'REPAYMENT',
      totalAmountCents: 200,
      lineItems: [
        { lineItemType: 'PROPERTY_PASSTHROUGH_FEE', displayTitle: 'Passthrough' },
        { lineItemType: 'PROCESSING_FEE', displayTitle: 'Fee' },
      ],
    },
    { category: 'ADDITIONAL_DOWN_PAYMENT', totalAmountCents: 350, lineItems: [] },
  ];

  it('keep the marks of earlier rows in one layout, and only their own in the other', () => {
    expect(
      mapPaymentsToPaymentScheduleCard(fees, { isOnboardingOrRelink: true }).map(
        ({ paymentAmount }) => paymentAmount,
      ),
    ).toEqual(['$1', '$2*†', '$3.50*†']);
    expect(fees.map(getMarkedAmount)).toEqual(['$1.00', '$2.00*†', '$3.50']);
  });

  it('stand by due date, and name the day as it is written', () => {
    const [first, second, membership] = schedule;
    expect(sortByDueDate([second!, first!, {}, membership!])).toEqual([
      {},
      first,
      second,
      membership,
    ]);
    expect(getOrdinalDay(membership!.dueDate, 18)).toBe('15th');
    expect(getOrdinalDay(undefined, 18)).toBe('18th');
  });
});

it.each([
  [[], [], ['COLUMN_PRIVACY_NOTICE']],
  [['WALLET_CX_ENABLED'], [], ['STRIPE_CONNECT_AGREEMENT', 'DDA_AGREEMENT']],
  [[], ['UTILITIES', 'CANCELED'], ['COLUMN_PRIVACY_NOTICE', 'TERMS_AND_CONDITIONS']],
  [[], ['UTILITIES', 'DENIED'], ['COLUMN_PRIVACY_NOTICE']],
  [[], ['SPLIT_RENT', 'ACTIVE'], ['COLUMN_PRIVACY_NOTICE']],
])('with the tags %j and the product %j asks for %j besides', (tags, product, besides) => {
  const [categoryType, offerState] = product;
  const account = {
    tags: tags.map((name) => ({ name })),
    productConnections: [{ categoryType, offerState }],
  } as Parameters<typeof getAgreementsToAccept>[0];
  expect(getAgreementsToAccept(account, 'SPLIT_RENT')).toEqual([
    'AUTOPAY_AUTHORIZATION',
    'CREDIT_LINE_AGREEMENT',
    'TRUTH_IN_LENDING_DISCLOSURE',
    ...besides,
  ]);
});

/*
 * Exercises the create-account step from the rendered form down to the requests it sends, with the
 * API client mocked. Each test sets canned answers on the shared signUp object, opens the screen,
 * types and presses, then checks the sent requests, the logged events and completeStep. Answers
 * are keyed by method and path, and have to be set before the screen or a refetch asks for them.
 * The first group covers the submission and its failures, the second the values the fields start
 * with.
 */
import { act, screen } from '@testing-library/react-native';

import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import {
  allowRequests,
  beginSignUp,
  enter,
  getSent,
  openScreen,
  press,
  signUp,
  wait,
} from '@qvo/testing/signUp';

import OnboardingPrefillsProvider from '../OnboardingPrefillsProvider';
import { OnboardingCreateAccountContainer } from './OnboardingCreateAccountContainer';
import { PrefilledCreateAccountScreen } from './PrefilledCreateAccountScreen';

// Jest hoists this call above the imports, so the modules under test load the mocked client.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const PREFILL = 'GET /biller/prefill';
const AGREEMENTS = 'GET /account/agreements';
const CREATE = 'POST /account/create';
const URL = '/onboarding/create-account';
const notFound = new OrvaError({ code: 'Y60002', message: 'There is no resident record.' });

/**
 * Stands for moving to the next step; a call to it shows that the submission reached its end.
 */
const completeStep = jest.fn(async () => {});
/**
 * The usual setup has the prefills provider around the container; one test opens the container
 * bare to show that it works without it.
 */
const Screen = () => (
  <OnboardingPrefillsProvider>
    <OnboardingCreateAccountContainer />
  </OnboardingPrefillsProvider>
);

/**
 * Takes the field's test ID without its suffix, so 'last-name' reads 'last-name-input'.
 */
const getValue = (field: string) => screen.getByTestId(`${field}-input`).props.value;
/**
 * Events are recorded as arrays whose first item is the name, hence the destructuring in the
 * filter.
 */
const getEvents = (name: string) => signUp.events.filter(([event]) => event === name);
const submit = () => press('create-account-submit-button');

/**
 * The blanks around Ann are deliberate: the request is expected to carry 'Ann', which shows that
 * the submitted values are the trimmed ones.
 */
async function fillIn() {
  await enter('first-name-input', ' Ann ');
  await enter('last-name-input', 'Lee');
  await enter('email-input', 'ann@mail.com');
}

// The baseline is no resident record, two pending agreements and a step that needs confirmation,
// which is why isConfirmation is true in the expected request. Tests override single answers after
// this has run.
beforeEach(async () => {
  await beginSignUp();
  completeStep.mockClear();
  signUp.navigation = { completeStep, getOnboardingStepStatus: () => 'NEEDS_CONFIRMATION' };
  signUp.answers[PREFILL] = notFound;
  signUp.answers[AGREEMENTS] = {
    pending: [{ type: 'ESIGN_CONSENT_AGREEMENT' }, { type: 'PRIVACY_POLICY' }],
  };
  allowRequests(
    'GET /account/onboarding/data',
    'POST /account/agreements',
    'POST /account/create',
    'POST /account/onboarding/data',
  );
});

describe('the submission', () => {
  // Both stored choices are set before the screen opens: the first leads to marketingConsent and
  // the subscription request, the second adds the referral terms to the accepted agreements.
  it('creates the account once, and then what follows from it', async () => {
    await persistentStorage.setItem(PersistKey.SMS_MARKETING_OPT_IN, 'true');
    await persistentStorage.setItem(PersistKey.IS_REFERRAL_ACCEPTED, 'true');
    // The subscription fails on purpose. The step must still complete, because that error is only
    // logged.
    signUp.answers['POST /account/notifications/subscriptions'] = new HttpError(500, '');
    await openScreen(Screen, URL);
    expect(screen.getByTestId('create-account-agreements-list')).toHaveTextContent(
      'By creating an account, you agree to E-Sign Consent Agreement and Orva’s Privacy Policy.',
    );

    await fillIn();
    await submit();
    // The whole list is compared in order, so a repeated or early request fails the test. toEqual
    // ignores properties that are undefined, so an absent date of birth needs no entry.
    expect(getSent()).toEqual([
      ['/account/onboarding/data', expect.anything()],
      [
        '/account/create',
        {
          firstName: 'Ann',
          lastName: 'Lee',
          email: 'ann@mail.com',
          emailVerified: false,
          phoneNumber: '',
          isConfirmation: true,
          categoryType: 'SPLIT_RENT',
          marketingConsent: true,
        },
      ],
      [
        '/account/agreements',
        {
          agreements: [
            'ESIGN_CONSENT_AGREEMENT',
            'TERMS_AND_CONDITIONS',
            'PRIVACY_POLICY',
            'PRIVACY_NOTICE',
            'REFERRALS_TERMS_AND_CONDITIONS',
          ],
          categoryType: 'SPLIT_RENT',
        },
      ],
      ['/account/notifications/subscriptions', { channel: 'SMS_MARKETING', enabled: true }],
    ]);
    expect(completeStep).toHaveBeenCalledWith('CREATE_ACCOUNT', { replace: true });
    // The choice goes back to 'false' even though the subscription request failed, so it is not
    // sent again later.
    expect(await persistentStorage.getItem(PersistKey.SMS_MARKETING_OPT_IN)).toBe('false');
  });

  it('stays busy until the next screen is open', async () => {
    // This promise never settles, so the first press stays in flight while the second one arrives.
    // The second must be dropped, leaving one create request and a busy button.
    completeStep.mockReturnValueOnce(new Promise(() => {}));
    await openScreen(Screen, URL);
    await fillIn();
    await submit();
    await submit();
    expect(getSent('/account/create')).toHaveLength(1);
    expect(screen.getByTestId('create-account-submit-button')).toBeBusy();
  });

  it('goes on without analytics, and where no data is filled in', async () => {
    await openScreen(OnboardingCreateAccountContainer, URL);
    await fillIn();
    // Analytics goes down only after the form is filled in, so it is the press itself that has to
    // cope with the failure.
    signUp.isAnalyticsDown = true;
    await submit();
    expect(completeStep).toHaveBeenCalledTimes(1);
  });

  it('accepts the agreements that were shown, even after a failed refetch', async () => {
    await openScreen(Screen, URL);
    await fillIn();
    // The list has already loaded by now; only the refetch fails. The query keeps its earlier
    // data, so the page still names the agreements and the press may accept them.
    signUp.answers[AGREEMENTS] = new HttpError(500, '');
    // The void makes the callback return undefined, which keeps act synchronous; the wait below
    // lets the refetch finish.
    act(() => void signUp.queryClient.invalidateQueries());
    await wait();

    expect(screen.getByTestId('create-account-agreements-list')).toBeOnTheScreen();
    await submit();
    expect(getSent('/account/agreements')).toHaveLength(1);
  });

  it('leaves out agreements that could not be shown', async () => {
    // Here the very first read fails, so unlike in the refetch test there is no earlier list to
    // show or accept. The account is still created and the step completed.
    signUp.answers[AGREEMENTS] = new HttpError(500, '');
    await openScreen(Screen, URL);
    expect(screen.queryByTestId('create-account-agreements-list')).toBeNull();
    await fillIn();
    await submit();
    expect(getSent('/account/agreements')).toEqual([]);
    expect(completeStep).toHaveBeenCalledTimes(1);
  });

  // Columns are the error code, the message expected under the email field, and whether the
  // general error sheet opens. A failure shows up in one of the two places, not both; the row
  // without a code uses a plain HTTP error.
  it.each([
    ['A40017', 'The email address is already in use by another account.', false],
    ['A40021', 'This looks like an invalid email address', false],
    ['A40012', '', true],
    [undefined, '', true],
  ])('explains the failure %s', async (code, fieldError, opensSheet) => {
    signUp.answers[CREATE] = code
      ? new OrvaError({ code, message: 'no' })
      : new HttpError(500, 'Oops');
    await openScreen(Screen, URL);
    await fillIn();
    await submit();

    const message = screen.queryByTestId('email-input-error-message');
    // A missing message element counts as an empty text, which lets the rows without a field error
    // share this check.
    expect(message?.props.children ?? '').toBe(fieldError);
    expect(screen.queryByTestId('generic-error-modal') !== null).toBe(opensSheet);
    // The error event is logged once for each kind of failure, and nothing that depends on a
    // created account may follow.
    expect(getEvents('signup_account_creation_error_on_cta')).toHaveLength(1);
    expect(getSent('/account/agreements')).toEqual([]);
    expect(completeStep).not.toHaveBeenCalled();
  });
});

describe('what the form begins with', () => {
  const resident = { firstName: 'Ann', lastName: 'Lee', email: 'ann@mail.com' };

  // Each row pairs an answer with a piece of text expected in the logged events. The function in
  // the last row returns a promise that never settles, so only the time limit can end that lookup.
  it.each([
    ['a record', { resident: { lastName: 'Lee' } }, 'prefills_resident_account_create_succ'],
    ['no record', notFound, 'no_data'],
    ['a failure', new HttpError(500, ''), 'network_error'],
    ['nothing in time', () => new Promise(() => {}), 'timed_out'],
  ])('with %s, reports it and opens', async (_, answer, outcome) => {
    signUp.answers[PREFILL] = answer;
    await openScreen(Screen, URL);
    // Matches the lookup's limit of 2000 ms, so the last row reaches its timeout.
    await wait(2000);
    expect(JSON.stringify(signUp.events)).toContain(outcome);
    // Only the outcome ending in 'succ' comes with a record; the other rows must leave the field
    // empty.
    expect(getValue('last-name')).toBe(outcome.endsWith('succ') ? 'Lee' : '');
  });

  it('is the account itself where it has details, and then nothing is reported', async () => {
    // One detail on the account is enough to rule out the resident record. The first name
    // therefore stays empty although the record has 'Ann': the two sources are not merged field by
    // field.
    signUp.answers['GET /account'] = { customer: { email: 'old@mail.com' } };
    signUp.answers[PREFILL] = { resident };
    await openScreen(Screen, URL);
    expect([getValue('first-name'), getValue('email')]).toEqual(['', 'old@mail.com']);
    expect(JSON.stringify(signUp.events)).not.toContain('prefills_resident');
    expect(screen.queryByTestId('create-account-agreements-list')).toBeNull();
  });

  it('never takes away what has been typed', async () => {
    await openScreen(Screen, URL);
    await enter('first-name-input', 'Anna');

    // The second lookup takes 500 ms, so the form can be checked both while it is loading and
    // after the record has arrived.
    signUp.answers[PREFILL] = () =>
      new Promise((resolve) => setTimeout(() => resolve({ resident }), 500));
    act(() => void signUp.queryClient.invalidateQueries());
    await wait();
    expect(getValue('first-name')).toBe('Anna');
    await wait(500);
    // The typed name survives, while the untouched last name takes the record's value.
    expect([getValue('first-name'), getValue('last-name')]).toEqual(['Anna', 'Lee']);
    expect(getEvents('signup_account_creation_first_name_edit')).toHaveLength(1);
    // Filling a field from the record is not an edit, so only the typed first name is logged.
    expect(getEvents('signup_account_creation_last_name_edit')).toEqual([]);
  });

  it('is the first of repeated parameters on the prefilled route', async () => {
    // 'Ann' wins over the repeated 'Eve', and the last name, absent from the address, becomes an
    // empty text.
    await openScreen(
      PrefilledCreateAccountScreen,
      '/onboarding/prefilled-create-account?firstName=Ann&firstName=Eve&email=a@b.com',
    );
    expect([getValue('first-name'), getValue('last-name'), getValue('email')]).toEqual([
      'Ann',
      '',
      'a@b.com',
    ]);
    expect(screen.getByText('Let’s get started')).toBeVisible();
  });
});

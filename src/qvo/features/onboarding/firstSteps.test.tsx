/*
 * Tests the first onboarding steps: creating the account, the combined quick start page, and the
 * route that the prefills choose. Many tests open a URL as a new customer against a fake server
 * whose answers are keyed by method and path, act through test IDs, and then check the requests,
 * the completed steps or the URL. Replacing or deleting an entry in app.answers midway changes
 * what later requests receive. Single cards and hooks are rendered on their own where no page is
 * needed.
 */
import { act, screen } from '@testing-library/react-native';

import { recordedCalls } from '@qvo/analytics/recorder';
import { TextField } from '@qvo/design-system/forms/TextField';
import { OrvaError } from '@qvo/providers/api/errors';
import {
  breakAnalytics,
  MOVE_IN,
  never,
  offline,
  renderInOnboarding,
  renderOnboarding,
  renderOnboardingHook,
} from '@qvo/testing/onboarding';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  renderApp,
  tap,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import { slowly, type Answer } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { done } from '../../../../sandbox/people/builders';
import { stepsOf } from '../../../../sandbox/state';
import { OnboardingCreateAccountContainer } from './account/OnboardingCreateAccountContainer';
import { mapAddressMatchToGetResidentPrefillMultiAddressMatch } from './addressMatch';
import { RenderCombinedPrefillsExperience } from './prefills/OnboardingCombinedPrefillsExperienceProvider';
import { CollapsibleCard } from './quickStart/CollapsibleCard';
import { QuickStartPageContainer } from './quickStart/QuickStartPageContainer';
import { useOnboardingCombinedPrefillsCardTemplate } from './quickStart/useOnboardingCombinedPrefillsCardTemplate';
import { useDirectIntegrationUtil } from './useDirectIntegrationUtil';
import { useOnboardingQuickStartPersistentState } from './useOnboardingQuickStartPersistentState';

const NEW_CUSTOMER = '6465550125';
const QUICK_START = '/onboarding/quick-start';
const PREFILL = 'GET /biller/prefill';
const AGREEMENTS = '/account/agreements';
const CREATE = '/account/create';

/**
 * A lookup that worked but found nobody. The tests expect it to be told apart from offline: it is
 * logged as no_data instead of network_error, and can lead to a different route.
 */
const notFound = new OrvaError({ code: 'Y60002', message: 'There is no resident record.' });

/**
 * The options are spread last, so a test can replace the phone number or the URL.
 */
const open = (url: string, options?: Options) =>
  renderOnboarding({ phone: NEW_CUSTOMER, url, ...options });

/** The name and properties of each event whose name contains the text. */
const eventsNamed = (text: string) =>
  recordedCalls('amplitude')
    .filter(({ call, args }) => call === 'track' && String(args[0]).includes(text))
    .map(({ args }) => args.slice(0, 2));

describe('creating the account', () => {
  const SUBMIT = 'create-account-submit-button';
  const AGREEMENTS_LIST = 'create-account-agreements-list';
  const resident = { firstName: 'Ann', lastName: 'Lee', email: 'ann@mail.com' };

  // Takes answers out of the options before merging them. Left inside, they would replace the
  // whole object through the last spread, and the default list of two agreements would be lost.
  const openForm = ({ answers, ...options }: Options = {}) =>
    open('/onboarding/create-account', {
      answers: {
        [`GET ${AGREEMENTS}`]: {
          pending: [{ type: 'ESIGN_CONSENT_AGREEMENT' }, { type: 'PRIVACY_POLICY' }],
        },
        ...answers,
      },
      ...options,
    });
  const getValues = (...fields: string[]) =>
    fields.map((field) => screen.getByTestId(`${field}-input`).props.value);

  async function fillIn() {
    // The spaces are deliberate: the create request is expected to carry the trimmed name 'Ann'.
    await enter('first-name-input', ' Ann ');
    await enter('last-name-input', 'Lee');
    await enter('email-input', 'ann@mail.com');
  }

  it('creates it, then accepts the agreements and subscribes to texts', async () => {
    const SUBSCRIBE = '/account/notifications/subscriptions';
    // The two stored flags add a marketing subscription and a third agreement to what the server
    // lists. The subscription is made to fail, to show that the user still reaches the next
    // screen.
    const app = await openForm({
      storage: {
        [PersistKey.SMS_MARKETING_OPT_IN]: 'true',
        [PersistKey.IS_REFERRAL_ACCEPTED]: 'true',
      },
      answers: { [`POST ${SUBSCRIBE}`]: offline },
      // This state of the step is expected to show up as isConfirmation: true in the create
      // request.
      prepare: (person) => (stepsOf(person, 'SPLIT_RENT').CREATE_ACCOUNT = 'NEEDS_CONFIRMATION'),
    });
    expect(screen.getByTestId(AGREEMENTS_LIST)).toHaveTextContent(
      'By creating an account, you agree to E-Sign Consent Agreement and Orva’s Privacy Policy.',
    );

    await fillIn();
    await press(SUBMIT);
    // Matching against an array also checks its length and order, so this fixes the sequence: the
    // account first, then its agreements, then the subscription.
    expect(app.requestsTo('POST /account/(create|agreements|notifications/*)')).toMatchObject([
      {
        path: CREATE,
        body: {
          ...resident,
          emailVerified: false,
          phoneNumber: `1${NEW_CUSTOMER}`,
          isConfirmation: true,
          categoryType: 'SPLIT_RENT',
          marketingConsent: true,
        },
      },
      {
        path: AGREEMENTS,
        body: {
          agreements: [
            'ESIGN_CONSENT_AGREEMENT',
            'PRIVACY_POLICY',
            'REFERRALS_TERMS_AND_CONDITIONS',
          ],
          categoryType: 'SPLIT_RENT',
        },
      },
      { path: SUBSCRIBE, body: { channel: 'SMS_MARKETING', enabled: true } },
    ]);
    expect(app.getStack()).toEqual(['/onboarding/property-search']);
    // The stored opt-in is reset although the subscription request failed.
    expect(await persistentStorage.getItem(PersistKey.SMS_MARKETING_OPT_IN)).toBe('false');
  });

  it('stays busy until the next screen is open', async () => {
    const app = await renderApp({ phone: NEW_CUSTOMER });
    await fillIn();
    // A slow status answer holds back the next screen after the account is made. The second press
    // falls into that gap, and the single create request shows that it was ignored.
    app.answers['GET /account/flow/onboarding'] = slowly(3_000);
    await press(SUBMIT);
    await press(SUBMIT);
    expect(app.sent(CREATE)).toHaveLength(1);
    expect(screen.getByTestId(SUBMIT)).toBeBusy();
  });

  it('continues when analytics fails', async () => {
    const app = await openForm();
    await fillIn();
    // Broken only after the form is filled in, so that the submission alone has to cope with it.
    // It is restored before the check, so a failed expectation cannot leave it broken for later
    // tests.
    const analytics = breakAnalytics();
    await press(SUBMIT);
    analytics.mockRestore();
    expect(app.getCompletedSteps()).toEqual(['CREATE_ACCOUNT']);
  });

  it('works in a route tree without prefills', async () => {
    const app = await open('/bare', { routes: { bare: OnboardingCreateAccountContainer } });
    await fillIn();
    await press(SUBMIT);
    expect(app.person.customer).toMatchObject(resident);
  });

  it('makes no account before its agreements have been shown', async () => {
    const app = await openForm({ answers: { [`GET ${AGREEMENTS}`]: offline } });
    await fillIn();
    await press(SUBMIT);
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();

    // Without the override the fake server gives its own list. This press only loads and shows it,
    // and nothing is created yet; the account is made by one more press, once the agreements are
    // on the screen.
    delete app.answers[`GET ${AGREEMENTS}`];
    await press(SUBMIT);
    expect(screen.getByTestId(AGREEMENTS_LIST)).toHaveTextContent(/E-Sign Consent Agreement/);
    expect(app.sent(CREATE)).toEqual([]);

    await press(SUBMIT);
    expect(app.sent(AGREEMENTS)).toMatchObject([{ agreements: { length: 4 } }]);
    expect(app.getCompletedSteps()).toEqual(['CREATE_ACCOUNT']);
  });

  it('lets people past agreements that the server refuses to list', async () => {
    // An error with this code is a refusal, not a lost connection. In contrast to the offline
    // case, the first press goes through and no agreements are sent.
    const refused = new OrvaError({ code: 'A40012', message: '' });
    const app = await openForm({ answers: { [`GET ${AGREEMENTS}`]: refused } });
    await fillIn();
    await press(SUBMIT);
    expect(app.sent(AGREEMENTS)).toEqual([]);
    expect(app.getCompletedSteps()).toEqual(['CREATE_ACCOUNT']);
  });

  it('names what is new to somebody who has an account, until it is accepted', async () => {
    const app = await renderApp({ phone: '9195550130', url: '/move-in' });
    await tap('Get started');
    // Only the move-in terms are new to this customer. The form calls them the User Agreement,
    // while the request below sends them as MOVE_IN_TERMS_AND_CONDITIONS.
    expect(screen.getByTestId(AGREEMENTS_LIST)).toHaveTextContent(
      'By creating an account, you agree to Orva’s User Agreement.',
    );
    await press(SUBMIT);
    expect(app.sent(AGREEMENTS)).toMatchObject([{ agreements: ['MOVE_IN_TERMS_AND_CONDITIONS'] }]);

    // Opens the form again, now that the agreement has been accepted, to see that it is no longer
    // listed.
    await navigate('/onboarding/create-account');
    expect(screen.getByTestId(SUBMIT)).toBeOnTheScreen();
    expect(screen.queryByTestId(AGREEMENTS_LIST)).toBeNull();
  });

  it('needs one press where nothing is new, also after a failed read', async () => {
    const app = await renderApp({
      phone: '9195550130',
      url: '/move-in',
      answers: { [`GET ${AGREEMENTS}`]: offline },
      // With the move-in terms already accepted, the list that the press fetches has nothing new
      // to show. The same press therefore goes on to create the account, whereas newly found
      // agreements would cost another one.
      prepare: ({ agreements }) =>
        agreements.push({ type: 'MOVE_IN_TERMS_AND_CONDITIONS', version: 3 }),
    });
    await tap('Get started');
    delete app.answers[`GET ${AGREEMENTS}`];
    await press(SUBMIT);
    expect(screen.queryByTestId(AGREEMENTS_LIST)).toBeNull();
    expect(app.sent(CREATE)).toHaveLength(1);
  });

  it('accepts the agreements that were shown, even after a failed refetch', async () => {
    const app = await openForm();
    await fillIn();
    // Set only after the list has been shown, so that the refetch on return fails. The agreements
    // already on the screen must stay there and must be the ones accepted.
    app.answers[`GET ${AGREEMENTS}`] = offline;
    await leaveForFourMinutes();

    expect(screen.getByTestId(AGREEMENTS_LIST)).toBeOnTheScreen();
    await press(SUBMIT);
    expect(app.sent(AGREEMENTS)).toHaveLength(1);
  });

  // The columns are the error code, the text under the email field, and whether the general error
  // modal opens. The first two codes concern the address and are explained at the field; the third
  // code and a lost connection open the modal.
  it.each([
    ['A40017', 'The email address is already in use by another account.', false],
    ['A40021', 'This looks like an invalid email address', false],
    ['A40012', '', true],
    [undefined, '', true],
  ])('explains the failure %s', async (code, fieldError, opensSheet) => {
    const app = await openForm({
      answers: { [`POST ${CREATE}`]: code ? new OrvaError({ code, message: 'no' }) : offline },
    });
    await fillIn();
    await press(SUBMIT);

    // A missing error element becomes an empty string here, so the last two rows also check that
    // the field shows no error.
    expect(screen.queryByTestId('email-input-error-message')?.props.children ?? '').toBe(
      fieldError,
    );
    expect(screen.queryByTestId('generic-error-modal') !== null).toBe(opensSheet);
    expect(app.events('signup_account_creation_error_on_cta')).toHaveLength(1);
    // The agreements follow the creation, so a failed creation must leave them unsent and the step
    // open.
    expect(app.sent(AGREEMENTS)).toEqual([]);
    expect(app.getCompletedSteps()).toEqual([]);
  });

  it.each<[string, Answer, string]>([
    ['a record', { resident: { lastName: 'Lee' } }, 'prefills_resident_account_create_succ'],
    ['no record', notFound, 'no_data'],
    ['a failure', offline, 'network_error'],
    ['nothing in time', never, 'timed_out'],
  ])('opens after the prefill returns %s, and logs that', async (_, prefill, outcome) => {
    await openForm({ answers: { [PREFILL]: prefill } });
    // Long enough for a prefill that never answers to be given up. In all four cases the form must
    // be open by then.
    await wait(2000);
    expect(JSON.stringify(eventsNamed('prefills_resident'))).toContain(outcome);
    // Just the first row ends in 'succ', so only there is the last name filled in.
    expect(getValues('last-name')).toEqual([outcome.endsWith('succ') ? 'Lee' : '']);
  });

  it('prefers the account’s own details to the prefill, and logs nothing then', async () => {
    await openForm({
      answers: { [PREFILL]: { resident } },
      prepare: (person) => (person.customer.email = 'old@mail.com'),
    });
    // A stored email is enough to set the whole prefill aside: the first name stays empty instead
    // of becoming 'Ann'.
    expect(getValues('first-name', 'email')).toEqual(['', 'old@mail.com']);
    expect(eventsNamed('prefills_resident')).toEqual([]);
  });

  it('keeps typed text when a prefill arrives later', async () => {
    const app = await openForm();
    await enter('first-name-input', 'Anna');

    // Resolves with the resident after one second; setTimeout passes its third argument on to the
    // callback. The delay leaves time to look at the form before and after the arrival.
    app.answers[PREFILL] = () => new Promise((resolve) => setTimeout(resolve, 1000, { resident }));
    await leaveForFourMinutes();
    expect(getValues('first-name')).toEqual(['Anna']);
    await wait(1000);
    // The late prefill fills the untouched last name but leaves 'Anna' alone. Filling a field this
    // way must not be logged as an edit, hence one event for the first name and none for the last.
    expect(getValues('first-name', 'last-name')).toEqual(['Anna', 'Lee']);
    expect(app.events('signup_account_creation_first_name_edit')).toHaveLength(1);
    expect(app.events('signup_account_creation_last_name_edit')).toEqual([]);
  });

  it('takes the first of repeated params on the prefilled route', async () => {
    // Expo Router delivers a repeated param as an array, so the page has to choose one value. The
    // missing last name must give an empty field.
    await open('/onboarding/prefilled-create-account?firstName=Ann&firstName=Eve&email=a@b.com');
    expect(getValues('first-name', 'last-name', 'email')).toEqual(['Ann', '', 'a@b.com']);
    expect(screen.getByText('Let’s get started')).toBeVisible();
  });
});

describe('quick start', () => {
  const SUBMIT = 'onboarding-combined-prefills-submit-button';
  const CONNECT = '/biller/connect';
  const address = { addressLine1: '1 Elm St', city: 'Rye', state: 'NY', zipCode: '10580' };
  const resident = {
    firstName: 'Ann',
    lastName: 'Lee',
    email: 'ann@mail.com',
    estimatedRentAmountCent: 150_000,
  };

  const QuickStart = () => (
    <RenderCombinedPrefillsExperience>
      <QuickStartPageContainer />
    </RenderCombinedPrefillsExperience>
  );

  // No current prefills experience shows this page, so it is mounted without the route's redirect.
  const openQuickStart = (answers: Options['answers']) =>
    open(QUICK_START, {
      routes: { 'onboarding/(quick-start)/quick-start': QuickStart },
      experiments: {
        'qvo-onboarding-combined-pre-fill-ux-mid-september-25': 'treatment',
        'qvo-bill-connect-improvements-mid-october-25': 'separate',
      },
      answers: {
        [PREFILL]: { resident, propertyId: 7, unit: 'u1' },
        'GET /biller/properties/7': { propertyId: 7, identityBillerId: 70, address },
        'GET /biller/properties/7/units/u1': {},
        ...answers,
      },
    });

  it('submits the first three steps together, and stops at one that fails', async () => {
    const app = await openQuickStart({
      [`POST ${CONNECT}`]: { matchStatus: 'FAILED' },
      'POST /offer/initiate': {},
    });
    // The prefilled 150,000 cents appear as $1,500.
    expect(screen.getByText('$1,500')).toBeOnTheScreen();
    await press(SUBMIT);
    // The failed match ends the chain at the connect request, so the offer is not initiated. The
    // account made before it stays completed.
    const sent = app.requestsTo('POST /(account/create|account/agreements|biller/*|offer/*)');
    expect(sent.map(({ path }) => path)).toEqual([CREATE, AGREEMENTS, CONNECT]);
    expect(
      screen.getByTestId('onboarding-quick-start-bill-connect-failed-modal'),
    ).toBeOnTheScreen();
    expect(app.getCompletedSteps()).toEqual(['CREATE_ACCOUNT']);

    app.answers[`POST ${CONNECT}`] = { matchStatus: 'MATCHED' };
    await press(SUBMIT);
    // Index 1 is the retry made by the second press. Its billerId 70 is the identityBillerId of
    // property 7, and the rent now goes out in cents, unformatted.
    expect(app.sent(CONNECT)[1]).toMatchObject({ billerId: 70, unit: 'u1', ...address });
    expect(app.sent('/offer/initiate')).toEqual([{ estimatedBillAmountCent: 150_000 }]);
    expect(app.getCompletedSteps().at(-1)).toBe('ESTIMATE_RENT');
  });

  it('opens the email card when the address is taken', async () => {
    await openQuickStart({ [`POST ${CREATE}`]: new OrvaError({ code: 'A40017', message: '' }) });
    await press(SUBMIT);
    expect(screen.getByText(/already in use by another account/)).toBeOnTheScreen();
    // The button stays disabled until the email card is saved with another address; otherwise the
    // same refused email could be submitted again.
    expect(screen.getByTestId(SUBMIT)).toBeDisabled();

    await enter('email-card-email-input', 'new@mail.com');
    await press('email-card-save-button');
    expect(screen.getByText('new@mail.com')).toBeOnTheScreen();
    expect(screen.getByTestId(SUBMIT)).toBeEnabled();
  });

  it('keeps what the user types when the prefill fails and during a refetch', async () => {
    // With no prefill the name card starts empty, which is why it asks for a first name as soon as
    // it is opened.
    const app = await openQuickStart({ [PREFILL]: offline });
    await press('name-card-edit-button');
    expect(screen.getByText('First name is required.')).toBeOnTheScreen();
    await enter('name-card-first-name-input', 'Eve');
    await enter('name-card-last-name-input', 'Ray');
    // This refetch never finishes, so it is still running when the user returns. The typed names
    // are not saved yet at that point and must survive it.
    app.answers[`GET ${AGREEMENTS}`] = never;
    await leaveForFourMinutes();
    await press('name-card-save-button');
    expect(screen.getByText('Eve Ray')).toBeOnTheScreen();
    expect(screen.getByTestId('search-for-property-link')).toBeOnTheScreen();
  });

  it('keeps a card open that cannot be saved', async () => {
    // Saving is made to fail, but the first press does not get that far, because the validation
    // rejects an empty email. With 'a' entered the validation passes, and the rejection has to
    // show up as a message in the card.
    const onSave = jest.fn().mockRejectedValue(new Error('full'));
    const Card = () => (
      <CollapsibleCard
        title="Email"
        fieldType="email"
        onSave={onSave}
        validation={({ email }) => (email ? [] : [{ field: 'email', message: 'Needed' }])}
        testID="card"
      >
        <TextField name="email" testID="input" />
      </CollapsibleCard>
    );
    await renderInOnboarding(Card, { phone: NEW_CUSTOMER });
    await press('card-edit-button');
    await press('card-save-button');
    expect(screen.getByText('Needed')).toBeOnTheScreen();
    expect(onSave).not.toHaveBeenCalled();

    await enter('input', 'a');
    await press('card-save-button');
    expect(screen.getByText('An error occurred while saving')).toBeOnTheScreen();
  });

  it('keeps what two screens store one after the other', async () => {
    const { result } = await renderOnboardingHook(
      () => ({
        search: useOnboardingQuickStartPersistentState(),
        page: useOnboardingQuickStartPersistentState(),
      }),
      { phone: NEW_CUSTOMER },
    );
    const property = { connectBillerRequest: { billerId: 1 } };
    await act(() => result.current.search.setNonDirectIntegrationProperty(property));
    // The second instance writes the rent without having set a property itself. It must build on
    // what the first one stored, or the property would be lost.
    await act(() => result.current.page.setEstimatedRentAmountCents(90_000));
    expect(result.current.page).toMatchObject({ property, estimatedRentAmountCent: 90_000 });
    // Zero clears the estimate, which is then read back as undefined.
    await act(() => result.current.page.setEstimatedRentAmountCents(0));
    expect(result.current.page.estimatedRentAmountCent).toBeUndefined();
  });

  // Both limits are inclusive: 30,000 cents are $300 and 1,000,000 cents are $10,000, and one cent
  // beyond either is refused. Text that is not a number and an empty field are refused as well.
  it.each([
    ['29999', false],
    ['30000', true],
    ['1000000', true],
    ['1000001', false],
    ['12a', false],
    ['', false],
  ])('takes a rent of %j cents: %p', async (rentAmountCent, isValid) => {
    const { result: card } = await renderOnboardingHook(
      () => useOnboardingCombinedPrefillsCardTemplate('money', { rentAmountCent }, true),
      { phone: NEW_CUSTOMER },
    );
    expect(card.current.isValid).toBe(isValid);
    // A valid amount gives an empty list, so the optional access turns it into undefined.
    expect(card.current.validation({ rentAmountCent })[0]?.message).toBe(
      isValid ? undefined : 'Enter an amount between $300 and $10,000.',
    );
  });
});

describe('the prefills', () => {
  // The rent of 0 and the absent last name are deliberate. Zero must still reach the URL as an
  // amount, and the log must tell present fields from absent ones.
  const resident = { firstName: 'Ann', email: 'ann@mail.com', estimatedRentAmountCent: 0 };
  const address = {
    addressLine1: '1 Elm St',
    addressLine2: ' ',
    city: 'Rye',
    state: 'NY',
    zipCode: '1',
  };
  const property = { propertyId: 7, identityBillerId: 70, name: 'Elm Court', address };
  const unit = { unit: 'u1', label: 'Apt 1', address };

  // Names the step that must be done before each step comes up. CREATE_ACCOUNT is the first, so it
  // has none and arrive completes nothing for it.
  const previousSteps = {
    CREATE_ACCOUNT: undefined,
    SELECT_PROPERTY: 'CREATE_ACCOUNT',
    ESTIMATE_RENT: 'SELECT_PROPERTY',
    CREDIT_CHECK: 'ESTIMATE_RENT',
  } as const;
  type Step = keyof typeof previousSteps;

  // Left blank, because they redirect again or log prefill events of their own.
  const blankRoutes = Object.fromEntries(
    [
      '(biller-connect)/prefills-check',
      '(biller-connect)/choose-address',
      '(biller-connect)/unit-selection',
      '(biller-connect)/confirm-address',
      '(rent-amount)/prefilled-rent-amount',
    ].map((route) => [`onboarding/${route}`, () => null]),
  );

  // Opens quick start at the given step and lets it redirect. Without a variant the experiment is
  // left out altogether, which is a separate case from 'control'.
  const arrive = (step: Step, variant: string | undefined, matches: Answer, options?: Options) =>
    open(QUICK_START, {
      experiments: variant ? { 'qvo-bill-connect-improvements-mid-october-25': variant } : {},
      answers: { 'GET /biller/prefill/matches': matches },
      routes: blankRoutes,
      prepare: (person) => {
        // Differs from the prefilled 'Ann', so the URL shows whether a name came from the account
        // or from the prefill.
        person.customer.firstName = 'Known';
        const previous = previousSteps[step];
        if (previous) done(person, 'SPLIT_RENT', previous);
      },
      ...options,
    });

  // The columns are the step, the variant, the expected URL and the answer with the matches. For
  // SELECT_PROPERTY with 'separate' the number of matches decides: none leads to prefills-check,
  // two to choose-address, and one to confirm-address if its unit is known or to unit-selection if
  // not. A record that is not found leads to property-search instead.
  it.each<[Step, string | undefined, string, Answer]>([
    // Without the experience, loading does not delay the redirect.
    ['CREATE_ACCOUNT', undefined, 'create-account', never],
    ['SELECT_PROPERTY', 'control', 'prefills-check', {}],
    ['ESTIMATE_RENT', 'combined', 'rent-amount', { resident }],
    ['CREDIT_CHECK', 'separate', 'tech-issue', { resident }],

    [
      'CREATE_ACCOUNT',
      'separate',
      'prefilled-create-account?firstName=Ann&email=ann@mail.com',
      { resident },
    ],
    ['CREATE_ACCOUNT', 'separate', 'prefilled-create-account?firstName=Known', notFound],
    ['CREATE_ACCOUNT', 'separate', 'create-account', offline],

    ['SELECT_PROPERTY', 'separate', 'property-search', notFound],
    ['SELECT_PROPERTY', 'separate', 'prefills-check', { addresses: [] }],
    ['SELECT_PROPERTY', 'separate', 'choose-address', { addresses: [{ property }, { property }] }],
    [
      'SELECT_PROPERTY',
      'separate',
      'unit-selection?withPrefillData=true&property=7',
      { addresses: [{ property }] },
    ],
    [
      'SELECT_PROPERTY',
      'separate',
      'confirm-address?withPrefillData=true&property=7&unit=u1',
      { addresses: [{ property, unit }] },
    ],

    ['ESTIMATE_RENT', 'separate', 'prefilled-rent-amount?rentAmountInCents=0', { resident }],
    ['ESTIMATE_RENT', 'separate', 'prefilled-rent-amount', notFound],
    ['ESTIMATE_RENT', 'separate', 'rent-amount', {}],
  ])('start %s for the variant %s at %s', async (step, variant, url, matches) => {
    const app = await arrive(step, variant, matches);
    expect(app.getUrl()).toBe(`/onboarding/${url}`);
  });

  it('are not used for other products', async () => {
    // The matches never arrive here, so reaching the form shows that move-in does not wait for
    // them.
    const app = await arrive('CREATE_ACCOUNT', 'separate', never, { storage: MOVE_IN });
    expect(app.getUrl()).toBe('/onboarding/create-account');
  });

  it('are skipped when they time out', async () => {
    const app = await arrive('SELECT_PROPERTY', 'separate', never);
    // Nothing redirects while the matches are still pending. Once the five seconds have passed,
    // the step goes on to prefills-check as if there were none.
    expect(app.getPath()).toBe(QUICK_START);
    await wait(5000);
    expect(app.getPath()).toBe('/onboarding/prefills-check');
    expect(eventsNamed('prefills')).toMatchObject([
      ['onboarding_multi_address_match_prefills_fail', { errorReason: 'timed_out' }],
    ]);
  });

  it.each<[Step, string, object]>([
    ['SELECT_PROPERTY', 'prefills_resident_address_fail', { error_reason: 'missing_unit_info' }],
    ['ESTIMATE_RENT', 'prefills_est_rent_inn_fallback', { fallback_reason: 'zero_amount' }],
  ])('log their outcome for %s once', async (step, event, properties) => {
    await arrive(step, 'separate', { resident, addresses: [{ property }] });
    // The match covers the whole array, so exactly these two events may be logged. The rent of 0
    // counts as an amount in the first event, yet gives the zero_amount fallback in the second.
    // The address fails because its property comes without a unit.
    expect(eventsNamed('prefills')).toMatchObject([
      [
        'onboarding_multi_address_match_prefills_success',
        {
          hasFirstName: true,
          hasLastName: false,
          hasEmail: true,
          hasRentAmount: true,
          addressMatchesReceived: 1,
        },
      ],
      [event, properties],
    ]);
  });

  describe('of a known property', () => {
    // The mapper needs a decision that only a hook can give, so the hook is rendered first, with
    // the flags already set. The cast below lets the tests pass incomplete matches.
    async function getMapper(flags?: Options['flags']) {
      const { result } = await renderOnboardingHook(useDirectIntegrationUtil, {
        phone: NEW_CUSTOMER,
        flags,
      });
      return (match: object) =>
        mapAddressMatchToGetResidentPrefillMultiAddressMatch(
          result.current.shouldUseUnitAddress,
          match as never,
        );
    }

    it('show its address, and cannot connect without a unit', async () => {
      const map = await getMapper();
      expect(map({ property })).toMatchObject({ isMissingUnit: true, displayAddressAs: address });
      expect(map({ property })).not.toHaveProperty('connectBillerRequest');
      // A unit without an address of its own is shown as 'u1' in the second line with an empty
      // city, while the connect request takes its city, 'Rye', from the property.
      expect(map({ property, unit: { unit: 'u1' } })).toMatchObject({
        displayAddressAs: { addressLine1: '1 Elm St', addressLine2: 'u1', city: '' },
        connectBillerRequest: { billerId: 70, billerPublicId: '', unit: 'u1', city: 'Rye' },
      });
    });

    it.each([
      [false, ''],
      [true, 'Rye'],
    ])('with the fallback flag %p give a unit without a city %j', async (isOn, city) => {
      const map = await getMapper({ 'property-address-fallback': isOn });
      // This unit has an address, but its city is blank. With the flag off the blank is kept; with
      // it on, the city of the property is used.
      const unitWithoutCity = { ...unit, label: undefined, address: { ...address, city: '' } };
      expect(map({ property, unit: unitWithoutCity }).connectBillerRequest?.city).toBe(city);
    });
  });
});

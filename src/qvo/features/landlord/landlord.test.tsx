/*
 * Runs the landlord pages inside the app against a sandbox server. Most tests open a flow at a
 * path through open, press buttons by test id, and then check the path, the requests sent or the
 * stored values. FLOWS holds the renter and start state of each flow, and the sandbox person can
 * be changed in the middle of a test. Answers given per endpoint override the normal ones until
 * they are deleted. The table at the end calls findLandlordScreen directly, without rendering.
 */
import { screen } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { shareText } from '@qvo/services/share/share';
import { MOVE_IN, offline, renderOnboarding } from '@qvo/testing/onboarding';
import { enter, navigate, press, pressTwice, wait, type Options } from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { acceptAsLandlord } from '../../../../sandbox/endpoints/billers';
import { accountOf, home } from '../../../../sandbox/people/builders';
import { stepsOf, type Person } from '../../../../sandbox/state';
import { findLandlordScreen } from './P2PPropertyConfirmation';

// Both mocks resolve to true, so copying and sharing count as done without touching the device.
// Their recorded calls show what would have been sent.
jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('@qvo/services/share/share', () => ({ shareText: jest.fn(async () => true) }));

const { P2P_WAITING_FOR_PROPERTY_TO_CONFIRM, P2P_LANDLORD_EMAIL, ORVA_VOZEZARE_ADDRESS_ENTRY } =
  PersistKey;

const INVITE = '/biller/*/invite/generate';
const ERROR_SHEET = 'generic-error-modal';

/** Switches a step-up customer's new property to an invited landlord. */
function inviteLandlord(person: Person) {
  // The new property is the last connection. The landlord's step is set on the account behind it
  // and the onboarding step is put back to PENDING, so that both tell the same story.
  const connection = person.connections.at(-1)!;
  connection.billerConnection!.billerType = 'P2P';
  accountOf(person, connection).landlord.step = 'WAITING_FOR_PROPERTY';
  stepsOf(person, 'SPLIT_RENT').P2P_PROPERTY_CONFIRMATION = 'PENDING';
}

/** In each flow, a renter who is waiting for their landlord. */
const FLOWS = {
  onboarding: { root: '/onboarding', phone: '2125550117' },
  'split-rent': {
    root: '/flows/split-rent',
    phone: '2125550117',
    flags: { 'onboarding-foundation': true },
  },
  reapply: { root: '/reapply/(reapply)', phone: '9195550102' },
  relink: { root: '/relink', phone: '9195550111' },
  'step-up': {
    root: '/reapply/(step-up)',
    phone: '9195550122',
    flags: { 'move-in-step-up-to-split-rent': true },
    storage: MOVE_IN,
    prepare: inviteLandlord,
  },
} satisfies Record<string, Options & { root: string }>;
/**
 * satisfies keeps the literal keys, so Flow is the union of the flow names, and a new entry joins
 * the test that runs over Object.keys(FLOWS).
 */
type Flow = keyof typeof FLOWS;

/**
 * Options in more win over those of the flow, key by key and without merging: a storage or prepare
 * passed for step-up would replace MOVE_IN or inviteLandlord entirely.
 */
async function open(flow: Flow, path: string, more: Options = {}) {
  const { root, ...options } = FLOWS[flow];
  // The group in parentheses stays in the url, because reapply and step-up share the path
  // /reapply. isAt cuts it off again, so property-accept in step-up is compared as
  // /reapply/property-accept.
  const url = `${root}/${path}`;
  // These two flows choose their own first screen.
  const isOpenedLater = flow === 'split-rent' || flow === 'step-up';
  const app = await renderOnboarding({ ...options, ...more, url: isOpenedLater ? '/' : url });
  if (isOpenedLater) await navigate(url);
  /** The group's name tells reapply from step-up, and the path leaves it out. */
  const isAt = (page: string) =>
    app.getPath() === `${root.replace(/\/\(.*/, '')}/${page}` &&
    /"name":"[^"]*\(reapply\)/.test(JSON.stringify(app.getRouterState())) === (flow === 'reapply');
  return { ...app, isAt };
}

// Clears the recorded calls but keeps the mock implementations. Without it, mock.calls[0] could be
// a message from an earlier test.
beforeEach(jest.clearAllMocks);

describe('the invite', () => {
  const PAGE = 'invite-your-property';

  it.each<Flow>(['onboarding', 'step-up'])('follows the set-up page in %s', async (flow) => {
    const app = await open(flow, 'set-up-property');
    await press('set-up-property-screen-cta');
    expect(app.isAt(PAGE)).toBe(true);
  });

  it.each<[Flow, string]>([
    ['onboarding', `Rosa at ${home.addressLine1}`],
    ['relink', 'Lena at 9 Oak Avenue'],
  ])('names the right address and unlocks Continue in %s', async (flow, words) => {
    // The customer's own address is set to home in both rows. Relink must still name 9 Oak Avenue,
    // so the message cannot simply use the customer's address.
    await open(flow, PAGE, { prepare: (person) => (person.customer.address = home) });
    expect(screen.getByTestId('continue-button')).toBeDisabled();
    await press('share-button');
    const [message] = jest.mocked(shareText).mock.calls[0]!;
    expect(message).toMatch(new RegExp(`${words}.*\n\nhttps://invite\\S+$`));
    expect(screen.getByTestId('continue-button')).toBeEnabled();
  });

  it.each(['share-button', 'copy-button'])(
    'sends nothing without a link, which the %s requests again',
    async (button) => {
      // The request made on opening fails. Deleting the answer lets the next one succeed, so the
      // first press only fetches the link and the second press uses it.
      const app = await open('onboarding', PAGE, { answers: { [`POST ${INVITE}`]: offline } });
      delete app.answers[`POST ${INVITE}`];
      await press(button);
      expect(app.sent(INVITE)).toHaveLength(2);
      expect([shareText, copyText].flatMap((send) => jest.mocked(send).mock.calls)).toEqual([]);
      expect(screen.queryByText('Link copied')).toBeNull();
      expect(screen.getByTestId('continue-button')).toBeDisabled();
      await press(button);
      expect(screen.getByTestId('continue-button')).toBeEnabled();
    },
  );

  it.each([
    ['WA', false],
    ['wa', true],
  ])('can be shared from %s: %s', async (state, canShare) => {
    await open('onboarding', PAGE, {
      prepare: (person) => (person.customer.address = { ...home, state }),
    });
    expect(screen.queryByTestId('share-button') !== null).toBe(canShare);
    expect(screen.queryByText(/not permitted/) === null).toBe(canShare);
  });
});

const WAITING = 'waiting-for-property-to-confirm';

describe('the reminder', () => {
  const PAGE = 'remind-your-property';
  const REMIND = '/biller/invite/remind';

  it('is mailed once for any number of presses, and remembered', async () => {
    // The three seconds keep the request open while the other presses happen. Those must be
    // ignored, so the page is still the same before the wait and the mail goes out once.
    const app = await open('onboarding', PAGE, { answers: { [`POST ${REMIND}`]: slowly(3_000) } });
    await enter('remind-property-input', 'lord@');
    expect(screen.getByTestId('send-button')).toBeDisabled();
    await enter('remind-property-input', 'lord@example.com');
    await pressTwice('send-button');
    await press('skip-button');
    expect(app.isAt(PAGE)).toBe(true);
    await wait(3_000);
    expect(app.sent(REMIND)).toEqual([{ email: 'lord@example.com' }]);
    expect(app.isAt(WAITING)).toBe(true);
    expect(screen.getByText(/lord@example.com/)).toBeOnTheScreen();
  });

  it('keeps the address when sending fails', async () => {
    await open('onboarding', PAGE, { answers: { [`POST ${REMIND}`]: offline } });
    await enter('remind-property-input', 'lord@example.com');
    await press('send-button');
    expect(screen.getByTestId(ERROR_SHEET)).toBeOnTheScreen();
    expect(screen.getByTestId('remind-property-input')).toHaveProp('value', 'lord@example.com');
    // useReminder stores the address only after the request succeeded, so a failure leaves the key
    // unset and the waiting page cannot claim that a mail was sent.
    expect(await persistentStorage.getItem(P2P_LANDLORD_EMAIL)).toBeNull();
  });
});

describe('waiting for the landlord', () => {
  const CANCEL = '/biller/invite/cancel';
  const switchToPortal = async () => {
    await press('invite-property-open-modal-link');
    await press('cancel-invite-modal-primary-button');
  };

  it.each(Object.keys(FLOWS) as Flow[])('ends within one poll and stays in %s', async (flow) => {
    const app = await open(flow, WAITING);
    await wait(5_000);
    expect(app.isAt(WAITING)).toBe(true);
    expect(await persistentStorage.getItem(P2P_WAITING_FOR_PROPERTY_TO_CONFIRM)).toBe('true');

    acceptAsLandlord(app.person);
    await wait(5_500);
    expect(app.isAt('property-accept')).toBe(true);
  });

  it('offers no way home after a new invite to a renter who reapplies', async () => {
    const app = await open('reapply', 'invite-your-property', {
      // Clears the invited landlord so that the flow begins with a new invite. Sharing it unlocks
      // Continue, which leads to the reminder page, and skipping that leads to the waiting page.
      prepare: (person) => (accountOf(person, person.connections.at(-1)!).landlord.step = null),
    });
    await press('share-button');
    await press('continue-button');
    await press('skip-button');
    expect(app.isAt(WAITING)).toBe(true);
    expect(screen.queryByTestId('header-close-button')).toBeNull();
  });

  // Storage holds strings, so the address is serialized. Only the first line differs from home,
  // which makes the source of the value visible in the row for relink.
  const typed = JSON.stringify({ ...home, addressLine1: '3 Typed Road' });
  it.each<[Flow, Options, string]>([
    ['onboarding', {}, '12 Birch Lane'],
    ['relink', { storage: { [ORVA_VOZEZARE_ADDRESS_ENTRY]: typed } }, '3 Typed Road'],
    ['step-up', {}, home.addressLine1],
  ])('can switch to the rent portal in %s', async (flow, options, addressLine1) => {
    const app = await open(flow, WAITING, options);
    await switchToPortal();
    expect(app.sent(CANCEL)).toHaveLength(1);
    expect(app.isAt('orva-anywhere-intro')).toBe(true);
    expect(app.getParams()).toMatchObject({ addressLine1, addressState: 'TX' });
    expect(await persistentStorage.getItem(P2P_WAITING_FOR_PROPERTY_TO_CONFIRM)).toBe('false');
  });

  it.each([
    ['was refused', new OrvaError({ code: 'G20000', message: 'No' })],
    ['is under way', slowly(3_000)],
  ])('switches to the portal after the link %s, with no invitation left', async (_, link) => {
    const app = await open('onboarding', WAITING, { answers: { [`POST ${INVITE}`]: link } });
    await switchToPortal();
    // Lets the slow link arrive after the switch. The landlord's step must be null even then.
    await wait(3_000);
    expect(app.isAt('orva-anywhere-intro')).toBe(true);
    expect(accountOf(app.person, app.person.connections[0]!).landlord.step).toBeNull();
  });

  it('continues when the invite could not be canceled', async () => {
    // Only the cancel request fails. The renter must stay on the page with the flag still 'true',
    // since the landlord is still invited.
    const app = await open('onboarding', WAITING, { answers: { [`POST ${CANCEL}`]: offline } });
    await switchToPortal();
    expect(app.isAt(WAITING)).toBe(true);
    expect(await persistentStorage.getItem(P2P_WAITING_FOR_PROPERTY_TO_CONFIRM)).toBe('true');
  });
});

describe('what the landlord confirmed', () => {
  const PAGE = 'property-accept';
  const CHANGES = '/account/*/unconfirmed-changes';
  // 210_050 cents are $2,100.50, so a page that dropped the cents would fail.
  const rentAmountChange = { id: 'rent', rentAmountCents: 210_050 };
  const addressChange = { id: 'address', ...home, addressLine1: '4 True Road' };

  // Each row gives the changes, the ids to be sent, the logged screen type, and the address line
  // and rent on screen. The ids go out with address before rent, although the last row lists the
  // rent first.
  it.each([
    [{}, [], 'generic', home.addressLine1, '$2,000'],
    [{ rentAmountChange }, ['rent'], 'rent', home.addressLine1, '$2,100.50'],
    [
      { rentAmountChange, addressChange },
      ['address', 'rent'],
      'address_rent',
      '4 True Road',
      '$2,100.50',
    ],
  ])('is shown and then accepted: %j', async (changes, issueIds, screen_type, line, rent) => {
    const app = await open('onboarding', PAGE, {
      prepare: (person) => {
        person.customer.address = home;
        acceptAsLandlord(person);
        // Copied, so that adding or removing a change on the person cannot alter the row of the
        // table.
        accountOf(person, person.connections[0]!).unconfirmedChanges = { ...changes };
      },
    });
    expect(screen.getByText(line)).toBeOnTheScreen();
    expect(screen.getByText(rent)).toBeOnTheScreen();
    expect(screen.queryAllByText('Updated')).toHaveLength(issueIds.length);
    await press('property-accept-cta');
    expect(app.sent(CHANGES)).toEqual([{ issueIds }]);
    expect(app.events('p2p_property_finished_signup_generic_cta_clicked')).toMatchObject([
      { flow: 'onboarding', screen_type },
    ]);
    expect(app.isAt('approved-reminder')).toBe(true);
  });

  // The page first opens while nothing is confirmed, so a response without the new rent is cached.
  // Navigating to the same path again must read anew, or the old amount would stay.
  it('is refetched when the cached response predates it', async () => {
    const app = await open('onboarding', PAGE);
    acceptAsLandlord(app.person, { rentCents: 210_050 });
    await navigate(`/onboarding/${PAGE}`);
    expect(screen.getByText('$2,100.50')).toBeOnTheScreen();
  });

  it('is shown only once it has been read', async () => {
    const app = await open('reapply', PAGE, {
      prepare: (person) => acceptAsLandlord(person, { rentCents: 210_050 }),
      answers: { [`GET ${CHANGES}`]: offline },
    });
    expect(screen.queryByText(/\$/)).toBeNull();
    delete app.answers[`GET ${CHANGES}`];
    await press('not-loaded-retry');
    // The new property, not the one that is still on the account.
    expect(screen.getByText('9 Oak Avenue')).toBeOnTheScreen();
    await press('property-accept-cta');
    expect(app.sent(CHANGES)).toEqual([{ issueIds: [expect.any(String)] }]);
    expect(app.getCompletedSteps()).toEqual(['P2P_PROPERTY_CONFIRMATION']);
  });

  it('is not accepted before the latest of it has been seen', async () => {
    // Counts the reads to let only the first one succeed, with no changes in it. The landlord did
    // change the rent, so the page opens without knowing of it, and the read made on pressing the
    // button fails.
    let reads = 0;
    const app = await open('onboarding', PAGE, {
      prepare: (person) => acceptAsLandlord(person, { rentCents: 210_050 }),
      answers: {
        [`GET ${CHANGES}`]: () => {
          reads += 1;
          return reads === 1 ? {} : offline;
        },
      },
    });
    await press('property-accept-cta');
    expect(screen.getByTestId(ERROR_SHEET)).toBeOnTheScreen();

    delete app.answers[`GET ${CHANGES}`];
    // Now the read succeeds and brings a rent that is not yet on screen. This press shows it
    // instead of accepting it; only the next press, with nothing new to see, sends the id.
    await press('property-accept-cta');
    expect(screen.getByText('$2,100.50')).toBeOnTheScreen();
    expect(app.sent(CHANGES)).toEqual([]);

    await press('property-accept-cta');
    expect(app.sent(CHANGES)).toEqual([{ issueIds: [expect.any(String)] }]);
  });
});

describe('the intro', () => {
  const CONTINUE = 'orva-anywhere-how-it-works-proceed-button';
  const CONNECT = '/biller/connect';
  const PAGE = 'p2p-intro?addressLine1=9 Elm Street&city=Reno&addressState=NV&zipCode=89501';
  const openIntro = (path: string, options?: Options) =>
    open('onboarding', path, { phone: '9195550131', ...options });

  it('connects the typed address once for two presses', async () => {
    const app = await openIntro(PAGE);
    await pressTwice(CONTINUE);
    expect(app.sent(CONNECT)).toEqual([
      {
        billerPublicId: '',
        addressLine1: '9 Elm Street',
        addressLine2: '',
        city: 'Reno',
        state: 'NV',
        zipCode: '89501',
        propertyName: '',
        isP2P: true,
      },
    ]);
    expect(app.isAt('rent-amount')).toBe(true);
  });

  it('frees the button when completing the step does not navigate', async () => {
    // The status holds no step that leads to another page. A button that stayed busy until the
    // page is left would then be stuck, so it has to be enabled again after the wait.
    await openIntro(PAGE, {
      answers: {
        'GET /account/onboarding/status': { steps: [{ step: 'UNKNOWN', status: 'NOT_STARTED' }] },
      },
    });
    await press(CONTINUE);
    await wait(2_000);
    expect(screen.getByTestId(CONTINUE)).toBeEnabled();
  });

  // The number is the count of connect requests: without an address none is made, so the error
  // comes before any request, while the second row sends one that fails.
  it.each([
    ['without an address', 'p2p-intro', 0],
    ['after a failure', PAGE, 1],
  ])('stays %s', async (_, path, requests) => {
    const app = await openIntro(path, { answers: { [`POST ${CONNECT}`]: offline } });
    await press(CONTINUE);
    expect(app.sent(CONNECT)).toHaveLength(requests);
    expect(screen.getByTestId(ERROR_SHEET)).toBeOnTheScreen();
    expect(app.getCompletedSteps()).toEqual([]);
    expect(screen.getByTestId(CONTINUE)).toBeEnabled();
  });

  it('sends the renter to their account after a failed match', async () => {
    const app = await openIntro(PAGE, {
      answers: { [`POST ${CONNECT}`]: { matchStatus: 'FAILED' } },
    });
    await press(CONTINUE);
    await press('onboarding-bill-connect-failed-modal-primary-button');
    expect(app.isAt('create-account')).toBe(true);
  });

  it.each<[Flow, Person['tags'], boolean]>([
    ['relink', [], true],
    ['relink', ['OA_TO_P2P_RETARGET'], false],
    ['onboarding', [], false],
  ])('in %s with the tags %j warns about leaving a property: %s', async (flow, tags, isWarned) => {
    await open(flow, PAGE, { prepare: (person) => person.tags.push(...tags) });
    // Checked first because a page that had not rendered would also lack the address and pass the
    // rows that expect no warning.
    expect(screen.getByTestId(CONTINUE)).toBeOnTheScreen();
    expect(screen.queryByText('120 Maple Street, Unit 2B') !== null).toBe(isWarned);
  });

  it('starts over with the rent and the invite when it replaces an invited landlord', async () => {
    // Leftovers of an earlier invite. A 'true' kept in storage would make findLandlordScreen
    // choose the waiting page when the server's step settles nothing, and the old email would show
    // up beside the new invite.
    const app = await open('relink', PAGE, {
      storage: {
        [P2P_WAITING_FOR_PROPERTY_TO_CONFIRM]: 'true',
        [P2P_LANDLORD_EMAIL]: 'old@example.com',
      },
    });
    await press(CONTINUE);
    expect(app.isAt('rent-amount')).toBe(true);

    await enter('rent-amount-input', '1800');
    await press('rent-amount-submit-button');
    expect(app.isAt('set-up-property')).toBe(true);
    expect(await persistentStorage.getItem(P2P_LANDLORD_EMAIL)).toBeNull();
  });
});

const screens = {
  approvedScreen: 'approved',
  waitingForPropertyScreen: 'waiting',
  propertyAcceptScreen: 'accept',
  invitePropertySetUpScreen: 'setUp',
};
// The columns are isWaiting, hasSeenApproval, connection and the expected screen. In the last row
// the connection has a step but no flow, so the step is ignored and the flag 'true' gives waiting
// rather than accept.
it.each([
  [undefined, 'true', undefined, undefined],
  ['true', undefined, undefined, undefined],
  ['false', 'false', undefined, 'approved'],
  ['false', 'true', undefined, 'setUp'],
  ['true', 'true', undefined, 'waiting'],
  ['false', 'true', { flow: 'RELINK', step: 'WAITING_FOR_PROPERTY' }, 'waiting'],
  ['false', 'true', { flow: 'RELINK', step: 'WAITING_FOR_ACCEPT_OFFER' }, 'accept'],
  ['true', 'true', { step: 'WAITING_FOR_ACCEPT_OFFER' }, 'waiting'],
] as const)(
  'waiting %s, approval seen %s and landlord at %j lead to %s',
  (isWaiting, hasSeenApproval, connection, screenName) => {
    const progress = { isWaiting, hasSeenApproval, connection };
    expect(findLandlordScreen(progress, screens)).toBe(screenName);
    // Runs each row again without approvedScreen. Only the row that expected approved changes: its
    // isWaiting is 'false', so it falls through to setUp.
    const { approvedScreen: _, ...ofRelink } = screens;
    const otherwise = screenName === 'approved' ? 'setUp' : screenName;
    expect(findLandlordScreen(progress, ofRelink)).toBe(otherwise);
  },
);

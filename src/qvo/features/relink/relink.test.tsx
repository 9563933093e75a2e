/*
 * Runs the whole app against the sandbox backend and checks the relink flow from links, through
 * acceptance, to canceling. A test picks a customer by phone number, may change that person in
 * `prepare` before the app starts, and then acts through the screen. The outcome is read from the
 * path, from the recorded requests and events, and from the sandbox person, which shows what the
 * backend really holds. Tests that leave the flow must wait for the reload before they look at the
 * path.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { OrvaError } from '@qvo/providers/api/errors';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  tap,
  wait,
} from '@qvo/testing/renderApp';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import { approve, attachOffer, newOffer } from '../../../../sandbox/offers';
import { home } from '../../../../sandbox/people/builders';
import { connect, type Person } from '../../../../sandbox/state';
import type { BillerType } from '../../../../sandbox/types';

const PORTAL_RENTER = '9195550110';
const WAITING_FOR_LANDLORD = '9195550111';
const PAYS_IN_FULL = '9195550112';
const MOVE_IN_CUSTOMER = '9195550120';
const DIRECT_RENTER = '9195550130';

const SNAG = 'Oops, we hit a snag.';
const failure = new OrvaError({ code: 'G20000', message: 'Failed.' });
/** Leaving relink resets the cache, so the app loads again. */
const waitForReload = () => wait(2_000);
/**
 * Keeps the order of the connections, so in these tests the old home comes first and the new one
 * second: ['CANCELED', 'ACTIVE'] means that the move is done.
 */
const statusesOf = (person: Person) => person.connections.map(({ status }) => status);

/**
 * The outer call chooses the kind of property and offer; the function it returns is what `prepare`
 * runs on the person.
 */
const withNewProperty =
  (type: BillerType, isPifOffer = false) =>
  (person: Person) => {
    // The spread makes a new object, so approve and attachOffer must both be given this one and
    // not the result of newOffer.
    const offer = { ...newOffer(180_000), isPifOffer };
    approve(offer);
    const connection = connect(person, {
      category: 'SPLIT_RENT',
      name: 'Oak',
      type,
      address: home,
    });
    attachOffer(person, connection, offer);
  };

/**
 * Both boxes are ticked before submitting. This fits only the ordinary offer; the pay-in-full page
 * has its own checkbox and button, with IDs that start with `pif-`.
 */
async function acceptOffer() {
  await press('confirm-schedule-accept-checkbox');
  await press('accept-membership-fee-checkbox');
  await press('confirm-schedule-submit');
}

describe('the guard', () => {
  it.each<[string, Parameters<typeof renderApp>[0], string]>([
    ['is signed out', {}, Screens.WELCOME],
    ['has no active property', { phone: '9195550100' }, '/'],
    [
      'may not move',
      { phone: DIRECT_RENTER, prepare: (p) => (p.relinkRefusal = 'NOT_ELIGIBLE') },
      '/',
    ],
  ])('creates no invitation from a link for somebody who %s', async (_, options, path) => {
    // The link skips the earlier steps and opens the invitation page directly, so the guard has to
    // act before that page sends its POST.
    const app = await renderApp({ ...options, url: Screens.RELINK_INVITE_YOUR_PROPERTY });
    await waitForReload();

    expect(app.getPath()).toBe(path);
    expect(app.requestsTo('POST /biller/.+')).toEqual([]);
  });

  // The last row makes the eligibility request itself fail. A check without an answer is treated
  // like a refusal, and the customer does not stay in the flow.
  it.each<[string, Parameters<typeof renderApp>[0]]>([
    [
      'who may not move',
      { phone: DIRECT_RENTER, prepare: (p) => (p.relinkRefusal = 'NOT_ELIGIBLE') },
    ],
    ['without an active property', { phone: '9195550100' }],
    [
      'whose check fails',
      { phone: DIRECT_RENTER, answers: { 'GET /biller/update-biller-eligibility': failure } },
    ],
  ])('sends home a customer %s', async (_, options) => {
    const app = await renderApp({ ...options, url: Screens.RELINK_PROPERTY_SEARCH });
    await waitForReload();
    expect(app.getPath()).toBe('/');
  });
});

describe('accepting the offer', () => {
  // The next page depends on both the old and the new property. The same DIRECT_INTEGRATION target
  // leads a portal renter to the DDA removal, while a direct renter stays on the confirm schedule
  // route.
  it.each<[string, BillerType, string]>([
    [PORTAL_RENTER, 'DIRECT_INTEGRATION', Screens.RELINK_ORVA_VOZEZARE_DI_REMOVE_DDA],
    [DIRECT_RENTER, 'ORVA_VOZEZARE', Screens.RELINK_ORVA_VOZEZARE_HOW_IT_WORKS],
    [DIRECT_RENTER, 'DIRECT_INTEGRATION', Screens.RELINK_CONFIRM_SCHEDULE],
  ])('takes %s, who moves to a %s property, to %s', async (phone, type, path) => {
    const app = await renderApp({
      phone,
      prepare: withNewProperty(type),
      url: Screens.RELINK_CONFIRM_SCHEDULE,
    });
    await acceptOffer();
    expect(app.getPath()).toBe(path);
  });

  it.each([
    [DIRECT_RENTER, 'ENABLED', 'ENABLED', false],
    [DIRECT_RENTER, 'DISABLED', 'DISABLED', false],
    [DIRECT_RENTER, 'ENABLED', 'ENABLED', true],
    [DIRECT_RENTER, 'DISABLED', 'DISABLED', true],
    // In a portal there is no autopay, so the choice of the sign-up counts.
    [PORTAL_RENTER, 'ENABLED', 'DISABLED', false],
  ] as const)(
    'leaves %s, whose autopay is %s, with one that is %s (pays in full: %s)',
    async (phone, before, after, isPayInFull) => {
      const app = await renderApp({
        phone,
        prepare: (person) => {
          // Set before withNewProperty adds the new connection, so the first account is the old
          // home's.
          Object.values(person.billerAccounts)[0]!.autopay = before;
          // The stored choice is deliberately the opposite of the account's autopay, which shows
          // which of the two wins. With 'ENABLED' the stored value is false: the direct renter
          // still ends 'ENABLED', so the account counts, while the portal renter ends 'DISABLED',
          // so the stored choice counts.
          person.storedData = { autopayOptOut: { autopay_enabled: before === 'DISABLED' } };
          withNewProperty('DIRECT_INTEGRATION', isPayInFull)(person);
        },
        url: Screens.RELINK_CONFIRM_SCHEDULE,
      });
      // Looked up before accepting, while the offer is still on the screen. The promise to pay the
      // rent appears only if autopay will be on and the customer does not pay in full: the first
      // row shows it, the third and the fifth do not.
      const promise = screen.queryByText(/We’ll pay your full rent directly/);
      expect(promise !== null).toBe(after === 'ENABLED' && !isPayInFull);
      if (isPayInFull) {
        await press('pif-confirm-schedule-accept-checkbox');
        await press('pif-confirm-schedule-submit');
      } else await acceptOffer();

      expect(statusesOf(app.person)).toEqual(['CANCELED', 'ACTIVE']);
      // Index 1 is the account of the new property; the old one at index 0 was only the source of
      // the setting.
      expect(Object.values(app.person.billerAccounts)[1]?.autopay).toBe(after);
    },
  );

  it('is refused while a card for the old home’s rent is not used yet', async () => {
    const app = await renderApp({
      phone: PORTAL_RENTER,
      prepare: withNewProperty('DIRECT_INTEGRATION'),
      url: Screens.RELINK_CONFIRM_SCHEDULE,
    });
    // The bills change after the screen has opened, so the page still offers the move and the
    // refusal comes only on submitting.
    for (const bill of Object.values(app.person.bills)) {
      if (bill.billStatus === 'SCHEDULED') bill.billStatus = 'PROCESSING';
    }
    await acceptOffer();
    expect(screen.getByText(/^Pay this month’s rent with your Orva Debit Card/)).toBeTruthy();
    // A refusal must leave both connections as they were: the old home active and the new one
    // still pending.
    expect(statusesOf(app.person)).toEqual(['ACTIVE', 'PENDING']);
  });

  it.each<BillerType>(['ORVA_VOZEZARE', 'DIRECT_INTEGRATION'])(
    'keeps the payment days of a %s property when a refetch finds it active',
    async (type) => {
      const app = await renderApp({
        phone: DIRECT_RENTER,
        prepare: withNewProperty(type),
        url: Screens.RELINK_CONFIRM_SCHEDULE,
      });
      await acceptOffer();
      // Counts texts with an ordinal such as "1st" or "15th". getAllByText throws when there is no
      // match, so the comparison below can't pass by finding zero days both times.
      const countDays = () => screen.getAllByText(/\d+(st|nd|rd|th)\b/).length;
      const before = [app.getPath(), countDays()];

      // After the acceptance the new connection is the active one and no offer is pending. A page
      // that rebuilt itself from the refetched account would lose its days or move to another
      // route.
      await leaveForFourMinutes();
      expect([app.getPath(), countDays()]).toEqual(before);
    },
  );

  // The stored "1 Elm St" is a decoy: the modal has to show the address of the property chosen in
  // this move.
  it('names the new address, not the one stored earlier, and ends on the property page', async () => {
    const app = await renderApp({
      phone: DIRECT_RENTER,
      url: `${Screens.RELINK_PROPERTY_SEARCH}?isServiceIssueFlow=true`,
      storage: { [PersistKey.PERSISTED_ADDRESS_LINE]: '{"addressLine1":"1 Elm St"}' },
    });
    await navigate(`${Screens.RELINK_ORVA_VOZEZARE_INTRO}?isInNetwork=true&property=104`);
    await tap('Continue');
    await enter('rent-amount-input', '1800');
    await press('rent-amount-submit-button');
    await acceptOffer();
    await tap('View bank account details');
    expect(screen.getByText('Your property is now set to 77 River Walk')).toBeOnTheScreen();

    await press('done-button');
    await waitForReload();
    expect(app.getPath()).toBe(Screens.SETTINGS_PROPERTY);
    expect(statusesOf(app.person)).toEqual(['CANCELED', 'ACTIVE']);
    // toMatchObject also compares the length of an array, so the event must have been logged
    // exactly once. Its flow comes from `isServiceIssueFlow=true` in the first link, which has to
    // survive the later navigation.
    expect(app.events('biller_connection_success')).toMatchObject([
      { flow: 'service-issue-relink' },
    ]);
  });

  // Opened by a link, the last step has no earlier relink pages beneath it, so the way out can't
  // depend on going back through them.
  it('ends on the property page when a link opened the last step', async () => {
    const app = await renderApp({
      phone: DIRECT_RENTER,
      prepare: withNewProperty('DIRECT_INTEGRATION'),
      url: Screens.RELINK_CONFIRM_SCHEDULE,
    });
    await acceptOffer();
    await press('done-button');
    await waitForReload();
    expect(app.getPath()).toBe(Screens.SETTINGS_PROPERTY);
  });

  // Without `prepare` the account has no offer to confirm, which counts as a failure once the
  // account has been read.
  it('shows the tech issue page when nothing is pending', async () => {
    const app = await renderApp({ phone: DIRECT_RENTER, url: Screens.RELINK_CONFIRM_SCHEDULE });
    expect(app.getPath()).toBe(Screens.RELINK_TECH_ISSUE);
  });

  it('cancels a refused pay-in-full account once, even if the refetch then fails', async () => {
    const app = await renderApp({
      phone: PAYS_IN_FULL,
      prepare: withNewProperty('DIRECT_INTEGRATION', true),
      url: Screens.RELINK_CONFIRM_SCHEDULE,
    });
    await press('pif-confirm-schedule-accept-checkbox');
    await press('pif-confirm-schedule-submit');
    // Installed only after the refused submission. The real cancellation runs first and the
    // account read is made to fail once after it, so the account is already canceled when the app
    // sees an error.
    app.answers['POST /account/cancel'] = async (_, real) => {
      await real();
      await app.flip('failures', { path: 'account', times: 1 });
    };
    await tap('Cancel my account');
    await waitForReload();

    // A single entry proves that the failed refetch did not send the cancellation again.
    expect(app.sent('/account/cancel')).toEqual([{}]);
    expect(app.getPath()).toBe('/');
    expect(screen.queryByText(SNAG)).toBeNull();
  });
});

describe('with a landlord', () => {
  it('asks for the rent, and not for the landlord, once a direct property replaces theirs', async () => {
    const app = await renderApp({
      phone: WAITING_FOR_LANDLORD,
      url: Screens.RELINK_PROPERTY_SEARCH,
    });
    fireEvent.changeText(screen.getByPlaceholderText(/Shift Apartments/), 'cedar');
    // Gives the search time to bring up results for the typed text before one of them is tapped.
    await wait(1_500);
    await tap('Cedar Park Lofts');
    await tap('Unit Loft 1');
    await tap('Continue');
    await tap('Confirm address');
    expect(app.getPath()).toBe(Screens.RELINK_RENT_AMOUNT);

    await enter('rent-amount-input', '1800');
    await press('rent-amount-submit-button');
    expect(app.getPath()).toBe(Screens.RELINK_CONFIRM_SCHEDULE);
  });

  it('resumes after the landlord step when a link opens before the status has loaded', async () => {
    const app = await renderApp({
      phone: WAITING_FOR_LANDLORD,
      url: Screens.RELINK_PROPERTY_ACCEPT,
      answers: {
        'GET /biller/*/p2p-connection-status': async (_, real) => {
          // Holds back the landlord status for three seconds, so the page opens without it. The
          // wait below lets the answer arrive before the button is pressed.
          await new Promise((resolve) => setTimeout(resolve, 3_000));
          return real();
        },
      },
    });
    await wait(3_000);
    await press('property-accept-cta');
    expect(app.getPath()).toBe(Screens.RELINK_CONFIRM_SCHEDULE);
  });

  const INVITE_CANCEL = 'POST /biller/invite/cancel';
  const RELINK_CANCEL = 'POST /biller/*/p2p-connection-status/cancel';
  // Canceling takes two requests, and each failing row breaks one of them. If the invitation can't
  // be canceled, the customer stays on the waiting page; if only the relink can't, they still
  // reach the property page. In both cases the connection stays pending and the error is shown.
  // 'nothing' matches no request, so there both succeed.
  it.each([
    ['nothing', Screens.SETTINGS_PROPERTY, ['ACTIVE']],
    [INVITE_CANCEL, Screens.RELINK_WAITING_FOR_PROPERTY_TO_CONFIRM, ['ACTIVE', 'PENDING']],
    [RELINK_CANCEL, Screens.SETTINGS_PROPERTY, ['ACTIVE', 'PENDING']],
  ])('tells the truth about canceling when %s fails', async (failing, path, statuses) => {
    const app = await renderApp({
      phone: WAITING_FOR_LANDLORD,
      answers: { [failing]: failure },
      url: Screens.RELINK_PROPERTY_CONFIRMATION,
    });
    await press('header-help');
    await press('cancel-relink');
    await waitForReload();

    expect(app.getPath()).toBe(path);
    expect(statusesOf(app.person)).toEqual(statuses);
    expect(Boolean(screen.queryByText(SNAG))).toBe(failing !== 'nothing');
  });
});

// This customer has no pending property yet, so there is nothing to cancel in the backend and
// leaving must stay silent.
it('cancels without a request or an error before a property is chosen', async () => {
  const app = await renderApp({ phone: DIRECT_RENTER, url: Screens.RELINK_PROPERTY_SEARCH });
  await press('header-help');
  await press('cancel-relink');
  await waitForReload();

  expect(app.getPath()).toBe(Screens.SETTINGS_PROPERTY);
  expect(app.sent('/biller/invite/cancel')).toEqual([]);
  expect(screen.queryByText(SNAG)).toBeNull();
});

it('keeps the phone’s Back from leaving a move, but not from closing a page on top of it', async () => {
  const app = await renderApp({
    phone: DIRECT_RENTER,
    url: Screens.RELINK_PROPERTY_SEARCH,
    experiments: { 'self-help': 'treatment', 'self-help-tier1-tier2': 'treatment' },
  });
  await press('header-help');
  await press('help-center');
  expect(app.getPath()).toBe(Screens.HELP_HOME);
  // The first Back closes the help page and the second is pressed on the search page itself. Both
  // must end on the search, which shows that the second one was swallowed.
  for (let times = 0; times < 2; times++) {
    await pressHardwareBack();
    expect(app.getPath()).toBe(Screens.RELINK_PROPERTY_SEARCH);
  }
});

it('lets a move-in customer go back home from a link', async () => {
  const app = await renderApp({ phone: MOVE_IN_CUSTOMER });
  await navigate(Screens.RELINK_PROPERTY_SEARCH);
  // Calls the router directly, unlike the phone's Back above. The stack must then hold only home,
  // with no relink page left underneath.
  act(() => router.back());
  await wait();
  expect(app.getStack()).toEqual(['/']);
});

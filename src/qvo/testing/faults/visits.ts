/*
 * Checks that a customer who strays into another product's sign-up can get home again. testVisits
 * registers a test for each person in its share, and runs visit for the chosen pairs of link and
 * detour, with a newly rendered app for each pair. A visit confirms that the person starts at
 * home, opens the link, takes the detour, presses exit buttons until home shows, and finally
 * restarts the app to see that home holds. A missed home does not throw: visit returns a sentence,
 * and the test expects to have gathered none.
 */
import { act, isHiddenFromAccessibility, screen } from '@testing-library/react-native';

import { logout } from '@qvo/providers/authentication/utils';
import { Screens } from '@qvo/navigation/types';
import { readScreen } from '@qvo/testing/faults/walk';
import {
  closeApp,
  navigate,
  press,
  pressHardwareBack,
  renderApp,
  signIn,
  tap,
  wait,
  type App,
  type Options,
} from '@qvo/testing/renderApp';

import { cancelConnection } from '../../../../sandbox/charges';
import { maple, payRows, renter } from '../../../../sandbox/people/builders';
import { activeBill } from '../../../../sandbox/people/householdBills';
import { completeStep, type Person } from '../../../../sandbox/state';

interface Visitor extends Options {
  who: string;
  phone: string;
  /** Where they belong, and what tells that page from another customer's. */
  home?: string;
  /**
   * A string has to match the whole text of an element, so a partial match needs a pattern, as in
   * /rent$/.
   */
  sees: string | RegExp;
  /** What they do before the first link. */
  begin?: (app: App) => Promise<void>;
  /** Has done nothing yet, so a link that is followed while signed out is their first choice. */
  isNew?: boolean;
}

const internet = (person: Person, now: Date) =>
  activeBill(person, now, { billerId: 503, cents: 8_000 }).connection;
/**
 * Adds the internet bill first and then cancels its connection, so the person is left with a
 * removed bill and not merely without one.
 */
const removedBill = (person: Person, now: Date) =>
  cancelConnection(person, internet(person, now), now);
/**
 * The slice spares the first connection; the others are canceled after the rows for the two bills
 * are added.
 */
const removedBillsToPay = (person: Person, now: Date) => {
  for (const id of ['ba_phone', 'ba_internet']) payRows(person, person.billerAccounts[id]!, 1, now);
  for (const connection of person.connections.slice(1)) cancelConnection(person, connection, now);
};

const people: Visitor[] = [
  { who: 'canceled renter', phone: '2125550114', sees: 'Reapply' },
  { who: 'renter', phone: '9195550130', sees: 'March rent' },
  {
    who: 'rent sign-up without a property',
    phone: '9195550131',
    home: '/flows/split-rent/resume-onboarding',
    sees: 'Add a property',
  },
  {
    who: 'unfinished first bill',
    phone: '7025550105',
    home: '/bills-onboarding/resume-onboarding',
    sees: 'Connect your bill',
  },
  { who: 'borrower', phone: '9195550120', sees: 'Move-in' },
  { who: 'bills customer', phone: '5125550110', home: '/bills', sees: 'Bluebonnet Electric' },
  { who: 'renter with a removed bill', phone: '2125550100', prepare: removedBill, sees: /rent$/ },
  {
    who: 'renter who removes her only bill after a look at both homes',
    phone: '2125550100',
    prepare: (person, now) => void internet(person, now),
    // Has to end on the home page, because visit checks for home right after this and reports a
    // failed start otherwise.
    begin: async ({ person }) => {
      for (const home of ['SPLIT_RENT', 'UTILITIES']) {
        await press('tab-settings');
        await press(`settings-home-${home}`);
        await wait(2_000);
      }
      // Relies on the bill that prepare added being the last connection.
      const { billerAccountPublicId } = person.connections.at(-1)!.billerConnection!;
      await navigate({ pathname: Screens.BILLER_SETTINGS, params: { billerAccountPublicId } });
      await press('remove-bill-button');
      await tap('Yes, remove bill');
      await wait(2_000);
      await pressHardwareBack();
    },
    sees: 'March rent',
  },
  {
    who: 'bills sign-up without a biller',
    phone: '7025550100',
    prepare: (person) => completeStep(person, 'UTILITIES', 'CREATE_ACCOUNT'),
    storage: { CATEGORY_TYPE_OVERRIDE: 'UTILITIES' },
    home: '/bills-onboarding/resume-onboarding',
    sees: 'Connect your bill',
  },
  { who: 'suspended renter', phone: '2135550110', sees: 'Request reactivation' },
  {
    who: 'renter with a loan',
    phone: '9195550120',
    // Reversing puts the connections in the opposite order, so this case covers a person whose
    // list does not start with the same product.
    prepare: (person, now) => {
      renter(person, now);
      person.connections.reverse();
    },
    sees: 'March rent',
  },
  { who: 'denied again', phone: '9195550101', home: '/reapply/denied', sees: /^We can’t offer/ },
  {
    who: 'bills customer whose rent was denied again',
    phone: '9195550101',
    prepare: (person, now) => void internet(person, now),
    storage: { CATEGORY_TYPE_OVERRIDE: 'SPLIT_RENT' },
    home: '/bills',
    sees: 'Lark Internet',
  },
  {
    who: 'rent sign-up with a property',
    phone: '2125550104',
    home: '/flows/split-rent/resume-onboarding',
    sees: 'Add a property',
  },
  {
    who: 'canceled renter with a bill',
    phone: '2125550114',
    prepare: (person, now) => void internet(person, now),
    home: '/bills',
    sees: 'Lark Internet',
  },
  { who: 'paid-off loan', phone: '9195550121', sees: 'Split your rent with Orva' },
  {
    who: 'renter with a paid-off loan',
    phone: '9195550121',
    prepare: (person, now) => void renter(person, now),
    storage: { CATEGORY_TYPE_OVERRIDE: 'MOVE_IN' },
    sees: 'March rent',
  },
  {
    who: 'canceled renter with a new application',
    phone: '9195550100',
    prepare: (person) => void maple(person),
    sees: 'Reapply',
  },
  {
    who: 'canceled renter with a removed bill',
    phone: '2125550114',
    prepare: removedBill,
    storage: { CATEGORY_TYPE_OVERRIDE: 'TELECOM' },
    sees: 'Reapply',
  },
  {
    who: 'renter who owes for removed bills',
    phone: '6175550106',
    prepare: removedBillsToPay,
    home: '/bills',
    sees: 'Pay balance',
  },
  {
    who: 'suspended renter with a loan',
    phone: '9195550120',
    prepare: (person, now) => {
      renter(person, now);
      person.connections.at(-1)!.status = 'SUSPENDED';
    },
    storage: { CATEGORY_TYPE_OVERRIDE: 'SPLIT_RENT' },
    sees: 'Request reactivation',
  },
  { who: 'renter with bills', phone: '6175550106', home: '/bills', sees: 'Finch Mobile' },
  {
    who: 'new customer',
    phone: '2125550122',
    home: '/flows/split-rent/create-account',
    sees: 'Create account',
    isNew: true,
  },
];

/**
 * The order matters: a short run picks from the first two links only. The second item is the text
 * of the button to press on the page, left out where there is none to press.
 */
const links: [path: string, startButton?: string][] = [
  ['/bills-signup?r=novo', 'Split my bill'],
  ['/move-in', 'Get started'],
  ['/bills-signup', 'Split my bill'],
  ['/bills-onboarding/create-account'],
  ['/bills-onboarding/address'],
  ['/onboarding/create-account'],
  ['/reapply/approved'],
  ['/relink/approved-reminder'],
  ['/payments/handle-pay-now-deeplink'],
];

/**
 * The callback returns nothing, so act does not wait for the logout; the pause gives it time to
 * finish.
 */
const signOut = async () => {
  act(() => void logout());
  await wait(3_000);
};

interface Detour {
  name: string;
  before?: () => Promise<void>;
  after: (app: App, phone: string) => Promise<void>;
}

/**
 * Does not wait for the sign-in to finish. In visit, the pause after the detour covers it.
 */
const signInAgain: Detour['after'] = async (_, phone) => act(() => void signIn(phone));

/** What happens before the link is opened, and after its start button is pressed. */
const detours: Detour[] = [
  { name: 'Back', after: pressHardwareBack },
  { name: 'a restart', after: (app) => app.restart('/') },
  { name: 'a press while signed out', before: signOut, after: signInAgain },
  {
    name: 'a sign-out',
    // Here the link was followed while signed in, unlike in the detour above, where the sign-out
    // comes before the link.
    after: async (app, phone) => {
      await signOut();
      await signInAgain(app, phone);
    },
  },
];

/** Whoever has two homes finds the other in the settings. */
const EXITS = [
  'header-close-button',
  'settings-home-SPLIT_RENT',
  'settings-home-MOVE_IN',
  'settings-home-UTILITIES',
  'header-back-button',
  'tab-settings',
];

/**
 * Goes by the order of EXITS, not by the place on the screen: a visible close button wins over a
 * back button. Hidden matches are skipped, since a covered page can stay mounted with buttons that
 * the user cannot reach.
 */
const findExit = () =>
  EXITS.find((testID) =>
    screen.queryAllByTestId(testID).some((button) => !isHiddenFromAccessibility(button)),
  );

const MOST_PRESSES = 4;

/** Follows the link as far as a press on its start button, and then looks for the way back. */
async function visit(
  { who, home = '/', sees, begin, ...options }: Visitor,
  [link, startButton]: (typeof links)[number],
  { name, before, after }: Detour,
) {
  // The options still hold the phone, which is needed again after the detour to sign the same
  // person in.
  const app = await renderApp(options);
  await begin?.(app);
  // Each page of a customer's own sign-up leads on through it.
  const isInOwnSignUp = () =>
    home.startsWith('/bills-') && app.getPath().startsWith('/bills-onboarding');
  // The path alone is not enough, as '/' is home to several of these people with different
  // content; the text tells them apart.
  const isHome = () =>
    isInOwnSignUp() || (app.getPath() === home && screen.queryAllByText(sees).length > 0);
  // Reads the path and the screen when called, so the message shows where the app was at the
  // moment of failure.
  const describe = (problem: string) =>
    `${problem} after ${link} and ${name}: ${app.getPath()} ${readScreen().slice(0, 200)}`;
  // Without this check, a wrongly prepared person would look like one whom the link had led
  // astray.
  if (!isHome()) return describe(`${who} did not start at home`);

  await before?.();
  await navigate(link);
  await wait(1_000);
  // The button may be absent, for instance when the app sends this customer elsewhere, and then
  // the visit goes on without a press.
  if (startButton && screen.queryByText(startButton)) await tap(startButton);
  await wait(2_000);
  await after(app, options.phone);
  await wait(2_000);

  // Makes no press if the detour already led home. Otherwise up to four are made, and home is
  // checked once more after the fourth before giving up.
  for (let presses = 0; !isHome(); presses += 1) {
    const exit = findExit();
    if (!exit || presses === MOST_PRESSES) return describe('found no way back');
    await press(exit);
    await wait(2_000);
  }
  // Starts from '/' even where home is another path, such as '/bills', so the app has to find the
  // right home by itself.
  await app.restart('/');
  await wait(1_000);
  return isHome() ? undefined : describe('lost the way back again');
}

/**
 * `npm test` takes one link and detour for each person, `npm run test:faults` all of them. Each of the
 * files takes its share of the people, since one process has too little memory for all.
 */
export function testVisits(file: number, files: number) {
  // The index is taken before the people are shared out, so the number of files does not change
  // which link and detour somebody gets.
  const visitors = people.map((person, index) => ({ ...person, index }));
  // Files count from 1: with three files, the first takes the people at 0, 3, 6 and so on.
  it.each(visitors.filter(({ index }) => index % files === file - 1))(
    'lets a customer look at another product and come back: $who',
    async ({ index, ...person }) => {
      const problems: (string | undefined)[] = [];
      for (const [linkIndex, link] of links.entries()) {
        for (const [turn, detour] of detours.entries()) {
          // Index 5 gives link 1, '/move-in', and detour 1, 'a restart'. As 2 divides the four
          // detours, the first link only ever meets detours 0 and 2 here, and the second 1 and 3.
          const isChosen = linkIndex === index % 2 && turn === index % detours.length;
          // ONLY_FAULT is a plain part of the detour's name here, not a pattern, and has no effect
          // without ALL_FAULTS. The chosen pair runs even if its name does not match.
          const isWanted =
            process.env.ALL_FAULTS && detour.name.includes(process.env.ONLY_FAULT ?? '');
          if ((!isChosen && !isWanted) || (person.isNew && detour.before)) continue;
          problems.push(await visit(person, link, detour));
          // A visit leaves its app open whichever way it returns, so it is closed here before the
          // next one renders.
          await closeApp();
        }
      }
      // Visits that went well left undefined in the list. Comparing at the end shows the problems
      // of all visits at once.
      expect(problems.filter(Boolean)).toEqual([]);
    },
    30 * 60_000,
  );
}

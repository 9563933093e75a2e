/*
 * Opens real pages of the app while some of their reads fail, and compares what they show with the
 * same page when every read works. For each page a healthy run comes first: it gives the text,
 * switches and disabled buttons to compare with, and the names of the reads that can be broken.
 * Then `check` opens the page again with a fault, looks for invented facts, silent gaps, endless
 * spinners and dead buttons, repairs the line and expects the healthy text back. One app is open
 * at a time, so each `open` is followed by `close` before the next.
 */
import { fireEvent, isHiddenFromAccessibility, screen } from '@testing-library/react-native';
import { focusManager } from '@tanstack/react-query';

import { Button } from '@qvo/design-system/buttons/Button';
import { readScreen, isSpinning } from '@qvo/testing/faults/walk';
import { moreSignUpPages, signUpPages, type Page } from '@qvo/testing/faults/signUpPages';
import { closeApp, renderApp, wait, type App } from '@qvo/testing/renderApp';

const INTERNET = 'billerAccountPublicId=ba_internet';
const FIRST_PAYMENT = 'down_payment_ba_internet_2026-03-31';

const pages: Page[] = [
  { who: 'renter, home', phone: '2125550100' },
  { who: 'renter, payment', phone: '2125550100', url: '/payments/make-payment' },
  { who: 'rent paid, activity', phone: '2135550103', url: '/activity' },
  { who: 'pays the whole rent, home', phone: '2125550118' },
  { who: 'portal rent by card, home', phone: '2135550107' },
  { who: 'portal rent from the bank account, home', phone: '2135550108' },
  { who: 'landlord changed the rent, home', phone: '2125550109' },
  { who: 'suspended, home', phone: '2135550111' },
  { who: 'two bills, bills tab', phone: '5125550110', url: '/bills' },
  { who: 'bill by virtual card, bills tab', phone: '5125550112', url: '/bills' },
  { who: 'move-in loan, home', phone: '9195550120' },
  { who: 'three cards, payment methods', phone: '5125550100', url: '/payments/payment-methods' },
  { who: 'renter, rent settings', phone: '8085550100', url: '/rent-payment' },
  { who: 'renter, membership', phone: '8085550100', url: '/membership' },
  { who: 'approved for rent, next step', phone: '2125550105' },
  ...signUpPages,
];

/** Only in the long form. */
const morePages: Page[] = [
  { who: 'renter, rent details', phone: '2125550100', url: '/bill-details' },
  {
    who: 'rent paid, payment',
    phone: '2135550103',
    // Needs an id from the person's own payments, so the address is worked out from them. It takes
    // the first payment and throws if there is none.
    url: ({ payments: [paid] }) =>
      `/payments/transaction-details?id=${paid!.id}&billerAccountPublicId=${paid!.billerAccountPublicId}`,
  },
  { who: 'renter, settings', phone: '8085550100', url: '/settings' },
  { who: 'renter, rent reporting', phone: '8085550100', url: '/settings/rent-reporting' },
  { who: 'renter, legal agreements', phone: '8085550100', url: '/settings/legal-agreements' },
  { who: 'renter, account', phone: '8085550100', url: '/settings/account' },
  { who: 'renter, property', phone: '8085550100', url: '/settings/property' },
  { who: 'renter, privacy', phone: '8085550100', url: '/settings/privacy' },
  { who: 'renter, notifications', phone: '8085550100', url: '/settings/notifications' },
  { who: 'two bills, bill settings', phone: '5125550110', url: '/settings/bill-and-payments' },
  { who: 'two bills, one bill', phone: '6175550106', url: `/biller?${INTERNET}` },
  {
    who: 'two bills, bill in settings',
    phone: '6175550106',
    url: `/biller/biller-settings?${INTERNET}`,
  },
  { who: 'two bills, payment plan', phone: '6175550106', url: `/biller/payment-plan?${INTERNET}` },
  {
    who: 'two bills, bill history',
    phone: '6175550106',
    url: `/multi-biller/bill-history?${INTERNET}`,
  },
  {
    who: 'two bills, plan review',
    phone: '6175550106',
    url: `/multi-biller/review-payment-plan?${INTERNET}`,
  },
  {
    who: 'two bills, payment',
    phone: '6175550106',
    url: `/payments/bills/payment-details?${INTERNET}&paymentStatusId=${FIRST_PAYMENT}`,
  },
  {
    who: 'two bills, first payment',
    phone: '6175550106',
    url: `/payments/bills/review-payments?${INTERNET}&paymentPublicId=${FIRST_PAYMENT}`,
  },
  {
    who: 'bill by bank account, bill details',
    phone: '6175550101',
    url: '/biller/cc-oa-balance-details?billerAccountPublicId=ba_bank',
  },
  { who: 'bill by bank account, bills tab', phone: '6175550101', url: '/bills' },
  { who: 'renter, add funds', phone: '5125550100', url: '/payments/add-funds' },
  { who: 'renter, withdraw funds', phone: '5125550100', url: '/payments/withdraw-funds' },
  {
    who: 'two bills, connect a bill',
    phone: '5125550110',
    url: '/bills/bill-connect/select-provider',
  },
  ...moreSignUpPages,
];

/** Long enough for two more tries. */
const BROKEN_MS = 8_000;
const HEALED_MS = 5_000;
/**
 * An hour for one page, because the long form opens it twice for every read it made, one after the
 * other.
 */
const TIME_LIMIT_MS = 60 * 60_000;

/**
 * Matches the excluded words anywhere in the name. Those requests and all writes go through even
 * when every read fails.
 */
const isRead = (name: string) =>
  name.startsWith('GET ') && !/session|sticky-flags|experiment-context/.test(name);
/** Without these there is an error page instead of the page itself. */
const isOfStart = (name: string) =>
  /^GET \/account(\/(flow\/onboarding|onboarding\/status|(product-)?eligibility))?$/.test(name);
/** New ones are made for each visit of a person in the sign-up. */
const withoutNewIds = (name: string) => name.replace(/_[0-9a-f]{8}-[0-9a-f]{4}\b/g, '_*');

/** Amounts, shares, dates, states and gaps in a sentence: what a reader would take for a fact. */
const FACTS =
  /-?\$[\d,]+(\.\d\d)?|\d+(\.\d+)?%|\b(Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)[a-z]* \d+|(?<=\| )(On|Off)(?= \|)|undefined|null|NaN|Invalid|[^ |]+ (?=[ .,!?])/g;
/**
 * The apostrophe is the curly one that the texts use; a straight one would not match.
 */
const SAYS_WHY = /couldn’t load|went wrong|hit a snag|unavailable/i;
/**
 * `match` gives null when nothing is found, which makes an empty set. "$1,200.50 due Mar 5" gives
 * "$1,200.50" and "Mar 5", and "due on ." gives "on ", the word before a gap where a value is
 * absent.
 */
const factsOf = (text: string) => new Set(text.match(FACTS));

const isVisible = (element: Parameters<typeof isHiddenFromAccessibility>[0]) =>
  !isHiddenFromAccessibility(element);

/**
 * Looks only at host elements, whose type is a string. Otherwise one button would be counted again
 * for each component that passes its props down.
 */
const namesOfDisabled = () =>
  screen.root
    .findAll(
      ({ type, props }) =>
        typeof type === 'string' &&
        props.accessibilityRole === 'button' &&
        props.accessibilityState?.disabled === true,
    )
    .filter(isVisible)
    .map(({ props }) => String(props.testID))
    // The first month has none before it.
    .filter((name) => name !== 'previous-month');

/** A switch says "on" or "off" without a word of text. */
const readSwitches = () =>
  screen
    .queryAllByRole('switch')
    .map(({ props }) => `${props.testID} ${props.accessibilityState?.checked}`);

/**
 * A snapshot to compare between two runs. It reads the mounted screen, so it has to be taken
 * before `close`. A countdown differs from run to run, so "42 sec" becomes "some sec".
 */
const look = (app: App) => ({
  path: app.getPath(),
  text: readScreen().replace(/\d+ sec/, 'some sec'),
  switches: readSwitches(),
  disabled: namesOfDisabled(),
  isSpinning: isSpinning(),
});

/** The page with a line on which some reads fail until `repair` is called. */
async function open({ who, ...page }: Page, fails: (name: string) => boolean = () => false) {
  // The caller gets this same array, which goes on growing after `open` returns. `findDeadButton`
  // relies on that to notice new requests.
  const requests: string[] = [];
  let isBroken = true;
  const app = await renderApp({
    ...page,
    // The line is set before launch so that even the first reads of the page can fail.
    beforeLaunch: (server) =>
      server.setLine((path, send) => {
        // The name has to be equal in every run, as a single fault is found by comparing names
        // exactly. "GET /bill/x_1a2b3c4d-5e6f" becomes "GET /bill/x_*".
        const name = withoutNewIds(path);
        requests.push(name);
        if (isBroken && fails(name)) return Promise.reject(new TypeError('Network request failed'));
        return send();
      }),
  });
  // A failed read is tried again 2 and 6 seconds after the first failure and next at 14, so the
  // page is looked at between tries.
  await wait(BROKEN_MS);
  const repair = async () => {
    // The line has to work before the focus returns, because that repeats the reads at once. If
    // this fourth try failed too, the next would come 16 seconds later, long after `HEALED_MS`.
    isBroken = false;
    // Failed reads are repeated right away when the user returns.
    focusManager.setFocused(false);
    // Listeners hear only of a change, so the focus is first taken away and then given back.
    focusManager.setFocused(true);
    await wait(HEALED_MS);
  };
  return { app, requests, repair };
}

async function close() {
  await closeApp();
  // Recorded mock calls hold on to every rendered tree.
  jest.clearAllMocks();
}

/** Presses the last large button. Returns its label if nothing at all happens. */
async function findDeadButton(app: App, requests: string[]) {
  const button = screen
    .UNSAFE_queryAllByType(Button)
    .filter(({ props }) => !props.disabled && !props.loading && !props.size)
    .filter(isVisible)
    .at(-1);
  if (!button) return undefined;
  // Counts requests too, so a press that only sends something, without changing the address or the
  // text, is not taken for a dead button.
  const state = () => `${app.getUrl()} ${readScreen()} ${requests.length}`;
  const before = state();
  fireEvent.press(button);
  await wait(2_000);
  return state() === before ? (button.props.children ?? button.props.label) : undefined;
}

/** `npm test` fails all reads of a page together, `npm run test:faults` also each by itself. */
test.each(process.env.ALL_FAULTS ? [...pages, ...morePages] : pages)(
  'tells no lies about what it could not read: $who',
  async (page) => {
    const start = await open(page);
    const whole = look(start.app);
    // Collected before the button is pressed, since the press may send requests that do not belong
    // to the page.
    const reads = [...new Set(start.requests)].filter((name) => isRead(name) && !isOfStart(name));
    // A button that does nothing on the healthy page either is not blamed on a fault later.
    const idleButton = await findDeadButton(start.app, start.requests);
    await close();
    const problems: string[] = [];

    const check = async (fault: string, fails: (name: string) => boolean) => {
      const { app, repair } = await open(page, fails);
      const broken = look(app);
      const report = (problem: string) =>
        problems.push(`without ${fault}: ${problem} in ${broken.path}: ${broken.text}`);

      // A fact may be absent from the broken page, but none may be new. If the healthy page says
      // "$1,200.00" and the broken one "$0.00", the zero is reported.
      const facts = factsOf(whole.text);
      const lies = [...factsOf(broken.text)].filter((fact) => !facts.has(fact));
      lies.push(...broken.switches.filter((state) => !whole.switches.includes(state)));
      if (lies.length) report(`"${lies.join('", "')}"`);
      const isMostlyGone = broken.text.length < whole.text.length / 2;
      if (isMostlyGone && !SAYS_WHY.test(broken.text)) report('is empty without a word');
      if (broken.isSpinning && !whole.isSpinning) report('spins without end');
      // Another path is another page with other buttons, so disabled ones are compared only when
      // the path is the same.
      if (broken.path === whole.path) {
        const dead = broken.disabled.filter((name) => !whole.disabled.includes(name));
        if (dead.length) report(`${dead.join(', ')} disabled`);
      }

      await repair();
      const healed = look(app);
      if (healed.text !== whole.text) {
        problems.push(`${fault} back again: ${healed.path} reads ${healed.text}`);
      }
      await close();

      if (process.env.ALL_FAULTS) {
        // Needs a fresh app with the same fault, as the one above has been repaired.
        const again = await open(page, fails);
        const label = await findDeadButton(again.app, again.requests);
        if (label && label !== idleButton) report(`"${label}" does nothing`);
        await close();
      }
    };

    await check('every read', (name) => isRead(name) && !isOfStart(name));
    if (process.env.ALL_FAULTS) {
      const isWanted = (read: string) => read.includes(process.env.ONLY_FAULT ?? '');
      for (const read of reads.filter(isWanted)) await check(read, (name) => name === read);
    }
    // Problems are gathered and compared at the end, so one run lists all of them instead of
    // stopping at the first.
    expect(problems).toEqual([]);
  },
  TIME_LIMIT_MS,
);

/*
 * Covers the loan pages at two levels. The first tests feed toTimeline hand-made payments and
 * check its markers, pills, headings and amounts. The others run the app against a sandbox whose
 * answers can be replaced by route, to see what the autopay switch shows when a read or a change
 * goes wrong.
 */
import { screen } from '@testing-library/react-native';

import { Screens } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { OrvaError } from '@qvo/providers/api/errors';
import { navigate, press, renderApp, tap } from '@qvo/testing/renderApp';

import { renter } from '../../../../../sandbox/people/builders';
import { toTimeline } from './paymentTimeline';

const BORROWER = '9195550120';
const READ = 'GET /account/repayment-autopay/status';
const CHANGE = 'POST /account/repayment-autopay/status';

/**
 * The cast lets a test give just the fields it is about; the rest are undefined at run time.
 */
const payments = (...rows: object[]) => rows as PaymentStatusFull[];
const getSwitch = () => screen.getByLabelText('Autopay (optional)');

it.each([
  ['COMPLETE SCHEDULED SCHEDULED', ['complete Complete', 'next Scheduled', 'later']],
  ['SCHEDULED PENDING SCHEDULED', ['next Scheduled', 'later', 'later']],
  ['PARTIAL_PAID SCHEDULED', ['started Scheduled', 'later']],
])('marks the payments %s as %j', (statuses, expected) => {
  const rows = toTimeline(payments(...statuses.split(' ').map((status) => ({ status }))));
  // Joining turns an undefined pill into '', so a later payment reads 'later ' until trim removes
  // the space.
  expect(rows.map(({ marker, pill }) => [marker, pill].join(' ').trim())).toEqual(expected);
});

it('calls a payment overdue from its due day on, not scheduled', () => {
  // The clock is fixed because the pills depend on today: on 2 March the first two due dates have
  // passed and 1 April has not.
  jest.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') });
  const dueDates = ['2026-02-01', '2026-03-01', '2026-04-01'];
  const rows = toTimeline(
    payments(...dueDates.map((dueDate) => ({ status: 'SCHEDULED', dueDate }))),
  );
  expect(rows.map(({ pill }) => pill)).toEqual(['Overdue', 'Overdue', undefined]);
});

// Split at the commas, 'Loan, May 1, 2026' has 'May 1' in the middle, while 'Loan' has no middle
// and gives ''. A card charge of 0 counts as none, so the second row falls back to 1000.
it('heads a row with the middle of its title, and prefers the amount charged to the card', () => {
  const rows = toTimeline(
    payments(
      { displayTitle: 'Loan, May 1, 2026', cardChargeAmount: 900, totalAmountCents: 1000 },
      { displayTitle: 'Loan', cardChargeAmount: 0, totalAmountCents: 1000 },
    ),
  );
  expect(rows).toMatchObject([
    { heading: 'May 1', amount: 900 },
    { heading: '', amount: 1000 },
  ]);
});

it('shows the loan also to a customer whose home is the rent', async () => {
  await renderApp({
    phone: BORROWER,
    url: Screens.MOVE_IN_LOAN_DETAILS,
    // Adds a rent connection to the borrower and reverses the list, so the loan no longer comes
    // first.
    prepare: (person, now) => {
      renter(person, now);
      person.connections.reverse();
    },
  });
  expect(screen.getByText('$3,703.70')).toBeOnTheScreen();
});

describe('the autopay switch', () => {
  // The answers are changed after the first render, so the page loads normally and the fault meets
  // what follows the press.
  async function turnOn(changeAnswers: (app: Awaited<ReturnType<typeof renderApp>>) => void) {
    const app = await renderApp({ phone: BORROWER, url: Screens.MOVE_IN_LOAN_DETAILS });
    changeAnswers(app);
    await press('move-in-autopay-switch');
    await tap('Turn on');
    return app;
  }

  it('is missing while the status is unknown, which is read again on return', async () => {
    const app = await renderApp({
      phone: BORROWER,
      url: Screens.MOVE_IN_LOAN_DETAILS,
      prepare: (person) => (person.repaymentAutopay = 'ENABLED'),
      answers: { [READ]: new Error() },
    });
    expect(screen.queryByTestId('move-in-autopay-switch')).toBeNull();

    // Restores the real answer, then leaves the page and comes back, which has to trigger a new
    // read.
    delete app.answers[READ];
    await navigate(Screens.HELP_HOME);
    await press('header-close-button');
    expect(getSwitch()).toBeChecked();
  });

  it('keeps an accepted change when the next read fails', async () => {
    // The change itself goes through and just the read after it fails, so the switch must keep the
    // accepted position.
    const app = await turnOn(({ answers }) => (answers[READ] = new Error()));
    expect(app.person.repaymentAutopay).toBe('ENABLED');
    expect(getSwitch()).toBeChecked();
  });

  it('stays off when the change is refused', async () => {
    // Here the server refuses the change, so the error is shown and the switch keeps its old
    // position.
    await turnOn(
      ({ answers }) => (answers[CHANGE] = new OrvaError({ code: 'G20000', message: '' })),
    );
    expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();
    expect(getSwitch()).not.toBeChecked();
  });

  it('shows a change whose response was lost', async () => {
    // The real handler runs first and stores the change, then its response is replaced by an
    // error. The app sees a failure although autopay is on, and the switch must still end up
    // showing the stored state.
    await turnOn(({ answers }) => (answers[CHANGE] = (_, real) => real().then(() => new Error())));
    expect(getSwitch()).toBeChecked();
  });
});

it('offers no autopay for a loan that is paid off', async () => {
  await renderApp({ phone: '9195550121', url: Screens.MOVE_IN_LOAN_DETAILS });
  // Finding the loan amount first proves that the page has loaded; without it the missing switch
  // could simply mean an unfinished page.
  expect(screen.getByText('Move-in loan amount')).toBeOnTheScreen();
  expect(screen.queryByText('Autopay (optional)')).toBeNull();
});

/*
 * Takes the whole app through payments that a bank has to approve, and checks that a waiting
 * update does not reload the app in between. Each row names a person, the steps that lead to the
 * bank's challenge and a function that measures the money moved. The test notes that total, walks
 * the steps, leaves the app and comes back once before the approval and once after it. Only the
 * second return may reload.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { collected } from '@qvo/features/makePayment/testing/payments';
import { Screens } from '@qvo/navigation/types';
import { updates } from '@qvo/services/updates/updates';
import { moveInInFull } from '@qvo/testing/faults/signUpPages';
import {
  approvingChallenge,
  opening,
  pressing,
  typing,
  type Step,
} from '@qvo/testing/faults/steps';
import { renderApp, setAppState, wait, type App, type Options } from '@qvo/testing/renderApp';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

const deposit = [
  opening(() => Screens.ADD_FUNDS),
  typing('funds-amount-input', '25'),
  pressing('add-funds-continue'),
];
const firstPayment = [
  opening(() => Screens.REVIEW_PAYMENTS),
  pressing('review-payments-cta'),
  pressing('continue-cta'),
];
const moveIn = [pressing('review-and-pay-button')];

const balance = ({ person }: App) => person.funds.available;

/** The older challenges run with the flag off. */
const challenged = (person: Options, isShared = true): Options => ({
  ...person,
  flags: { ...person.flags, 'three-d-secure-hook-consolidation': isShared },
  // The person's own preparation runs first, so the card mask set here is the one that stands.
  prepare: (state, now) => {
    person.prepare?.(state, now);
    state.cards[0]!.cardMask = '3155';
  },
});
const renter = { phone: '3125550117' };
const saver = { phone: '5125550103' };

it.each<[string, Options, Step[], (app: App) => number]>([
  ['a first payment', challenged(renter), firstPayment, collected],
  ['a deposit', challenged(saver), deposit, balance],
  ['a deposit, the older way', challenged(saver, false), deposit, balance],
  ['a move-in', challenged(moveInInFull), moveIn, collected],
  ['a move-in, the older way', challenged(moveInInFull, false), moveIn, collected],
])(
  '%s is sent after the approval, and only then the update starts',
  async (_, options, steps, total) => {
    // Spying on a method that is already spied on gives back the same spy, so the calls of an
    // earlier row are cleared before this one counts its own.
    const reload = jest.spyOn(updates, 'reload').mockClear().mockResolvedValue();
    const app = await renderApp(options);
    const before = total(app);
    for (const step of steps) {
      step.find(app)!(1);
      await wait(1_500);
    }
    await wait(2_000);
    const approve = approvingChallenge.find(app)!;
    expect(total(app)).toBe(before);

    await AsyncStorage.setItem(PersistKey.PENDING_APP_RELOAD, new Date().toISOString());
    const returnToApp = async () => {
      setAppState('background');
      setAppState('active');
      await wait(3_000);
    };
    await returnToApp();
    // The running payment makes the return end before the stored mark is read, so the mark is
    // still there for the next return.
    expect(reload).not.toHaveBeenCalled();
    approve(1);
    await wait(5_000);
    expect(total(app)).toBeGreaterThan(before);

    await returnToApp();
    expect(reload).toHaveBeenCalledTimes(1);
  },
);

/*
 * Tests the onboarding step that either asks for a card or has the card on file confirmed. Fake
 * server answers sit in the shared signUp object, keyed by method and path, and a test sets its
 * own before opening the screen, so that the first read already sees them. The add-card page is
 * replaced by a stub, as the tests ask just whether it is shown and whether it stays mounted.
 */
import { screen } from '@testing-library/react-native';

import { beginSignUp, getSent, openScreen, press, signUp, wait } from '@qvo/testing/signUp';
import { HttpError } from '@qvo/providers/api/errors';

import { answerForRenter } from '../testing/renter';
import { AddCardContainer } from './AddCardContainer';

jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));
// The stub takes its number when it mounts and keeps it in state, so a re-render leaves the number
// alone while a remount raises it.
jest.mock('@qvo/features/paymentMethods/AddCardPage', () => {
  const { useState } = jest.requireActual('react');
  const { Text } = jest.requireActual('react-native');
  return {
    AddCardPage: () => {
      const [visit] = useState(() => ++mockVisits);
      return <Text testID="add-card">{visit}</Text>;
    },
  };
});
/**
 * Jest hoists the mocks above this line and lets a factory use outer variables whose names start
 * with "mock". The counter is read when the stub renders, by which time it has been set.
 */
let mockVisits = 0;

const CARDS = 'GET /wallet/cards';
const card = { cardType: 'debit', cardMask: '5556' };
const completeStep = jest.fn(async () => {});
const open = () => openScreen(AddCardContainer, '/onboarding/add-card');

beforeEach(async () => {
  await beginSignUp();
  mockVisits = 0;
  completeStep.mockClear();
  signUp.navigation = { completeStep };
  answerForRenter();
});

// The second answer holds a default card, which would bring up the confirm view on a fresh
// opening. Seeing 1 again shows that the page was neither swapped nor remounted.
it('keeps the page on which a card is added while the cards are read again', async () => {
  await open();
  expect(screen.getByTestId('add-card')).toHaveTextContent('1');
  signUp.answers[CARDS] = { default: card, cards: [card] };
  void signUp.queryClient.invalidateQueries();
  await wait();
  expect(screen.getByTestId('add-card')).toHaveTextContent('1');
});

// Cards without a default are not enough for the confirm view, and a failed read must not block
// the user.
it.each([
  ['there is no default card', { cards: [card] }],
  ['the cards cannot be read', new HttpError(500, '')],
])('asks for a card when %s', async (_, answer) => {
  signUp.answers[CARDS] = answer;
  await open();
  expect(screen.getByTestId('add-card')).toBeOnTheScreen();
});

it('has the card on file confirmed, or changed', async () => {
  signUp.answers[CARDS] = { default: card, cards: [card] };
  signUp.answers['POST /account/onboarding/confirm-card'] = new HttpError(500, '');
  await open();
  expect(screen.getByText('Debit 5556')).toBeOnTheScreen();
  await press('confirm-card-button');
  expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
  expect(completeStep).not.toHaveBeenCalled();

  signUp.answers['POST /account/onboarding/confirm-card'] = {};
  await press('confirm-card-button');
  expect(getSent().at(-1)).toEqual([
    '/account/onboarding/confirm-card',
    { categoryType: 'SPLIT_RENT' },
  ]);
  // Comparing the whole call list also shows that the failed press before it added no call.
  expect(completeStep.mock.calls).toEqual([['SETUP_PAYMENT_METHOD']]);

  await press('change-card-cta');
  expect(screen.getByTestId('add-card')).toBeOnTheScreen();
});

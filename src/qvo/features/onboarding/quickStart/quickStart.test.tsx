/*
 * Drives the quick start page, a single card and two hooks against answers that are set per
 * request in signUp. The setup before each test describes a resident whose prefill is complete, so
 * the page can be submitted at once, and a test replaces just the answers it is about. Sent
 * requests are read back with getSent, and finished onboarding steps are seen in completeStep.
 */
import { act, screen } from '@testing-library/react-native';

import { TextField } from '@qvo/design-system/forms/TextField';
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import {
  allowRequests,
  beginSignUp,
  enter,
  getSent,
  openScreen,
  press,
  runHook,
  signUp,
  wait,
} from '@qvo/testing/signUp';

import { useOnboardingQuickStartPersistentState } from '../useOnboardingQuickStartPersistentState';
import { CollapsibleCard } from './CollapsibleCard';
import { renderFieldSummary } from './fieldSummary';
import { QuickStartPageContainer } from './QuickStartPageContainer';
import { useOnboardingCombinedPrefillsCardTemplate } from './useOnboardingCombinedPrefillsCardTemplate';

// Jest hoists this call above the imports, so the modules under test load the mocked client.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const EXPERIMENT = 'qvo-onboarding-combined-pre-fill-ux-mid-september-25';
const address = { addressLine1: '1 Elm St', city: 'Rye', state: 'NY', zipCode: '10580' };
const SUBMIT = 'onboarding-combined-prefills-submit-button';

const completeStep = jest.fn(async () => {});
const open = () => openScreen(QuickStartPageContainer, '/onboarding/quick-start');

// beginSignUp runs before the lines that write to the shared signUp object. completeStep lives as
// long as the module, so its calls must be cleared or they would leak into the next test.
beforeEach(async () => {
  await beginSignUp();
  completeStep.mockClear();
  signUp.variants[EXPERIMENT] = 'treatment';
  signUp.navigation = { completeStep };
  signUp.answers['GET /account/agreements'] = { pending: [{ type: 'PRIVACY_POLICY' }] };
  signUp.answers['GET /biller/prefill'] = {
    resident: {
      firstName: 'Ann',
      lastName: 'Lee',
      email: 'ann@mail.com',
      estimatedRentAmountCent: 150000,
    },
    propertyId: 7,
    unit: 'u1',
  };
  // Reached through propertyId 7 of the prefill. The identityBillerId differs from it on purpose
  // of the check below: 70, and not 7, must arrive as the billerId of the connect request.
  signUp.answers['GET /v3/orchestration/biller/properties/7'] = {
    propertyId: 7,
    identityBillerId: 70,
    address,
  };
  allowRequests(
    'GET /v3/orchestration/biller/properties/7/units/u1',
    'POST /account/agreements',
    'POST /account/create',
    'POST /offer/initiate',
  );
});

it('does the first three steps at once, and stops where one fails', async () => {
  // Lets the account be created but the match fail, so the run stops in the middle.
  signUp.answers['POST /biller/connect'] = { matchStatus: 'FAILED' };
  await open();
  expect(screen.getByText('$1,500')).toBeOnTheScreen();
  await press(SUBMIT);
  // The list has no /offer/initiate, which shows that the rent step is not started after a failed
  // match.
  expect(getSent().map(([path]) => path)).toEqual([
    '/account/create',
    '/account/agreements',
    '/biller/connect',
  ]);
  expect(screen.getByTestId('onboarding-quick-start-bill-connect-failed-modal')).toBeOnTheScreen();
  // Only the step that went through is marked as complete.
  expect(completeStep.mock.calls).toEqual([['CREATE_ACCOUNT']]);

  // Submits again from the same page, now with a match, to show that a failed run can be
  // continued.
  signUp.answers['POST /biller/connect'] = { matchStatus: 'MATCHED' };
  await press(SUBMIT);
  // Index 1 is the second connect request, and index 1 within it is the body.
  expect(getSent('/biller/connect')[1]?.[1]).toMatchObject({
    billerId: 70,
    unit: 'u1',
    ...address,
  });
  expect(getSent('/offer/initiate')).toEqual([
    ['/offer/initiate', { estimatedBillAmountCent: 150000 }],
  ]);
  expect(completeStep.mock.calls.flat().at(-1)).toBe('ESTIMATE_RENT');
});

it('opens the card of an address that somebody else uses', async () => {
  // This code leads to the message that the email is already in use.
  signUp.answers['POST /account/create'] = new OrvaError({ code: 'A40017', message: '' });
  await open();
  await press(SUBMIT);
  expect(screen.getByText(/already in use by another account/)).toBeOnTheScreen();
  // The error has opened the email card, and an open card blocks the submit.
  expect(screen.getByTestId(SUBMIT)).toBeDisabled();

  await enter('email-card-email-input', 'new@mail.com');
  await press('email-card-save-button');
  expect(screen.getByText('new@mail.com')).toBeOnTheScreen();
  // Saving another email has cleared the error and closed the card, so the button works again.
  expect(screen.getByTestId(SUBMIT)).toBeEnabled();
});

it('shows what the user has entered although the records cannot be read', async () => {
  // With no prefill at all the page must still open, with empty cards.
  signUp.answers['GET /biller/prefill'] = new HttpError(500, '');
  await open();
  await press('name-card-edit-button');
  expect(screen.getByText('First name is required.')).toBeOnTheScreen();
  await enter('name-card-first-name-input', 'Eve');
  await enter('name-card-last-name-input', 'Ray');
  // This answer never settles, so the refetch started by invalidateQueries stays under way. Had
  // the page gone back to its spinner, the open name card and its input would be gone before the
  // save.
  signUp.answers['GET /account/agreements'] = () => new Promise(() => {});
  act(() => void signUp.queryClient.invalidateQueries());
  await wait();
  await press('name-card-save-button');
  expect(screen.getByText('Eve Ray')).toBeOnTheScreen();
  // No property was loaded either, so the address card offers the search.
  expect(screen.getByTestId('search-for-property-link')).toBeOnTheScreen();
});

it('keeps a card open that cannot be saved', async () => {
  // Rejects as a full storage would, to see how the card deals with a failed save.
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
  await openScreen(Card, '/card');
  await press('card-edit-button');
  await press('card-save-button');
  expect(screen.getByText('Needed')).toBeOnTheScreen();
  // The validation message alone is not proof; the save itself must not have been tried.
  expect(onSave).not.toHaveBeenCalled();

  // Any text satisfies this validation, so onSave is now reached and its rejection has to show up
  // as a message in the open card.
  await enter('input', 'a');
  await press('card-save-button');
  expect(screen.getByText('An error occurred while saving')).toBeOnTheScreen();
});

it('keeps what two screens store one after the other', async () => {
  // Two separate instances of the hook stand for two screens that are mounted together.
  const search = await runHook(useOnboardingQuickStartPersistentState);
  const page = await runHook(useOnboardingQuickStartPersistentState);
  const property = { connectBillerRequest: { billerId: 1 } };
  await act(() => search.current.setNonDirectIntegrationProperty(property));
  await act(() => page.current.setEstimatedRentAmountCents(90000));
  // The page must see the property stored by the search. If it wrote back its own older copy along
  // with the rent, the property would be lost.
  expect(page.current).toMatchObject({ property, estimatedRentAmountCent: 90000 });
  // A rent of 0 is read back as no rent.
  await act(() => page.current.setEstimatedRentAmountCents(0));
  expect(page.current.estimatedRentAmountCent).toBeUndefined();
});

// The amounts lie on both sides of the limits of $300 and $10,000, which are themselves allowed.
it.each([
  ['29999', false],
  ['30000', true],
  ['1000000', true],
  ['1000001', false],
  ['12a', false],
  ['', false],
])('takes a rent of %j cents: %p', async (rentAmountCent, isValid) => {
  const card = await runHook(() =>
    useOnboardingCombinedPrefillsCardTemplate('money', { rentAmountCent }, true),
  );
  expect(card.current.isValid).toBe(isValid);
  // A valid amount yields no failures, so the first message is undefined.
  expect(card.current.validation({ rentAmountCent })[0]?.message).toBe(
    isValid ? undefined : 'Enter an amount between $300 and $10,000.',
  );
});

it('sums up an amount with cents only where it has some', () => {
  // Covers text and a number, as card values can hold either.
  const summaries = ['150050', '150000', 0, ''].map((rentAmountCent) =>
    renderFieldSummary('money', { rentAmountCent }),
  );
  expect(summaries).toEqual(['$1,500.50', '$1,500', '$0', '']);
});

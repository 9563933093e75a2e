/*
 * Opens the portal question with an address in its URL, answers it, and checks the route, the
 * logged events and the requests. The first two tables cover the page whose answers lead to an
 * intro screen. The last block opens the `-v2` page under a variant where yes connects at once, so
 * there the server's answer decides whether the step is completed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import {
  answers,
  completeStep,
  getEvents,
  getRequests,
  openApp,
  press,
  wait,
} from './testing/propertyApp';

const QUESTION = 'orva-anywhere-portal-question';
/**
 * The params stand in the order in which toOAAddressParams lists them, because the first test
 * compares the whole URL as one string.
 */
const ADDRESS = 'addressLine1=9 Elm Street&addressLine2=4&city=Reno&addressState=NV&zipCode=89501';
const PAY_SHEET = 'p2p-intro-pay-option-modal';

const answer = async (option: 'yes' | 'no') => {
  await press(`${QUESTION}-single-select-${option}`);
  await press(`${QUESTION}-footer-button`);
};

it.each([
  ['yes', 'orva-anywhere-intro'],
  ['no', 'p2p-intro'],
] as const)('takes the address along after %s', async (option, next) => {
  const { getUrl } = await openApp(`/onboarding/${QUESTION}?${ADDRESS}`);
  expect(screen.getByTestId(`${QUESTION}-footer-button`)).toBeDisabled();
  await answer(option);
  expect(getUrl()).toBe(`/onboarding/${next}?${ADDRESS}`);
});

const { ONBOARDING, REAPPLY, RELINK, STEP_UP } = UserOnboardingFlow;
// A route group in parentheses is not part of the path, so `reapply/(step-up)` shows up as
// `/reapply`. In that last row the path is still the question's own after continuing.
it.each([
  [ONBOARDING, 'onboarding', '/onboarding/p2p-intro'],
  [REAPPLY, 'reapply/(reapply)', '/reapply/p2p-intro'],
  [RELINK, 'relink', '/relink/p2p-intro'],
  [STEP_UP, 'reapply/(step-up)', `/reapply/${QUESTION}`],
])('shows who is not sure the ways to pay, and leads there: %s', async (flow, root, path) => {
  const { getPath } = await openApp(`/${root}/${QUESTION}?${ADDRESS}`, { flow });
  await press(`${QUESTION}-not-sure-link`);
  expect(screen.getByTestId(`${PAY_SHEET}-cta`)).toBeDisabled();
  await press(`${PAY_SHEET}-P2P`);
  await press(`${PAY_SHEET}-cta`);
  expect(getPath()).toBe(path);
  expect(getEvents()).toContainEqual({
    event: 'pay_options_clicked',
    properties: { flow, current_pay_option: 'NOT_SURE' },
  });
});

describe('for whom the introduction is left out', () => {
  const options = { variants: { 'onboarding-orva-anywhere-cfu': 'no-path-to-cfu' } };
  const YES = `${QUESTION}-v2-yes-continue`;
  const key = PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY;
  beforeEach(async () => {
    answers['/onboarding/data'] = { storedData: {} };
    // Storage holds an entry before each test, so null afterwards proves that it was removed, and
    // '{}' that it was kept.
    await persistentStorage.setItem(key, '{}');
  });

  it('connects the address as it was typed, once for two presses', async () => {
    // `%25` decodes to `%`, so the name must arrive as `R%41`. Decoding it a second time would
    // give `RA`.
    await openApp(`/onboarding/${QUESTION}-v2?${ADDRESS}&propertyName=R%2541`, options);
    const button = screen.getByTestId(YES);
    // Within one outer act both presses land before a render can disable the button, so a single
    // request shows that the guard does not depend on the disabled state.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await wait();
    expect(getRequests('/biller/connect')).toEqual([
      {
        billerPublicId: expect.stringMatching(/^.{17}$/),
        addressLine1: '9 Elm Street',
        addressLine2: '4',
        city: 'Reno',
        state: 'NV',
        zipCode: '89501',
        propertyName: 'R%41',
      },
    ]);
    expect(completeStep).toHaveBeenCalledWith('SELECT_PROPERTY');
    expect(await persistentStorage.getItem(key)).toBeNull();
  });

  // The number is how many connect requests are expected: without an address the error sheet opens
  // before anything is sent.
  it.each([
    ['no match', ADDRESS, { matchStatus: 'FAILED' }, 1, 'onboarding-bill-connect-failed-modal'],
    ['a failure', ADDRESS, new Error(), 1, 'generic-error-modal'],
    ['no address', '', undefined, 0, 'generic-error-modal'],
  ])('stays and keeps the address after %s', async (_, address, result, requests, sheet) => {
    answers['/biller/connect'] = result;
    await openApp(`/onboarding/${QUESTION}-v2?${address}`, options);
    await press(YES);
    expect(screen.getByTestId(sheet)).toBeOnTheScreen();
    expect(getRequests('/biller/connect')).toHaveLength(requests);
    expect(completeStep).not.toHaveBeenCalled();
    expect(await persistentStorage.getItem(key)).toBe('{}');
    // The button has to work again, or the renter could not retry.
    expect(screen.getByTestId(YES)).toBeEnabled();
  });
});

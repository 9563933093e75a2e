/*
 * Checks how prefilled data about a renter's home picks the screen on which the property search
 * begins, and how the renter chooses among several prefilled addresses. The tests put the reply
 * into `answers` before `openApp`, as the pages ask for it once opened, and then compare the route
 * they end on.
 */
import { screen } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { answers, getEventNames, maple, openApp, press, units, wait } from './testing/propertyApp';

const START = 'prefills_get_match_resident';

describe('what the service knows of the home decides where the search begins', () => {
  // A property with a unit goes to confirmation. An empty unit still logs the match as a success,
  // but adds a unit failure and asks for the unit. A reply without `propertyId` is treated like a
  // failed request.
  it.each([
    [
      { propertyId: 101, unit: '1B' },
      '/onboarding/confirm-address?withPrefillData=true&property=101&unit=1B',
      [START, `${START}_succ`],
    ],
    [
      { propertyId: 101, unit: '' },
      '/onboarding/unit-selection?withPrefillData=true&property=101',
      [START, `${START}_succ`, 'prefills_match_unit_fail'],
    ],
    [{ unit: '1B' }, '/onboarding/property-search', [START, `${START}_error`]],
    [
      new OrvaError({ code: 'Y60002', message: '' }),
      '/onboarding/property-search',
      [START, `${START}_error`],
    ],
  ])('%j', async (answer, url, events) => {
    answers['/biller/prefill'] = answer;
    const { getUrl } = await openApp('/onboarding/prefills-check');
    expect(getUrl()).toBe(url);
    expect(getEventNames()).toEqual(events);
  });

  it('waits while nothing may be asked yet, but not for a partner’s page', async () => {
    // Validation is switched on but there is no session yet, which holds the check page where it
    // is.
    useSessionUuidStore.setState({ isValidateSessionEnabled: true, sessionUuid: '' });
    const { getPath } = await openApp('/onboarding/prefills-check');
    await wait(10_000);
    expect(getPath()).toBe('/onboarding/prefills-check');
    screen.unmount();
    // No step in between supplies a session, yet the embed page goes on to the search.
    const embed = await openApp('/onboarding/prefills-check-embed');
    expect(embed.getPath()).toBe('/onboarding/property-search');
  });
});

describe('several homes to choose from', () => {
  const PAGE = 'choose-address-page';
  const SUBMIT = `${PAGE}-submit-button`;

  // Index 0 presses no option, so submitting must take the first address as already chosen. Index
  // 2 chooses property 102, which has no unit and therefore leads to unit selection.
  it.each([
    [0, '/onboarding/confirm-address?property=101&unit=1B'],
    [2, '/onboarding/unit-selection?withPrefillData=true&fromMultiMatch=true&property=102'],
  ])('leads on with number %p', async (index, url) => {
    // Option test ids are built from the property id, so the two units of `maple` cannot be told
    // apart by it; 102 can.
    const addresses = [
      { property: maple, unit: units[1] },
      { property: maple, unit: units[2] },
      { property: { ...maple, propertyId: 102, name: undefined } },
    ];
    answers['/prefill/matches'] = { addresses };
    const { getUrl } = await openApp('/onboarding/choose-address');
    expect(screen.getByText(/we found multiple addresses/)).toBeOnTheScreen();
    if (index) await press(`${PAGE}-address-option-102`);
    await press(SUBMIT);
    expect(getUrl()).toBe(url);
  });

  it('leaves only the search when they cannot be read', async () => {
    answers['/prefill/matches'] = new Error();
    const { getPath } = await openApp('/onboarding/choose-address');
    expect(screen.queryByText(/we found/)).toBeNull();
    expect(screen.getByTestId(SUBMIT)).toBeDisabled();
    await press(`${PAGE}-none-of-these-button`);
    expect(getPath()).toBe('/onboarding/property-search');
  });
});

/*
 * Tests unit selection, from the screen down to the functions behind it. The first tests open the
 * whole app at the unit page and check where pressing on leads or what is sent. The others call
 * the pure functions for texts, the alternative way and the room on the page directly, with tables
 * of cases.
 */
import { screen } from '@testing-library/react-native';

import { answers, completeStep, getRequests, openApp, press, type } from './testing/propertyApp';
import { getOtherWay, getUnitSelectionTexts } from './units/unitSelectionTexts';
import { judgeRoom } from './units/useScrollableUnitSelectionPage';

const URL = '/onboarding/unit-selection?property=101';
const CONTINUE = 'biller-connect-unit-selection-footer-primary-button';
const FIELD = 'property-locator-input';

it('keeps the chosen unit while the filter hides it', async () => {
  const { getUrl } = await openApp(URL);
  expect(screen.getByTestId(CONTINUE)).toBeDisabled();
  // The first row is unit 1A, which the filter "B" then hides. The final URL proves that the
  // choice outlives its row.
  await press('unit-selection-item-0');
  await type(FIELD, 'B', 800);
  expect(screen.queryByText('Unit 1A')).toBeNull();
  expect(screen.getByText('Unit 1B')).toBeOnTheScreen();
  await press(CONTINUE);
  expect(getUrl()).toBe('/onboarding/confirm-address?property=101&unit=1A&label=Unit 1A');
});

// An empty list and a failed request must both lead to the typed unit. The key of the second
// answer has the unit in lower case and its slash encoded, because the mocked client compares the
// ends of paths exactly.
it.each([
  ['there are none', []],
  ['they cannot be read', new Error()],
])('takes the typed unit when %s', async (_, answer) => {
  answers['/properties/101/units'] = answer;
  answers['/properties/101/units/4%2Fb'] = { unit: '4/b' };
  const { getUrl } = await openApp(URL);
  await type(FIELD, '4/B');
  await press(CONTINUE);
  expect(getUrl()).toBe('/onboarding/confirm-address?property=101&unit=4/b');
});

// The failed property must cost only the address block; the greeting, which comes from the
// account, still has to appear.
it('shows the page without the property that cannot be read', async () => {
  answers['/properties/101'] = new Error();
  await openApp(`${URL}&withPrefillData=true`);
  expect(screen.getByText(/Great news Ann/)).toBeOnTheScreen();
  expect(screen.queryByTestId('biller-connect-unit-selection-selected-address')).toBeNull();
});

// `toMatchObject` on an array also checks its length, so this proves that exactly one connect
// request was sent, while its other fields are left open.
it('connects at once for renters who move in, where that is switched on', async () => {
  await openApp(URL, { categoryType: 'MOVE_IN', flags: ['move-in-confirm-address-bypass'] });
  await press('unit-selection-item-1');
  await press(CONTINUE);
  expect(getRequests('/biller/connect')).toMatchObject([{ unit: '1B', categoryType: 'MOVE_IN' }]);
  expect(completeStep).toHaveBeenCalled();
});

describe('the texts and the way round', () => {
  const IMPROVED = 'onboardingBillConnectOptimizations';
  // Each letter answers one question in the order given below. "yyny" is prefilled, with the
  // experience on, not several matches, and with units.
  it.each([
    // prefilled, experience, several, units
    ['yyyy', `${IMPROVED}.multiMatch.title.hasUnits`, undefined],
    ['yyyn', `${IMPROVED}.multiMatch.title.noUnits`, undefined],
    ['yyny', `${IMPROVED}.singleMatch.title`, `${IMPROVED}.singleMatch.subtitle.hasUnits`],
    ['yynn', `${IMPROVED}.singleMatch.title`, `${IMPROVED}.singleMatch.subtitle.noUnits`],
    ['ynyy', 'prefilled.title', undefined],
    ['nyny', 'title', `${IMPROVED}.noPrefilledMatch.subtitle`],
    ['nnny', 'title', undefined],
  ])('%s: %s', (situation, title, subtitle) => {
    // Spreads the word into letters and maps each to a boolean. The cast is needed because `map`
    // loses the fixed length.
    const [isPrefilled, isExperienceOn, isMultiMatch, hasUnits] = [...situation].map(
      (sign) => sign === 'y',
    ) as [boolean, boolean, boolean, boolean];
    expect(getUnitSelectionTexts({ isPrefilled, isExperienceOn, isMultiMatch, hasUnits })).toEqual({
      title,
      subtitle,
    });
  });

  // The fourth letter is reversed compared with the table above: here "y" means that there are no
  // units.
  it.each([
    // prefilled, experience, several, no units, partner's page
    ['yynyn', 'search-again'],
    ['yyyyn', undefined],
    ['yyynn', 'search-again'],
    ['nynnn', 'get-help'],
    ['nnnyn', undefined],
    ['yynny', undefined],
  ])('%s: %s', (situation, way) => {
    const [isPrefilled, isExperienceOn, isMultiMatch, hasNoUnits, isEmbed] = [...situation].map(
      (sign) => sign === 'y',
    ) as [boolean, boolean, boolean, boolean, boolean];
    expect(getOtherWay({ isPrefilled, isExperienceOn, isMultiMatch, hasNoUnits, isEmbed })).toBe(
      way,
    );
  });
});

// The state lists the three measures, with 700.9 cut to 700, and then one digit per reason. A page
// of 249 sets the first, a field at 401 of 600, which leaves 199, the second, and a list of 119
// the third. The second case has an even shorter list, of 100, yet sets the first digit only, so a
// page that is too low is reported alone.
it.each([
  [{ pageHeight: 700.9, fieldTop: 250, listHeight: 300 }, false, '700,250,300,000'],
  [{ pageHeight: 249, fieldTop: 100, listHeight: 100 }, true, '249,100,100,100'],
  [{ pageHeight: 600, fieldTop: 401, listHeight: 200 }, true, '600,401,200,010'],
  [{ pageHeight: 600, fieldTop: 300, listHeight: 119 }, true, '600,300,119,001'],
])('lets the page scroll where the list has no room: %j', (measured, isTooSmall, state) => {
  expect(judgeRoom(measured)).toEqual({ isTooSmall, state });
});

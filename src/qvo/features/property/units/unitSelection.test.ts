/*
 * Checks three pure functions with tables of cases: the heading texts, the secondary action, and
 * the rule for when the list is too small to scroll. In the first two tables a case is a string of
 * y and n, read by position into the booleans named above its rows.
 */
import { getSecondaryAction, getUnitSelectionTexts } from './unitSelectionTexts';
import { checkListRoom } from './useScrollableUnitSelectionPage';

describe('the texts and the way round', () => {
  const IMPROVED = 'onboardingBillConnectOptimizations';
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
    // `yyny` becomes prefilled, experience on, not several, has units. The cast tells TypeScript
    // that there are exactly four entries.
    const [isPrefilled, isExperienceOn, isMultiMatch, hasUnits] = [...situation].map(
      (sign) => sign === 'y',
    ) as [boolean, boolean, boolean, boolean];
    expect(getUnitSelectionTexts({ isPrefilled, isExperienceOn, isMultiMatch, hasUnits })).toEqual({
      title,
      subtitle,
    });
  });

  it.each([
    // prefilled, experience, several, no units, partner's page
    ['yynyn', 'search-again'],
    ['yyyyn', undefined],
    ['yyynn', 'search-again'],
    ['nynnn', 'get-help'],
    ['nnnyn', undefined],
    ['yynny', undefined],
  ])('%s: %s', (situation, way) => {
    // The fourth sign means that there are no units, the reverse of the table above. `yyyyn` is
    // thus several matches with an empty list, which gives no action.
    const [isPrefilled, isExperienceOn, isMultiMatch, hasNoUnits, isEmbed] = [...situation].map(
      (sign) => sign === 'y',
    ) as [boolean, boolean, boolean, boolean, boolean];
    expect(
      getSecondaryAction({ isPrefilled, isExperienceOn, isMultiMatch, hasNoUnits, isEmbed }),
    ).toBe(way);
  });
});

it.each([
  [{ pageHeight: 700.9, fieldTop: 250, listHeight: 300 }, false, '700,250,300,000'],
  [{ pageHeight: 249, fieldTop: 100, listHeight: 100 }, true, '249,100,100,100'],
  [{ pageHeight: 600, fieldTop: 401, listHeight: 200 }, true, '600,401,200,010'],
  [{ pageHeight: 600, fieldTop: 300, listHeight: 119 }, true, '600,300,119,001'],
])('lets the page scroll where the list has no room: %j', (measured, isTooSmall, state) => {
  // The last three digits of `state` stand for small page, low field and short list. With a page
  // of 600, the field limit is 400 and the list limit 120, so 401 and 200 give `010`.
  expect(checkListRoom(measured)).toEqual({ isTooSmall, state });
});

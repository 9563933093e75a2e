/*
 * Renders the exported drawings for real and reads the resulting element tree, so the checks cover
 * what reaches react-native-svg and not only the props a component was given. Most cases go
 * through `draw`, which finds the outer element by its test id. The lazy loading case instead
 * works on a fresh copy of the module with a mocked factory.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio, Text } from 'react-native';
import type { ComponentType } from 'react';

import * as icons from './icons';
import type { Drawing, DrawingProps } from './icons';
import * as partnerIcons from './partnerIcons';

/**
 * This one export is only checked for being there; it is kept out of the record whose members are
 * rendered as components.
 */
const { MultiBillModalHeroPNG, ...components } = icons;
/**
 * On a shared name the partner icon wins, and the other one would go unrendered.
 */
const drawings: Record<string, ComponentType> = { ...components, ...partnerIcons };

/**
 * Returns the props of the host element, hence names such as `bbWidth`. The test id comes after
 * the spread so that `props` cannot replace it.
 */
function draw(Icon: Drawing, props: DrawingProps = {}) {
  render(<Icon {...props} testID="icon" />);
  return screen.getByTestId('icon').props;
}

it('draws every member, each at a size of its own', () => {
  // The count includes MultiBillModalHeroPNG, so 331 components are left for the loop. Adding or
  // removing an export means changing this number.
  expect(Object.keys(icons)).toHaveLength(332);
  expect(MultiBillModalHeroPNG).toBeTruthy();

  // Names are gathered so that one failure lists all the drawings without a size.
  const faulty: string[] = [];
  for (const [name, Icon] of Object.entries(drawings)) {
    const { unmount } = render(<Icon />);
    // Without a size a drawing would fill its container.
    const style = JSON.stringify(screen.toJSON()).match(/"width":\d+(\.\d+)?,"height":\d/);
    // Both values must be plain numbers side by side: `"width":24,"height":24` matches, while a
    // quoted "100%" does not.
    if (!style) faulty.push(name);
    unmount();
  }
  expect(faulty).toEqual([]);
});

it('evaluates only the drawings that are used', () => {
  // The import at the top has already loaded the icons, so a separate registry is needed to
  // evaluate them again. `doMock` is not hoisted, so it has to run before `requireActual`.
  jest.isolateModules(() => {
    const outlineGlyph = jest.fn(() => () => null);
    jest.doMock('./icons/drawing', () => ({ outlineGlyph }));
    const set: typeof icons = jest.requireActual('./icons');
    expect(outlineGlyph).not.toHaveBeenCalled();
    // The mock returns a new function per call, so `toBe` holds only if the second read reuses the
    // first result.
    expect(set.HomeIcon).toBe(set.HomeIcon);
    expect(outlineGlyph).toHaveBeenCalledTimes(1);
  });
  // The mock registration outlives the isolated registry and would reach later requires.
  jest.dontMock('./icons/drawing');
});

describe('color', () => {
  // Each row names the paint that must end up teal. Where red is passed too, it marks the prop
  // that has to lose: `stroke` or `fill` beats `color`, and a solid glyph ignores `stroke`.
  it.each<[keyof typeof components, DrawingProps, 'fill' | 'stroke']>([
    ['HomeIcon', { style: { color: 'teal' } }, 'stroke'],
    ['HomeSelectedIcon', { style: { color: 'teal' } }, 'fill'],
    ['StatusDotIcon', { style: [{ margin: 1 }, { color: 'teal' }] }, 'fill'],
    ['InfoCircleIcon', { color: 'red', stroke: 'teal' }, 'stroke'],
    ['OutlineExclamationTriangleIcon', { stroke: 'teal' }, 'stroke'],
    ['LockClosedIcon', { stroke: 'teal' }, 'stroke'],
    ['CheckmarkIcon', { fill: 'teal' }, 'fill'],
    ['CheckmarkIcon', { color: 'teal' }, 'fill'],
    ['ContentCopyIcon', { fill: 'teal' }, 'fill'],
    ['QuestionMarkCircleIcon', { fill: 'teal' }, 'fill'],
    ['WarningIcon', { fill: 'teal' }, 'fill'],
    ['StarSolidIcon', { fill: 'teal' }, 'fill'],
    ['CalendarIcon', { fill: 'teal' }, 'fill'],
    ['ChevronRightIcon', { fill: 'teal', color: 'red' }, 'fill'],
    // Drawn without a stroke, these still have to show.
    ['ShareIcon', { color: 'teal', stroke: 'none' }, 'fill'],
    ['LinkIconDark', { color: 'teal', stroke: 'none' }, 'fill'],
    ['OutlineDangerIcon', { color: 'teal', stroke: 'red', strokeWidth: 0 }, 'fill'],
  ])('%s takes %j', (name, props, paint) => {
    expect(draw(icons[name] as Drawing, props)[paint]).toBe('teal');
  });

  it('leaves the shapes of a solid glyph as they are when a button gives it a stroke', () => {
    // The red stroke does reach Svg, but the inner group's `none` is rendered as null and shields
    // the shapes.
    render(<icons.CheckmarkIcon color="red" stroke="red" />);
    expect(JSON.stringify(screen.toJSON())).toContain('"stroke":null');
  });
});

it('scales the whole drawing into the box that it is given', () => {
  // The box follows the caller while the view box keeps the artwork's own 345 by 120, which is
  // what makes it scale.
  const props = draw(icons.Nudge28Image, { width: '100%', height: 120 });
  expect(props).toMatchObject({ bbWidth: '100%', bbHeight: 120, vbWidth: 345, vbHeight: 120 });
});

it('has one drawing under two names', () => {
  expect(icons.CheckCircleOutlineWhiteIcon).toBe(icons.CheckListCheckCircleOutline);
});

it('can be pressed', () => {
  const onPress = jest.fn();
  // No factory picks out `onPress`, so it travels to Svg with the remaining props.
  draw(icons.InfoCircleIcon, { onPress });
  fireEvent.press(screen.getByTestId('icon'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

// Ratios between two steps take the lower file, and those above 3 stay with the largest.
it.each([
  [1, 'breakdown.png'],
  [1.5, 'breakdown.png'],
  [2, 'breakdown_2x.png'],
  [2.625, 'breakdown_2x.png'],
  [3, 'breakdown_3x.png'],
  [3.5, 'breakdown_3x.png'],
])('shows the sample breakdown for a pixel ratio of %s', (ratio, file) => {
  // Has to come before the render, because the component reads the ratio on mounting.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  render(<icons.HeroMoveInSampleBreakdownImage />);
  const { source } = screen.getByTestId('hero-move-in-sample-breakdown-image').props;
  expect(JSON.stringify(source)).toContain(file);
});

it('cuts the hand with the phone off on a lower canvas', () => {
  const props = draw(icons.SpotPhoneWithHandOrvaImage, { height: 108 });
  // Only the height changes; the default width of 180 stays, and without a view box nothing is
  // scaled.
  expect(props).toMatchObject({ bbWidth: 180, bbHeight: 108 });
  expect(props.vbHeight).toBeUndefined();
});

it("puts the biller's logo on the card of the bill hero, below what the card shows", () => {
  render(<icons.BillHeroIllustration billerIcon={<Text>Logo</Text>} />);
  const canvas = screen.toJSON();
  // A null or array result gives an empty list, so the index becomes -1 and the test fails.
  const slots = (canvas && 'children' in canvas && canvas.children) || [];
  // Slot 0 is the phone and slot 1 the card; the slots after 2 are painted over the logo.
  expect(slots.findIndex((slot) => JSON.stringify(slot).includes('Logo'))).toBe(2);
});

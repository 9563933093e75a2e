/*
 * Tests the date pickers and the banner, partly through pure helpers and partly through rendered
 * components. The date tests draw on one list that runs from March into April. Layout and scroll
 * events are fired by hand with fixed sizes, because nothing is measured in the test renderer, and
 * fake timers control the clock and delayed scrolling.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { renderInForm } from '@qvo/design-system/forms/testing/renderInForm';
import { DatePicker } from '@qvo/design-system/pickers/DatePicker';
import { getOpeningOffset } from '@qvo/design-system/pickers/DatePickerContent';
import { getDateNudge } from '@qvo/design-system/pickers/DatePickerNudgeBanner';
import { HorizontalDatePicker } from '@qvo/design-system/pickers/HorizontalDatePicker';
import { NudgeBanner } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import '@qvo/locales/i18n';
import { DateTime } from '@qvo/utils/dates';

const { tokens } = getTheme().colors;

/** 24 days from 29 March on. */
const days = Array.from({ length: 24 }, (_, index) =>
  DateTime.fromISO('2024-03-29').plus({ days: index }),
);
/**
 * The id is the index: `'0'` is 29 March, `'3'` is 1 April and `'23'`, the last, is 21 April.
 */
const dates = days.map((date, index) => ({
  id: `${index}`,
  day: date.day,
  month: date.toFormat('MMMM'),
}));

// With `'8'` recommended, `'15'` (7 days later) still counts as recommended and `'16'` as late; on
// the other side `'1'` counts and `'0'` does not. An id that is not in the list, like `'gone'`,
// gives no remark.
it.each([
  // selected, recommended, nudge
  ['16', '8', 'late'],
  ['23', '20', 'late'],
  ['15', '8', 'recommended'],
  ['1', '8', 'recommended'],
  ['0', '8', 'lastDays'],
  ['3', '12', undefined],
  ['2', undefined, 'lastDays'],
  ['gone', '8', undefined],
  [undefined, '8', undefined],
])('selecting date %s with %s recommended gives the remark "%s"', (...row) => {
  const [selectedDate, recommendedDateId, nudge] = row;
  expect(getDateNudge({ dates, selectedDate, recommendedDateId })).toBe(nudge);
});

describe('DatePicker', () => {
  const onDateSelect = jest.fn();
  const picker = (selectedDate?: string) => (
    <DatePicker
      dates={dates}
      monthLabel="March"
      selectedDate={selectedDate}
      onDateSelect={onDateSelect}
    />
  );
  const strip = () => screen.getByTestId('date-picker-scroll');
  // The width of 300 puts the middle of the strip at 150, on which the offsets below rely.
  const layOut = () =>
    fireEvent(strip(), 'layout', { nativeEvent: { layout: { width: 300, height: 80 } } });

  it('centres the first date that there is to show, once', () => {
    jest.useFakeTimers();
    const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo' as never);
    render(picker());
    layOut();
    act(() => jest.runAllTimers());
    expect(scrollTo).not.toHaveBeenCalled();

    // Both dates arrive before the timers run, yet only the first may cause a scroll.
    screen.rerender(picker('10'));
    screen.rerender(picker('20'));
    act(() => jest.runAllTimers());
    // 560 + 32 - 150 = 442. Comparing the whole list of calls also proves that there was just one.
    expect(scrollTo.mock.calls).toEqual([[{ x: 10 * 56 + 32 - 150, animated: true }]]);
  });

  it('names the month of the date in the middle', () => {
    render(picker());
    layOut();
    const scroll = (x: number) =>
      fireEvent.scroll(strip(), { nativeEvent: { contentOffset: { x, y: 0 } } });
    // The middle is then at 200 + 150 = 350, beyond the centre of 1 April at 3 * 56 + 32 = 200.
    scroll(200);
    expect(screen.getByText('April')).toBeVisible();
    // Negative, as when the strip is pulled past its start: the middle at 90 is next to the centre
    // of 30 March, 56 + 32 = 88.
    scroll(-60);
    expect(screen.getByText('March')).toBeVisible();
  });
});

describe('HorizontalDatePicker', () => {
  it.each([
    [{}, 65],
    [{ initialScrollIndex: 0 }, 65],
    [{ initialScrollIndex: 3 }, 0],
    [{ initialScrollIndex: 10, isReschedule: true }, 480],
    [{ initialScrollIndex: 7, scrollCenterOffset: 145 }, 205],
  ])('opens %j at %i', (options, offset) => {
    expect(getOpeningOffset(options)).toBe(offset);
  });

  it('stores the pressed day, also where this month has no such day', () => {
    // The clock is fixed in April, a month of 30 days, so day 31 does not exist in it. The form
    // must keep 31 while the callback gets 30 April.
    jest.useFakeTimers({ now: new Date('2024-04-10T12:00:00') });
    const onSelectDate = jest.fn();
    const form = renderInForm(
      <HorizontalDatePicker name="day" dayNumbers={[15, 31]} onSelectDate={onSelectDate} />,
    );
    fireEvent.press(screen.getByTestId('horizontal-date-picker-day-31'));
    expect(form.getValues('day')).toBe(31);
    expect(onSelectDate.mock.lastCall[0].toISODate()).toBe('2024-04-30');
    expect(screen.getByTestId('horizontal-date-picker-day-31')).toBeSelected();
  });

  it('marks the first date with the stored day', () => {
    // 29 March and 29 April share the stored day number, so both match and only the first may be
    // marked.
    const twoMonths = [days[0]!, days[0]!.plus({ months: 1 })];
    renderInForm(<HorizontalDatePicker name="day" dates={twoMonths} onSelectDate={jest.fn()} />, {
      defaultValues: { day: 29 },
    });
    const [first, second] = screen.getAllByTestId('horizontal-date-picker-day-29');
    expect(first).toBeSelected();
    expect(second).not.toBeSelected();
  });
});

// Columns: name, props, the intent's part of the test id, expected color, expected stroke.
it.each([
  ['an intent', { intent: 'warning' }, 'warning', tokens['icon.warning'], tokens['icon.warning']],
  [
    'an icon over an intent',
    { intent: 'warning', icon: 'lightbulb' },
    'warning',
    undefined,
    undefined,
  ],
  ['an icon alone', { icon: 'banknotes' }, '', tokens['icon.brand'], tokens['icon.brand']],
  [
    'a filled icon alone',
    { icon: 'exclamationTriangleCritical', iconColor: '#123456' },
    '',
    '#123456',
    undefined,
  ],
] as const)('a banner with %s paints its drawing', (_, props, intent, color, stroke) => {
  render(
    <NudgeBanner {...props} testID="banner">
      Text
    </NudgeBanner>,
  );
  const testID = ['banner', intent, 'icon'].filter(Boolean).join('-');
  // The search goes from the root down, so the first match is the outermost element with this id,
  // the one holding the paint props.
  const [drawing] = screen.UNSAFE_root.findAll((node) => node.props.testID === testID);
  expect([drawing?.props.color, drawing?.props.stroke]).toEqual([color, stroke]);
});

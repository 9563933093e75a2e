/*
 * Checks the date helpers against a clock stopped at 15:45 New York time on 5 March 2024. Luxon's
 * default zone plays the part of the device's zone, so changing it shows which results follow the
 * device and which stay on Eastern time. The hook before each test puts back both clock and zone,
 * since several tests move them.
 */
import { Settings } from 'luxon';

import * as dates from './dates';

const { DateTime } = dates;

/** 5 March 2024, 15:45 in New York. */
const NOW = '2024-03-05T15:45:00-05:00';

const at = (text: string) => jest.setSystemTime(new Date(text));

// The phone's engine has no more of Intl than formats of dates and numbers.
const { DateTimeFormat, NumberFormat, Collator } = Intl;
// Imports run before this line, so the helpers load with the full Intl but are called with the
// reduced one: a use of Intl.PluralRules would fail here.
Object.defineProperty(globalThis, 'Intl', { value: { DateTimeFormat, NumberFormat, Collator } });

// Also needed outside the hook: the table under 'texts' calls the helpers while the tests are
// being collected, before any hook has run.
Settings.defaultZone = 'America/New_York';

beforeEach(() => {
  jest.useFakeTimers();
  at(NOW);
  Settings.defaultZone = 'America/New_York';
});

it.each([
  [0, '0th'],
  [1, '1st'],
  [2, '2nd'],
  [3, '3rd'],
  [11, '11th'],
  [12, '12th'],
  [13, '13th'],
  [21, '21st'],
  [111, '111th'],
])('writes %d as %s', (number, text) => {
  expect(dates.ordinalSuffixFor(number)).toBe(text);
  expect(dates.ordinalSuffixFor(number, false)).toBe(text.slice(-2));
});

// '2024-03-05T02:00:00Z' is 21:00 on 4 March in New York, hence 'Mar 4th'. The activity row keeps
// April from the written date, although that moment is still 31 March in New York.
describe('texts', () => {
  // These calls see the real clock, so a helper that depends on the current time belongs in a test
  // body instead.
  it.each<[string, unknown, string]>([
    ['date', dates.formatLocalDate(NOW), 'Mar 5th'],
    ['plain date', dates.formatLocalDate(NOW, false), 'Mar 5'],
    ['day of the device', dates.formatLocalDate('2024-03-05T02:00:00Z'), 'Mar 4th'],
    ['day', dates.formatLocalDay(NOW), '5th'],
    ['long month', dates.formatLocalDateFullMonth(NOW), 'March 5th'],
    ['year', dates.formatLocalDateMonthYear(NOW), 'Mar 5th, 2024'],
    ['settlement', dates.formatSettlementDate('2024-03-05T20:30:00Z'), 'Mar 5th at 3pm ET'],
    ['expiry', dates.formatExpirationDateWithWeekday(NOW), 'Tue, Mar 5th, 3:45 pm ET'],
    ['month name', dates.getMonthNameFromDate('2024-03-05'), 'March'],
    ['short month name', dates.getShortMonthNameFromDate('2024-03-05'), 'Mar'],
    ['year alone', dates.getYearFromDate('2024-03-05'), '2024'],
    ['one month', dates.formatMonthYearRange(['2024-03-05', '2024-03-01']), 'Mar 2024'],
    ['months', dates.formatMonthYearRange(['2024-03-05', '2024-01-01']), 'Jan - Mar 2024'],
    ['years', dates.formatMonthYearRange(['2024-02-05', '2023-12-01']), 'Dec 2023 - Feb 2024'],
    ['no months', dates.formatMonthYearRange([]), ''],
    [
      'activity as written',
      dates.getActivityMonthGroupKey('', '2024-04-01T01:00:00+05:00'),
      'April 2024',
    ],
    ['birth date', dates.formatFromMMDDYYYYDateToISO('03/05/2024'), '2024-03-05'],
  ])('%s', (_, text, expected) => {
    expect(text).toBe(expected);
  });

  it('names today and yesterday, and no other day', () => {
    expect(dates.getRelativeDateWithTime(NOW)).toBe('today at 3:45 PM');
    expect(dates.getRelativeDateWithTime('2024-03-04T09:05:00')).toBe('yesterday at 9:05 AM');
    expect(dates.getRelativeDateWithTime('2024-03-03T15:45:00')).toBe('Mar 3rd at 3:45 PM');
    expect(dates.getRelativeDateString('2024-03-05T23:00:00')).toBe('Today');
    // Less than nine hours ahead, yet on another calendar day, so it is not 'Today', while 23:00
    // on the 5th is.
    expect(dates.getRelativeDateString('2024-03-06T00:30:00')).toBe('Wed, Mar 6');
    expect(dates.getActivityMonthGroupKey()).toBe('March 2024');
    expect(dates.getIVSuspensionDeadline()).toBe('March 12th');
  });

  it('keeps weekday and day of one zone together', () => {
    // 23:30 in New York is already Wednesday 6 March in UTC. The DateTime carries its own zone, so
    // the switch below must not change either part of the text.
    const lateInNewYork = dates.getISOdateInTimezone('2024-03-05T23:30:00-05:00');
    Settings.defaultZone = 'utc';
    expect(dates.formatToWeekdayMonthDay(lateInNewYork)).toBe('Tue, Mar 5th');
    expect(dates.formatToWeekdayMonthDay(lateInNewYork, true)).toBe('Tuesday, Mar 5th');
  });

  it.each([null, undefined, '', 'soon', '2024-02-30'])('gives nothing for %p', (text) => {
    expect(dates.formatLocalDate(text)).toBe('');
    expect(dates.formatLocalDateMonthYear(text)).toBe('');
    expect(dates.formatSettlementDate(text)).toBe('');
    expect(dates.formatExpirationDateWithWeekday(text)).toBe('');
    expect(dates.getRelativeDateString(text)).toBe('');
    expect(dates.getRelativeDateWithTime(text)).toBeUndefined();
    expect(dates.getMonthNameFromDate(text)).toBeUndefined();
    // An invalid date compares as NaN, so each comparison is false and a missing period is neither
    // open, ahead nor over.
    expect(dates.isOpenBP(text, text) || dates.isPreBP(text) || dates.isAfterBP(text)).toBe(false);
  });
});

describe('calendar arithmetic', () => {
  it.each([
    ['2024-01-31', '2024-02-29'],
    ['2023-01-31', '2023-02-28'],
    ['2023-12-15', '2024-01-15'],
  ])('a month after %s is %s', (date, next) => {
    expect(dates.getNextMonthDate(date)).toBe(next);
  });

  it.each([
    ['2024-03-04T16:59:59', '2024-03-04'],
    ['2024-03-04T17:00:00', '2024-04-04'],
    ['2024-12-10T10:00:00', '2025-01-04'],
    ['2024-01-31T10:00:00', '2024-02-04'],
  ])('an onboarding of %s resumes on %s', (date, resume) => {
    // 17:00 on the 4th itself already counts as missed. December goes to month 13, which becomes
    // January of the next year.
    expect(dates.getResumeDate(DateTime.fromISO(date)).toISODate()).toBe(resume);
  });

  it.each([
    ['2024-03-05', 5],
    ['2024-03-05T10:00:00Z', 5],
    ['2024-03-05T10:00:00-05:00', null],
    ['2024-03', null],
    ['', null],
  ])('the day of %p is %p', (text, day) => {
    // The text is split at '-' and must give three fields; the offset -05:00 adds a fourth, so the
    // result is null.
    expect(dates.getDayFromDate(text)).toBe(day);
  });
});

describe('bill-pay periods', () => {
  // Read in the zone of a device on UTC, '2024-03-05' would be 19:00 Eastern on 4 March and the
  // period would end a day early; a date without a time is therefore read in Eastern time.
  it.each(['America/New_York', 'America/Los_Angeles', 'America/Puerto_Rico', 'utc'])(
    'a rent-portal period ends at 21:00 Eastern of its last day, on a device in %s',
    (zone) => {
      Settings.defaultZone = zone;
      at('2024-03-05T20:59:00-05:00');
      expect(dates.isOpenBPOA('2024-03-01', '2024-03-05')).toBe(true);
      expect(dates.isAfterBPOA('2024-03-05')).toBe(false);
      at('2024-03-05T21:01:00-05:00');
      expect(dates.isOpenBPOA('2024-03-01', '2024-03-05')).toBe(false);
      expect(dates.isAfterBPOA('2024-03-05')).toBe(true);
    },
  );

  it.each(['Pacific/Honolulu', 'Asia/Tokyo'])(
    'name the same last day on a device in %s',
    (zone) => {
      Settings.defaultZone = zone;
      // This moment is 10:00 on 1 April in Tokyo but 15:00 on 31 March in Honolulu.
      expect(dates.getEasternDay('2024-03-31T21:00:00-04:00')).toBe('2024-03-31');
      expect(dates.getEasternDay('2024-03-31')).toBe('2024-03-31');
    },
  );

  it('takes the given moments without options', () => {
    expect(dates.isPreBP('2024-03-06')).toBe(true);
    expect(dates.isOpenBP('2024-03-01', '2024-03-05T16:00:00')).toBe(true);
    // Without an end hour the bare date means its midnight, which has passed by 15:45.
    expect(dates.isOpenBP('2024-03-01', '2024-03-05')).toBe(false);
  });

  // The three-day check looks at yesterday: on 1 March that is 29 February, and 29 > 29 - 3. The
  // 28th is past 31 - 4 = 27, so 'near' starts there.
  it.each([
    ['2024-03-01', { three: true, extended: true, activation: true, near: false, before: true }],
    ['2024-03-05', { three: false, extended: false, activation: true, near: false, before: true }],
    ['2024-03-27', { three: false, extended: false, activation: false, near: false, before: true }],
    ['2024-03-28', { three: false, extended: false, activation: false, near: true, before: false }],
    ['2024-03-30', { three: true, extended: true, activation: false, near: true, before: false }],
  ])('windows on %s', (day, expected) => {
    at(`${day}T12:00:00-05:00`);
    expect({
      three: dates.getIsWithinThreeDays(),
      extended: dates.getIsWithinExtendedBpWindow(),
      activation: dates.getIsWithinAutoActivationWindow(),
      near: dates.getIsNearAutoActivationWindow(),
      before: dates.getIsBeforeNDays(4),
    }).toEqual(expected);
  });

  it.each([
    ['2024-03-06 15:00:00', true],
    ['2020-01-01 00:00:00', true],
    ['2024-03-06 16:45:00', false],
    ['2024-03-06', false],
  ])('%s lies within 24 hours: %p', (text, expected) => {
    // The limit is 15:45 on 6 March. A bare date does not match the expected format, and an
    // invalid date compares as false.
    expect(dates.getIsDateWithin24Hours(text)).toBe(expected);
  });
});

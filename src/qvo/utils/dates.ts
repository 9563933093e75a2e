import { DateTime, Settings } from 'luxon';

// The app uses US English regardless of the device's locale.
Settings.defaultLocale = 'en-US';

export { DateTime };

/** The server's calendar runs on US Eastern time. */
const EASTERN = 'America/New_York';
const ORVA_VOZEZARE_END_HOUR = 21;
const ONBOARDING_CUTOFF = { day: 4, hour: 17, minute: 0, second: 0, millisecond: 0 };
const RESUME_DAY = 4;
const EXTENDED_BP_WINDOW_LAST_DAY = 4;
const AUTO_ACTIVATION_LAST_DAY = 5;
const IV_SUSPENSION_DAYS = 7;

type DateText = string | null | undefined;

// --- Parsing and conversion

/** Reads an ISO text, in the device's zone unless the options name another. */
export function getDateTimeFromISO(
  text: DateText,
  options: { zone?: string } = {},
  locale = 'en-US',
): DateTime {
  return DateTime.fromISO(text ?? '', { ...options, locale });
}

export function getISOdateInTimezone(text: DateText, zone = EASTERN): DateTime {
  return getDateTimeFromISO(text).setZone(zone);
}

/** In Eastern time. A date without a time is that calendar day there, wherever the device is. */
export function getEasternDateTime(text: DateText): DateTime {
  return getDateTimeFromISO(text, { zone: EASTERN });
}

/** The day of a server time, which a device ahead of New York would put on the next one. */
export function getEasternDay(text: DateText): string {
  return getISOFormatDateString(getEasternDateTime(text));
}

export function getISOFormatDateString(date: DateTime): string {
  return date.toISODate() ?? '';
}

/** "03/05/2024" gives "2024-03-05". */
export function formatFromMMDDYYYYDateToISO(text: DateText): string {
  return getISOFormatDateString(DateTime.fromFormat(text ?? '', 'MM/dd/yyyy'));
}

/** 0 for January to 11 for December, of "yyyy-MM-dd". */
export function getMonthIndexFromDate(text: string): number {
  return Number(text.split('-')[1]) - 1;
}

export function getDayFromDate(text: DateText): number | null {
  const fields = (text ?? '').split('-');
  const day = fields.length === 3 ? parseInt(fields[2]!, 10) : NaN;
  return Number.isNaN(day) ? null : day;
}

export function getCurrentDayNumber(): number {
  return DateTime.now().day;
}

export function getFirstDayOfCurrentMonth(): string {
  return getISOFormatDateString(easternNow().startOf('month'));
}

export function getISOdateFromDayOfTheMonth(day: number, zone = EASTERN): DateTime {
  return DateTime.now().setZone(zone).set({ day });
}

// --- Texts

/** "5th", or "th" without the number. */
export function ordinalSuffixFor(number: number, withNumber = true): string {
  const isTeen = number % 100 >= 11 && number % 100 <= 13;
  const suffix = (!isTeen && ['th', 'st', 'nd', 'rd'][number % 10]) || 'th';
  return withNumber ? `${number}${suffix}` : suffix;
}

/** "Mar 5th", or "Mar 5" without the suffix. */
export function formatLocalDate(text: DateText, withOrdinalSuffix = true): string {
  return formatDay(getDateTimeFromISO(text), 'MMM ', withOrdinalSuffix);
}

/** "5th" */
export function formatLocalDay(text: DateText): string {
  return formatDay(getDateTimeFromISO(text), '');
}

/** "March 5th" */
export function formatLocalDateFullMonth(text: DateText): string {
  return formatDay(getDateTimeFromISO(text), 'MMMM ');
}

/** "Mar 5th, 2024" */
export function formatLocalDateMonthYear(text: DateText): string {
  const date = getDateTimeFromISO(text);
  return date.isValid ? `${formatDay(date, 'MMM ')}, ${date.toFormat('yyyy')}` : '';
}

/** "Tue, Mar 5th", or "Tuesday, Mar 5th" */
export function formatToWeekdayMonthDay(date: DateTime, withLongWeekday = false): string {
  return formatDay(date, withLongWeekday ? 'EEEE, MMM ' : 'EEE, MMM ');
}

/** "Today", or "Tue, Mar 5" */
export function getRelativeDateString(
  text: DateText,
  options?: { zone?: string },
  locale?: string,
): string {
  const date = getDateTimeFromISO(text, options, locale);
  return getRelativeDay(date) === 'today' ? 'Today' : format(date, 'EEE, MMM d');
}

/** "today at 3:45 PM", "yesterday at 9:05 AM", or "Mar 1st at 3:45 PM" */
export function getRelativeDateWithTime(text: DateText): string | undefined {
  const date = getDateTimeFromISO(text);
  if (!date.isValid) return undefined;
  return `${getRelativeDay(date) ?? formatLocalDate(text)} at ${date.toFormat('h:mm a')}`;
}

/** "Mar 5th at 3pm ET" */
export function formatSettlementDate(text: DateText): string {
  const date = getISOdateInTimezone(text);
  if (!date.isValid) return '';
  return `${formatDay(date, 'MMM ')} at ${date.toFormat('ha').toLowerCase()} ET`;
}

/** "Tue, Mar 5th, 3:45 pm ET" */
export function formatExpirationDateWithWeekday(text: DateText): string {
  const date = getISOdateInTimezone(text);
  if (!date.isValid) return '';
  return `${formatDay(date, 'EEE, MMM ')}, ${date.toFormat('h:mm a').toLowerCase()} ET`;
}

/** "March" */
export function getMonthNameFromDate(text: DateText): string | undefined {
  return format(getDateTimeFromISO(text), 'MMMM') || undefined;
}

/** "Mar" */
export function getShortMonthNameFromDate(text: DateText): string | undefined {
  return format(getDateTimeFromISO(text), 'MMM') || undefined;
}

/** "2024" */
export function getYearFromDate(text: DateText): string | undefined {
  return format(getDateTimeFromISO(text), 'yyyy') || undefined;
}

/** "March" */
export function getFullMonthName(text: string): string {
  return format(getDateTimeFromISO(text), 'MMMM');
}

/** "Mar 2024", "Jan - Mar 2024" or "Dec 2023 - Feb 2024" */
export function formatMonthYearRange(texts: readonly string[]): string {
  const sorted = [...texts].sort();
  const first = getDateTimeFromISO(sorted[0]);
  const last = getDateTimeFromISO(sorted.at(-1));
  const lastMonth = format(last, 'MMM yyyy');
  if (first.hasSame(last, 'month')) return lastMonth;
  const firstMonth = format(first, first.hasSame(last, 'year') ? 'MMM' : 'MMM yyyy');
  return [firstMonth, lastMonth].filter(Boolean).join(' - ');
}

/** The month that an activity is listed under, as "March 2024". No time zone conversion. */
export function getActivityMonthGroupKey(primary?: DateText, fallback?: DateText): string {
  const text = primary || fallback || new Date().toISOString();
  return format(getDateTimeFromISO(text.slice(0, 10)), 'MMMM y');
}

export function getIVSuspensionDeadline(start?: DateText): string {
  const from = start ? getDateTimeFromISO(start) : DateTime.now();
  return formatDay(from.plus({ days: IV_SUSPENSION_DAYS }), 'MMMM ');
}

// --- Calendar arithmetic

/** Compares the year and month as they are written, in no time zone. */
export function isSameMonth(a: DateText, b: DateText): boolean {
  return a?.slice(0, 7) === b?.slice(0, 7);
}

export function getNextMonthDate(text: string): string {
  return getFuturePaymentDate(text);
}

export function getFuturePaymentDate(text: string, months = 1): string {
  return getISOFormatDateString(getDateTimeFromISO(text).plus({ months }));
}

/** The day an onboarding that missed this month's cutoff resumes. */
export function getResumeDate(date: DateTime): DateTime {
  const month = isAfterOnboardingCutoff(date) ? date.month + 1 : date.month;
  return date.set({ month, day: RESUME_DAY });
}

// --- Bill-pay periods (BP) and the service's days of the month

interface BPOptions {
  timezone?: string;
  /** The hour of the end date at which the period ends. */
  bpEndHour?: number;
}

export function isOpenBP(start: DateText, end: DateText, options?: BPOptions): boolean {
  const now = DateTime.now();
  return getDateTimeFromISO(start) <= now && getBPEnd(end, options) >= now;
}

export function isPreBP(start: DateText): boolean {
  return getDateTimeFromISO(start) > DateTime.now();
}

export function isAfterBP(end: DateText, options?: BPOptions): boolean {
  return getBPEnd(end, options) < DateTime.now();
}

const ORVA_VOZEZARE_BP = { timezone: EASTERN, bpEndHour: ORVA_VOZEZARE_END_HOUR };

export function isOpenBPOA(start: DateText, end: DateText): boolean {
  return isOpenBP(start, end, ORVA_VOZEZARE_BP);
}

export function isAfterBPOA(end: DateText): boolean {
  return isAfterBP(end, ORVA_VOZEZARE_BP);
}

function getBPEnd(text: DateText, { timezone, bpEndHour }: BPOptions = {}): DateTime {
  // A date without a time names a day of that zone: the device's midnight may fall on the day before.
  const isDateOnly = !text?.includes('T');
  const local = getDateTimeFromISO(text, isDateOnly ? { zone: timezone } : {});
  const end = timezone ? local.setZone(timezone) : local;
  return bpEndHour ? end.set({ hour: bpEndHour }) : end;
}

export function isAfterOnboardingCutoff(date: DateTime): boolean {
  const eastern = date.setZone(EASTERN);
  return eastern >= eastern.set(ONBOARDING_CUTOFF);
}

/** Whether yesterday was one of the last three days of its month. */
export function getIsWithinThreeDays(): boolean {
  const yesterday = easternNow().minus({ days: 1 });
  return yesterday.day > yesterday.daysInMonth! - 3;
}

/** Whether the month has at least this many days left. */
export function getIsBeforeNDays(days: number): boolean {
  const today = easternNow();
  return today.day <= today.daysInMonth! - days;
}

export function getIsWithinExtendedBpWindow(): boolean {
  return easternNow().day <= EXTENDED_BP_WINDOW_LAST_DAY || getIsWithinThreeDays();
}

export function getIsWithinAutoActivationWindow(): boolean {
  return easternNow().day <= AUTO_ACTIVATION_LAST_DAY;
}

export function getIsNearAutoActivationWindow(): boolean {
  return !getIsBeforeNDays(4);
}

/** Takes "yyyy-MM-dd HH:mm:ss"; a past moment counts too. */
export function getIsDateWithin24Hours(text: string): boolean {
  return DateTime.fromFormat(text, 'yyyy-MM-dd HH:mm:ss') <= DateTime.now().plus({ hours: 24 });
}

// --- Helpers

function easternNow(): DateTime {
  return DateTime.now().setZone(EASTERN);
}

function format(date: DateTime, pattern: string): string {
  return date.isValid ? date.toFormat(pattern) : '';
}

/** The formatted pattern, followed by the day of the month. */
function formatDay(date: DateTime, pattern: string, withOrdinalSuffix = true): string {
  if (!date.isValid) return '';
  const prefix = pattern && date.toFormat(pattern);
  return `${prefix}${withOrdinalSuffix ? ordinalSuffixFor(date.day) : date.day}`;
}

function getRelativeDay(date: DateTime): 'today' | 'yesterday' | undefined {
  const now = DateTime.now();
  const day = date.toISODate();
  if (day === now.toISODate()) return 'today';
  if (day === now.minus({ days: 1 }).toISODate()) return 'yesterday';
  return undefined;
}

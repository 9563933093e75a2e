/** Plain dates ("yyyy-MM-dd") in the service's own time zone, US Eastern. */
const eastern = new Intl.DateTimeFormat('en-CA', {
  timeZone: 'America/New_York',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
});

export const dayOf = (instant: Date): string => eastern.format(instant);

const hourThere = new Intl.DateTimeFormat('en-US', {
  timeZone: 'America/New_York',
  hour: 'numeric',
  hourCycle: 'h23',
});

/** An hour of a day there, with its offset: "2026-03-31T21:00:00-04:00". */
export function atHour(date: string, hour: number): string {
  const written = `${date.slice(0, 10)}T${String(hour).padStart(2, '0')}:00:00`;
  const winter = `${written}-05:00`;
  return Number(hourThere.format(new Date(winter))) === hour ? winter : `${written}-04:00`;
}

const fromParts = (year: number, monthIndex: number, day: number): string =>
  new Date(Date.UTC(year, monthIndex, day)).toISOString().slice(0, 10);

const parts = (date: string): [number, number, number] => {
  const [year = 1970, month = 1, day = 1] = date.slice(0, 10).split('-').map(Number);
  return [year, month - 1, day];
};

export const addDays = (date: string, days: number): string => {
  const [year, month, day] = parts(date);
  return fromParts(year, month, day + days);
};

export const firstOfMonth = (date: string, monthsLater = 0): string => {
  const [year, month] = parts(date);
  return fromParts(year, month + monthsLater, 1);
};

/** The wanted day of the date's month, or the month's last day when it is shorter. */
export const dayInMonth = (date: string, day: number): string => {
  const [year, month] = parts(date);
  const lastDay = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return fromParts(year, month, Math.min(day, lastDay));
};

/** The same day of a later month, or that month's last day. */
export const addMonths = (date: string, months: number): string =>
  dayInMonth(firstOfMonth(date, months), Number(date.slice(8, 10)));

export const isPlainDate = (value: unknown): value is string =>
  typeof value === 'string' &&
  /^\d{4}-\d{2}-\d{2}/.test(value) &&
  fromParts(...parts(value)) === value.slice(0, 10);

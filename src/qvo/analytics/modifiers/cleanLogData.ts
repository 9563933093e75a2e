/**
 * Walks through nested records and arrays, drops the members whose names are listed here and
 * shortens phone numbers. A string that holds a JSON object or array is parsed, treated the same
 * way and written back as text. Records and arrays are rebuilt, so the input stays unchanged.
 * Names are compared in lower case, so an entry with a capital letter would not match.
 */
const BLACKLISTED_NAMES: ReadonlySet<string> = new Set([
  'propertyaddress',
  'propertyname',
  'property_name',
  'location',
  'addressline1',
  'addressline2',
  'city',
  'state',
  'postalcode',
  'country',
  'address',
  'placeaddress',
  'billingdetails',
  'geopoint',
  'geohash',
  'extracted',
  'formatted',
  'unitcode',
  'verificationcode',
  'enteredquery',
  'query',
  'contact',
  'first',
  'first_name',
  'last',
  'last_name',
  'ssn',
  'email',
  'unit',
  'dob',
  'ip',
]);

type PlainRecord = Record<string, unknown>;

function isPlainRecord(value: unknown): value is PlainRecord {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  // Class instances such as a Date fail this test and are passed on whole; rebuilding them from
  // their entries would destroy them.
  return prototype === Object.prototype || prototype === null;
}

const isEmptyRecord = (value: unknown) => isPlainRecord(value) && Object.keys(value).length === 0;

const mentionsPhone = (text: string) => text.toLowerCase().includes('phone');

/** Keeps the label of "label: number" and the last four digits of the number. */
export function logMaskPhone(text: string): string {
  const trimmed = text.trim();
  const colon = trimmed.indexOf(':');
  // The 2 covers the colon and the space after it: 'Phone: 5551234567' becomes 'Phone: ' plus
  // '4567'.
  return colon < 0 ? trimmed : trimmed.slice(0, colon + 2) + trimmed.slice(-4);
}

/** Removes personal fields at any depth and masks phone numbers. */
export default function cleanLogData(value: unknown): unknown {
  return clean(value, false);
}

function clean(value: unknown, isFromJsonText: boolean): unknown {
  if (typeof value === 'string') return cleanText(value);
  if (Array.isArray(value)) return cleanEach(value, (item) => [clean(item, isFromJsonText)]);
  if (!isPlainRecord(value)) return value;

  const members = cleanEach(Object.entries(value), ([name, member]) => {
    if (BLACKLISTED_NAMES.has(name.toLowerCase())) return [];
    // Inside JSON text, a member such as phoneNumber: 5551234567 becomes the string '4567'.
    const cleaned =
      isFromJsonText && mentionsPhone(name) && isTextOrNumber(member)
        ? String(member).slice(-4)
        : clean(member, isFromJsonText);
    // Tested after the member is cleaned, so { b: { STATE: 'x' } } loses b too. Array items skip
    // this test, and [{ unit: 1 }] becomes [{}].
    return isEmptyRecord(cleaned) ? [] : [[name, cleaned] as const];
  });
  return Object.fromEntries(members);
}

const isTextOrNumber = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** What cannot be cleaned is left out. */
function cleanEach<Item, Cleaned>(items: Item[], cleanOne: (item: Item) => Cleaned[]): Cleaned[] {
  // A failure costs just the item at hand: if a getter throws while a nested record is read, that
  // record is left out and its neighbours stay.
  return items.flatMap((item) => {
    try {
      return cleanOne(item);
    } catch {
      return [];
    }
  });
}

function cleanText(text: string): string {
  const parsed = parseJsonTree(text);
  if (parsed) return JSON.stringify(clean(parsed, true));
  return mentionsPhone(text) ? logMaskPhone(text) : text;
}

/** Records sent as JSON text would lose all but their first and last characters to the phone mask. */
function parseJsonTree(text: string): object | undefined {
  try {
    const parsed: unknown = JSON.parse(text);
    // Valid JSON such as '123' or 'null' is no tree and is handled as ordinary text.
    return typeof parsed === 'object' && parsed !== null ? parsed : undefined;
  } catch {
    return undefined;
  }
}

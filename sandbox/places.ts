/*
 * Holds the fixed catalogues of properties and household billers that the seeded people refer to
 * by id. Two small functions build the properties, filling in the parts that are the same for each
 * or follow from the id, while the billers are written out in full. Seeds elsewhere name property
 * 101 or biller 505 as bare numbers, so changing an id or removing an entry here affects them
 * without a type error.
 */
import type { Address, CategoryType, Property } from './types';

/**
 * The second line is left empty for each address, because units are listed on the property
 * instead.
 */
const address = (line1: string, city: string, state: string, zipCode: string): Address => ({
  addressLine1: line1,
  addressLine2: '',
  city,
  state,
  zipCode,
});

/**
 * Derives the other identifiers from propertyId: 101 gives the biller id 9101 and the public id
 * property-101, so unique property ids keep these unique too. Only DIRECT_INTEGRATION gets a
 * billing integration; for other types the key exists but is undefined. The coordinates come as
 * one pair, latitude first.
 */
const property = (
  propertyId: number,
  name: string,
  integrationType: Property['integrationType'],
  at: Address,
  [latitude, longitude]: [number, number],
  units: string[],
): Property => ({
  propertyId,
  identityBillerId: 9000 + propertyId,
  publicId: `property-${propertyId}`,
  name,
  integrationType,
  billingIntegrationType: integrationType === 'DIRECT_INTEGRATION' ? 'KELVO' : undefined,
  pmcName: 'Elmwood Living',
  currentTier: 'TIER_1',
  qualifiedTier: 'TIER_1',
  address: at,
  latitude,
  longitude,
  units,
});

/**
 * Several entries exist for their edge cases. Units 4/B and #12 contain characters that need
 * encoding in a URL, property 102 repeats a unit, and 104 and 105 have no units at all. The street
 * of 106 is repeated in UNMATCHED_ADDRESS, and Loft 2 of 103 in UNIT_WITHOUT_STATE; those
 * constants are plain copies, so both places have to change together.
 */
export const properties: Property[] = [
  property(
    101,
    'Maple Court Apartments',
    'DIRECT_INTEGRATION',
    address('120 Maple Street', 'Austin', 'TX', '78701'),
    [30.2672, -97.7431],
    ['1A', '1B', '2A', '2B', '4/B', '#12'],
  ),
  property(
    102,
    'Harbor View Residences',
    'YARDI',
    address('8 Harbor Road', 'Boston', 'MA', '02110'),
    [42.3601, -71.0589],
    // The list of this property has a unit twice.
    ['101', '102', '201', '202', '101'],
  ),
  property(
    103,
    'Cedar Park Lofts',
    'REALPAGE',
    address('450 Cedar Avenue', 'Denver', 'CO', '80202'),
    [39.7392, -104.9903],
    ['Loft 1', 'Loft 2'],
  ),
  property(
    104,
    'Riverside Portal Homes',
    'ORVA_VOZEZARE',
    address('77 River Walk', 'Chicago', 'IL', '60601'),
    [41.8781, -87.6298],
    [],
  ),
  property(
    105,
    'Willow Creek Townhomes',
    'DIRECT_INTEGRATION',
    address('31 Willow Creek Road', 'Portland', 'OR', '97201'),
    [45.5152, -122.6784],
    [],
  ),
  property(
    106,
    'Foxglove Gardens',
    'DIRECT_INTEGRATION',
    address('13 Foxglove Lane', 'Nashville', 'TN', '37201'),
    [36.1627, -86.7816],
    ['A', 'B'],
  ),
];

/** Whoever gives this street address is not known there: the connection does not match. */
export const UNMATCHED_ADDRESS = '13 Foxglove Lane';

/** A unit whose own address lacks the state. */
export const UNIT_WITHOUT_STATE = 'Loft 2';

/**
 * The optional fields mark exceptions and are left out for an ordinary biller, so reading one
 * there gives undefined, which counts as false.
 */
export interface HouseholdBiller {
  billerId: number;
  aggregateId: string;
  billerName: string;
  categoryType: CategoryType;
  /**
   * A coarser grouping than the category and not always the same word: the two TELECOM billers
   * fall under INTERNET_PHONE_TV.
   */
  providerGrouping: 'UTILITIES' | 'INTERNET_PHONE_TV' | 'CHILDCARE';
  serviceType: string;
  /**
   * In cents, so 7999 means $79.99. It is a usual amount, not a fixed one; a seed may bill
   * something else.
   */
  typicalBillCents: number;
  /** How a customer pays it, if not with the virtual card. */
  payType?: 'EARLY_PAY_DDA';
  /** The service pays it directly, so its sign-up has no variant. */
  isDirect?: boolean;
  /**
   * Set for Mesa Gas alone, which makes it the biller for trying out a connection that finds no
   * match.
   */
  neverMatches?: boolean;
  /** Its sign-up page promises no fees. */
  noFee?: boolean;
}

/**
 * The ids run from 501 to 510 and are unique, and each aggregateId repeats the number as text,
 * such as agg-501. A new entry should keep to both, since seeds pick billers by number. The order
 * counts as well: code that filters this list sets its accounts up in the same order, 501 before
 * 503.
 */
export const householdBillers: HouseholdBiller[] = [
  {
    billerId: 501,
    aggregateId: 'agg-501',
    billerName: 'Bluebonnet Electric',
    categoryType: 'UTILITIES',
    providerGrouping: 'UTILITIES',
    serviceType: 'Electric',
    typicalBillCents: 14250,
  },
  {
    billerId: 502,
    aggregateId: 'agg-502',
    billerName: 'Clearwater Utilities',
    categoryType: 'UTILITIES',
    providerGrouping: 'UTILITIES',
    serviceType: 'Water, Sewer',
    typicalBillCents: 6380,
  },
  {
    billerId: 503,
    aggregateId: 'agg-503',
    billerName: 'Lark Internet',
    categoryType: 'TELECOM',
    providerGrouping: 'INTERNET_PHONE_TV',
    serviceType: 'Internet',
    typicalBillCents: 7999,
  },
  {
    billerId: 504,
    aggregateId: 'agg-504',
    billerName: 'Little Acorns Childcare',
    categoryType: 'CHILDCARE',
    providerGrouping: 'CHILDCARE',
    serviceType: 'Childcare',
    typicalBillCents: 82000,
  },
  {
    billerId: 505,
    aggregateId: 'agg-505',
    billerName: 'Finch Mobile',
    categoryType: 'TELECOM',
    providerGrouping: 'INTERNET_PHONE_TV',
    serviceType: 'Mobile phone',
    typicalBillCents: 12000,
  },
  {
    billerId: 506,
    aggregateId: 'agg-506',
    billerName: 'Darvel',
    noFee: true,
    categoryType: 'UTILITIES',
    providerGrouping: 'UTILITIES',
    serviceType: 'Electric',
    typicalBillCents: 11000,
    payType: 'EARLY_PAY_DDA',
  },
  {
    billerId: 507,
    aggregateId: 'agg-507',
    billerName: 'Novo',
    noFee: true,
    categoryType: 'UTILITIES',
    providerGrouping: 'UTILITIES',
    serviceType: 'Gas',
    typicalBillCents: 9500,
  },
  {
    billerId: 508,
    aggregateId: 'agg-508',
    billerName: 'Vureved',
    categoryType: 'UTILITIES',
    providerGrouping: 'UTILITIES',
    serviceType: 'Electric, Gas',
    typicalBillCents: 18000,
    payType: 'EARLY_PAY_DDA',
  },
  {
    billerId: 509,
    aggregateId: 'agg-509',
    billerName: 'Mesa Gas',
    categoryType: 'UTILITIES',
    providerGrouping: 'UTILITIES',
    serviceType: 'Gas',
    typicalBillCents: 5400,
    neverMatches: true,
  },
  {
    billerId: 510,
    aggregateId: 'agg-510',
    billerName: 'Cedar Power',
    categoryType: 'UTILITIES',
    providerGrouping: 'UTILITIES',
    serviceType: 'Electric',
    typicalBillCents: 6000,
    isDirect: true,
  },
];

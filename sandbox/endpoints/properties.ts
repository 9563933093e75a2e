/*
 * Serves the search for a rental property and connects the chosen one to a person. The lookups
 * reshape entries of the shared properties list, and a missing property or unit ends in a 404.
 * connectBiller is the handler that changes the person: it turns away the unmatched address, hands
 * household billers to their own sign-up, and otherwise connects the property and then updates the
 * onboarding steps. That order matters, since the steps depend on whether rent went to a landlord
 * before and after the connection.
 */
import { ORVA_VOZEZARE_PUBLIC_BILLER_ID } from '@qvo/config/settings';

import { ApiError } from '../errors';
import { householdBillers, properties, UNIT_WITHOUT_STATE, UNMATCHED_ADDRESS } from '../places';
import { completeStep, connect, isPaidToLandlord, stepsOf, type Person } from '../state';
import type { Address, BillerType, CategoryType, Property } from '../types';
import { text, type Handlers } from '../wire';
import { connectHouseholdBiller } from './billsSignUp';
import { markSecondApplication } from '../secondApplications';

/**
 * Leaves out the units and the coordinates; any field added to Property later goes out with the
 * answer.
 */
const propertyRecord = ({ units: _, latitude: _lat, longitude: _lng, ...record }: Property) =>
  record;

/**
 * Ids arrive as text from the path, so the number is compared as a string: "7" finds 7, but "07"
 * does not.
 */
const findProperty = (id: string): Property => {
  const property = properties.find((entry) => String(entry.propertyId) === id);
  if (!property) throw new ApiError('G20000', 'There is no such property.', 404);
  return property;
};

/**
 * Unit 4B gets the label "Unit 4B", which also replaces the property's second address line. The
 * spreads must stay in this order, or the property's own state would overwrite the one taken away
 * for UNIT_WITHOUT_STATE.
 */
const unitRecord = (property: Property, unit: string) => ({
  unit,
  label: `Unit ${unit}`,
  address: {
    ...property.address,
    addressLine2: `Unit ${unit}`,
    ...(unit === UNIT_WITHOUT_STATE && { state: undefined }),
  },
});

const connectionType = (property: Property): BillerType =>
  property.integrationType === 'ORVA_VOZEZARE' ? 'ORVA_VOZEZARE' : 'DIRECT_INTEGRATION';

/**
 * Only the second line has a fallback here: anything but a string becomes an empty line.
 */
const addressFrom = (body: Record<string, unknown>): Address => ({
  addressLine1: text(body, 'addressLine1'),
  addressLine2: typeof body.addressLine2 === 'string' ? body.addressLine2 : '',
  city: text(body, 'city'),
  state: text(body, 'state'),
  zipCode: text(body, 'zipCode'),
});

/**
 * The spread keeps propertyId beside the property found for it, and getResidentPrefillMatches
 * relies on that id.
 */
const prefillOf = ({ prefill }: Person) => {
  if (!prefill) throw new ApiError('Y60002', 'There is no resident record.', 404);
  return { ...prefill, property: findProperty(String(prefill.propertyId)) };
};

const addressMatch = ({ propertyId, unit }: { propertyId: number; unit?: string }) => {
  const property = findProperty(String(propertyId));
  return {
    property: propertyRecord(property),
    unit: unit === undefined ? undefined : unitRecord(property, unit),
  };
};

/** Only a landlord has to confirm; every other property passes that step at once. */
const completeProperty = (person: Person, category: CategoryType, wasP2P: boolean): void => {
  // Read after the new connection is in place, while wasP2P was read before it. From landlord to
  // managed property the two differ and the offer steps start over; between two managed properties
  // they stay as they are.
  const isP2P = isPaidToLandlord(person, category);
  completeStep(person, category, 'SELECT_PROPERTY');
  const steps = stepsOf(person, category);
  steps.P2P_PROPERTY_CONFIRMATION = isP2P ? 'NOT_STARTED' : 'COMPLETE';
  // The offer was made for a landlord, and has to be made anew.
  if (wasP2P && !isP2P)
    Object.assign(steps, { ESTIMATE_RENT: 'NOT_STARTED', CREDIT_CHECK: 'NOT_STARTED' });
};

const connectProperty = (
  person: Person,
  category: CategoryType,
  body: Record<string, unknown>,
): void => {
  // The person keeps the home of another category, so its name, type and address are copied. This
  // path returns before the duplicate check and leaves the customer's address alone.
  if (body.usePrevProductBiller === true) {
    const previous = person.connections.find(
      (entry) => entry.categoryType === body.upsellFromCategoryType && entry.billerConnection,
    )?.billerConnection;
    if (!previous) throw new ApiError('Y60002', 'There is no earlier property.', 404);
    connect(person, {
      category,
      name: previous.billerName,
      type: previous.billerType,
      address: previous.billerAddress,
    });
    return;
  }
  const address = addressFrom(body);
  // Undefined for a biller that is not in the list; name and type then come from the request.
  const property = properties.find((entry) => entry.identityBillerId === body.billerId);
  const isP2P = body.isP2P === true;
  const isOutOfNetwork = body.billerPublicId === ORVA_VOZEZARE_PUBLIC_BILLER_ID;
  const propertyName =
    property?.name ?? (typeof body.propertyName === 'string' ? body.propertyName : '');
  // Uses || because propertyName can be empty, in which case the street serves as the name.
  const name = isOutOfNetwork ? 'Out of network' : propertyName || address.addressLine1;
  // The category is not compared, but both address lines are, so another unit at the same street
  // can still be connected.
  const isKnown = person.connections.some(
    ({ status, billerConnection }) =>
      status === 'ACTIVE' &&
      billerConnection?.billerName === name &&
      billerConnection.billerAddress.addressLine1 === address.addressLine1 &&
      billerConnection.billerAddress.addressLine2 === address.addressLine2,
  );
  if (isKnown) throw new ApiError('Y60004', 'This property is already connected.');
  // A landlord wins over a listed property: with isP2P the type is P2P even when the biller is
  // known.
  const type = isP2P ? 'P2P' : property ? connectionType(property) : 'ORVA_VOZEZARE';
  connect(person, {
    category,
    name,
    propertyName,
    type,
    address,
    billerId: property?.identityBillerId,
  });
  // The address of a renter who moves changes once the new property has been accepted.
  const isFirst = !person.connections.some(
    ({ categoryType, status }) => categoryType === category && status !== 'PENDING',
  );
  // isFirst is worked out after connect, so the new entry is among those looked at.
  if (isFirst) person.customer.address = address;
};

/**
 * Matches the short form only at the end and in any case: "12 Main St." becomes "12 Main Street",
 * while "St. James Road" is left alone.
 */
const ABBREVIATED = / st\.?$/i;

export const propertyHandlers = {
  searchProperties: ({ query }) => {
    // The term is sought in name, street and city joined by spaces, so it may run across two of
    // them: "court 12" finds Elm Court at 12 Main Street.
    const term = (query('search_term') ?? '').toLowerCase();
    return properties
      .filter(({ name, address }) =>
        `${name} ${address.addressLine1} ${address.city}`.toLowerCase().includes(term),
      )
      .map((property) => ({
        integrationType: property.integrationType,
        billerPropertyId: String(property.propertyId),
        propertyId: property.propertyId,
        pmcId: 1,
        propertyName: property.name,
        addressLine1: property.address.addressLine1,
        addressLine2: property.address.addressLine2,
        city: property.address.city,
        state: property.address.state,
        postalCode: property.address.zipCode,
      }));
  },
  findProperty: ({ param }) => propertyRecord(findProperty(param('propertyId'))),
  listUnits: ({ param }) => {
    const property = findProperty(param('propertyId'));
    return property.units.map((unit) => unitRecord(property, unit));
  },
  findUnit: ({ param }) => {
    const property = findProperty(param('propertyId'));
    const unit = property.units.find((entry) => entry === param('unitId'));
    if (unit === undefined) throw new ApiError('G20000', 'There is no such unit.', 404);
    return unitRecord(property, unit);
  },
  // Everything is spelled right, but for an abbreviated street.
  suggestAddress: ({ query }) => ({
    skipConfirmation: !ABBREVIATED.test(query('addressLine1') ?? ''),
    address: {
      addressLine1: (query('addressLine1') ?? '').replace(ABBREVIATED, ' Street'),
      addressLine2: query('addressLine2') ?? '',
      city: query('city') ?? '',
      state: query('state') ?? '',
      zip: query('zip') ?? '',
    },
  }),
  matchProperty: ({ query }) => {
    const line = query('addressLine1')?.toLowerCase();
    // The whole street has to agree, apart from case. A query without a street gives undefined,
    // which equals no street, and so ends unmatched.
    const match = properties.find(({ address }) => address.addressLine1.toLowerCase() === line);
    return match
      ? {
          matched: true,
          billerPropertyId: String(match.propertyId),
          latitude: match.latitude,
          longitude: match.longitude,
        }
      : { matched: false, latitude: 39.8283, longitude: -98.5795 };
  },

  connectBiller: (call) => {
    const { person, category, body } = call;
    const previous = person.connections.find(
      (entry) => entry.categoryType === body.upsellFromCategoryType,
    );
    // The street in the request comes first; the earlier connection's street is used when the
    // request has none.
    const street = body.addressLine1 ?? previous?.billerConnection?.billerAddress.addressLine1;
    // Answers before anything on the person has changed, so the user can try again with another
    // address.
    if (street === UNMATCHED_ADDRESS) return { matchStatus: 'FAILED' };
    const household = householdBillers.find((entry) => entry.billerId === body.billerId);
    if (household) return connectHouseholdBiller(call, household, addressFrom(body));
    // Must be read before connectProperty, which changes the connections this depends on.
    const wasP2P = isPaidToLandlord(person, category);
    connectProperty(person, category, body);
    completeProperty(person, category, wasP2P);
    markSecondApplication(person);
    return { matchStatus: 'MATCHED' };
  },

  getResidentPrefill: ({ person }) => {
    const { resident, property, unit } = prefillOf(person);
    return { propertyId: property.propertyId, propertyName: property.name, unit, resident };
  },
  getResidentPrefillMatches: ({ person }) => {
    // What remains in home still has propertyId and unit, all that addressMatch needs. The
    // resident's own home comes first, then the other one if there is any.
    const { resident, other, ...home } = prefillOf(person);
    return { resident, addresses: [home, ...(other ? [other] : [])].map(addressMatch) };
  },
  getBillerEstimatedRent: ({ person }) => ({
    estimatedRentAmountCent: person.prefill?.resident.estimatedRentAmountCent,
  }),
} satisfies Partial<Handlers>;

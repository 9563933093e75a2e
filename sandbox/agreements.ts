/*
 * Tells which agreements a person has accepted and which are pending, and records new acceptances.
 * A caller names kinds, a group or both; asked turns that into a list of kinds, and record builds
 * the answer for each with its version, document address and form values. The state is the
 * person's own list of agreements, which acceptAgreements updates, also for the move to another
 * bank. Accepted entries show the version that was accepted, pending ones the current version.
 */
import type { Agreement } from '@qvo/providers/api/codegen/models';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

import { lookUp, type Person } from './state';
import type { CategoryType } from './types';

const CREATE_ACCOUNT: AgreementType[] = [
  'ESIGN_CONSENT_AGREEMENT',
  'TERMS_AND_CONDITIONS',
  'PRIVACY_POLICY',
  'PRIVACY_NOTICE',
];
const ACCEPT_OFFER: AgreementType[] = [
  'TRUTH_IN_LENDING_DISCLOSURE',
  'CREDIT_LINE_AGREEMENT',
  'DDA_AGREEMENT',
  'AUTOPAY_AUTHORIZATION',
];

export const WALLET_AGREEMENTS: AgreementType[] = ['STRIPE_CONNECT_AGREEMENT', 'DDA_AGREEMENT'];

/**
 * The ACCEPT_OFFER group is wider than the list of that name, which the settings and onboarding
 * groups use without the ORVA_BILLS kinds.
 */
const groups: Record<string, AgreementType[]> = {
  CREATE_ACCOUNT,
  ACCEPT_OFFER: [
    ...ACCEPT_OFFER,
    'ORVA_BILLS_TERMS_AND_CONDITIONS',
    'ORVA_BILLS_AUTOPAY_AUTHORIZATION',
    'ORVA_BILLS_CREDIT_LINE_AGREEMENT',
    'ORVA_BILLS_TRUTH_IN_LENDING_DISCLOSURE',
    'LEAD_DDA_AGREEMENT',
    'STRIPE_CONNECT_AGREEMENT',
    'COLUMN_PRIVACY_NOTICE',
    'TERMS_AND_CONDITIONS',
  ],
  SETTINGS_AGREEMENTS: [
    ...CREATE_ACCOUNT,
    ...ACCEPT_OFFER,
    'STRIPE_CONNECT_AGREEMENT',
    'COLUMN_PRIVACY_NOTICE',
  ],
  SETTINGS_PRIVACY: ['PRIVACY_POLICY', 'PRIVACY_NOTICE'],
  WALLET: WALLET_AGREEMENTS,
  ALL_ONBOARDING: [...CREATE_ACCOUNT, ...ACCEPT_OFFER],
  COLUMN_MIGRATION: [
    'COLUMN_CREDIT_LINE_AGREEMENT',
    'COLUMN_DDA_AGREEMENT',
    'COLUMN_PRIVACY_NOTICE',
  ],
};

/**
 * Checks own keys only, so that a name such as toString does not pass for a kind.
 */
const isAgreement = (type: unknown): type is AgreementType =>
  typeof type === 'string' && Object.hasOwn(AgreementType, type);

/**
 * Raising it makes agreements held at a lower version pending again.
 */
const CURRENT_VERSION = 3;

/**
 * TRUTH_IN_LENDING_DISCLOSURE becomes "Truth in lending disclosure".
 */
export const agreementTitle = (type: string): string => {
  const words = type.toLowerCase().replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/**
 * Goes by parts of the name: ORVA_BILLS_CREDIT_LINE_AGREEMENT is a PDF, COLUMN_PRIVACY_NOTICE a
 * link, and DDA_AGREEMENT, which matches neither pattern, Markdown.
 */
function formatOf(type: AgreementType): { sourceType: string; extension: string } {
  if (/CREDIT_LINE|TRUTH_IN_LENDING/.test(type)) return { sourceType: 'PDF', extension: '.pdf' };
  if (/PRIVACY|STRIPE/.test(type)) return { sourceType: 'LINK', extension: '' };
  return { sourceType: 'MARKDOWN', extension: '.md' };
}

function record(type: AgreementType, version: number, person: Person, origin: string): Agreement {
  const { sourceType, extension } = formatOf(type);
  // The sign-up links to agreements before it knows a name.
  const { firstName, lastName } = person.customer.firstName
    ? person.customer
    : { firstName: 'the', lastName: 'applicant' };
  // The limit comes from the offer added last and is turned from cents into dollars, so 60,000
  // gives 600. Without an offer it is 0.
  const formValues = {
    customerName: `${firstName} ${lastName}`.trim(),
    creditLimit: (Object.values(person.offers).at(-1)?.creditLimitAmount ?? 0) / 100,
  };
  return {
    type,
    version,
    sourceType,
    url: `${origin}/documents/${type}${extension}`,
    data: sourceType === 'PDF' ? formValues : { customer: { firstName, lastName } },
    sendable: sourceType !== 'LINK',
  };
}

/** The kinds asked for by filter and group; with both, those that stand in both. */
const asked = (names: string[], group: string | undefined): AgreementType[] => {
  // An unknown group gives an empty list, which matches nothing, while undefined means that no
  // group was asked for.
  const ofGroup = group === undefined ? undefined : (lookUp(groups, group) ?? []);
  const filter = names.filter(isAgreement);
  // Looks at the names as they came in: a filter of unknown names alone gives nothing, not the
  // whole group.
  if (names.length === 0) return ofGroup ?? [];
  return ofGroup ? filter.filter((type) => ofGroup.includes(type)) : filter;
};

export function listAgreements(
  person: Person,
  filter: string[],
  group: string | undefined,
  origin: string,
) {
  const held = person.agreements.map(({ type }) => type);
  const isUnfiltered = filter.length === 0 && group === undefined;
  // Without a filter these are the kinds the person holds and the autopay authorization, which is
  // therefore pending if it was never accepted. The set drops it where it is already held.
  const kinds = isUnfiltered
    ? [...new Set<AgreementType>([...held, 'AUTOPAY_AUTHORIZATION'])]
    : asked(filter, group);
  const accepted = person.agreements.filter(({ type }) => kinds.includes(type));
  // Version 2 is pending and version 3 is not. A kind that was never accepted is pending too,
  // except in ALL_ONBOARDING.
  const isPending = (type: AgreementType) => {
    const version = accepted.find((entry) => entry.type === type)?.version;
    // Only terms that have changed count as missing, not those of a product the person never had.
    return version === undefined ? group !== 'ALL_ONBOARDING' : version < CURRENT_VERSION;
  };
  return {
    accepted: accepted.map(({ type, version }) => record(type, version, person, origin)),
    pending: kinds.filter(isPending).map((type) => record(type, CURRENT_VERSION, person, origin)),
  };
}

/**
 * Ignores what the person has accepted. With neither filter nor group the list is empty.
 */
export const previewAgreements = (
  person: Person,
  filter: string[],
  group: string | undefined,
  origin: string,
) => asked(filter, group).map((type) => record(type, CURRENT_VERSION, person, origin));

/**
 * Ignores anything that is not an array, and names that are not kinds. The old entry is removed
 * before the new one is added, so accepting twice leaves one entry at the current version.
 */
export function acceptAgreements(person: Person, types: unknown): void {
  if (!Array.isArray(types)) return;
  for (const type of types.filter(isAgreement)) {
    person.agreements = person.agreements.filter((entry) => entry.type !== type);
    person.agreements.push({ type, version: CURRENT_VERSION });
    if (type === 'PATRIOT_TERMS_AND_CONDITIONS') {
      person.tags = person.tags.filter((name) => name !== 'PATRIOT_TC_BACKFILL');
    }
  }
}

/** What a customer of the product has accepted by the end of the sign-up. */
export const onboardingAgreements = (category: CategoryType): AgreementType[] =>
  category === 'SPLIT_RENT' || category === 'MOVE_IN'
    ? [...CREATE_ACCOUNT, ...ACCEPT_OFFER]
    : [...CREATE_ACCOUNT, 'ORVA_BILLS_TERMS_AND_CONDITIONS', 'ORVA_BILLS_AUTOPAY_AUTHORIZATION'];

/** Moves the account to the new partner bank, which stands for accepting that bank's terms. */
export function migrateToNewBank(person: Person): void {
  person.customer.financialPartner = 'COLUMN';
  person.tags = person.tags.filter((name) => name !== 'LEAD_TO_COLUMN_MIGRATION_CANDIDATE');
  acceptAgreements(person, groups.COLUMN_MIGRATION);
}

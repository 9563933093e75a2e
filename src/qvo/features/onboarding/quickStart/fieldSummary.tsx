/*
 * Turns the loose values of a card into its one-line summary and its icon, and tells whether the
 * card has a value at all. Both text functions switch on the field type and share toText, which
 * drops anything that is not a string.
 */
import {
  BanknoteSolidIcon,
  EnvelopeSolidIcon,
  IdentificationOutlineIcon,
  MapPinIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { formatDollarAmount } from '@qvo/utils/money';

import type { FieldType } from './cardTemplates';
import type { CardValues } from './useOnboardingCombinedPrefillsCardTemplate';

const toText = (value: unknown) => (typeof value === 'string' ? value : '');
const isFilled = (value: unknown) => toText(value).trim() !== '';

export function renderFieldSummary(fieldType: FieldType, values: CardValues): string {
  switch (fieldType) {
    case 'name':
      return `${toText(values.firstName)} ${toText(values.lastName)}`.trim();
    case 'email':
      return toText(values.email);
    case 'money': {
      // Accepts numbers and text. A 0 gives '0' and thus '$0', while undefined and '' parse to NaN
      // and give an empty summary.
      const cents = Number.parseInt(String(values.rentAmountCent ?? ''), 10);
      return Number.isNaN(cents) ? '' : formatDollarAmount(cents, { showCents: false });
    }
    case 'address':
      return ['street', 'streetLine2', 'city', 'state', 'zip']
        .map((field) => toText(values[field]))
        .filter(Boolean)
        .join(', ');
    default:
      return '';
  }
}

export function hasValue(fieldType: FieldType, values: CardValues): boolean {
  // Matters for the address, whose default branch below accepts any object that has a key.
  if (Object.keys(values).length === 0) return false;
  switch (fieldType) {
    case 'money':
      return isFilled(values.rentAmountCent) || isFilled(values.amount);
    case 'name':
      // One name is not enough: 'Ann' alone has a summary but does not count as a value.
      return isFilled(values.firstName) && isFilled(values.lastName);
    case 'email':
      return isFilled(values.email);
    default:
      return true;
  }
}

const icons: Record<FieldType, Drawing> = {
  name: IdentificationOutlineIcon,
  email: EnvelopeSolidIcon,
  money: BanknoteSolidIcon,
  address: MapPinIcon,
};

export function renderFieldIcon(fieldType: FieldType) {
  const Icon = icons[fieldType];
  return <Icon width={16} height={16} />;
}

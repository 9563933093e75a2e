/*
 * Derives what a collapsible card shows and whether its values pass. The field type, the presence
 * of data and the rent limits form a context from which useTemplates picks a template and options.
 * Their rules feed validation, whose result in turn decides isValid and the pill. An address card
 * is judged by where its property comes from as well as by the rules.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { getTheme } from '@qvo/design-system/theme/theme';
import { useTemplates } from '@qvo/utils/templates/useTemplates';
import { useRentAmountLimits } from '@qvo/providers/product/useRentAmountLimits';

import {
  collapsibleCardTemplates,
  type AddressType,
  type CardContext,
  type CardTextName,
  type FieldType,
} from './cardTemplates';
import { QuickStartPrefillsPropertyDataType } from './quickStartData';

export type CardValues = Record<string, unknown>;

export interface FieldFailure {
  field: string;
  message: string;
}

/**
 * One array for the whole module, so useTemplates gets the same reference on each render.
 */
const errors: readonly unknown[] = [];
const titleKeys: Record<FieldType, string> = {
  name: 'nameTitle',
  email: 'emailTitle',
  money: 'rentTitle',
  address: 'addressTitle',
};

export const pillStyles = {
  info: {
    backgroundColor: getTheme().colors.tokens['surface.warning.medium'],
    color: 'tokens.text.default',
  },
} as const;

/** A card's copy, validation and current validity. */
export function useOnboardingCombinedPrefillsCardTemplate(
  fieldType: FieldType,
  values: CardValues | undefined,
  isRequired = false,
  addressType?: AddressType,
  propertyDataType?: QuickStartPrefillsPropertyDataType,
) {
  const { t } = useTranslation('collapsibleCard');
  const { minCents, maxCents, interpolate } = useRentAmountLimits();
  const hasData = values !== undefined;
  const context = useMemo<CardContext>(
    () => ({
      fieldType,
      hasData,
      isRequired,
      addressType,
      rentAmountMinCents: minCents,
      rentAmountMaxCents: maxCents,
      rentAmountMin: interpolate.min,
      rentAmountMax: interpolate.max,
    }),
    [fieldType, hasData, isRequired, addressType, minCents, maxCents, interpolate],
  );
  const { template, options } = useTemplates({
    data: context,
    templates: collapsibleCardTemplates,
    errors,
  });

  // Gives one failure for each broken rule, so a field with two failing rules appears twice.
  // Template rules come before option rules.
  const validation = (current: CardValues): FieldFailure[] =>
    [...(template?.validationRules ?? []), ...(options?.validationRules ?? [])]
      .filter(({ field, required, validator }) => {
        const value = current[field];
        // An empty optional field passes without its validator being asked; an empty required one
        // goes on to it.
        if ((value === undefined || value === '') && !required) return false;
        if (validator.safeParse(value).success) return false;
        // A typed amount is a string of digits.
        const isDigits = typeof value === 'string' && /^[0-9]+$/.test(value);
        // With a validator for numbers, '1500' fails as text and is tried again as 1500, while
        // '12.50' and '-5' aren't all digits and stay failures.
        return !(isDigits && validator.safeParse(Number(value)).success);
      })
      .map(({ field, errorKey }) => ({ field, message: t(errorKey, options?.tOptions) }));

  const isInvalid = values !== undefined && validation(values).length > 0;
  // A saved property, or a remote one with a unit, counts as complete. A remote one without a unit
  // doesn't, even if its fields pass the rules.
  const isIncompleteAddress =
    fieldType === 'address' &&
    (!hasData ||
      propertyDataType === undefined ||
      propertyDataType === QuickStartPrefillsPropertyDataType.RemotePrefillsDataWithoutUnit);
  // A card without values is valid here unless it's an address, which is why pillText tests
  // hasData separately.
  const isValid = !isInvalid && !isIncompleteAddress;
  const linkTexts: Partial<Record<CardTextName, string>> = Object.fromEntries(
    Object.entries(template?.keys ?? {}).map(([name, key]) => [name, t(key)]),
  );

  return {
    title: t(titleKeys[fieldType]),
    validation,
    placeholders: {
      firstName: t('firstNamePlaceholder'),
      lastName: t('lastNamePlaceholder'),
      email: t('emailPlaceholder'),
      rent: t('rentPlaceholder'),
      street: t('streetPlaceholder'),
      city: t('cityPlaceholder'),
      state: t('statePlaceholder'),
      zip: t('zipPlaceholder'),
    },
    helperText: t('rentHelperText'),
    pillText: isRequired && (!hasData || !isValid) ? t('needsInfoLabel') : undefined,
    isValid,
    ...linkTexts,
  };
}

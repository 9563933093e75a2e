/*
 * Holds the rules of the picker as pure functions: which categories become tiles or pills, which
 * billers can be chosen and how they are ordered. The functions that sort by category take getName
 * as a parameter, so the order follows the translated names and the code needs no React hook.
 */
import { GetSupportedBillerProviderGrouping } from '@qvo/providers/api/codegen/schemas/getSupportedBillerProviderGrouping';
import { GetSupportedCategoriesResponseDataItem } from '@qvo/providers/api/codegen/schemas/getSupportedCategoriesResponseDataItem';

import type { SupportedBiller } from '../useSupportedBiller';

/**
 * Adds ALL and INCOME_TAX to the categories generated from the API. The constant and the type
 * below share a name, so one import gives both.
 */
export const ProviderCategory = {
  ALL: 'ALL',
  INCOME_TAX: 'INCOME_TAX',
  ...GetSupportedCategoriesResponseDataItem,
} as const;
export type ProviderCategory = (typeof ProviderCategory)[keyof typeof ProviderCategory];

type GetCategoryName = (category: string) => string;

/** No biller of these categories can be connected yet. */
const WAITLIST_ONLY: readonly ProviderCategory[] = [
  ProviderCategory.AUTO,
  ProviderCategory.INCOME_TAX,
  ProviderCategory.MORTGAGE,
];

/** With this many billers or fewer, choosing a category first would only slow the user down. */
const FEW_BILLERS = 6;

/**
 * Undefined matches no entry and gives false, so a biller without a grouping is not taken for a
 * waitlist-only one.
 */
export const isWaitlistOnly = (category: string | undefined) =>
  WAITLIST_ONLY.some((entry) => entry === category);

/**
 * The Set removes duplicates and also provides a new array, so sort does not touch the caller's.
 * ALL stays outside the sort to keep its first place.
 */
const withAllFirst = (categories: ProviderCategory[], getName: GetCategoryName) => [
  ProviderCategory.ALL,
  ...[...new Set(categories)].sort((a, b) => getName(a).localeCompare(getName(b))),
];

/**
 * A listed AUTO is also in the waitlist entries but yields one tile: UTILITIES and AUTO with a
 * waitlist give ALL, then AUTO, INCOME_TAX, MORTGAGE and UTILITIES by translated name. The check
 * with "in" looks at keys, so each key must equal its value.
 */
export const getTileCategories = (
  listed: readonly ProviderCategory[],
  hasWaitlist: boolean,
  getName: GetCategoryName,
) =>
  withAllFirst(
    [...listed, ...(hasWaitlist ? WAITLIST_ONLY : [])].filter((entry) => entry in ProviderCategory),
    getName,
  );

export const getPillCategories = (listed: readonly ProviderCategory[], getName: GetCategoryName) =>
  withAllFirst(
    listed.filter((category) => !isWaitlistOnly(category)),
    getName,
  );

/**
 * Gives undefined for a category that the API has no grouping for, which leaves the request
 * without a grouping filter.
 */
export const providerGroupingToApiParam = (category: ProviderCategory) =>
  Object.values(GetSupportedBillerProviderGrouping).find((grouping) => grouping === category);

/**
 * Connected billers do not count: 9 billers with 3 connected leave 6 and give true, while 10 with
 * 3 connected leave 7 and give false.
 */
export const hasFewBillers = (billers: readonly SupportedBiller[]) =>
  billers.filter((biller) => !biller.isCustomerConnected).length <= FEW_BILLERS;

/** The billers that the user can still connect and whose name contains the search text. */
export const filterProviders = (billers: readonly SupportedBiller[], search: string) =>
  billers.filter(
    ({ isCustomerConnected, providerGrouping, billerName = '' }) =>
      !isCustomerConnected &&
      !isWaitlistOnly(providerGrouping) &&
      billerName.toLowerCase().includes(search.toLowerCase()),
  );

/**
 * Returns one section per grouping, with sections and billers both in alphabetical order. No
 * billers give no sections, which the list shows as no results.
 */
export function groupAndSortProviders(
  billers: readonly SupportedBiller[],
  getName: GetCategoryName,
) {
  // Billers without a grouping share a section of their own instead of being dropped.
  const groupingOf = (biller: SupportedBiller): string => biller.providerGrouping ?? '';
  return [...new Set(billers.map(groupingOf))]
    .sort((a, b) => getName(a).localeCompare(getName(b)))
    .map((title) => ({
      title,
      data: billers
        .filter((biller) => groupingOf(biller) === title)
        .sort((a, b) => (a.billerName ?? '').localeCompare(b.billerName ?? '')),
    }));
}

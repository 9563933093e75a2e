/*
 * Turns the flag tables of both providers into rows and decides which of them to show. readFlags
 * joins each table entry with its current state in the source, filterFlags narrows and sorts those
 * rows, and toggleProvider works out the next choice of providers. They return new arrays and
 * leave the ones passed in unchanged.
 */
import { AmplitudeFeatureFlag, LaunchDarklyFeatureFlag } from '@qvo/experimentation';

/**
 * This order also sets the order of the rows, of the provider switches and of the lists that
 * toggleProvider returns.
 */
export const PROVIDERS = ['launchdarkly', 'amplitude'] as const;
export type Provider = (typeof PROVIDERS)[number];

export interface FlagRow {
  name: string;
  key: string;
  provider: Provider;
  isOverridden: boolean;
  isEnabled: boolean;
}

interface FlagSource {
  isFeatureFlagEnabled: (key: string) => boolean;
  /**
   * Optional: with a source that lacks it, no flag counts as overridden.
   */
  isFeatureFlagOverridden?: (key: string) => boolean;
}

const TABLES = { launchdarkly: LaunchDarklyFeatureFlag, amplitude: AmplitudeFeatureFlag };

export const readFlags = (source: FlagSource): FlagRow[] =>
  PROVIDERS.flatMap((provider) =>
    Object.entries<string>(TABLES[provider]).map(([name, key]) => ({
      name,
      key,
      provider,
      isOverridden: Boolean(source.isFeatureFlagOverridden?.(key)),
      isEnabled: source.isFeatureFlagEnabled(key),
    })),
  );

/** The rows that match by name or key, overridden ones first. */
export function filterFlags(rows: FlagRow[], providers: readonly Provider[], query: string) {
  // An empty query matches everything, since every text includes the empty string. The query is
  // not trimmed, so a space in it has to match too.
  const matches = (text: string) => text.toLowerCase().includes(query.toLowerCase());
  // The filter makes a new array, so sorting in place does not touch the caller's rows. The sort
  // is stable and keeps the table order within the overridden rows and within the rest.
  return rows
    .filter(({ provider, name, key }) => providers.includes(provider) && [name, key].some(matches))
    .sort((a, b) => Number(b.isOverridden) - Number(a.isOverridden));
}

/** Turning the last provider off turns the other one on. */
export function toggleProvider(enabled: readonly Provider[], toggled: Provider): Provider[] {
  // Keeps a provider if it is either enabled or toggled, but not both. With both on, toggling
  // amplitude keeps launchdarkly and drops amplitude.
  const next = PROVIDERS.filter(
    (provider) => enabled.includes(provider) !== (provider === toggled),
  );
  return next.length > 0 ? next : PROVIDERS.filter((provider) => provider !== toggled);
}

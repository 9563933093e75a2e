/*
 * Lists the flags of both providers, each with a switch, and lets overrides be set, cleared one at
 * a time or reset together. The overrides live in the experimentation service, while the screen's
 * own state is just the chosen providers and the query. On each render the flags are read from the
 * service and then narrowed by those two. Changes to overrides go through executeThenRefresh,
 * because a new value shows up here only when the screen renders again.
 */
import { useState } from 'react';
import { FlatList, Pressable } from 'react-native';

import { ArrowPathIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useExperimentation } from '@qvo/experimentation';

import {
  ExperimentationProviderLogo,
  ExperimentationProvidersRow,
  ExperimentationSearchRow,
} from '../components';
import { useRefreshableList } from '../useRefreshableList';
import { filterFlags, PROVIDERS, readFlags, type FlagRow, type Provider } from './flagRows';

const { stacks } = getTheme().spacing;

/** Forces flags on or off on this device. */
export function FeatureFlagsScreen() {
  const service = useExperimentation();
  const { executeThenRefresh } = useRefreshableList();
  // Read on each render on purpose: a memo that depends on service would keep old values if an
  // override changes while the service object stays the same.
  const flags = readFlags(service);
  const [providers, setProviders] = useState<readonly Provider[]>(PROVIDERS);
  const [query, setQuery] = useState('');

  const rows = filterFlags(flags, providers, query);
  // Looks at all flags and not at the filtered rows, so the reset button stays usable when the
  // search hides the overridden ones.
  const hasOverrides = flags.some(({ isOverridden }) => isOverridden);

  // The list scrolls by itself, so the page's scroll view is removed; inside one, the list could
  // not limit itself to the visible rows. Row keys include the provider because both tables may
  // use the same flag name. A tap that an element handles goes through while the keyboard is open,
  // so a switch works right after typing.
  return (
    <Page includeToolbar removeScrollView>
      <Page.Content sizing="fluid" withoutBottomPadding gap={stacks.spacing_50}>
        <ExperimentationProvidersRow providers={providers} onProvidersChanged={setProviders} />
        <ExperimentationSearchRow
          totalResults={flags.length}
          filteredResults={rows.length}
          onQueryChange={setQuery}
        />
        <LinkButton
          size="sm"
          label={hasOverrides ? 'Reset All Overrides' : 'No overrides set'}
          leftIcon={hasOverrides ? <ArrowPathIcon width={18} height={18} /> : undefined}
          disabled={!hasOverrides}
          onPress={executeThenRefresh(() => service.resetAllFeatureFlagOverrides?.())}
          testID="reset-all-feature-flag-overrides"
        />
        <FlatList
          data={rows}
          keyExtractor={({ provider, name }) => `${provider}/${name}`}
          keyboardShouldPersistTaps="handled"
          ItemSeparatorComponent={Divider}
          renderItem={({ item }) => (
            <Flag
              flag={item}
              onToggle={executeThenRefresh(() =>
                service.setFeatureFlagOverride?.(item.key, !item.isEnabled),
              )}
              onClear={executeThenRefresh(
                () => item.isOverridden && service.clearFeatureFlagOverride?.(item.key),
              )}
            />
          )}
        />
      </Page.Content>
    </Page>
  );
}

interface FlagProps {
  flag: FlagRow;
  /**
   * Overrides the flag with the opposite of its current value. Toggling twice brings the value
   * back but leaves the flag overridden; only clearing or resetting removes the override.
   */
  onToggle: () => void;
  /**
   * Does nothing to a flag that has no override.
   */
  onClear: () => void;
}

/**
 * The long press covers the logo, name and key but not the switch, which lies outside the
 * Pressable.
 */
function Flag({ flag, onToggle, onClear }: FlagProps) {
  // Undefined leaves the name in its default color and lets the key fall back to the subdued one,
  // so red appears on overridden flags alone.
  const overriddenColor = flag.isOverridden ? 'tokens.text.critical' : undefined;
  return (
    <Columns space={stacks.spacing_75} paddingY={stacks.spacing_75} alignY="center">
      <Column>
        <Pressable accessibilityRole="button" onLongPress={onClear} testID={`flag-${flag.key}`}>
          <Columns space={stacks.spacing_50}>
            <ExperimentationProviderLogo provider={flag.provider} size={16} />
            <Column>
              <Typography type="page.title" color={overriddenColor}>
                {flag.name}
              </Typography>
              <Typography type="page.title" color={overriddenColor ?? 'tokens.text.subdued'}>
                {flag.key}
              </Typography>
            </Column>
          </Columns>
        </Pressable>
      </Column>
      <ToggleSwitch
        checked={flag.isEnabled}
        onPress={onToggle}
        accessibilityLabel={flag.name}
        testID={`flag-switch-${flag.key}`}
      />
    </Columns>
  );
}

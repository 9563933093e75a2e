import { useMemo, useState } from 'react';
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

import { SearchField } from '../SearchField';
import {
  ExperimentationProviderLogo,
  ExperimentationProvidersRow,
} from './ExperimentationProvidersRow';
import { filterFlags, PROVIDERS, readFlags, type FlagRow, type Provider } from './flagRows';

const { stacks } = getTheme().spacing;

/** Forces flags on or off on this device. */
export function FeatureFlagsScreen() {
  // The service is a new object after every change of an override.
  const service = useExperimentation();
  const flags = useMemo(() => readFlags(service), [service]);
  const [providers, setProviders] = useState<readonly Provider[]>(PROVIDERS);
  const [query, setQuery] = useState('');

  const rows = filterFlags(flags, providers, query);
  const hasOverrides = flags.some(({ isOverridden }) => isOverridden);

  return (
    <Page includeToolbar removeScrollView>
      <Page.Content sizing="fluid" withoutBottomPadding gap={stacks.spacing_50}>
        <ExperimentationProvidersRow providers={providers} onProvidersChanged={setProviders} />
        <SearchField
          placeholder="Search..."
          testID="experimentation-search"
          onQueryChange={setQuery}
          renderCaption={(hasText) => (
            <Typography type="body.sm" color="tokens.text.subdued">
              {hasText
                ? `showing ${rows.length} of ${flags.length} results`
                : 'viewing all results'}
            </Typography>
          )}
        />
        <LinkButton
          size="sm"
          label={hasOverrides ? 'Reset All Overrides' : 'No overrides set'}
          leftIcon={hasOverrides ? <ArrowPathIcon width={18} height={18} /> : undefined}
          disabled={!hasOverrides}
          onPress={() => void service.resetAllFeatureFlagOverrides?.()}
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
              onToggle={() => void service.setFeatureFlagOverride?.(item.key, !item.isEnabled)}
              onClear={() => item.isOverridden && void service.clearFeatureFlagOverride?.(item.key)}
            />
          )}
        />
      </Page.Content>
    </Page>
  );
}

interface FlagProps {
  flag: FlagRow;
  onToggle: () => void;
  onClear: () => void;
}

function Flag({ flag, onToggle, onClear }: FlagProps) {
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

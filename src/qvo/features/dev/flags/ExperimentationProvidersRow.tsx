/*
 * Shows a logo and a switch for each experimentation provider and fades the logo of one that is
 * off. The row keeps no state: a press computes the next list with toggleProvider and gives it to
 * the parent, which passes it back in as providers. The logo is a component of its own, so that
 * single flags can show it too.
 */
import {
  ExperimentationProviderAmplitudeLogo,
  ExperimentationProviderLaunchDarklyLogo,
} from '@qvo/assets/icons';
import { ToggleSwitch } from '@qvo/design-system/forms/ToggleSwitch';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { PROVIDERS, toggleProvider, type Provider } from './flagRows';

const { stacks } = getTheme().spacing;

/**
 * Needs an entry for each member of Provider; a provider without one would make the lookup in
 * ExperimentationProviderLogo a type error.
 */
const LOGOS = {
  launchdarkly: ExperimentationProviderLaunchDarklyLogo,
  amplitude: ExperimentationProviderAmplitudeLogo,
};
const faded = { opacity: 0.3 };

export function ExperimentationProviderLogo({
  provider,
  size,
}: {
  provider: Provider;
  size: number;
}) {
  // The capital letter matters: JSX would read a lower-case name as a built-in element, not as
  // this variable.
  const Logo = LOGOS[provider];
  return <Logo width={size} height={size} />;
}

interface Props {
  providers: readonly Provider[];
  /**
   * Receives the whole new list, not just the provider that changed. The list is never empty,
   * because toggleProvider turns the other provider on when the last one goes off.
   */
  onProvidersChanged: (providers: Provider[]) => void;
}

export const ExperimentationProvidersRow = ({ providers, onProvidersChanged }: Props) => (
  <Columns alignX="between" alignY="center">
    <Typography type="label.sm" color="tokens.text.subdued">
      PROVIDERS
    </Typography>
    {PROVIDERS.map((provider) => (
      <Columns key={provider} space={stacks.spacing_50} alignY="center">
        <Box style={!providers.includes(provider) && faded}>
          <ExperimentationProviderLogo provider={provider} size={32} />
        </Box>
        <ToggleSwitch
          checked={providers.includes(provider)}
          onPress={() => onProvidersChanged(toggleProvider(providers, provider))}
          accessibilityLabel={provider}
          testID={`provider-toggle-${provider}`}
        />
      </Columns>
    ))}
  </Columns>
);

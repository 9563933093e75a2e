/*
 * Wraps the onboarding create account container in two variants: one fills the space and adds top
 * padding, the other renders it as is.
 */
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';

import { OnboardingCreateAccountContainer } from './OnboardingCreateAccountContainer';

export const BillsCreateAccountContainer = () => (
  <Box sizing="fluid" paddingTop={getTheme().spacing.stacks.spacing_100}>
    <OnboardingCreateAccountContainer />
  </Box>
);

export const BillsPrefilledCreateAccountContainer = () => <OnboardingCreateAccountContainer />;

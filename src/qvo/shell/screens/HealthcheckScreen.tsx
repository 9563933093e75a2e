/*
 * Displays the environment, version and commit of the running build as a row of labelled values.
 */
import { buildConfig } from '@qvo/config/buildConfig';
import { Box } from '@qvo/design-system/layout/Box';
import { Typography } from '@qvo/design-system/theme/Typography';
import { device } from '@qvo/services/device/device';

/**
 * Computed once when the module loads, as build values do not change at runtime. An undefined or
 * empty value falls back to a placeholder, so the row keeps its three columns; an environment of
 * "staging" shows as STAGING. The key order is the display order.
 */
const entries = {
  Environment: buildConfig.ENVIRONMENT?.toUpperCase() || '-',
  Version: device.manifest.version || 'Unknown',
  SHA: buildConfig.GIT_SHA || '-',
};

/** Shows which build is running. */
export function HealthcheckScreen() {
  return (
    <Box sizing="fluid" alignX="center" alignY="center" background="tokens.surface.brand">
      <Box direction="row" gap={8} padding={6} radius="lg" background="tokens.surface.brand.dark">
        {Object.entries(entries).map(([label, value]) => (
          <Box key={label} alignX="center">
            <Typography type="page.title" color="tokens.text.onDarkSubdued">
              {label}
            </Typography>
            <Typography type="hero.sm" color="tokens.text.onDark">
              {value}
            </Typography>
          </Box>
        ))}
      </Box>
    </Box>
  );
}

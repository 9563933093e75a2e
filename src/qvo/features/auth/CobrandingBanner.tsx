/*
 * Shows a banner with the property's name when useCobranding says so, and logs that it was
 * displayed. The effect and the render test the same flag, so no event is sent for a hidden
 * banner.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SimpleBanner } from '@qvo/design-system/cards/SimpleBanner';
import { Box } from '@qvo/design-system/layout/Box';

import { useCobranding } from './useCobranding';

/** Welcomes residents who came from a property's link. */
export function CobrandingBanner() {
  const { t } = useTranslation('cobrandingBanner');
  const { logEvent } = useAnalytics();
  const { shouldRenderBanner, propertyName } = useCobranding();

  // Runs again when the name changes, so a different property is logged as a display of its own.
  useEffect(() => {
    if (!shouldRenderBanner) return;
    logEvent(Analytics.Events.CO_BRANDING_PROPERTY_DISPLAYED, { property_name: propertyName });
  }, [shouldRenderBanner, propertyName, logEvent]);

  if (!shouldRenderBanner) return null;
  return (
    <Box testID="cobranding-banner">
      <SimpleBanner text={t('title', { propertyName })} />
    </Box>
  );
}

/*
 * Records the biller type as a user property and then refetches the experiment flags, in that
 * order.
 */
import { Analytics } from '@varno/analytics/Analytics';
import { useEffect } from 'react';

import { useExperimentation } from '@qvo/experimentation';
import { getLogger } from '@qvo/utils/logger';

import { useAnalytics } from './useAnalytics';

const logger = getLogger('useSetBillerTypeAnalytics');

/**
 * Flags can depend on how the user's bill is paid, so they are refetched once analytics knows it.
 */
export function useSetBillerTypeAnalytics(billerType: string | undefined): void {
  const { setUserProperty } = useAnalytics();
  const experimentation = useExperimentation();

  useEffect(() => {
    // The type can still be undefined, and a service need not support user properties.
    if (!billerType || !setUserProperty) return;
    // If the property cannot be set, the empty second callback swallows the error and no refresh
    // happens. A failed refresh is only logged.
    setUserProperty(Analytics.UserProperties.BILLER_TYPE, billerType).then(
      () =>
        experimentation
          ?.refresh()
          .catch((error: unknown) =>
            logger.error(
              'Failed to refresh experimentation after setting biller type',
              undefined,
              error,
            ),
          ),
      () => {},
    );
  }, [billerType, setUserProperty, experimentation]);
}

import { useEffect } from 'react';

import { useReferringSourceStore } from '@qvo/analytics/campaign/useReferringSourceStore';
import { useTextParams } from '@qvo/navigation/useTextParams';
import {
  useGetBillerDisplayInfo,
  useVerifyBillerHash,
} from '@qvo/providers/api/codegen/billers/billers';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { useInitializeBillsOnboarding } from '../billsMode/useInitializeBillsOnboarding';
import { useStartBills } from '../billsMode/useStartBills';

/**
 * Resolves the link that opened the landing page, and stores its biller for the sign-up. The page
 * only suggests the bills product: a customer keeps their own until they start.
 */
export function useLandingLink() {
  const { r: hash, utm_source: utmSource } = useTextParams();
  const { initializing } = useAuthentication();
  const setBillerName = useReferringSourceStore((state) => state.setBillerName);
  const setUtmSource = useReferringSourceStore((state) => state.setUtmSource);

  const link = useVerifyBillerHash(
    { hash },
    { query: { enabled: Boolean(hash) && !initializing } },
  );
  const billerId = link.data?.billerId || undefined;
  const info = useGetBillerDisplayInfo(
    { billerId },
    { query: { enabled: Boolean(billerId) && !initializing } },
  );
  const billerName = info.data?.billerName;

  useInitializeBillsOnboarding({
    variant: BillsOnboardingVariant.OA,
    billerId: billerId?.toString(),
    affiliateSourced: Boolean(billerId),
  });
  useEffect(() => {
    if (billerName) setBillerName(billerName);
  }, [billerName, setBillerName]);
  useEffect(() => setUtmSource(utmSource), [utmSource, setUtmSource]);

  const startBills = useStartBills();
  const isLoading = Boolean(initializing) || link.isLoading || info.isLoading;
  return {
    isDirect: !hash,
    isLoading,
    isBroken: Boolean(hash) && !isLoading && !info.data,
    billerId,
    billerName,
    startBills: () => startBills(link.data?.categoryType),
  };
}

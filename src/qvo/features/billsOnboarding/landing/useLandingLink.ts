/*
 * Turns the hash in the page's address into a biller in two steps, first hash to biller id, then
 * id to display name. Along the way it stores the biller name and the utm source for analytics,
 * and it hands back a function that starts bills with that biller.
 */
import { useEffect } from 'react';

import { useReferringSourceStore } from '@qvo/analytics/campaign/useReferringSourceStore';
import { useTextParams } from '@qvo/navigation/useTextParams';
import {
  useGetBillerDisplayInfo,
  useVerifyBillerHash,
} from '@qvo/providers/api/codegen/billers/billers';
import { BillsOnboardingVariant } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';

import { useStartBills } from '../billsMode/useStartBills';

/** Resolves the link that opened the landing page. Its biller counts once the user starts. */
export function useLandingLink() {
  const { r: hash, utm_source: utmSource } = useTextParams();
  const { initializing } = useAuthentication();
  const setBillerName = useReferringSourceStore((state) => state.setBillerName);
  const setUtmSource = useReferringSourceStore((state) => state.setUtmSource);

  // Waits until authentication has settled, and does not run at all without a hash.
  const link = useVerifyBillerHash(
    { hash },
    { query: { enabled: Boolean(hash) && !initializing } },
  );
  // Turns null or 0 into undefined, which keeps the next query switched off.
  const billerId = link.data?.billerId || undefined;
  const info = useGetBillerDisplayInfo(
    { billerId },
    { query: { enabled: Boolean(billerId) && !initializing } },
  );
  const billerName = info.data?.billerName;

  useEffect(() => {
    if (billerName) setBillerName(billerName);
  }, [billerName, setBillerName]);
  useEffect(() => setUtmSource(utmSource), [utmSource, setUtmSource]);

  const startBills = useStartBills();
  const isLoading = Boolean(initializing) || link.isLoading || info.isLoading;
  // A link counts as broken when it has a hash but ends without display info, whichever of the two
  // steps came up empty. Initializing is part of isLoading, so the link is not called broken
  // before its queries were allowed to run.
  return {
    isDirect: !hash,
    isLoading,
    isBroken: Boolean(hash) && !isLoading && !info.data,
    billerId,
    billerName,
    startBills: () =>
      startBills({
        variant: BillsOnboardingVariant.OA,
        billerId,
        categoryType: link.data?.categoryType,
      }),
  };
}

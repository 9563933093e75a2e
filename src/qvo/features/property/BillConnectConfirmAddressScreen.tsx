/*
 * Asks the user to confirm the address named in the route params and then starts the biller
 * connection for it. The property and the unit are read by the ids in the params, and the page
 * waits for the property but not for the unit. Confirming reaches the connect handler through a
 * ref, while rejecting the address leads back to the property search.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useFindProperty, useFindUnit } from '@qvo/providers/api/codegen/billers/billers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getUnanswered } from '@qvo/providers/api/reads';
import { parseId, useTextParams } from '@qvo/navigation/useTextParams';

import { ConfirmAddressPage } from './confirmAddress/ConfirmAddressPage';
import {
  DirectIntegrationBillerConnectHandler,
  type BillerConnectHandle,
} from './DirectIntegrationBillerConnectHandler';
import type { AnalyticsFlow } from './useBillerConnect';
import { usePropertyScreens } from './usePropertyScreens';

const { DirectIntegrationConfirmRestartCtaAnalyticsEvent } = AnalyticsV2.BillConnectEvents;

export function BillConnectConfirmAddressScreen({
  analyticsFlow,
}: {
  analyticsFlow: AnalyticsFlow;
}) {
  const { t } = useTranslation('onboardingConfirmAddress');
  const { logEvent } = useAnalytics();
  const { isEmbed } = useEmbed();
  const { isRelink } = useUserOnboardingFlow();
  const getScreen = usePropertyScreens();
  const params = useTextParams();
  const propertyId = parseId(params.property);
  const unitId = params.unit;
  // Route params are text, so the flag is compared with 'true' and a missing param counts as
  // false.
  const isPrefilled = params.withPrefillData === 'true';

  const account = useAccount({ refetchOnMount: 'always' });
  // Picking the property again retries a failed request.
  const property = useFindProperty({ propertyId }, { query: { retryOnMount: true } });
  const unit = useFindUnit({ propertyId, unitId });
  const handler = useRef<BillerConnectHandle>(null);
  const [isConnecting, setIsConnecting] = useState(false);

  // If the unit is still loading, the refetch with cancelRefetch false joins the running request
  // instead of starting a second one. Without a unitId there is nothing to wait for, and the
  // handler gets the property alone.
  const confirm = async () => {
    setIsConnecting(true);
    // Wait for the unit, since its address wins over the property's.
    const { data } = unitId && !unit.data ? await unit.refetch({ cancelRefetch: false }) : unit;
    await handler.current?.connectBiller({ property: property.data, unit: data, unitId });
    setIsConnecting(false);
  };

  const searchAgain = () => {
    logEvent(DirectIntegrationConfirmRestartCtaAnalyticsEvent({ flow: analyticsFlow }));
    // The search screen answers shouldResetForm by clearing its field, so the rejected address is
    // not left there as the search text.
    router.dismissTo({
      pathname: getScreen('PROPERTY_SEARCH'),
      params: { shouldResetForm: 'true' },
    });
  };

  const unread = getUnanswered(property);
  // The prefilled title greets the user by first name, so it waits for an account read made since
  // this mount. The plain title needs no name and is shown without that wait.
  const isWaitingForName = isPrefilled && !account.isFetchedAfterMount;
  const firstName = account.customer?.firstName ?? '';
  // The connect handler sits outside the condition, so its ref stays filled whichever of the two
  // pages is shown.
  return (
    <>
      {isWaitingForName || unread.length > 0 ? (
        <PageNotLoaded reads={unread} />
      ) : (
        <ConfirmAddressPage
          title={isPrefilled ? t('prefilled.title', { firstName }) : t('title')}
          addressTitle={isPrefilled ? t('prefilled.addressTitle') : undefined}
          property={property.data}
          unitText={params.label || unit.data?.label || unitId}
          hideAddressNotFound={isEmbed}
          showEmbedPropertyMismatch={isEmbed && isRelink}
          disabled={!account.isFetched}
          isLoading={isConnecting}
          onConfirmAddressClicked={() => void confirm()}
          onIncorrectAddressCTAClicked={searchAgain}
          onPropertyMismatchClicked={() => router.push(Screens.EMBED_PROPERTY_MISMATCH)}
        />
      )}
      <DirectIntegrationBillerConnectHandler
        ref={handler}
        analyticsFlow={analyticsFlow}
        nextBillConnectFailedScreenParams={params}
      />
    </>
  );
}

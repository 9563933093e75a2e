/*
 * Looks up the renter's known home, shows a spinner meanwhile, and then redirects to one of three
 * screens: nothing known, property only, or property and unit. The container does the query and
 * PrefillsCheck does the logging and routing, so the latter can be reused with a home from another
 * source. Events and target screens both come in as props.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinnerWithText } from '@qvo/design-system/buttons/FullScreenLoadingSpinnerWithText';
import { Redirect } from '@qvo/navigation/Redirect';
import { useGetResidentPrefill } from '@qvo/providers/api/codegen/billers/billers';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

const events = AnalyticsV2.OnboardingBillConnectEvents;

export const prefillsCheckEvents = {
  initialPrefillsCheckEvent: events.PrefillsGetMatchResidentAnalyticsEvent,
  noPrefillsDataEvent: events.PrefillsGetMatchResidentErrorAnalyticsEvent,
  gotPrefillsDataEvent: events.PrefillsGetMatchResidentSuccAnalyticsEvent,
  noUnitFoundEvent: events.PrefillsMatchUnitFailAnalyticsEvent,
};

type EventFactory = () => AnalyticsEvent;

interface PrefillsCheckProps {
  initialPrefillsCheckEvent: EventFactory;
  noPrefillsDataEvent: EventFactory;
  /**
   * Optional, unlike the two above: an outcome without a factory is skipped when logging.
   */
  gotPrefillsDataEvent?: EventFactory;
  noUnitFoundEvent?: EventFactory;
  nextNoPrefillsDataScreen: string;
  nextPropertyOnlyPrefillsDataScreen: string;
  nextCompletePrefillsDataScreen: string;
}

interface KnownHome {
  propertyId?: number;
  unit?: string;
}

interface Props extends PrefillsCheckProps {
  categoryType: ProductConnectionCategoryType;
}

/** Redirects according to how much of the renter's address the server already knows. */
export const PrefillsCheckPageContainer = ({ categoryType, ...props }: Props) => {
  // Only the pending state is passed on. A query that ends in an error has no data and is no
  // longer pending, so the renter continues to the screen for missing prefills.
  const { data, isPending } = useGetResidentPrefill({ categoryType });
  return <PrefillsCheck {...props} isLoading={isPending} home={data} />;
};

interface CheckProps extends PrefillsCheckProps {
  isLoading: boolean;
  home?: KnownHome | null;
}

export const PrefillsCheck = ({ isLoading, home, ...props }: CheckProps) => {
  const { t } = useTranslation('onboardingPropertySearch');
  const { logEvent } = useAnalytics();
  const property = home?.propertyId;
  const unit = home?.unit;

  // An effect event reads the latest props without being a dependency, so the start is logged on
  // mount and not again when the props change.
  const logStart = useEffectEvent(() => logEvent(props.initialPrefillsCheckEvent()));
  useEffect(() => void logStart(), []);

  // Property 42 without a unit logs the success event and then the no-unit event; with a unit it
  // logs only success. Without a property just the no-data event is logged.
  const logOutcome = useEffectEvent(() => {
    const outcome = property
      ? [props.gotPrefillsDataEvent, unit ? undefined : props.noUnitFoundEvent]
      : [props.noPrefillsDataEvent];
    outcome.forEach((newEvent) => newEvent && logEvent(newEvent()));
  });
  // Keyed on isLoading alone, so new home data arriving without a loading change does not log a
  // second outcome.
  useEffect(() => {
    if (!isLoading) logOutcome();
  }, [isLoading]);

  if (isLoading) return <PrefillsCheckPage loadingText={t('prefillDataLoadingText')} />;
  if (!property) return <Redirect href={props.nextNoPrefillsDataScreen} />;
  const params = { withPrefillData: 'true', property };
  // A home without a unit still carries its property along, so the next screen only has to ask for
  // the rest.
  return unit ? (
    <Redirect
      href={{ pathname: props.nextCompletePrefillsDataScreen, params: { ...params, unit } }}
    />
  ) : (
    <Redirect href={{ pathname: props.nextPropertyOnlyPrefillsDataScreen, params }} />
  );
};

const PrefillsCheckPage = ({ loadingText }: { loadingText: string }) => (
  <FullScreenLoadingSpinnerWithText text={loadingText} />
);

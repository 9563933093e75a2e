/*
 * Connects the estimate form to the route, the analytics and the way out of the screen. The bill
 * is found by the route's billerAccountPublicId, useBillEstimateForm does the saving, and the
 * source parameter decides how the screen is left afterwards. A feature flag picks one of two
 * wrappers, which share the form and differ in their texts and test IDs.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';

import { useLeaveAfterSave } from '../shared/useLeaveAfterSave';
import { BillEstimatePage } from './BillEstimatePage';
import { useBillEstimateForm, type BillEstimateForm } from './useBillEstimateForm';

const { CcOaEstimatedValueClickedAnalyticsEvent } = AnalyticsV2.ControlCenterOaBillsInAppEvents;

/** The screens that pushed this one. The balance details replace themselves instead. */
const PUSHING_SOURCES = ['reviewPayments', 'billAndPayments'];

/** Sets the estimate that a bill's payments are planned on. */
export function MultibillBillEstimateContainer() {
  // A route without source counts as not pushed, because the fallback isn't in PUSHING_SOURCES;
  // saving then takes the showBalanceDetails branch.
  const { billerAccountPublicId, source = '' } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId);
  const { bill } = status;
  const isPhase1 = useFeatureFlag(LaunchDarklyFeatureFlag.ControlCenterMultiBillPhase1);
  const { logEvent } = useAnalytics();
  const leave = useLeaveAfterSave();

  // bill_estimate is added only for an amount above 0. Spreading false adds no key, so a focus on
  // an empty field logs object_name alone.
  const logClick = (object_name: string, cents: number) =>
    void logEvent(
      CcOaEstimatedValueClickedAnalyticsEvent({
        object_name,
        ...(cents > 0 && { bill_estimate: formatDollarAmount(cents, { showCents: false }) }),
      }),
    );
  // replace takes the estimate screen out of the history, so going back from the balance details
  // doesn't return to the form. Route parameters are text, hence 'true' and not a boolean.
  const showBalanceDetails = () =>
    router.replace({
      pathname: Screens.CC_OA_BALANCE_DETAILS,
      params: { billerAccountPublicId, estimateUpdated: 'true' },
    });

  const estimate = useBillEstimateForm({
    bill,
    loggerName: 'MultibillBillEstimateContainer',
    onSend: (cents) => logClick('save', cents),
    onSaved: () => (PUSHING_SOURCES.includes(source) ? leave() : leave(showBalanceDetails)),
  });

  // The form is there while the bill loads, so that the user can begin to type.
  if (!bill && !status.isLoading) return <BillNotLoaded reads={[status]} />;

  const page = { estimate, onFocus: () => logClick('bill_estimate', estimate.amount) };
  return isPhase1 ? (
    <MultibillBillEstimate {...page} billerName={bill?.billerName} />
  ) : (
    <CCOABillEstimate {...page} />
  );
}

interface PageProps {
  estimate: BillEstimateForm;
  onFocus: () => void;
}

/**
 * billerName is taken out of the props so that it isn't passed on to BillEstimatePage. It is
 * missing while the bill loads, and titleFallback stands in until then.
 */
function MultibillBillEstimate({ billerName, ...props }: PageProps & { billerName?: string }) {
  const keyPrefix = 'multibillBillEstimate';
  const { t } = useTranslation('multiBill', { keyPrefix });
  return (
    <BillEstimatePage
      {...props}
      keyPrefix={keyPrefix}
      title={billerName ? t('title', { billerName }) : t('titleFallback')}
      submitLabel={t('submitButton')}
      testID="multibill-bill-estimate"
    />
  );
}

/**
 * Passing a subtitle makes BillEstimatePage leave out its illustration.
 */
function CCOABillEstimate(props: PageProps) {
  const keyPrefix = 'ccOaBillEstimate';
  const { t } = useTranslation('multiBill', { keyPrefix });
  return (
    <BillEstimatePage
      {...props}
      keyPrefix={keyPrefix}
      title={t('title')}
      subtitle={t('subtitle')}
      submitLabel={t('submitButton')}
      testID="cc-oa-bill-estimate"
    />
  );
}

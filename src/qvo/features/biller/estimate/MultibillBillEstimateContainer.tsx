import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';

import { useLeaveAfterSave } from '../shared/useLeaveAfterSave';
import { BillEstimatePage } from './BillEstimatePage';
import { useBillEstimateForm } from './useBillEstimateForm';

const { CcOaEstimatedValueClickedAnalyticsEvent } = AnalyticsV2.ControlCenterOaBillsInAppEvents;

/** The screens that pushed this one. The balance details replace themselves instead. */
const PUSHING_SOURCES = ['reviewPayments', 'billAndPayments'];

/** Sets the estimate that a bill's payments are planned on. */
export function MultibillBillEstimateContainer() {
  const { t } = useTranslation('multiBill');
  const { billerAccountPublicId, source = '' } = useTextParams();
  const { bill } = useMultiBillStatus(billerAccountPublicId);
  const isPhase1 = useFeatureFlag(LaunchDarklyFeatureFlag.ControlCenterMultiBillPhase1);
  const { logEvent } = useAnalytics();
  const leave = useLeaveAfterSave();

  const logClick = (object_name: string, cents: number) =>
    void logEvent(
      CcOaEstimatedValueClickedAnalyticsEvent({
        object_name,
        ...(cents > 0 && { bill_estimate: formatDollarAmount(cents, { showCents: false }) }),
      }),
    );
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

  const billerName = bill?.billerName;
  const page = isPhase1
    ? {
        keyPrefix: 'multibillBillEstimate',
        title: t(`multibillBillEstimate.${billerName ? 'title' : 'titleFallback'}`, { billerName }),
        testID: 'multibill-bill-estimate',
      }
    : {
        keyPrefix: 'ccOaBillEstimate',
        title: t('ccOaBillEstimate.title'),
        subtitle: t('ccOaBillEstimate.subtitle'),
        testID: 'cc-oa-bill-estimate',
      };
  return (
    <BillEstimatePage
      {...page}
      estimate={estimate}
      submitLabel={t(`${page.keyPrefix}.submitButton`)}
      onFocus={() => logClick('bill_estimate', estimate.amount)}
    />
  );
}

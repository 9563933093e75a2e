/*
 * Tells the user that the payment window was extended, using only values carried in the route
 * params. The exported wrapper reads the params and passes them as props; the page formats the
 * amount, fills the texts and logs the closing press before it leaves.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { UserFeedbackScreen } from '@qvo/design-system/sheets/UserFeedbackScreen';
import { RichText } from '@qvo/design-system/theme/RichText';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatDollarAmount } from '@qvo/utils/money';

/**
 * Route params arrive as strings and any of them may be absent, for instance when the route is
 * opened directly. The two dates are shown as they come, already formatted by the sender.
 */
type Props = Partial<Record<'paymentAmount' | 'maxBPEndDate' | 'extendedDate', string>>;

export const ExtendBpSuccessFeedback = () => <ExtendBpSuccessFeedbackPage {...useTextParams()} />;

function ExtendBpSuccessFeedbackPage({
  paymentAmount,
  maxBPEndDate = '',
  extendedDate = '',
}: Props) {
  const { t } = useTranslation('extendedBpWindow');
  const { logEvent } = useAnalytics();

  // The log call isn't awaited, so leaving the page doesn't wait for analytics.
  const finish = () => {
    void logEvent(Analytics.Events.EXTEND_BP_CONFIRMATION_MODAL_CLICKED, {
      variant: 'success',
      object_name: ObjectType.PRIMARY_CTA,
    });
    goBackOr(Screens.HOME);
  };

  return (
    <UserFeedbackScreen
      type="success"
      title={t('successModalTitle', {
        paymentAmount: formatDollarAmount(readNumberParam(paymentAmount), { showCents: false }),
        maxBPEndDate,
      })}
      message={
        <RichText ns="extendedBpWindow" i18nKey="successModalMessage" values={{ extendedDate }} />
      }
      ctaText={t('successModalButtonText')}
      onCtaPress={finish}
      testID="extend-bill-pay-success-feedback"
    />
  );
}

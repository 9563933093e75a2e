/*
 * Shows a bottom sheet that explains the plan choice, with translated text and one button. The
 * parent opens it through the ref and supplies the function that closes it, so no open state is
 * kept here. Opening and dismissing are each logged.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

const { tokens } = getTheme().colors;
const {
  PaymentPlanSelectionHelpMenuOpenedAnalyticsEvent: opened,
  PaymentPlanSelectionHelpMenuClosedAnalyticsEvent: closed,
} = AnalyticsV2.OnboardingMoveInEvents;

interface CustomizeLoanDurationHelpModalProps {
  /**
   * The handle is attached to the sheet itself; without a ref the parent has no means here to open
   * it.
   */
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

export function CustomizeLoanDurationHelpModal({
  ref,
  closeModal,
}: CustomizeLoanDurationHelpModalProps) {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');
  const { logEvent } = useAnalytics();
  // The button only calls closeModal. The closed event hangs on onDismiss, so logging it in the
  // button as well could count one closing twice.
  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID="customize-loan-duration-help-modal"
      icon={<QuestionMarkCircleIcon width={40} height={40} color={tokens['icon.brand']} />}
      title={t('potHelpModal.title')}
      body={
        <Typography testID="customize-loan-duration-help-modal-body">
          <Trans
            ns="onboardingCustomizeLoanDuration"
            i18nKey="potHelpModal.body"
            components={{ bold: <Typography type="body.bold" /> }}
          />
        </Typography>
      }
      primaryButtonText={t('potHelpModal.cta')}
      onPrimaryPress={closeModal}
      onOpen={() => void logEvent(opened())}
      onDismiss={() => void logEvent(closed())}
    />
  );
}

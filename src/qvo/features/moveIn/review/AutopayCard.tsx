/*
 * Shows whether autopay is on and lets the user change it, with a confirmation in between when it
 * is to be switched off. The value belongs to the parent: the card reads autopayEnabled and asks
 * for a change through onUpdateAutopay. Switching on goes straight to the parent, while switching
 * off first opens a bottom sheet whose destructive button makes the call. Presses and the opening
 * and dismissal of the sheet are logged as separate analytics events.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ArrowPathRoundedSquareIcon, WarningIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Read once when the module loads, so renders share the same tokens and spacings.
 */
const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
const events = AnalyticsV2.OnboardingMoveInEvents;

/**
 * A controlled component: the label changes once the parent passes a new autopayEnabled back.
 */
interface AutopayCardProps {
  autopayEnabled: boolean;
  /**
   * Gets true directly from the toggle, but false only after the user has confirmed in the sheet.
   */
  onUpdateAutopay: (isEnabled: boolean) => void;
}

export function AutopayCard({ autopayEnabled, onUpdateAutopay }: AutopayCardProps) {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal, closeModal } = useModalRef();

  // The press is logged in both directions, before it is known whether the setting will change.
  // With autopay on, nothing changes yet: the sheet opens and turnOff or cancel decides.
  const toggle = () => {
    void logEvent(events.PaymentReviewAutopayToggleClickedAnalyticsEvent());
    if (autopayEnabled) openModal();
    else onUpdateAutopay(true);
  };
  // The one path that passes false to the parent. The explicit closeModal is needed because the
  // sheet is opened and closed through its ref, not by autopayEnabled.
  const turnOff = () => {
    void logEvent(events.PaymentReviewAutopayModalConfirmCtaClickedAnalyticsEvent());
    onUpdateAutopay(false);
    closeModal();
  };
  // Leaves the parent's value alone, so autopay stays on and the label does not change.
  const cancel = () => {
    void logEvent(events.PaymentReviewAutopayModalCancelCtaClickedAnalyticsEvent());
    closeModal();
  };

  return (
    <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
      <Columns space={stacks.spacing_75} alignY="center">
        <ArrowPathRoundedSquareIcon width={24} height={24} color={tokens['icon.brand']} />
        <Column>
          <Typography>{t('autopayToggle.label')}</Typography>
        </Column>
        <LinkButton
          size="smWithoutPadding"
          label={t(autopayEnabled ? 'autopayToggle.on' : 'autopayToggle.off')}
          onPress={toggle}
          testID="review-and-pay-autopay-toggle"
        />
      </Columns>
      <BottomSheet
        ref={modalRef}
        variant="custom"
        testID="review-and-pay-autopay-modal"
        onOpen={() => void logEvent(events.PaymentReviewAutopayModalOpenedAnalyticsEvent())}
        onDismiss={() => void logEvent(events.PaymentReviewAutopayModalClosedAnalyticsEvent())}
      >
        <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
          <Box alignX="center">
            <WarningIcon width={32} height={32} />
          </Box>
          <Typography type="page.title" align="center">
            {t('autopayModal.title')}
          </Typography>
          <Typography align="center">{t('autopayModal.description')}</Typography>
          <Button
            color="destructive"
            label={t('autopayModal.ctaLabel')}
            onPress={turnOff}
            testID="review-and-pay-autopay-modal-confirm"
          />
          <Button
            color="secondary"
            label={t('autopayModal.secondaryCtaLabel')}
            onPress={cancel}
            testID="review-and-pay-autopay-modal-cancel"
          />
        </Stack>
      </BottomSheet>
    </Surface>
  );
}

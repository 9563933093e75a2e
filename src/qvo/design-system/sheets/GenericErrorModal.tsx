/*
 * Shows a bottom sheet with a fixed, translated error message and one button to close it, and logs
 * when it opens and closes. The parent opens it through the ref. The closing event hangs on the
 * sheet's dismissal and not on the button, so closing it in another way is logged as well.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { usePathname } from 'expo-router';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { Typography } from '@qvo/design-system/theme/Typography';

const { GenericErrorModalViewedAnalyticsEvent, GenericErrorModalClosedAnalyticsEvent } =
  AnalyticsV2.ModalNavigationEvents;

export interface GenericErrorModalProps {
  ref?: Ref<ModalHandle>;
  onOpen?: () => void;
  onClose?: () => void;
  /** Called before the button closes the modal. */
  onCloseButtonClicked?: () => void;
  /** Whether the user may close it without the button. Default true. */
  canClose?: boolean;
}

/** The error sheet for failures that have no more specific message. */
export const GenericErrorModal = ({
  ref,
  onOpen,
  onClose,
  onCloseButtonClicked,
  canClose = true,
}: GenericErrorModalProps) => {
  const { t } = useTranslation();
  const { logEvent } = useAnalytics();
  const navigation_path = usePathname();
  // The button has to close the sheet from in here, so the component needs a handle of its own,
  // whatever `ref` the parent passes or leaves out.
  const { modalRef, closeModal } = useOwnModal(ref);

  return (
    <BottomSheet
      ref={modalRef}
      variant="custom"
      testID="generic-error-modal"
      dismissable={canClose}
      onOpen={() => {
        // The event goes out before the parent's callback, here and on dismissal, so the order of
        // the log does not depend on what that callback does.
        logEvent(GenericErrorModalViewedAnalyticsEvent({ navigation_path }));
        onOpen?.();
      }}
      onDismiss={() => {
        logEvent(GenericErrorModalClosedAnalyticsEvent({ navigation_path }));
        onClose?.();
      }}
    >
      <Stack space={4} align="center" paddingX={6} paddingTop={4}>
        <Typography type="page.title" align="center">
          {t('errorModalTitle')}
        </Typography>
        <Typography type="body.sm">{t('errorModalMessage')}</Typography>
      </Stack>
      <Box paddingX={4} paddingTop={4} paddingBottom={6}>
        <Button
          testID="error-modal-close-button"
          label={t('errorModalButtonText')}
          onPress={() => {
            // Runs while the sheet is still open; `onClose` follows from the dismissal that the
            // next call starts. `canClose` is not consulted, so the button works even when it is
            // false.
            onCloseButtonClicked?.();
            closeModal();
          }}
        />
      </Box>
    </BottomSheet>
  );
};

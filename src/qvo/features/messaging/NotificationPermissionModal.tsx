/*
 * Renders a bottom sheet that makes the case for notifications and leaves the actual permission
 * request to its parent. The parent opens and closes the sheet through `modalRef`; the component
 * holds no open state of its own. Opening, enabling and closing each log an analytics event, and
 * the last two then hand control back through `onRequestPermission` and `onDismiss`.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BellCheck } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

const {
  PushPermissionModalDismissClickedAnalyticsEvent,
  PushPermissionModalEnableClickedAnalyticsEvent,
  PushPermissionModalShownAnalyticsEvent,
} = AnalyticsV2.PushPermissionModalEvents;
/**
 * Read once when the module loads, so the spacing is not looked up again on each render.
 */
const { stacks } = getTheme().spacing;

interface Props {
  modalRef: Ref<ModalHandle>;
  onRequestPermission: () => void;
  /** Also called whenever the sheet closes, so it may run twice. */
  onDismiss: () => void;
}

/** Explains why notifications are useful before the system asks for the permission. */
export function NotificationPermissionModal({ modalRef, onRequestPermission, onDismiss }: Props) {
  const { t } = useTranslation('pushPermissionModal');
  const { logEvent } = useAnalytics();
  // Switches the title and the body to their `moveIn` keys; both button labels are shared by the
  // two variants.
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;

  // Leaves the sheet open: closing it after the request is up to the parent. The log call is not
  // awaited, so analytics cannot delay the system prompt.
  const enable = () => {
    void logEvent(PushPermissionModalEnableClickedAnalyticsEvent());
    onRequestPermission();
  };
  // Runs on the sheet's own dismiss callback, however the sheet was closed. The dismiss button
  // calls `onDismiss` directly instead of this handler; when the parent closes the sheet in
  // response, this runs and the dismissal is logged once, not twice.
  const handleClosed = () => {
    void logEvent(PushPermissionModalDismissClickedAnalyticsEvent());
    onDismiss();
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="custom"
      testID="notification-permission-modal"
      onOpen={() => void logEvent(PushPermissionModalShownAnalyticsEvent())}
      onDismiss={handleClosed}
    >
      <Stack space={stacks.spacing_150} padding={stacks.spacing_150}>
        <Stack space={stacks.spacing_100} align="center">
          <BellCheck />
          <Typography type="hero.md" align="center">
            {t(isMoveIn ? 'moveIn.title' : 'title')}
          </Typography>
          <Typography type="header.sm" align="center">
            {t(isMoveIn ? 'moveIn.body' : 'body')}
          </Typography>
        </Stack>
        <Stack space={stacks.spacing_50}>
          <Button
            label={t('requestButton')}
            onPress={enable}
            testID="enable-notifications-button"
          />
          <LinkButton
            label={t('dismissButton')}
            onPress={onDismiss}
            testID="dismiss-push-permission-modal-button"
          />
        </Stack>
      </Stack>
    </BottomSheet>
  );
}

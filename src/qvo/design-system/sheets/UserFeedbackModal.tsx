/*
 * Shows feedback in one of two forms: a bottom sheet built here, or a full-screen modal around
 * `UserFeedbackScreen`. Both use the same message element and the same rule for the primary
 * button: the action runs first, and the modal closes only if it succeeded. After a failure it
 * stays open for another try. There is no open state here, so the parent opens the modal through
 * the ref and supplies `closeModal`.
 */
import type { ReactNode, Ref } from 'react';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { SecondaryCta } from '@qvo/design-system/sheets/SecondaryCta';
import { useCtaAction } from '@qvo/design-system/sheets/useCtaAction';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackIcon } from '@qvo/design-system/sheets/UserFeedbackIcon';
import { UserFeedbackScreen } from '@qvo/design-system/sheets/UserFeedbackScreen';
import type { UserFeedbackScreenProps } from '@qvo/design-system/sheets/UserFeedbackScreen';
import { Typography } from '@qvo/design-system/theme/Typography';

export const UserFeedbackModalType = {
  BOTTOM_SHEET: 'bottomSheet',
  FULL_SCREEN: 'fullScreen',
} as const;

type ModalForm = (typeof UserFeedbackModalType)[keyof typeof UserFeedbackModalType];

export interface UserFeedbackModalProps extends UserFeedbackScreenProps {
  ref?: Ref<ModalHandle>;
  /** Called once the primary button's action has succeeded. */
  closeModal: () => void;
  /** Whether the user may close the modal without a button. Default true. */
  canClose?: boolean;
  /** Default `BOTTOM_SHEET`. */
  modalType?: ModalForm;
  /**
   * Covers the message alone; the title and the buttons are not masked.
   */
  maskMessageForSessionReplay?: boolean;
  /** Bottom sheet only: called once it has closed, for any reason. */
  onDismiss?: () => void;
  /** Only for the bottom sheet. */
  onOpen?: () => void;
}

/**
 * The record type demands a size for each form, so a new form does not compile without one. An
 * `iconSize` of 48 from the caller wins over either value.
 */
const defaultIconSizes: Record<ModalForm, number> = { bottomSheet: 32, fullScreen: 64 };

type MessageProps = Pick<
  UserFeedbackModalProps,
  'message' | 'messageTypographyType' | 'messageAlign' | 'maskMessageForSessionReplay'
>;

/**
 * Builds the message once, so that both forms can place it as it is. Type, alignment and test ID
 * apply to a string only; any other node keeps its own styling.
 */
const toMessageElement = ({
  message,
  messageTypographyType = 'body',
  messageAlign,
  maskMessageForSessionReplay = false,
}: MessageProps): ReactNode => {
  // Returns before the masking step, so an absent message does not leave an empty mask in the
  // layout.
  if (!message) return undefined;
  const element =
    typeof message === 'string' ? (
      <Typography
        type={messageTypographyType}
        align={messageAlign}
        testID="property-updated-modal-body"
      >
        {message}
      </Typography>
    ) : (
      message
    );
  return maskMessageForSessionReplay ? (
    <SessionReplayMaskAll>{element}</SessionReplayMaskAll>
  ) : (
    element
  );
};

/** Shows the result of an action in a bottom sheet or a full-screen modal. */
export const UserFeedbackModal = ({
  ref,
  closeModal,
  canClose = true,
  modalType = UserFeedbackModalType.BOTTOM_SHEET,
  maskMessageForSessionReplay,
  onOpen,
  onDismiss,
  ...props
}: UserFeedbackModalProps) => {
  // `isRunning` drives the spinner of the bottom sheet only. In full screen the page receives
  // `runAndClose` and tracks it with a `useCtaAction` of its own.
  const { isRunning, run } = useCtaAction(props.onCtaPress);
  const message = toMessageElement({ ...props, maskMessageForSessionReplay });
  const iconSize = props.iconSize ?? defaultIconSizes[modalType];
  // The secondary handler is called directly in both forms, so it has to close the modal itself if
  // the modal should go away.
  const { testID, secondaryCtaText, onSecondaryCtaPress } = props;

  // `run` reports success through its result, so a failed action simply skips the closing.
  const runAndClose = async () => {
    if (await run()) closeModal();
  };

  if (modalType === UserFeedbackModalType.FULL_SCREEN) {
    // The props after the spread must stay there, since they replace the caller's raw values. The
    // message arrives as a finished element, so the page adds no typography of its own. When
    // `canClose` is false, no close handler is passed and Back leaves the modal open.
    return (
      <FullScreenModal ref={ref} testID={testID} onRequestClose={canClose ? closeModal : undefined}>
        <UserFeedbackScreen
          {...props}
          testID={testID && `${testID}-page`}
          message={message}
          iconSize={iconSize}
          onCtaPress={runAndClose}
        />
      </FullScreenModal>
    );
  }
  return (
    <BottomSheet
      ref={ref}
      variant="custom"
      testID={testID}
      dismissable={canClose}
      onOpen={onOpen}
      onDismiss={onDismiss}
    >
      <Stack space={4} paddingX={6} paddingTop={4}>
        <Box alignX="center">
          {props.CustomIcon ?? <UserFeedbackIcon type={props.type} size={iconSize} />}
        </Box>
        <Typography type="page.title" align="center">
          {props.title}
        </Typography>
        {message}
      </Stack>
      <Stack space={4} paddingX={4} paddingTop={4} paddingBottom={6}>
        <Button
          label={props.ctaText}
          testID="done-button"
          loading={isRunning}
          onPress={runAndClose}
        />
        {!!secondaryCtaText && onSecondaryCtaPress && (
          <Box paddingTop={3}>
            <SecondaryCta
              label={secondaryCtaText}
              onPress={onSecondaryCtaPress}
              testID="secondary-cta-button"
              asLink={props.useSecondaryLinkButton}
            />
          </Box>
        )}
      </Stack>
    </BottomSheet>
  );
};

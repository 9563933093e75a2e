/*
 * Renders an info sheet with two centred lines of text and one or two buttons. The caller opens it
 * through the ref and supplies closeModal, which each button calls after its own action.
 */
import type { Ref } from 'react';

import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface BillConnectFailedModalProps {
  ref?: Ref<ModalHandle>;
  title: string;
  bodyLine1: string;
  bodyLine2: string;
  /**
   * When false, the sheet has a single button, and the primary text and handler are ignored.
   */
  showFooterPrimaryButton?: boolean;
  footerPrimaryButtonCTA?: string;
  footerSecondaryButtonCTA: string;
  onFooterPrimaryButtonClicked?: () => void;
  onFooterSecondaryButtonClicked: () => void;
  closeModal: () => void;
  testID: string;
  /** Test ID prefix of the two lines. Defaults to `testID`. */
  bodyTestID?: string;
}

export const BillConnectFailedModal = ({
  ref,
  title,
  bodyLine1,
  bodyLine2,
  showFooterPrimaryButton = true,
  footerPrimaryButtonCTA,
  footerSecondaryButtonCTA,
  onFooterPrimaryButtonClicked,
  onFooterSecondaryButtonClicked,
  closeModal,
  testID,
  bodyTestID = testID,
}: BillConnectFailedModalProps) => {
  // Wraps a handler so that the action runs first and the sheet closes right after. The action's
  // result is not awaited, and a missing action just closes the sheet.
  const thenClose = (action?: () => void) => () => {
    action?.();
    closeModal();
  };
  const secondary = {
    text: footerSecondaryButtonCTA,
    onPress: thenClose(onFooterSecondaryButtonClicked),
  };
  // With the primary button hidden, the secondary one moves into the sheet's primary slot. For
  // example, a secondary text of "Go back" then arrives as primaryButtonText, with its own
  // handler, and no secondary props are passed.
  const buttons = showFooterPrimaryButton
    ? {
        primaryButtonText: footerPrimaryButtonCTA,
        onPrimaryPress: thenClose(onFooterPrimaryButtonClicked),
        secondaryButtonText: secondary.text,
        onSecondaryPress: secondary.onPress,
      }
    : { primaryButtonText: secondary.text, onPrimaryPress: secondary.onPress };

  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID={testID}
      title={title}
      body={
        <Stack space={stacks.spacing_100}>
          <Typography align="center" testID={`${bodyTestID}-body-line-1`}>
            {bodyLine1}
          </Typography>
          <Typography align="center" testID={`${bodyTestID}-body-line-2`}>
            {bodyLine2}
          </Typography>
        </Stack>
      }
      {...buttons}
    />
  );
};

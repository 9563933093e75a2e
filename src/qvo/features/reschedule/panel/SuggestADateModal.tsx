/*
 * Renders the bottom sheet that offers another payment date, with a main button and a link button.
 * Its texts and actions come from useSuggestADate through the parent, which opens the sheet by
 * ref.
 */
import type { Ref } from 'react';

import { ExclamationCircleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

import type { SuggestADateModalContent } from './useSuggestADate';

const ICON_SIZE = 30;

/**
 * The content is partial because the sheet is mounted before there is a suggestion to show.
 */
interface SuggestADateModalProps extends Partial<SuggestADateModalContent> {
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

export function SuggestADateModal({ ref, closeModal, testID, ...content }: SuggestADateModalProps) {
  // Builds a press handler that closes the sheet first and then runs the action, so the sheet is
  // gone before a save starts. Without content the action is undefined and the press just closes.
  const closeAnd = (action?: () => void) => () => {
    closeModal();
    action?.();
  };
  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID={testID}
      icon={
        <ExclamationCircleIcon width={ICON_SIZE} height={ICON_SIZE} testID={`${testID}-warning`} />
      }
      title={content.title}
      body={content.message}
      primaryButtonText={content.ctaText}
      onPrimaryPress={closeAnd(content.onCtaPress)}
      secondaryButtonText={content.linkButtonText}
      onSecondaryPress={closeAnd(content.onLinkButtonPress)}
      secondaryButtonAsLink
    />
  );
}

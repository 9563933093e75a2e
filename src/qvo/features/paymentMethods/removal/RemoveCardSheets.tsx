import { useEffect, useEffectEvent, useState, type Ref } from 'react';

import { RemoveConfirmAction } from '@qvo/analytics/eventValues';
import { SolidExclamationTriangleIcon } from '@qvo/assets/icons';
import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { RemoveCardLoadingModal } from './RemoveCardLoadingModal';

/** Lets the loading sheet slide away first. */
const ERROR_DELAY_MS = 300;

const { tokens } = getTheme().colors;

interface SheetTexts {
  title: string;
  message: string;
  ctaText: string;
}

export interface RemoveCardSheetsProps {
  /** Opens the confirmation. */
  ref?: Ref<ModalHandle>;
  card?: WalletCard;
  confirmation: SheetTexts & { secondaryCtaText: string };
  /** Called with a `RemoveConfirmAction`. */
  onAnswer?: (action: string) => void;
  remove: (card: WalletCard) => Promise<void>;
  /** Stays true after a removal, because the screen is about to lose its card. */
  onRemovingChange?: (isRemoving: boolean) => void;
  onRemoved?: () => void;
  getErrorTexts: (error: unknown) => SheetTexts;
  onErrorShown?: () => void;
  onErrorPress?: () => void;
}

/** The steps of removing a card: the confirmation, the wait and, after a failure, the error. */
export function RemoveCardSheets({
  ref,
  card,
  confirmation,
  onAnswer,
  remove,
  onRemovingChange,
  onRemoved,
  getErrorTexts,
  onErrorShown,
  onErrorPress,
}: RemoveCardSheetsProps) {
  const { modalRef: confirmRef, closeModal: closeConfirm } = useOwnModal(ref);
  const { modalRef: loadingRef, openModal: openLoading, closeModal: closeLoading } = useModalRef();
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();
  const [errorTexts, setErrorTexts] = useState<SheetTexts>();

  const showError = useEffectEvent(() => {
    onErrorShown?.();
    openError();
  });
  useEffect(() => {
    if (!errorTexts) return;
    const timer = setTimeout(() => showError(), ERROR_DELAY_MS);
    return () => clearTimeout(timer);
  }, [errorTexts]);

  const confirm = useSingleFlight(async () => {
    onAnswer?.(RemoveConfirmAction.CONFIRM);
    closeConfirm();
    if (!card?.paymentMethodId) return;
    onRemovingChange?.(true);
    openLoading();
    try {
      await remove(card);
      closeLoading();
      onRemoved?.();
    } catch (error) {
      closeLoading();
      onRemovingChange?.(false);
      setErrorTexts(getErrorTexts(error));
    }
  });

  const cancel = () => {
    onAnswer?.(RemoveConfirmAction.CANCEL);
    closeConfirm();
  };

  return (
    <>
      <UserFeedbackModal
        {...confirmation}
        ref={confirmRef}
        type="warning"
        messageAlign="center"
        CustomIcon={
          <SolidExclamationTriangleIcon width={40} height={40} color={tokens['icon.warning']} />
        }
        testID="remove-card-confirm-modal"
        onCtaPress={() => void confirm()}
        onSecondaryCtaPress={cancel}
        closeModal={closeConfirm}
      />
      <RemoveCardLoadingModal ref={loadingRef} />
      <UserFeedbackModal
        {...errorTexts}
        ref={errorRef}
        type="error"
        messageAlign="center"
        testID="remove-card-error-modal"
        onCtaPress={onErrorPress}
        closeModal={closeError}
      />
    </>
  );
}

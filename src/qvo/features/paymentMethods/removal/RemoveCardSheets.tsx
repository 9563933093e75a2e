/*
 * Runs a removal as a sequence of sheets driven by one `step` value. `present` on the ref asks for
 * the confirmation, and confirming moves on to the loading sheet, which starts the request once it
 * has opened. Success closes that sheet, and a failure leads to the error sheet.
 * `useSheetSequence` turns the step into props for each sheet and reports closings back, while the
 * caller follows along through callbacks.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import { RemoveConfirmAction } from '@qvo/analytics/eventValues';
import { SolidExclamationTriangleIcon } from '@qvo/assets/icons';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useSheetSequence } from '@qvo/design-system/sheets/useSheetSequence';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { WalletCard } from '@qvo/providers/api/codegen/models';

import { RemoveCardLoadingModal } from './RemoveCardLoadingModal';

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
  /**
   * Has to reject on failure, because a promise that resolves counts as a removed card.
   */
  remove: (card: WalletCard) => Promise<void>;
  /** Stays true after a removal, because the screen is about to lose its card. */
  onRemovingChange?: (isRemoving: boolean) => void;
  /**
   * Comes after the loading sheet has closed, so the caller can leave the screen in it.
   */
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
  const [step, setStep] = useState<'confirm' | 'removing' | 'error'>();
  const [errorTexts, setErrorTexts] = useState<SheetTexts>();
  // A ref, because the dismiss handler reads it later and no render depends on it.
  const isRemoved = useRef(false);

  const close = () => setStep(undefined);
  // A closing sheet clears the step just when it is still the current one. If 'removing' reports
  // its closing after a failure has set 'error', the step stays 'error'.
  const sheetProps = useSheetSequence(step, (closed) =>
    setStep((current) => (current === closed ? undefined : current)),
  );
  useImperativeHandle(ref, () => ({ present: () => setStep('confirm'), dismiss: close }));

  const confirm = () => {
    onAnswer?.(RemoveConfirmAction.CONFIRM);
    // A card without a payment method id ends the sequence here, with no request and no error
    // sheet.
    setStep(card?.paymentMethodId ? 'removing' : undefined);
  };

  const cancel = () => {
    onAnswer?.(RemoveConfirmAction.CANCEL);
    close();
  };

  const handleConfirmRemoveCard = async () => {
    if (!card) return close();
    onRemovingChange?.(true);
    try {
      await remove(card);
      // Set before `close`, so that the dismiss handler of the loading sheet finds it.
      isRemoved.current = true;
      close();
    } catch (error) {
      onRemovingChange?.(false);
      // The texts are set together with the step, so the error sheet opens with its content.
      setErrorTexts(getErrorTexts(error));
      setStep('error');
    }
  };

  // Kept in variables because these two sheets add handlers of their own, which have to call the
  // ones from the sequence as well.
  const loading = sheetProps('removing');
  const failure = sheetProps('error');
  return (
    <>
      <UserFeedbackModal
        {...confirmation}
        {...sheetProps('confirm')}
        type="warning"
        messageAlign="center"
        CustomIcon={
          <SolidExclamationTriangleIcon width={40} height={40} color={tokens['icon.warning']} />
        }
        testID="remove-card-confirm-modal"
        closeModal={confirm}
        onSecondaryCtaPress={cancel}
      />
      {/* The screen leaves only after this has closed: unmounted mid-animation, it would stay up. */}
      <RemoveCardLoadingModal
        {...loading}
        onOpen={() => {
          // Starting from the opening and not from the press means that the sheet is up before a
          // quick answer can close it.
          loading.onOpen?.();
          void handleConfirmRemoveCard();
        }}
        onDismiss={() => {
          loading.onDismiss?.();
          // This sheet also closes after a failure, and the ref tells the two cases apart. It is
          // reset so that a later run does not report a removal by mistake.
          if (isRemoved.current) onRemoved?.();
          isRemoved.current = false;
        }}
      />
      <UserFeedbackModal
        {...errorTexts}
        {...failure}
        type="error"
        messageAlign="center"
        testID="remove-card-error-modal"
        onOpen={() => {
          failure.onOpen?.();
          onErrorShown?.();
        }}
        onCtaPress={onErrorPress}
        closeModal={close}
      />
    </>
  );
}

/*
 * Connects the shared schedule confirmation page to the reapply and step-up routes. Accepting the
 * offer clears the bill status store and moves on, and changing the card opens its own screen.
 */
import { ConfirmSchedulePageContainer } from '@qvo/features/offer/ConfirmSchedulePageContainer';
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { router } from '@qvo/navigation/router';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';

export function ReapplyConfirmScheduleScreen() {
  const screens = useReapplyScreens();
  const { clear: returnToCurrentMonth } = useBillStatusStore();

  // Only `ORVA_VOZEZARE` gets the extra how-it-works screen. Any other type, and also undefined,
  // goes straight to the ready screen.
  const proceed = (billerType: BillerConnectionBillerType | undefined) => {
    returnToCurrentMonth();
    router.push(
      billerType === BillerConnectionBillerType.ORVA_VOZEZARE
        ? screens.ORVA_VOZEZARE_HOW_IT_WORKS
        : screens.READY_TO_GO,
    );
  };

  return (
    <ConfirmSchedulePageContainer
      onAcceptOfferSuccess={proceed}
      onChangeCardClicked={() => router.push(screens.CHANGE_CARD)}
    />
  );
}

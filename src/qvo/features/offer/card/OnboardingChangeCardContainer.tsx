import { AddCardPage } from '@qvo/features/paymentMethods/AddCardPage';
import { AddCardContentVariant } from '@qvo/features/paymentMethods/contentVariants';
import { useAddCardSchema } from '@qvo/features/paymentMethods/useAddCardSchema';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

/** Where the offer is accepted in the route tree that the user is in. */
function useConfirmScreen(): string {
  const { isReapply, isStepUp, isRelink } = useUserOnboardingFlow();
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  const { CONFIRM_SCHEDULE } = useReapplyScreens();
  const { ONBOARDING_CONFIRM_SCHEDULE, ONBOARDING_REVIEW_AND_PAY } = useOnboardingScreens();
  if (isRelink) return Screens.RELINK_CONFIRM_SCHEDULE;
  if (isReapply || isStepUp) return CONFIRM_SCHEDULE;
  return isMoveIn ? ONBOARDING_REVIEW_AND_PAY : ONBOARDING_CONFIRM_SCHEDULE;
}

export function OnboardingChangeCardContainer() {
  const { categoryType } = useProduct();
  const { customerName } = useAccount();
  const { defaultCard } = useCards();
  const { addCardSchema } = useAddCardSchema();
  const confirmScreen = useConfirmScreen();
  return (
    <AddCardPage
      variant={AddCardContentVariant.ONBOARDING_CHANGE_CARD}
      customerName={customerName}
      defaultCard={defaultCard}
      addCardSchema={addCardSchema}
      categoryType={categoryType}
      onNext={() => router.push(confirmScreen)}
    />
  );
}

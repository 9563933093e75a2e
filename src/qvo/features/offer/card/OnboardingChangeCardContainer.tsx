import { AddCardPage } from '@qvo/features/paymentMethods/AddCardPage';
import { AddCardContentVariant } from '@qvo/features/paymentMethods/contentVariants';
import { useAddCardSchema } from '@qvo/features/paymentMethods/useAddCardSchema';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';

export function OnboardingChangeCardContainer() {
  const { categoryType } = useProduct();
  const { customerName } = useAccount();
  const { defaultCard } = useCards();
  const { addCardSchema } = useAddCardSchema();
  const { ONBOARDING_CONFIRM_SCHEDULE, ONBOARDING_REVIEW_AND_PAY } = useOnboardingScreens();
  const isMoveIn = categoryType === ProductConnectionCategoryType.MOVE_IN;
  return (
    <AddCardPage
      variant={AddCardContentVariant.ONBOARDING_CHANGE_CARD}
      customerName={customerName}
      defaultCard={defaultCard}
      addCardSchema={addCardSchema}
      categoryType={categoryType}
      onNext={() => router.push(isMoveIn ? ONBOARDING_REVIEW_AND_PAY : ONBOARDING_CONFIRM_SCHEDULE)}
    />
  );
}

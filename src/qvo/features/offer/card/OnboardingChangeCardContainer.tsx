/*
 * Lets a user swap the card part-way through confirming an offer and then takes them back to the
 * confirm screen. The exported pages differ in how they find that screen's name; the shared
 * component reads product, account and card data from hooks and passes it to the add-card page.
 */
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
import { useProduct } from '@qvo/providers/product/ProductProvider';

export function OnboardingChangeCardContainer() {
  // A move-in product is confirmed on the review-and-pay screen and other categories on the
  // confirm-schedule screen, so the way back depends on the category.
  const isMoveIn = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  const { ONBOARDING_CONFIRM_SCHEDULE, ONBOARDING_REVIEW_AND_PAY } = useOnboardingScreens();
  return (
    <ChangeCard
      confirmScreen={isMoveIn ? ONBOARDING_REVIEW_AND_PAY : ONBOARDING_CONFIRM_SCHEDULE}
    />
  );
}

export const ReapplyChangeCardPage = () => (
  <ChangeCard confirmScreen={useReapplyScreens().CONFIRM_SCHEDULE} />
);

export const RelinkChangeCardPage = () => (
  <ChangeCard confirmScreen={Screens.RELINK_CONFIRM_SCHEDULE} />
);

/**
 * confirmScreen has to name the screen that opened this page: returning to a screen that is still
 * mounted is what keeps its state.
 */
function ChangeCard({ confirmScreen }: { confirmScreen: string }) {
  const { categoryType } = useProduct();
  const { customerName } = useAccount();
  const { defaultCard } = useCards();
  const { addCardSchema } = useAddCardSchema();
  return (
    <AddCardPage
      variant={AddCardContentVariant.ONBOARDING_CHANGE_CARD}
      customerName={customerName}
      defaultCard={defaultCard}
      addCardSchema={addCardSchema}
      categoryType={categoryType}
      // The page that was left still has the user's choices.
      onNext={() => router.dismissTo(confirmScreen)}
    />
  );
}

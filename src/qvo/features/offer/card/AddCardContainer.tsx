/*
 * Chooses between confirming the default card and adding a new one. Each time the screen gains
 * focus it fetches the cards behind a spinner, and the answer picks the page. Both pages lead on
 * by completing the payment method step, and the confirm page can also switch to adding by hand.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AddCardPage } from '@qvo/features/paymentMethods/AddCardPage';
import { AddCardContentVariant } from '@qvo/features/paymentMethods/contentVariants';
import { useAddCardSchema } from '@qvo/features/paymentMethods/useAddCardSchema';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { ConfirmCardPage } from './ConfirmCardPage';

const logger = getLogger('OnboardingAddCardPage');

/** Only the fetch on focus picks the page. Adding a card refetches too, and must not unmount it. */
export function AddCardContainer() {
  const { completeStep } = useOnboardingNavigation();
  const { customerName } = useAccount();
  const { defaultCard } = useCards();
  const { refetch: refetchCards } = useGetCards();
  const { addCardSchema } = useAddCardSchema();
  const { categoryType, productType } = useProduct();
  const { isInBillsOaOnboarding } = useBillsOnboarding();
  // Starts true so that neither page flashes up before the first fetch has answered.
  const [isLoading, setIsLoading] = useState(true);
  // Adding is the fallback: if the first fetch fails, the renter still gets a page to enter a
  // card.
  const [isAdding, setIsAdding] = useState(true);

  useFocusEffect(
    useCallback(() => {
      // Belongs to one period of focus. Without it a slow answer from an earlier visit could
      // switch the page during a later one.
      let isCurrent = true;
      const choosePage = async () => {
        try {
          // Without throwOnError the refetch would resolve even on failure, and the catch below
          // would not run.
          const { data: cards } = await refetchCards({ throwOnError: true });
          // No data and no default card both lead to the add page.
          if (isCurrent) setIsAdding(!cards?.default);
        } catch (error) {
          if (isCurrent) logger.error('Error refetching cards', undefined, error);
        }
        // Reached after a failure too, so the spinner ends and the last chosen page is shown.
        if (isCurrent) setIsLoading(false);
      };
      void choosePage();
      return () => {
        isCurrent = false;
        // Brings the spinner back for the next focus, so the old choice does not show while the
        // cards are fetched again.
        setIsLoading(true);
      };
    }, [refetchCards]),
  );

  const next = () => completeStep(OnboardingStepStep.SETUP_PAYMENT_METHOD);

  if (isLoading) return <FullScreenLoadingSpinner testID="add-card-progress-spinner" />;
  if (!isAdding)
    return <ConfirmCardPage onNext={next} onPressChangeCard={() => setIsAdding(true)} />;
  return (
    <AddCardPage
      onNext={next}
      variant={isInBillsOaOnboarding ? AddCardContentVariant.MULTI_BILL_OA_ADD : undefined}
      customerName={customerName}
      defaultCard={defaultCard}
      addCardSchema={addCardSchema}
      categoryType={categoryType}
      productType={productType}
    />
  );
}

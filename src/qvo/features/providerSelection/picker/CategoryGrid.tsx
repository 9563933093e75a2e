/*
 * Shows the categories as a two-column grid of tiles above a footer and decides where a tap leads.
 * A category that can be opened goes to the parent through onOpenCategory, while a waitlist-only
 * one opens the waitlist sheet if hasWaitlist is set. Joining there adds the category to the
 * waitlist store and opens the confirmation sheet.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Tiles } from '@qvo/design-system/layout/Tiles';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';

import { useWaitlistStore } from '../waitlist/useWaitlistStore';
import { WaitlistConfirmationModal } from '../waitlist/WaitlistConfirmationModal';
import { WaitlistModal } from '../waitlist/WaitlistModal';
import { CategoryTile } from './CategoryTile';
import { getTileCategories, isWaitlistOnly, ProviderCategory } from './providerCategories';
import { useCategoryName } from './useCategoryName';

const { CcOaScreenCategoryWaitlistOpenedAnalyticsEvent } = AnalyticsV2.ControlCenterOaBillsEvents;

interface Props {
  categories: readonly ProviderCategory[];
  /** Adds the categories that can only be waitlisted. */
  hasWaitlist: boolean;
  onTilePress: (category: ProviderCategory) => void;
  onOpenCategory: (category: ProviderCategory) => void;
  footer: ReactNode;
}

export function CategoryGrid({
  categories,
  hasWaitlist,
  onTilePress,
  onOpenCategory,
  footer,
}: Props) {
  const { logEvent } = useAnalytics();
  const getName = useCategoryName();
  const { waitlistedCategories, addCategory } = useWaitlistStore();
  // Kept in state because the sheet is always mounted and takes its name, and its
  // already-waitlisted flag, from the last waitlist tap.
  const [waitlistCategory, setWaitlistCategory] = useState('');
  const { modalRef: waitlistRef, openModal: openWaitlist } = useModalRef();
  const { modalRef: confirmationRef, openModal: openConfirmation } = useModalRef();

  const handleCategoryPress = (category: ProviderCategory) => {
    // Runs before the branch, so the parent hears of taps that end in the waitlist as well.
    onTilePress(category);
    // Both conditions count. With hasWaitlist false, a listed AUTO opens like any other category;
    // with it true, AUTO leads to the waitlist and UTILITIES still opens.
    if (!hasWaitlist || !isWaitlistOnly(category)) {
      onOpenCategory(category);
      return;
    }
    setWaitlistCategory(category);
    void logEvent(CcOaScreenCategoryWaitlistOpenedAnalyticsEvent({ category_name: category }));
    openWaitlist();
  };

  const handleWaitlistJoined = () => {
    // The modal's callback passes no category, so this reads the one stored by the tap that opened
    // it.
    addCategory(waitlistCategory);
    openConfirmation();
  };

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <Tiles columns={2} space={3}>
          {getTileCategories(categories, hasWaitlist, getName).map((category) => (
            <CategoryTile
              key={category}
              category={category}
              onPress={() => handleCategoryPress(category)}
            />
          ))}
        </Tiles>
        {footer}
      </ScrollView>
      <WaitlistModal
        ref={waitlistRef}
        categoryName={waitlistCategory}
        categoryDisplayName={waitlistCategory && getName(waitlistCategory).toLowerCase()}
        isAlreadyWaitlisted={waitlistedCategories.includes(waitlistCategory)}
        onJoinedWaitlist={handleWaitlistJoined}
      />
      <WaitlistConfirmationModal ref={confirmationRef} />
    </>
  );
}

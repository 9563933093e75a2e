/*
 * Runs the provider picker: a search field above either the category grid or the list of billers.
 * The search text lives in the form and is handed down as a prop, while the category and the open
 * view are local state. A tile, a typed search or a small number of billers switches from the grid
 * to the list. Choosing a biller stores its name and id, then opens the address screen.
 */
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useReferringSourceStore } from '@qvo/analytics/campaign/useReferringSourceStore';
import { SearchIcon } from '@qvo/assets/icons';
import { Form } from '@qvo/design-system/forms/Form';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Stack } from '@qvo/design-system/layout/Stack';
import { router } from '@qvo/navigation/router';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { GetSupportedCategoriesBillerType } from '@qvo/providers/api/codegen/schemas/getSupportedCategoriesBillerType';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useSupportedBiller, type SupportedBiller } from '../useSupportedBiller';
import { useSupportedCategories } from '../useSupportedCategories';
import { CategoryGrid } from './CategoryGrid';
import { FilterPills } from './FilterPills';
import { hasFewBillers, ProviderCategory, providerGroupingToApiParam } from './providerCategories';
import { PickerSpinner, ProviderList } from './ProviderList';
import { RequestProviderFooter } from './RequestProviderFooter';
import { usePickerAnalytics } from './usePickerAnalytics';

const schema = z.object({ search: z.string() });
const billerType = GetSupportedCategoriesBillerType.ORVA_VOZEZARE;

/** Lets the user find a biller: first by category, then in a searchable list. */
export const SelectProvider = () => (
  <Form schema={schema} defaultValues={{ search: '' }}>
    <SelectProviderWithForm />
  </Form>
);

function SelectProviderWithForm() {
  // useWatch finds the form through context, so it has to run in a child of Form and not in
  // SelectProvider itself.
  const searchQuery = useWatch<z.infer<typeof schema>, 'search'>({ name: 'search' });
  return <SelectProviderContent searchQuery={searchQuery} />;
}

function SelectProviderContent({ searchQuery }: { searchQuery: string }) {
  const { t } = useTranslation('selectProvider');
  const screens = useOnboardingScreens();
  const setBillerName = useReferringSourceStore((state) => state.setBillerName);
  const { isInBillsOaOnboarding: isOa, isLoading, setBillerId } = useBillsOnboarding();
  const { run } = useBusyUntilAway();
  const [isListOpen, setIsListOpen] = useState(false);
  // Part of the biller query below, so a new category means new query parameters. It starts at
  // ALL, which is also the first pill.
  const [category, setCategory] = useState<ProviderCategory>(ProviderCategory.ALL);

  // Both queries wait until the onboarding data has loaded.
  const categoriesQuery = useSupportedCategories({ params: { billerType }, enabled: !isLoading });
  // Only the category goes into the request. The search text is applied later, in ProviderList, so
  // typing does not change these parameters.
  const billersQuery = useSupportedBiller({
    params: { billerType, providerGrouping: providerGroupingToApiParam(category) },
    enabled: !isLoading,
  });
  const { billers } = billersQuery;
  const categories = categoriesQuery.categories ?? [];
  // The billers are left out of this condition on purpose of display: the grid needs only the
  // categories and can appear while the billers still load.
  const isReady = useIsReadyOnce(!isLoading && !categoriesQuery.isLoading);

  // A view counts as shown only when it has something to show: the grid needs loaded categories,
  // and the list must have finished loading its billers.
  const analytics = usePickerAnalytics({
    isOa,
    isGridShown: !isListOpen && Boolean(categoriesQuery.categories),
    isListShown: isListOpen && !billersQuery.isLoading,
    searchQuery,
  });

  // The list never goes back to the grid.
  const skipsGrid =
    searchQuery !== '' || (isReady && billers !== undefined && hasFewBillers(billers));
  // React allows setting state during render for such a case and renders again before showing the
  // children. The check of isListOpen is what ends the cycle. Typing one letter opens the list,
  // and deleting it leaves the list open, because only true is ever set.
  if (skipsGrid && !isListOpen) setIsListOpen(true);

  // Both updates are batched into one render, so the list does not first appear with the previous
  // category.
  const openCategory = (opened: ProviderCategory) => {
    setCategory(opened);
    setIsListOpen(true);
  };
  // The pills are visible only while the list is open, so the category is all that has to change.
  const handlePillPress = (pressed: ProviderCategory) => {
    analytics.logCategoryPress(pressed, 'pill');
    setCategory(pressed);
  };
  const handleProviderSelect = ({ billerId, billerName = '' }: SupportedBiller) =>
    run(async () => {
      // The pick is logged and the name stored before the await, so both have happened even if
      // saving the id fails.
      analytics.logPick(billerName);
      setBillerName(billerName);
      // Awaited so that the address screen opens only after the id has been saved; a rejection
      // skips the push.
      await setBillerId(String(billerId));
      router.push(screens.ONBOARDING_BILLS_ADDRESS);
      return true;
    });
  const handleRequestProvider = () => {
    analytics.logRequest();
    router.navigate(screens.ONBOARDING_BILLS_REQUEST_PROVIDER);
  };

  // Has to stay below the hooks, since an early return above one of them would change the order of
  // hooks between renders.
  if (!isReady) return <PickerSpinner testID="categories-loading-spinner" />;

  // Failed category reads replace only the grid. An open list stays usable and reports the failed
  // reads of its own query.
  const unreadCategories = getUnread(categoriesQuery);
  // With a single category, neither the pills nor the section titles would tell the user anything,
  // so both depend on this.
  const hasSeveralCategories = categories.length > 1;
  // One element for both views; whichever is shown places it at the end of its scrolling content.
  const footer = (
    <RequestProviderFooter onPress={handleRequestProvider} showDisclaimer={isListOpen} />
  );
  return (
    <Stack space={3} sizing="fluid">
      {/* One field for both views, or the keyboard would close after the first letter. */}
      <TextField
        name="search"
        placeholder={t('searchPlaceholder')}
        leftIcon={SearchIcon}
        autoCapitalize="none"
        autoCorrect={false}
        accessibilityHint="Filter providers by name"
        testID="provider-search"
      />
      {isListOpen && hasSeveralCategories && (
        <FilterPills categories={categories} selected={category} onPress={handlePillPress} />
      )}
      {isListOpen ? (
        <ProviderList
          billers={billers}
          isLoading={billersQuery.isLoading}
          unread={getUnread(billersQuery)}
          searchQuery={searchQuery}
          showSectionHeaders={hasSeveralCategories}
          onSelect={handleProviderSelect}
          footer={footer}
        />
      ) : unreadCategories.length > 0 ? (
        <NotLoaded reads={unreadCategories} />
      ) : (
        <CategoryGrid
          categories={categories}
          hasWaitlist={isOa}
          onTilePress={(pressed) => analytics.logCategoryPress(pressed, 'tile')}
          onOpenCategory={openCategory}
          footer={footer}
        />
      )}
    </Stack>
  );
}

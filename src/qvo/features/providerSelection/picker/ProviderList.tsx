/*
 * Turns the loaded billers into a sectioned list of cards, narrowed by the search text. Filtering,
 * grouping and sorting are done by the helpers in providerCategories; this component chooses
 * between a spinner, the failed reads, a no-results text and the list. The spinner is exported
 * because the picker shows the same one while it waits for the categories.
 */
import { useMemo, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList } from 'react-native';

import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBillerImageUrlBuilder } from '@qvo/features/bills/useBillerImageUrlBuilder';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import type { Read } from '@qvo/providers/api/reads';

import { BillerConnectCard } from '../BillerConnectCard';
import type { SupportedBiller } from '../useSupportedBiller';
import { filterProviders, groupAndSortProviders } from './providerCategories';
import { useCategoryName } from './useCategoryName';

interface Props {
  /**
   * Undefined is treated as an empty list, which is why the loading and unread checks have to come
   * before the no-results text.
   */
  billers: readonly SupportedBiller[] | undefined;
  isLoading: boolean;
  unread: Read[];
  searchQuery: string;
  /**
   * Hides only the titles; the billers are still grouped and ordered by section.
   */
  showSectionHeaders: boolean;
  onSelect: (biller: SupportedBiller) => void;
  footer: ReactElement;
}

/**
 * Declared outside the component so that its identity stays the same between renders; an inline
 * component would be remounted each time.
 */
const Gap = () => <Box paddingTop={3} />;

export function ProviderList({
  billers,
  isLoading,
  unread,
  searchQuery,
  showSectionHeaders,
  onSelect,
  footer,
}: Props) {
  const { t } = useTranslation('selectProvider');
  const getName = useCategoryName();
  const buildImageUrls = useBillerImageUrlBuilder();
  // getName is memoized by its hook, so the grouping is redone only for new billers, a new search
  // text or a changed translation function.
  const sections = useMemo(
    () => groupAndSortProviders(filterProviders(billers ?? [], searchQuery), getName),
    [billers, searchQuery, getName],
  );

  if (isLoading) return <PickerSpinner testID="loading-spinner" />;
  if (unread.length > 0) return <NotLoaded reads={unread} />;
  // Reached both when there is nothing to connect and when the search matches no name. The footer
  // is repeated here so that a missing provider can still be requested.
  if (sections.length === 0) {
    return (
      <Box paddingTop={6}>
        <Typography
          type="header.sm"
          color="tokens.text.subdued"
          align="center"
          testID="no-results-text"
        >
          {t('noResultsFound')}
        </Typography>
        {footer}
      </Box>
    );
  }
  // The key joins billerId and aggregateId, so that entries with the same billerId but different
  // aggregates stay apart; without an aggregate it is the billerId alone.
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ billerId, aggregateId = '' }) => `${billerId}${aggregateId}`}
      renderSectionHeader={({ section: { title } }) =>
        showSectionHeaders ? (
          <Typography type="body.bold" testID={`section-header-${title}`}>
            {getName(title)}
          </Typography>
        ) : null
      }
      renderItem={({ item }) => (
        <BillerConnectCard
          name={item.billerName ?? ''}
          imageUrl={buildImageUrls(item.billerId, item.aggregateId).banner330}
          onPress={() => onSelect(item)}
          testID={`provider-card-${item.billerId}`}
        />
      )}
      ItemSeparatorComponent={Gap}
      SectionSeparatorComponent={Gap}
      ListFooterComponent={footer}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      testID="provider-list"
    />
  );
}

/**
 * The test ID is a parameter so that tests can tell the wait for categories from the wait for
 * billers.
 */
export const PickerSpinner = ({ testID }: { testID: string }) => (
  <Box sizing="fluid" alignX="center" alignY="center">
    <LoadingSpinner size="md" color="dark" testID={testID} />
  </Box>
);

/*
 * Draws the property search: heading, text field, an optional location link, the results and a
 * footer that is there in every state of the search. It fetches nothing itself, since texts,
 * search state and callbacks are props and the typed text lives in the surrounding form under
 * `searchInput`. `PropertySearchPage` takes the props it needs and hands the rest to `Results`,
 * which settles on spinner, notice, blank space or list.
 */
import { FlatList } from 'react-native';

import { OutlineFaceFrownIcon, PropertyHomePurpleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { BillConnectPropertySearchListItem } from './BillConnectPropertySearchListItem';
import type { PropertySearchResult } from './propertySearchResult';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * The part of the props that the page doesn't look at. More than one state may be set at once, in
 * which case the order of the checks in `Results` decides.
 */
interface ResultsProps {
  noSearchResultsText: string;
  errorFetchingSearchResultsText: string;
  isLoadingSearchResults: boolean;
  hasErrorFetchingResults: boolean;
  /** Undefined until there are results. */
  searchResults?: readonly PropertySearchResult[];
  /**
   * Gets the whole result with its ids, so the parent needn't look the hit up again by index.
   */
  onListItemClicked: (result: PropertySearchResult) => void;
}

/**
 * A prop added here also has to be named in the page's destructuring. Otherwise it falls into
 * `...results` and is passed to `Results`.
 */
interface PropertySearchPageProps extends ResultsProps {
  searchInputLabel: string;
  searchInputPlaceholder: string;
  useLocationToImproveResultsCTA: string;
  footerHintText: string;
  footerSecondaryButtonCTA: string;
  title: string;
  /**
   * Decides alone whether the link appears. The page neither knows nor asks for the location
   * permission; it only reports the press.
   */
  showUseLocationToImproveResults: boolean;
  onUseLocationToImproveResultsClicked: () => void;
  onFooterButtonClicked: () => void;
}

/** Must be rendered inside a form with `searchInput`. */
export const PropertySearchPage = ({
  searchInputLabel,
  searchInputPlaceholder,
  useLocationToImproveResultsCTA,
  footerHintText,
  footerSecondaryButtonCTA,
  title,
  showUseLocationToImproveResults,
  onUseLocationToImproveResultsClicked,
  onFooterButtonClicked,
  ...results
}: PropertySearchPageProps) => {
  // The page goes without its own scroll view because the `FlatList` in `Results` scrolls by
  // itself. Inside a scroll view of the same direction it would lose its windowing and render far
  // more rows than fit the screen.
  return (
    <Page includeToolbar removeScrollView>
      <Page.Content sizing="fluid" gap={stacks.spacing_100}>
        <LargeHeading
          Icon={PropertyHomePurpleIcon}
          title={title}
          testID="property-search-heading"
        />
        <TextField
          name="searchInput"
          label={searchInputLabel}
          placeholder={searchInputPlaceholder}
          clearButtonMode="while-editing"
          highlightOnFocus
          autoComplete="off"
          autoCorrect={false}
          autoCapitalize="words"
          textContentType="none"
          testID="property-locator-input"
        />
        {showUseLocationToImproveResults ? (
          <LinkText
            onPress={onUseLocationToImproveResultsClicked}
            testID="location-improve-link"
            align="center"
          >
            {useLocationToImproveResultsCTA}
          </LinkText>
        ) : null}
        <Results {...results} />
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Stack space={stacks.spacing_100}>
          <Typography type="body.md" align="center">
            {footerHintText}
          </Typography>
          <Button
            color="secondary"
            label={footerSecondaryButtonCTA}
            onPress={onFooterButtonClicked}
            testID="biller-connect-property-search-footer-button"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
};

/**
 * Chooses one view for the space below the field; each check returns, so the first state that
 * applies wins.
 */
const Results = ({
  noSearchResultsText,
  errorFetchingSearchResultsText,
  isLoadingSearchResults,
  hasErrorFetchingResults,
  searchResults,
  onListItemClicked,
}: ResultsProps) => {
  // Stands first, so a running search hides the previous list or error instead of showing both.
  if (isLoadingSearchResults) {
    return (
      <Box alignX="center">
        <LoadingSpinner size="sm" color="light" />
      </Box>
    );
  }
  // Comes before the results are looked at, so a failed search isn't mistaken for an old or empty
  // list.
  if (hasErrorFetchingResults) return <Notice text={errorFetchingSearchResultsText} />;
  // `undefined` leaves the space blank, while an empty array goes on to the next line and gets the
  // notice that nothing was found.
  if (!searchResults) return null;
  if (!searchResults.length) return <Notice text={noSearchResultsText} />;
  // The key is the hit's place in the results, which is unique within one answer even if two hits
  // share a property id. `keyboardShouldPersistTaps="handled"` lets a tap reach a row while the
  // keyboard is open, and dragging the list puts the keyboard away.
  return (
    <FlatList
      data={searchResults}
      keyExtractor={({ resultId }) => String(resultId.resultIdx)}
      ItemSeparatorComponent={Divider}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      renderItem={({ item, index }) => (
        <BillConnectPropertySearchListItem
          title={item.title}
          addressLine1={item.addressLine1}
          addressLine2={item.addressLine2}
          onPress={() => onListItemClicked(item)}
          testID={`property-search-item-${index}`}
        />
      )}
    />
  );
};

/**
 * One line with an icon, used for both the error and the empty result, which differ in their text
 * alone.
 */
const Notice = ({ text }: { text: string }) => (
  <Columns space={stacks.spacing_50} alignX="center" alignY="center">
    <OutlineFaceFrownIcon width={18} height={18} color={tokens['icon.subdued']} />
    <Typography type="body.md">{text}</Typography>
  </Columns>
);

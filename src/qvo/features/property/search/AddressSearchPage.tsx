/*
 * Draws the screen on which a user types an address and picks one of the suggestions. The search
 * state comes in through props, while the typed text lives in the surrounding form under
 * `searchInput`, so the page has no callback for it. The page's own state is whether the field has
 * focus, which it combines with the search state to fold the heading away. `Results` then shows
 * one of spinner, error, nothing, empty notice or list, and reports taps through the two
 * callbacks.
 */
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

import { OutlineMapPinIcon, PortalQuestionProperty2Image, SearchIcon } from '@qvo/assets/icons';
import { Button, type ButtonProps } from '@qvo/design-system/buttons/Button';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { formatPlace } from '../formatAddress';
import { BillConnectAddressSearchListItem } from './BillConnectAddressSearchListItem';

/**
 * Read once when the module loads, so the styles and the components below share the same values
 * and need no theme hook.
 */
const {
  colors: { tokens },
  spacing,
} = getTheme();
const { stacks } = spacing;

/**
 * One suggestion as the list shows it. The address parts are plain strings, so a part that the
 * server left out has to become an empty string before it gets here.
 */
export interface Prediction {
  /** The index in the server's results. */
  resultIdx: number;
  addressLine1: string;
  city: string;
  state: string;
  postalCode: string;
}

/** Which control opened the address form. */
export type AddressEntrySource = 'no_results' | 'error' | 'footer';

/**
 * The state of one search, which the page passes on to `Results` unchanged. The two flags and the
 * results may overlap: the order of the checks in `Results` lets loading win over an error, and an
 * error over results.
 */
interface ResultsProps {
  isLoadingSearchResults: boolean;
  hasErrorFetchingResults: boolean;
  /** Undefined until there are results. */
  searchResults?: readonly Prediction[];
  onResultClicked: (prediction: Prediction) => void;
  onEnterAddressClicked: (source: AddressEntrySource) => void;
}

/**
 * An upper limit and not the measured height, since `maxHeight` needs a number to animate towards.
 * Content taller than 500 would be cut off, so raise this when the heading grows.
 */
const HEADING_HEIGHT = 500;
const collapsing = { duration: 200, easing: Easing.out(Easing.ease) };

/**
 * `overflow: 'hidden'` is what makes the heading disappear as its `maxHeight` shrinks; without it
 * the image and title would spill over the field below. `fade` lies over the top of the list and
 * takes up no room in the layout.
 */
const styles = createStyleSheet(() => ({
  heading: { overflow: 'hidden' },
  list: { flex: 1 },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: spacing.spacing_100 },
}));

/** Must be rendered inside a form with `searchInput`. */
export const AddressSearchPage = (props: ResultsProps) => {
  const { t } = useTranslation('addressSearch');
  // Affects the heading alone; the results stay the same whether or not the field has focus.
  const [isFocused, setIsFocused] = useState(false);
  const { searchResults, hasErrorFetchingResults } = props;

  // The heading gives way as soon as the field has focus, results exist or the search failed.
  // After a blur it returns only if there are neither results nor an error. An empty array counts
  // as results here, because `!searchResults` is true for `undefined` but not for `[]`.
  return (
    <Page includeToolbar removeScrollView>
      <Page.Content sizing="fluid">
        <Heading isShown={!searchResults && !isFocused && !hasErrorFetchingResults} />
        <TextField
          name="searchInput"
          label={t('searchInputLabel')}
          placeholder={t('searchInputPlaceholder')}
          accessibilityLabel={t('searchInputPlaceholder')}
          leftIcon={SearchIcon}
          clearButtonMode="while-editing"
          highlightOnFocus
          autoComplete="off"
          autoCorrect={false}
          autoCapitalize="words"
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          testID="address-search-input"
        />
        <Results {...props} />
      </Page.Content>
    </Page>
  );
};

/**
 * Stays mounted while hidden and is merely folded to nothing, so that it can animate in both
 * directions. Its test ids therefore remain in the tree even when nothing of it can be seen.
 */
const Heading = ({ isShown }: { isShown: boolean }) => {
  const { t } = useTranslation('addressSearch');
  // Moves between 0 and 1 within 200 ms whenever `isShown` changes, and is the single source for
  // the style below.
  const share = useDerivedValue(() => withTiming(isShown ? 1 : 0, collapsing), [isShown]);
  // Height, opacity and margin follow the same number, so they finish together. At a share of 0.25
  // the heading has an opacity of 0.25, a height limit of 125 and a quarter of its margin. The
  // margin has to shrink too, or a gap would remain above the field.
  const style = useAnimatedStyle(() => ({
    opacity: share.get(),
    maxHeight: HEADING_HEIGHT * share.get(),
    marginBottom: spacing.spacing_150 * share.get(),
  }));
  return (
    <Animated.View style={[styles.heading, style]} testID="address-search-heading">
      <Stack space={stacks.spacing_100} align="center">
        <PortalQuestionProperty2Image width={160} height={107} />
        <Typography type="hero.lg" align="center" testID="address-search-heading-title">
          {t('title')}
        </Typography>
      </Stack>
    </Animated.View>
  );
};

/**
 * Picks what stands below the field. The checks run from the most to the least urgent state, and
 * each returns, so moving one changes what users see when several apply.
 */
const Results = ({
  isLoadingSearchResults,
  hasErrorFetchingResults,
  searchResults,
  onResultClicked,
  onEnterAddressClicked,
}: ResultsProps) => {
  const { t } = useTranslation('addressSearch');
  // Comes first, so a new search replaces an earlier error or list by the spinner until it has
  // finished.
  if (isLoadingSearchResults) {
    return (
      <Box alignX="center">
        <LoadingSpinner size="sm" color="light" />
      </Box>
    );
  }
  // Checked before the results, so a failure shows even if an older list is still passed in.
  if (hasErrorFetchingResults) {
    return (
      <NothingFound
        title={t('errorTitle')}
        subtitle={t('errorSubtitle')}
        testID="address-search-error"
        button={{ color: 'secondary', onPress: () => onEnterAddressClicked('error') }}
      />
    );
  }
  // `undefined` means that there is nothing to report yet, so the space stays blank and no notice
  // claims that the address wasn't found.
  if (!searchResults) return null;
  // An empty array is the answer of a finished search without hits, which does get a notice and a
  // way to enter the address by hand.
  if (!searchResults.length) {
    return (
      <NothingFound
        title={t('noResultsTitle')}
        subtitle={t('noResultsSubtitle')}
        testID="address-search-no-results"
        button={{
          color: 'primary',
          onPress: () => onEnterAddressClicked('no_results'),
          testID: 'address-search-no-results-enter-button',
        }}
      />
    );
  }
  // Rows are keyed by their place in the server's results, because two hits may have the same
  // address. With `keyboardShouldPersistTaps="handled"` the first tap on a row already selects it
  // while the keyboard is open; otherwise it would only close the keyboard. The footer belongs to
  // the list and scrolls with the rows. `TopFade` comes after the list so that it is drawn on top
  // of it.
  return (
    <View style={styles.list}>
      <FlatList
        data={searchResults}
        keyExtractor={({ resultIdx }) => String(resultIdx)}
        ListHeaderComponent={Divider}
        ItemSeparatorComponent={Divider}
        ListFooterComponent={
          <ListFooter>
            <Typography align="center">
              {t('cantFindAddressText')}{' '}
              <LinkText
                inline
                onPress={() => onEnterAddressClicked('footer')}
                testID="address-search-enter-address-button"
              >
                {t('enterAddressCTA')}
              </LinkText>
            </Typography>
          </ListFooter>
        }
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        renderItem={({ item, index }) => (
          <BillConnectAddressSearchListItem
            title={item.addressLine1}
            addressLine1={formatPlace({ ...item, zipCode: item.postalCode })}
            onPress={() => onResultClicked(item)}
            testID={`address-search-item-${index}`}
          />
        )}
      />
      <TopFade />
    </View>
  );
};

/**
 * `ItemSeparatorComponent` draws lines only between rows, so the footer brings its own line to
 * close off the last one.
 */
const ListFooter = ({ children }: { children: ReactNode }) => (
  <Stack space={stacks.spacing_100}>
    <Divider />
    {children}
  </Stack>
);

/**
 * `testID` ends up on the title text and not on the whole block. The button's own id travels
 * inside `button`.
 */
interface NothingFoundProps {
  title: string;
  subtitle: string;
  testID: string;
  button: ButtonProps;
}

/**
 * Shared by the error and the empty result, which differ in their texts and in the colour and
 * callback of the button.
 */
const NothingFound = ({ title, subtitle, testID, button }: NothingFoundProps) => {
  const { t } = useTranslation('addressSearch');
  // `button` is spread after `label`, so a caller could replace the label. Neither does at
  // present, and both states show the same call to enter an address.
  return (
    <Stack space={stacks.spacing_150} paddingTop={stacks.spacing_100}>
      <Stack space={stacks.spacing_75} align="center">
        <CircleIcon
          icon={OutlineMapPinIcon}
          buttonSize={spacing.spacing_350}
          backgroundColor={tokens['surface.brand']}
        />
        <Typography type="section.title" align="center" testID={testID}>
          {title}
        </Typography>
        <Typography align="center">{subtitle}</Typography>
      </Stack>
      <Button label={t('noResultsEnterAddressCTA')} {...button} />
    </Stack>
  );
};

/**
 * Runs from the opaque surface colour at the top to full transparency, so rows seem to dissolve as
 * they scroll up. `pointerEvents="none"` lets touches through to the rows underneath. The
 * gradient's `id` and the `url(#...)` in `fill` must stay the same, or the rectangle loses its
 * gradient.
 */
const TopFade = () => (
  <View style={styles.fade} pointerEvents="none">
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id="address-search-fade" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={tokens['surface.default']} stopOpacity={1} />
          <Stop offset="1" stopColor={tokens['surface.default']} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#address-search-fade)" />
    </Svg>
  </View>
);

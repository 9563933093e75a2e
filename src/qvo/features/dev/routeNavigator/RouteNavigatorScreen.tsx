/*
 * Lists the app's routes in sections, filtered by a search field, and opens the one that is
 * tapped. The query goes from SearchField into state and from there through getSectionsData into
 * the list. A long press instead stores the path and opens RouteParamsSheet, which then does the
 * navigation itself. The screen owns the sheet's ref and the selected path; the sheet owns the
 * typed params.
 */
import { useMemo, useState } from 'react';
import { SectionList } from 'react-native';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';

import { SearchField } from '../SearchField';
import { RouteParamsSheet } from './RouteParamsSheet';
import { formatRouteName, getSectionsData, type RouteEntry } from './routeSections';

const { stacks } = getTheme().spacing;

/** Opens any screen by its path. A long press adds params. */
export function RouteNavigatorScreen() {
  const [query, setQuery] = useState('');
  // Builds the sections again only when the query changes, so selecting a path for the sheet does
  // not repeat the search.
  const sections = useMemo(() => getSectionsData(query), [query]);
  // Empty until the first long press. The sheet is rendered from the start and takes the path as a
  // prop, so the path is not handed over on opening.
  const [selectedPath, setSelectedPath] = useState('');
  const { modalRef, openModal, closeModal } = useModalRef();

  // Stores the path along with opening the sheet, so that the sheet names the route that was
  // pressed and navigates to it.
  const askForParams = (path: string) => {
    setSelectedPath(path);
    openModal();
  };

  // The section list scrolls by itself, so the page's scroll view is removed. The route's path is
  // the row key and therefore has to be unique within the list. Taps that a row handles go through
  // with the keyboard still open, so a result can be opened right after typing.
  return (
    <Page includeToolbar removeScrollView>
      <Page.Content sizing="fluid" withoutBottomPadding gap={stacks.spacing_50}>
        <SearchField
          placeholder="Search screen routes..."
          testID="search-box"
          onQueryChange={setQuery}
        />
        <SectionList
          sections={sections}
          keyExtractor={({ value }) => value}
          keyboardShouldPersistTaps="handled"
          stickySectionHeadersEnabled
          ItemSeparatorComponent={Divider}
          renderSectionHeader={({ section }) => (
            <Box padding={stacks.spacing_50} background="tokens.background.brand">
              <Typography weight="bold">{section.title}</Typography>
            </Box>
          )}
          renderSectionFooter={() => <Box paddingTop={stacks.spacing_100} />}
          renderItem={({ item }) => (
            <Route route={item} onLongPress={() => askForParams(item.value)} />
          )}
        />
      </Page.Content>
      <RouteParamsSheet ref={modalRef} pathname={selectedPath} closeModal={closeModal} />
    </Page>
  );
}

/**
 * A tap pushes the path exactly as it is listed, with no params. The name is formatted for display
 * but used raw in the test ID, so DEV_AUTH is found as "route-DEV_AUTH".
 */
const Route = ({ route, onLongPress }: { route: RouteEntry; onLongPress: () => void }) => (
  <AnimatedPressable
    accessibilityRole="link"
    onPress={() => router.push(route.value)}
    onLongPress={onLongPress}
    testID={`route-${route.name}`}
  >
    <Box padding={stacks.spacing_75} background="tokens.background.dark">
      <Typography weight="semibold" color="tokens.text.link" align="center">
        {formatRouteName(route.name)}
      </Typography>
      <Typography type="body.sm" color="tokens.text.subdued" align="center">
        {route.value}
      </Typography>
    </Box>
  </AnimatedPressable>
);

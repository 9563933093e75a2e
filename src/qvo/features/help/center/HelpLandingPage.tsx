/*
 * Lays out the help center page: header and action list in the scrolling content, support channels
 * in the footer. The page measures the scroll view and its content, and gives the footer a shadow
 * when there is more content than fits. `HelpScreen` is the export through which the page is used.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { useHelpActions } from '../actions/useHelpActions';
import { HelpActionList } from './HelpActionList';
import { HelpLandingPageFooter } from './HelpLandingPageFooter';
import { useHelpLandingPageHeader } from './useHelpLandingPageHeader';

const { stacks } = getTheme().spacing;

/** The in-app help center: what this customer most likely came for, then the ways to reach support. */
function HelpLandingPage() {
  const { actions } = useHelpActions();
  // Both heights start at 0, and 0 is not greater than 0, so no shadow is drawn before the first
  // measurement. Content of 900 in a view of 700 gives one.
  const [viewHeight, setViewHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);

  return (
    <Page backgroundColor="lighter" testID="help-landing-page">
      <Page.Content
        gap={stacks.spacing_150}
        paddingBottom={stacks.spacing_100}
        scrollViewProps={{
          onLayout: ({ nativeEvent }) => setViewHeight(nativeEvent.layout.height),
          // Reported again when the content changes size, so expanding the action list can bring
          // the shadow in without further code.
          onContentSizeChange: (_width, height) => setContentHeight(height),
        }}
      >
        <HelpLandingPageHeader />
        <HelpActionList actions={actions} />
      </Page.Content>
      <Page.Footer backgroundColor="lighter" shadow={contentHeight > viewHeight}>
        <HelpLandingPageFooter testID="help-landing-page-footer" />
      </Page.Footer>
    </Page>
  );
}

/**
 * A component of its own, which keeps the choice of texts apart from the page's measuring state.
 */
function HelpLandingPageHeader() {
  const { t } = useTranslation('help');
  const { titleKey, subtitleKey } = useHelpLandingPageHeader();
  return (
    <Stack space={stacks.spacing_50}>
      <Typography type="hero.md">{t(titleKey)}</Typography>
      <Typography>{t(subtitleKey)}</Typography>
    </Stack>
  );
}

export const HelpScreen = () => <HelpLandingPage />;

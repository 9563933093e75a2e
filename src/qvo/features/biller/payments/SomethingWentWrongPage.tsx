/*
 * Shows a full-screen warning with one way out: the footer button dismisses the screens above the
 * bills list. It takes no route params and keeps no state, so the text is the same whatever went
 * wrong.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import {
  FullScreenAlertContent,
  FullScreenAlertContentIntent,
} from '@qvo/design-system/sheets/FullScreenAlertContent';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { stacks } = getTheme().spacing;

/** Where a bill payment ends whose failure has no message of its own. */
export function SomethingWentWrongPage() {
  // The keys `title`, `body` and `cta` are looked up under this prefix, so they must exist there
  // in each language.
  const { t } = useTranslation('multiBill', { keyPrefix: 'somethingWentWrong' });
  return (
    <Page backgroundColor="dark" stickyFooter testID="something-went-wrong-page">
      <Page.Content fillHeight paddingY={stacks.spacing_600}>
        <FullScreenAlertContent
          intent={FullScreenAlertContentIntent.WARNING}
          title={t('title')}
          description={t('body')}
          testID="something-went-wrong-content"
        />
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button
          label={t('cta')}
          onPress={() => router.dismissTo(Screens.BILLS)}
          testID="something-went-wrong-done-button"
        />
      </Page.Footer>
    </Page>
  );
}

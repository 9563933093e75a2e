/*
 * Prepares the user for the document capture with a heading and a disclaimer, and leaves the work
 * to useDocumentCapture. The hook finds the verification, starts it, launches the capture and
 * pushes the given route once the pictures are submitted. The page keeps no state of its own; it
 * only shows the hook's busy flag on the button.
 */
import { useTranslation } from 'react-i18next';

import { IdentificationSolidIcon, SocureLogoImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { useDocumentCapture } from './useDocumentCapture';

const { stacks } = getTheme().spacing;

interface Props {
  /** Pushed after the document is captured. */
  hangTightScreen: string;
}

export function VerifyIdentityPage({ hangTightScreen }: Props) {
  const { t } = useTranslation('verifyIdentity');
  // Errors need no handling here: the hook opens the error modal itself and does not navigate, so
  // this page stays on top and its button can start another attempt.
  const { isBusy, capture } = useDocumentCapture(hangTightScreen);
  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        <LargeHeading Icon={IdentificationSolidIcon} title={t('header')} subtitle={t('body')} />
        <Box background="tokens.surface.highlight" radius="md" padding={stacks.spacing_100}>
          <Typography type="body.md.bold">{t('disclaimer')}</Typography>
        </Box>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_100}>
          <Columns space={stacks.spacing_50} alignX="center" alignY="center">
            <Typography type="body.sm">{t('poweredByText')}</Typography>
            <SocureLogoImage />
          </Columns>
          <Button
            label={t('cta')}
            loading={isBusy}
            onPress={capture}
            testID="verify-identity-button"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}

/*
 * Shows a full-page notice with one button, whose press runs the handler from useContactSupport.
 * The namespace selects the set of texts, while the layout and the keys stay the same.
 */
import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { i18n } from '@qvo/locales/i18n';
import { useContactSupport } from '@qvo/utils/links/useContactSupport';

interface TechIssuePageProps {
  /**
   * Each namespace has to define techIssueHeader, techIssueSubheader and techIssueCTA, since the
   * page looks up the same keys in either.
   */
  namespace?: 'onboardingTechIssue' | 'errorBoundaryMobile';
}

/**
 * Says that something went wrong and links to support. It also works outside the app's providers.
 */
export default function TechIssuePage({ namespace = 'onboardingTechIssue' }: TechIssuePageProps) {
  // Passing the instance in keeps the texts working when no i18n provider is mounted above, as is
  // the case when the page stands in for a broken tree.
  const { t } = useTranslation(namespace, { i18n });
  const contactSupport = useContactSupport();

  return (
    <Page backgroundColor="dark">
      <Page.Content fillHeight>
        <Stack space={6} align="center" sizing="fluid" alignY="center">
          <BellWithWarning />
          <Typography type="hero.lg" align="center">
            {t('techIssueHeader')}
          </Typography>
          <Typography align="center">{t('techIssueSubheader')}</Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button testID="tech-issue-page-next-button" onPress={contactSupport}>
          {t('techIssueCTA')}
        </Button>
      </Page.Footer>
    </Page>
  );
}

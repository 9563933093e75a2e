/*
 * Shows a title and one button that leads to the review of the payment plan. The account hook
 * supplies the biller account id, which the next screen receives as a route parameter.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';

const { stacks } = getTheme().spacing;

export function MultiBillPage() {
  const { t } = useTranslation('multiBill');
  const { billerAccountPublicId } = useMultiBillAccount();

  // Relies on the button being disabled while the id is missing, so a press does not push the
  // route without one.
  const reviewPlan = () =>
    router.push({
      pathname: Screens.MULTI_BILLER_REVIEW_PAYMENT_PLAN,
      params: { billerAccountPublicId },
    });

  return (
    <Page backgroundColor="lighter">
      <Page.Content gap={stacks.spacing_150}>
        <Typography type="hero.md">{t('phase1.home.title')}</Typography>
        <Button
          label="Review payment plan"
          disabled={!billerAccountPublicId}
          onPress={reviewPlan}
        />
      </Page.Content>
    </Page>
  );
}

/*
 * Closing page of the move-in flow: a picture, a headline and, unless the user splits rent, links
 * to the app stores. Two independent answers shape it. The loan hook picks the wording and the
 * link variant, while the split-rent hook picks the picture and takes away the links.
 */
import { useTranslation } from 'react-i18next';

import { HomeImage, WeightliftImage } from '@qvo/assets/icons';
import { AppStoreLinks, AppStoreLinksVariant } from '@qvo/design-system/cards/AppStoreLinks';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import useIsMoveInLoanUser from '@qvo/providers/api/hooks/useIsMoveInLoanUser';

import useIsSplitRentUser from '../useIsSplitRentUser';

const { stacks } = getTheme().spacing;

export function MoveInCompleted() {
  const { t } = useTranslation('moveInCompleted');
  const loan = useIsMoveInLoanUser();
  const { isSplitRentUser } = useIsSplitRentUser();

  // The loan answer is read after this check, so a borrower does not see the default wording
  // first.
  if (!loan.isReady) return <PageNotLoaded reads={loan.reads} />;
  const { isMoveInLoanUser } = loan;
  // The headline follows the loan alone: a split-rent user without a loan still gets
  // header.default.
  const kind = isMoveInLoanUser ? 'moveInLoan' : 'default';

  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        {isSplitRentUser ? <WeightliftImage /> : <HomeImage />}
        <Typography type="hero.lg" align="center">
          {t(`header.${kind}`)}
        </Typography>
        {!isSplitRentUser && !isMoveInLoanUser && (
          <Typography align="center">{t('body')}</Typography>
        )}
        {!isSplitRentUser && (
          <AppStoreLinks
            message={t(`appStoreButtons.${kind}`)}
            pageName="move-in-completed"
            variant={AppStoreLinksVariant[isMoveInLoanUser ? 'MOVE_IN' : 'DEFAULT']}
          />
        )}
      </Page.Content>
    </Page>
  );
}

/*
 * Renders two separate blocks: an invitation to split rent, and the rows about the move-in loan.
 * The first depends on a feature flag and on the step-up status, the second on whether the
 * customer has or had such a loan. Neither waits for the other, so both, one or none can be on
 * screen.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { CalendarSolidBlackIcon, PropertyIcon } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { Screens } from '@qvo/navigation/types';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useFullyPaidStatusForStepUp } from '@qvo/providers/api/hooks/useFullyPaidStatusForStepUp';
import useIsMoveInLoanUser from '@qvo/providers/api/hooks/useIsMoveInLoanUser';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { OtherHomeItem } from './OtherHomeItem';
import { SettingsHeader } from './SettingsHeader';
import { SettingsListItem } from './SettingsListItem';
import { StepUpToSplitRentSettingsNudge } from './StepUpToSplitRentSettingsNudge';
import { useOpenScreen } from '../useOpenScreen';

const { Events } = Analytics;

/** The move-in loan's rows, after the invitation to split rent for those who have paid it off. */
export function MoveInSections() {
  const { t } = useTranslation('settings');
  const open = useOpenScreen();
  const { categoryType } = useProduct();
  const { billerAccountPublicId } = useAccount();
  // This read has three outcomes below. While it is loading, no loan rows appear; if it failed,
  // `NotLoaded` gets the reads concerned; once it is ready, the rows show for a current loan and
  // for one that is fully paid, so paying off the loan doesn't remove access to its details.
  const loan = useIsMoveInLoanUser();
  // `shouldShowUpsell` decides whether the invitation appears, and `canResumeUpsellOnboarding`
  // only tells it whether to resume an onboarding.
  const { shouldShowUpsell, canResumeUpsellOnboarding } = useFullyPaidStatusForStepUp({
    billerAccountPublicId,
    categoryType,
  });
  // With the flag off the invitation stays hidden even from customers who qualify; the loan rows
  // are unaffected.
  const isStepUpOn = useFeatureFlag(AmplitudeFeatureFlag.StepUpToSplitRent);

  return (
    <>
      {isStepUpOn && shouldShowUpsell && (
        <Stack space={2}>
          <SettingsHeader displayTitle={t('rent')} testID="header-rent" />
          <StepUpToSplitRentSettingsNudge resumeOnboarding={canResumeUpsellOnboarding} />
        </Stack>
      )}
      {!loan.isReady && loan.isError && <NotLoaded reads={loan.reads} />}
      {loan.isReady && (loan.isMoveInLoanUser || loan.isFullyPaidMoveInLoanUser) && (
        <>
          <SettingsHeader displayTitle={t('moveIn')} testID="header-move-in" />
          <OtherHomeItem categoryType={ProductConnectionCategoryType.MOVE_IN} />
          <SettingsListItem
            testID="settings-move-in-property"
            leftIcon={PropertyIcon}
            displayTitle={t('property')}
            onSettingItemClicked={open(
              Events.SETTINGS_MOVE_IN_PROPERTY_CLICKED,
              Screens.MOVE_IN_PROPERTY,
            )}
          />
          <SettingsListItem
            testID="settings-move-in-loan"
            leftIcon={CalendarSolidBlackIcon}
            displayTitle={t('moveInLoan')}
            onSettingItemClicked={open(
              Events.SETTINGS_MOVE_IN_LOAN_CLICKED,
              Screens.MOVE_IN_LOAN_DETAILS,
            )}
          />
        </>
      )}
    </>
  );
}

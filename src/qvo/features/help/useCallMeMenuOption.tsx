/*
 * Produces a menu row and the sheets it opens as two separate pieces, so that the sheets can be
 * rendered outside the menu, which closes on press. A ref joins them: the row closes the menu and
 * then calls `open` on the container. The row is offered only for the split-rent product on an
 * account with the matching tag. Otherwise the option is false, while the container is still
 * returned.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SolidPhoneArrowDownLeftIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { accountHasTag, useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { CallMeContainer, useOnboardingStepName, type CallMeHandle } from './CallMeContainer';
import type { MenuOption, MenuOptionProps } from './MenuModal';

const { ButtonTOHelpMenuTappedAnalyticsEvent } = AnalyticsV2.DodidudCallMeEvents;

/** The "Request a call" menu row, for applicants who are offered one, and its sheets. */
export function useCallMeMenuOption() {
  const { accountData } = useAccount();
  const { categoryType } = useProduct();
  const callMe = useRef<CallMeHandle>(null);

  const isOffered =
    categoryType === ProductConnectionCategoryType.SPLIT_RENT &&
    accountHasTag(accountData?.tags, AccountTagName.DODIDUD_AI_IN_APP);
  // Memoized, because a new component would remount the menu row.
  const option = useMemo<MenuOption>(
    () =>
      function CallMeMenuOption(props) {
        // The ref is read at the time of the press, so the empty dependency list cannot leave a
        // stale handle here.
        return <RequestCallOption {...props} onOpenCallMe={() => callMe.current?.open()} />;
      },
    [],
  );

  return {
    callMeMenuOption: isOffered && option,
    callMeContainer: <CallMeContainer ref={callMe} />,
  };
}

interface RequestCallOptionProps extends MenuOptionProps {
  onOpenCallMe?: () => void;
}

function RequestCallOption({ closeModal, onOpenCallMe }: RequestCallOptionProps) {
  const { t } = useTranslation('callMe');
  const { logEvent } = useAnalytics();
  const OB_step = useOnboardingStepName();
  return (
    <ModalMenuOptionItem
      label={t('menuOptionLabel')}
      icon={SolidPhoneArrowDownLeftIcon}
      testID="request-call"
      onPress={() => {
        // The event is not awaited, so the menu closes right away, and the sheet is asked to open
        // only after that.
        void logEvent(ButtonTOHelpMenuTappedAnalyticsEvent({ OB_step }));
        closeModal();
        onOpenCallMe?.();
      }}
    />
  );
}

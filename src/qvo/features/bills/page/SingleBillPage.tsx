/*
 * Gathers the bill, account and account status reads and turns them into the props of one header
 * page. The cases are tried in a fixed order: an `oaBill`, an account state, failed reads, a
 * removed bill, and last the hub. Pulling to refresh runs the shared refetch whichever case is
 * showing. The welcome sheet belongs to the hub case alone, so it cannot mount over the others.
 */
import { useEffect, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { OrvaLogo, Sun } from '@qvo/assets/icons';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { useIsScreenFocused } from '@qvo/design-system/sheets/useIsScreenFocused';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useAccountStatusTemplate } from '@qvo/features/accountStatus/useAccountStatusTemplate';
import { Screens } from '@qvo/navigation/types';
import { MultiBillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/multiBillStatusOrvaVozezarePayType';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { useRefetchQueries } from '@qvo/providers/api/hooks/useRefetchQueries';
import { getUnread } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';
import { DateTime } from '@qvo/utils/dates';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';

import { CCOAContainer } from '../ccoa/CCOAContainer';
import { CCOAVCContainer } from '../ccoa/CCOAVCContainer';
import { BillHub } from '../hub/BillHub';
import { useBillsTabBadge } from '../useBillsTabBadge';
import { BillRemovedCard } from './BillRemovedCard';
import { BillsAccountState } from './BillsAccountState';
import { findRemovedConnection } from './findRemovedConnection';
import { HeaderCardPage } from './HeaderCardPage';
import { MultiBillStartupModal } from './MultiBillStartupModal';
import { useShouldShowMultiBillStartupModal } from './useShouldShowMultiBillStartupModal';

/** Picks what the bills tab shows: an account state, a removed bill, the hub or one portal bill. */
export function SingleBillPage() {
  const { t } = useTranslation('multiBill');
  const statuses = useMultiBillStatuses();
  const account = useMultiBillAccount();
  const accountStatus = useAccountStatusTemplate({ screen: 'bills' });
  const { oaBill } = useIsCCOAUser();
  const { markBadgeAsSeen } = useBillsTabBadge();
  const { refetch, isRefetching } = useRefetchQueries();

  // Runs on mount and again if `markBadgeAsSeen` changes identity, so that function should be
  // stable.
  useEffect(() => markBadgeAsSeen(), [markBadgeAsSeen]);

  const isLoading = statuses.isLoading || accountStatus.isLoading || account.isLoading;
  // Stays undefined while the connections are not there yet, because a missing list counts as an
  // empty one.
  const removed = findRemovedConnection(account.data?.productConnections);
  // A removed bill can still be owed for.
  const unread = removed ? accountStatus.unread : getUnread(statuses, account);
  const subtitle = t('subtitle', { currentDate: DateTime.now().toFormat('ccc, MMM d') });
  const title = t('title');

  // Called on each render, even behind the spinner, so its branches have to cope with data that
  // has not arrived.
  const choosePage = (): ComponentProps<typeof HeaderCardPage> => {
    if (oaBill) {
      // Any pay type other than `VIRTUAL_CARD`, including a missing one, gets `CCOAContainer`.
      const isCard = oaBill.orvaVozezarePayType === MultiBillStatusOrvaVozezarePayType.VIRTUAL_CARD;
      const Container = isCard ? CCOAVCContainer : CCOAContainer;
      return {
        subtitle,
        badge: <Sun width={16} height={16} />,
        children: <Container oaBill={oaBill} />,
      };
    }
    // Comes before the check for failed reads, so a known account state is shown even when the
    // bills could not be read. A template meant for other screens falls through to the cases
    // below.
    const { translationKeys, translationNamespace, applyForScreens } = accountStatus;
    if (translationKeys && translationNamespace && applyForScreens.includes(Screens.BILLS)) {
      return { title, children: <BillsAccountState template={accountStatus} /> };
    }
    // With a removed bill, `unread` holds just the account status reads, so a failure of the bill
    // statuses does not hide the removed card.
    if (unread.length > 0) return { title, subtitle, children: <NotLoaded reads={unread} /> };
    if (removed) {
      return {
        logo: <OrvaLogo />,
        children: <BillRemovedCard billerName={removed.billerConnection?.billerName} />,
      };
    }
    return {
      title,
      subtitle,
      children: (
        <>
          <BillHub hasBills={statuses.billStatuses.length > 0} />
          <WelcomeSheet />
        </>
      ),
    };
  };

  // During a pull to refresh the page stays visible with its own indicator instead of the spinner.
  // The success modal sits outside the chosen page, so it stays mounted when the account state
  // card gives way to another page.
  return (
    <>
      <BehindSpinner isLoading={isLoading && !isRefetching}>
        <HeaderCardPage {...choosePage()} onRefresh={refetch} refreshing={isRefetching} />
      </BehindSpinner>
      {accountStatus.modalComponents.unsuspendSuccessModal}
    </>
  );
}

function WelcomeSheet() {
  const { shouldShowModal, setHasShownModal } = useShouldShowMultiBillStartupModal();
  const { modalRef, openModal } = useModalRef();

  // The tab stays mounted, and its sheet must not open over another screen.
  const isDue = useIsReadyOnce(useIsScreenFocused() && shouldShowModal);
  // Opens from an effect because the sheet's ref is attached only once the render has been
  // committed.
  useEffect(() => {
    if (isDue) openModal();
  }, [isDue, openModal]);

  // The flag is stored on the button press, so swiping the sheet away does not mark it as shown.
  return <MultiBillStartupModal ref={modalRef} onClose={setHasShownModal} />;
}

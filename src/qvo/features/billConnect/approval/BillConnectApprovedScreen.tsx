/*
 * Connects the approval page to the route: it passes the biller account and offer ids down, and on
 * continue opens the schedule screen with both ids plus the fields of the bill that the page
 * reports.
 */
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { ApprovedPage } from '../ApprovedPage';

export function BillConnectApprovedScreen() {
  const { billerAccountPublicId, offerId } = useTextParams();
  return (
    <ApprovedPage
      billerAccountPublicId={billerAccountPublicId}
      offerId={offerId}
      onContinue={(bill) =>
        router.navigate({
          pathname: Screens.BILL_CONNECT_CUSTOMIZE_SCHEDULE,
          params: { billerAccountPublicId, offerId, ...bill },
        })
      }
    />
  );
}

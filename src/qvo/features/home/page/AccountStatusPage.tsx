/*
 * Lays out home around a single account-state card instead of the sections for a month of rent.
 * The data arrives ready-made in the home object; only the product status is read here, to decide
 * whether earlier payments are listed. HomeFrame supplies the loading state, banner and refresh
 * around it.
 */
import { OrvaLogo } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { AccountStateCard } from '@qvo/features/accountStatus/AccountStateCard';
import { HomeServiceIssue } from '@qvo/features/serviceIssues/HomeServiceIssue';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { paysBalanceFirst } from '@qvo/utils/payments/isPayable';

import { MonthNav } from '../monthNav/MonthNav';
import { EarlierPayments } from '../payments/EarlierPaymentItems';
import type { HomeState } from '../state/useHomePage';
import { HomeFrame } from './HomeFrame';

/** Home for an account that is out of service, or that needs the user to act first. */
export function AccountStatusPage({ home }: { home: HomeState }) {
  // These are elements, not components, so they are rendered as they are. Passing them as sheets
  // places them outside the content that HomeFrame hides while loading.
  const { confirmationModal, unsuspendErrorModal, reactivationErrorModal } =
    home.accountStatus.modalComponents;
  // Feeds paysBalanceFirst below: when that is true, separate earlier payments are left out.
  const { productStatus } = useAccount();

  // Only a P2P biller gets the month navigation here; every other biller type sees the logo.
  return (
    <HomeFrame
      home={home}
      header={
        home.billerType === BillerConnectionBillerType.P2P ? (
          <MonthNav {...home.monthNavProps} />
        ) : (
          <Box alignX="center">
            <OrvaLogo />
          </Box>
        )
      }
      sheets={
        <>
          {confirmationModal}
          {unsuspendErrorModal}
          {reactivationErrorModal}
        </>
      }
    >
      {home.serviceIssueProps && <HomeServiceIssue {...home.serviceIssueProps} />}
      <Box alignY="center" style={{ flexGrow: 1 }}>
        <AccountStateCard {...home.accountStateCardProps} testID="account-state-card" />
      </Box>
      {/* Whoever is behind pays all of the balance at once. */}
      {!paysBalanceFirst(productStatus) && <EarlierPayments />}
    </HomeFrame>
  );
}

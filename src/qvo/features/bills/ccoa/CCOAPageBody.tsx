/*
 * Lays out the sections of a household bill's page from state that its caller has already read. A
 * spinner covers the whole page until the card, the payments and the issue have all stopped
 * loading. Unread payments then replace the whole page, while an unread card replaces only its own
 * slot. The pay type and transaction id of the bill reach the sections through BillStatusProvider,
 * and onPayNow is handed down to the payments section.
 */
import type { ReactNode } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { BillStatusProvider } from '@qvo/providers/billStatus/BillStatusProvider';

import type { OACardState } from './cardState';
import { CCOABillerHeader } from './CCOABillerHeader';
import type { HeaderStatus } from './ccoaBillerHeaderTemplates';
import { CCOAPaymentMethods } from './CCOAPaymentMethods';
import { CCOAPaymentsSection } from './CCOAPaymentsSection';
import { CCOAServiceIssue, type CCOAIssue } from './CCOAServiceIssue';
import type { CCOAPayments } from './useCCOAPaymentsTemplate';

const { stacks } = getTheme().spacing;

interface Props {
  oaBill: MultiBillStatus;
  card: OACardState<unknown>;
  payments: CCOAPayments;
  issue: CCOAIssue;
  headerStatus?: HeaderStatus;
  /** Replaces the status card. */
  nudge?: ReactNode;
  /**
   * Drawn only when card.unread is empty and `nudge` is falsy, so a caller may pass `false` for
   * "no nudge".
   */
  statusCard: ReactNode;
  payButton?: ReactNode;
  onPayNow: (payment: PaymentStatusFull) => void;
}

/** The sections that the bank account page and the virtual card page share, in their order. */
export function CCOAPageBody({
  oaBill,
  card,
  payments,
  issue,
  headerStatus,
  nudge,
  statusCard,
  payButton,
  onPayNow,
}: Props) {
  // Loading is tested first, so the unread lists are judged only once none of the three is
  // loading.
  if (card.isLoading || payments.isLoading || issue.isLoading) return <FullScreenLoadingSpinner />;
  // Ends the page here, which takes away the header and the pay button too, not only the payments
  // section.
  if (payments.unread.length > 0) return <NotLoaded reads={payments.unread} />;

  return (
    <BillStatusProvider
      payType={oaBill.orvaVozezarePayType}
      billTransactionId={oaBill.billTransactionId}
    >
      <Stack space={stacks.spacing_150} testID="ccoa-page">
        <CCOABillerHeader oaBill={oaBill} status={headerStatus} />
        <CCOAServiceIssue {...issue} />
        {card.unread.length > 0 ? <NotLoaded reads={card.unread} /> : nudge || statusCard}
        {payButton}
        <CCOAPaymentsSection {...payments} oaBill={oaBill} onPayNow={onPayNow} />
        <CCOAPaymentMethods billerAccountPublicId={oaBill.billerAccountPublicId} />
      </Stack>
    </BillStatusProvider>
  );
}

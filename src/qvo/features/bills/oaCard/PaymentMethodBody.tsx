/*
 * Chooses what to draw for a payment method: a pending placeholder, card details, bank account
 * details or nothing. `type` decides first, sending a virtual card to `VirtualCardBody`, and the
 * theme then tells a locked method from a usable one. A virtual card must also have the status
 * ready before its details appear.
 */
import { ContextualToast } from '@qvo/design-system/buttons/ContextualToast';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { VirtualCardDetailsStatus } from '@qvo/providers/api/codegen/schemas/virtualCardDetailsStatus';

import { DDAAccountDetailsWithToast } from '../DDAAccountDetailsWithToast';
import { OACardThemes } from '../OACardThemes';
import { PendingOACard } from '../PendingOACard';
import { CCVirtualCardDetails, VirtualCardDetails } from '../virtualCard/VirtualCardDetails';

const { EARLY_PAY_DDA, STANDARD_DDA, VIRTUAL_CARD } = BillStatusOrvaVozezarePayType;

interface Themed {
  theme?: OACardThemes;
  /** Of the toast's text. */
  translationNamespace?: string;
}

interface VirtualCardData extends Themed {
  type: typeof VIRTUAL_CARD;
  customerName?: string | null;
  status?: string | null;
  url?: string | null;
  isLoading?: boolean;
  timeToExpiryMs?: number;
  /** When `timeToExpiryMs` was true, from `useVirtualCard`. */
  dataUpdatedAt?: number;
  /** Set for a household bill; otherwise the card belongs to the account's current bill. */
  billerAccountPublicId?: string;
}

interface BankAccountData extends Themed {
  type: typeof STANDARD_DDA | typeof EARLY_PAY_DDA;
  routingNumber?: string;
  accountNumber?: string;
}

/**
 * Checking `type` narrows this union, so the bank account fields can be read only after virtual
 * cards are handled.
 */
export type OAPaymentMethodData = VirtualCardData | BankAccountData;

const isLocked = (theme?: OACardThemes) =>
  theme === OACardThemes.PRE_BP || theme === OACardThemes.OPEN_BP;

/** What the user pays the biller with: locked, ready to use, or nothing once it is spent. */
export function PaymentMethodBody({
  data,
  toastKey = '',
}: {
  data: OAPaymentMethodData;
  toastKey?: string;
}) {
  if (data.type === VIRTUAL_CARD) return <VirtualCardBody data={data} toastKey={toastKey} />;
  // Only the standard account is locked by theme. An early pay account passes on and shows its
  // numbers under any theme, `PRE_BP` included.
  if (data.type === STANDARD_DDA && isLocked(data.theme)) return <PendingOACard />;

  const isUsable =
    data.type === EARLY_PAY_DDA ||
    (data.type === STANDARD_DDA && data.theme === OACardThemes.AVAILABLE);
  if (!isUsable) return null;
  return (
    <DDAAccountDetailsWithToast
      routingNumber={data.routingNumber}
      accountNumber={data.accountNumber}
      testID="bank-account-details"
    />
  );
}

function VirtualCardBody({ data, toastKey }: { data: VirtualCardData; toastKey: string }) {
  const { theme, status, billerAccountPublicId, isLoading, timeToExpiryMs, dataUpdatedAt } = data;
  const name = data.customerName ?? '';
  // The lock comes before the status check, so a card that is not ready yet still shows the
  // placeholder while locked.
  if (isLocked(theme)) return <PendingOACard customerName={name} />;
  // A missing theme or status also ends here with nothing drawn.
  if (theme !== OACardThemes.AVAILABLE || status !== VirtualCardDetailsStatus.READY) return null;

  // Collected once so that both components get the same values; the household one also needs the
  // biller account.
  const card = { name, url: data.url ?? '', isLoading, timeToExpiryMs, dataUpdatedAt };
  return (
    <ContextualToast
      translationNamespace={data.translationNamespace ?? 'oaCard'}
      translationKey={toastKey}
    >
      {billerAccountPublicId ? (
        <CCVirtualCardDetails {...card} billerAccountPublicId={billerAccountPublicId} />
      ) : (
        <VirtualCardDetails {...card} />
      )}
    </ContextualToast>
  );
}

/*
 * Matches every household bill against the multi-bill templates and returns the resulting issues
 * ready for display. For each bill the hook builds a context from the bill, its payments, its
 * outstanding balance and the shared account data; findIssue then picks a template and ties its
 * actions to that context. A final step removes surplus suspension notices. Nothing is returned
 * while the payments load.
 */
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useOutstandingBalance } from '@qvo/features/fees/useOutstandingBalance';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';
import { capitalizeFirstLetter } from '@qvo/utils/text';

import { getMultiBillTranslationOptions } from './multiBill/getMultiBillTranslationOptions';
import type { MultiBillServiceIssueContext } from './multiBill/MultiBillServiceIssueContext';
import { multiBillServiceIssuesTemplates } from './multiBill/multiBillServiceIssuesTemplates';
import { ServiceIssueLightSeverity } from './ServiceIssueLightSeverity';

/**
 * Derived from findIssue, so a field added there appears in the type by itself.
 */
export type MultiBillServiceIssue = NonNullable<ReturnType<typeof findIssue>>;

function findIssue(context: MultiBillServiceIssueContext) {
  const { key, template } = matchTemplate(context, multiBillServiceIssuesTemplates, []);
  if (!template) return undefined;
  // Ties an action to this bill's context, so a button can call it without arguments. A missing or
  // null action stays undefined, which lets the caller see that there is no button.
  const bind = (action: typeof template.leftCtaAction | null) =>
    action ? () => action(context) : undefined;
  // The template calls the main text status, while the card expects it as message.
  const { status, ...keys } = template.keys;

  // An action hidden by hidesLeftCta is dropped, but its label key stays in translationKeys.
  return {
    id: context.id,
    key,
    translationKeys: { ...keys, message: status },
    translationNamespace: template.namespace,
    translationOptions: getMultiBillTranslationOptions(context),
    leftCtaAction: template.hidesLeftCta?.(context) ? undefined : bind(template.leftCtaAction),
    rightCtaAction: bind(template.rightCtaAction),
    modalCtaAction: bind(template.modalCtaAction),
    modalCtaSecondaryAction: bind(template.modalCtaSecondaryAction),
    severity: ServiceIssueLightSeverity.WARNING,
    serviceIssueCode: context.bill.serviceIssueCode,
  };
}

/** One issue for each household bill that has one, in the order of the bills. */
export function useMultiServiceIssueTemplates() {
  const analytics = useAnalytics();
  const { openChatbot } = useHelpLinks();
  const { accountData } = useAccount();
  const { billStatuses } = useMultiBillStatuses();
  const { outstandingBalance } = useOutstandingBalance();
  const { defaultCard } = useCards();

  // One response holds the payments of all bills.
  const firstBillId = billStatuses[0]?.billerAccountPublicId;
  // Asked with the first bill's id only; the result is split by bill further down. Without bills
  // the query stays disabled.
  const { data: payments, isLoading } = usePaymentStatus(
    { billerAccountPublicId: firstBillId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { query: { enabled: Boolean(firstBillId) } },
  );

  // Until the payments are there, every amount in the texts would read $0.00.
  const issues = (isLoading ? [] : billStatuses).flatMap((bill) => {
    const id = bill.billerAccountPublicId ?? '';
    // Used for both the payments and the balance breakdown, so one bill's amounts do not end up in
    // another's texts.
    const isOfBill = (entry: { billerAccountPublicId?: string }) =>
      entry.billerAccountPublicId === id;
    // The bill is copied with its own payments and balance added. The payments fall back to an
    // empty list, while the balance may be undefined.
    const issue = findIssue({
      id,
      bill: {
        ...bill,
        payments: payments?.filter(isOfBill) ?? [],
        outstandingBalance: outstandingBalance?.outstandingBreakdownList?.find(isOfBill),
      },
      account: accountData,
      defaultPaymentMethod: defaultCard
        ? `${capitalizeFirstLetter(defaultCard.cardType ?? '')} ${defaultCard.cardMask ?? ''}`
        : 'your payment method',
      analytics,
      // Discards the call's result, so the action returns nothing.
      openChatbot: () => void openChatbot(),
    });
    // An empty array adds nothing in flatMap, so a bill without an issue leaves no gap.
    return issue ?? [];
  });

  // The notice of a suspension names no bill, so it shows once, and not next to a balance to pay.
  const suspension =
    issues.find(({ key }) => key === 'SUSPENDED') ??
    issues.find(({ key }) => key === 'SUSPENDED_NOTHING_OWED');
  // Compares by identity, so at most one notice without a debt survives. Two
  // SUSPENDED_NOTHING_OWED issues leave the first; if any issue is SUSPENDED, all of them go.
  // SUSPENDED issues themselves all stay, one for each bill.
  const matchedTemplates = issues.filter(
    (issue) => issue.key !== 'SUSPENDED_NOTHING_OWED' || issue === suspension,
  );
  return { matchedTemplates };
}

/*
 * Builds the table of peer-to-peer rows, each made by one helper so that they share the same side
 * effects and differ in test, texts and target screen. A press on the button goes through
 * pushAction, which logs the click and then pushes the screen. Order matters where a caller takes
 * the first match: with both an unconfirmed rent amount and an unconfirmed address, the rent
 * amount comes first.
 */
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { RelinkRequiredIssueRelinkIssueType } from '@qvo/providers/api/codegen/schemas/relinkRequiredIssueRelinkIssueType';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import { hasCode, serviceIssueRow } from './rowBuilders';
import type { ServiceIssueTable } from './ServiceIssueTemplate';
import { pushAction } from './sharedActions';

/**
 * Only a left action is passed, so these rows get a leftCtaLabel key and no right one. The screen
 * receives no params.
 */
const landlordChangeRow = (
  test: (context: ServiceIssueTemplateContext) => boolean | undefined,
  texts: string,
  screen: ScreenPath,
) =>
  serviceIssueRow({
    when: [test],
    texts,
    leftCtaAction: pushAction(screen),
    sideEffects: ['HIDE_DOWNPAYMENT_PAY_NOW_CTA', 'SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE'],
  });

/** Changes on the landlord's side that block a peer-to-peer bill. */
export const p2pServiceIssueTemplate = {
  P2P_DEACTIVATED_CUSTOMER: landlordChangeRow(
    (context) =>
      context.relinkIssueType === RelinkRequiredIssueRelinkIssueType.INACTIVE ||
      hasCode('P2P_DEACTIVATED')(context),
    'p2pDeactivatedCustomer',
    Screens.RELINK_PROPERTY_SEARCH,
  ),
  P2P_UNCONFIRMED_RENT_AMOUNT: landlordChangeRow(
    ({ unconfirmedRentAmountId }) => Boolean(unconfirmedRentAmountId),
    'p2pUnconfirmedRentAmount',
    Screens.P2P_CONFIRM_RENT_AMOUNT,
  ),
  P2P_UNCONFIRMED_ADDRESS: landlordChangeRow(
    ({ unconfirmedAddressId }) => Boolean(unconfirmedAddressId),
    'p2pUnconfirmedAddress',
    Screens.P2P_CONFIRM_ADDRESS,
  ),
  P2P_KYC_FAILURE: landlordChangeRow(
    ({ kycFailureExists }) => kycFailureExists,
    'p2pKycFailure',
    Screens.RELINK_PROPERTY_SEARCH,
  ),
} satisfies ServiceIssueTable;

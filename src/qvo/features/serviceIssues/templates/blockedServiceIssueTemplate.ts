/*
 * Holds a single row for a customer whose blocked reason is IV_PENDING. Its button opens a route
 * built from the suspension instruction in the context, or a general screen when there is no
 * instruction.
 */
import { getIVSuspensionRoute } from '@qvo/features/verification/ivSuspensionRoute';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { CustomerBlockedReason } from '@qvo/providers/api/codegen/schemas/customerBlockedReason';

import { NO_PAYMENT_LABEL, serviceIssueRow } from './rowBuilders';
import type { ServiceIssueTable } from './ServiceIssueTemplate';
import { tileAction } from './sharedActions';

/**
 * The condition reads the customer and not the bill, so a bill service-issue code is no part of
 * this match. A missing customer does not match either, because the optional access yields
 * undefined.
 */
export const blockedServiceIssueTemplate = {
  IV_SUSPENSION: serviceIssueRow({
    when: [({ customer }) => customer?.blockedReason === CustomerBlockedReason.IV_PENDING],
    texts: 'ivSuspension',
    keys: { ...NO_PAYMENT_LABEL, leftCtaLabel: 'ivSuspension.ctaLabel' },
    leftCtaAction: tileAction((context) =>
      router.push(
        context.ivSuspensionInstruction
          ? getIVSuspensionRoute({
              instruction: context.ivSuspensionInstruction,
              verificationId: context.ivSuspensionVerificationId,
              terminalStatus: context.ivSuspensionTerminalStatus,
            })
          : // This screen reads the status itself before it goes on.
            Screens.IV_SUSPENSION_ABOUT,
      ),
    ),
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE'],
  }),
} satisfies ServiceIssueTable;

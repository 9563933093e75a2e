import { getIVSuspensionRoute } from '@qvo/features/verification/ivSuspensionRoute';
import { router } from '@qvo/navigation/router';
import { CustomerBlockedReason } from '@qvo/providers/api/codegen/schemas/customerBlockedReason';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';

import { NO_PAYMENT_LABEL, serviceIssueRow } from './rowBuilders';
import type { ServiceIssueTable } from './ServiceIssueTemplate';
import { tileAction } from './sharedActions';

export const blockedServiceIssueTemplate = {
  IV_SUSPENSION: serviceIssueRow({
    when: [({ customer }) => customer?.blockedReason === CustomerBlockedReason.IV_PENDING],
    texts: 'ivSuspension',
    keys: { ...NO_PAYMENT_LABEL, leftCtaLabel: 'ivSuspension.ctaLabel' },
    leftCtaAction: tileAction((context) =>
      router.push(
        getIVSuspensionRoute({
          instruction: context.ivSuspensionInstruction ?? VerificationEvaluationInstruction.PENDING,
          verificationId: context.ivSuspensionVerificationId,
          terminalStatus: context.ivSuspensionTerminalStatus,
        }),
      ),
    ),
    sideEffects: ['SHOW_SERVICE_ISSUE_CARD_IN_NOT_COVERED_STATE'],
  }),
} satisfies ServiceIssueTable;

/*
 * Turns short row definitions into full service issue templates and supplies the small tests that
 * the rows combine. A test takes the context and answers true, false or undefined, where undefined
 * counts as no match. The tests keep no state, so they can be shared between rows and called
 * outside a table, as sharedActions does with hasAutopay.
 */
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusBillerType } from '@qvo/providers/api/codegen/schemas/billStatusBillerType';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import type {
  ServiceIssueButtonProps,
  ServiceIssueTemplate,
  ServiceIssueTextKeys,
} from './ServiceIssueTemplate';

type Context = ServiceIssueTemplateContext;
type Test = (context: Context) => boolean | undefined;
export type ServiceIssueAction = (context: Context) => void;

export const LINK_BUTTON: ServiceIssueButtonProps = { component: 'linkButton' };

interface RowDefinition extends Omit<ServiceIssueTemplate, 'keys' | 'namespace' | 'matches'> {
  /** All of these must hold. */
  when: Test[];
  /** The text group: its `header`, `status`, `paymentLabel` and a label for each action. */
  texts: string;
  /** Keys that differ from the group's. Undefined leaves a text out. */
  keys?: Partial<ServiceIssueTextKeys>;
}

/**
 * Derives the text keys from the group name: texts 'p2pKycFailure' with only a left action gives
 * p2pKycFailure.header, .status, .paymentLabel and .leftCtaLabel. The entries of keys are spread
 * last, so they win over the derived ones, even when they are undefined.
 */
export function serviceIssueRow({
  when,
  texts,
  keys,
  ...row
}: RowDefinition): ServiceIssueTemplate {
  return {
    ...row,
    namespace: 'serviceIssue',
    // Stops at the first test that fails. An empty when list would match every context.
    matches: (context) => when.every((test) => test(context)),
    keys: {
      header: `${texts}.header`,
      status: `${texts}.status`,
      paymentLabel: `${texts}.paymentLabel`,
      ...(row.leftCtaAction && { leftCtaLabel: `${texts}.leftCtaLabel` }),
      ...(row.rightCtaAction && { rightCtaLabel: `${texts}.rightCtaLabel` }),
      ...keys,
    },
  };
}

/**
 * Passed as keys, this removes the derived payment label from a row.
 */
export const NO_PAYMENT_LABEL = { paymentLabel: undefined };

/**
 * One matching code is enough. Without a bill or a code the result is false.
 */
export const hasCode =
  (...codes: readonly BillStatusServiceIssueCode[]): Test =>
  ({ billStatus }) =>
    codes.some((code) => code === billStatus?.serviceIssueCode);

export const hasBillStatus =
  (status: BillStatusBillStatus): Test =>
  ({ billStatus }) =>
    billStatus?.billStatus === status;

export const hasAutopay =
  (status: AutopayStatusStatus): Test =>
  ({ billStatus }) =>
    billStatus?.autopayStatus?.status === status;

/**
 * Also turns undefined into true: not(hasAutopay('DISABLED')) holds when the autopay status is
 * missing, not just when it is another one.
 */
export const not =
  (test: Test): Test =>
  (context) =>
    !test(context);

export const isOrvaVozezareBiller: Test = ({ billStatus }) =>
  billStatus?.billerType === BillStatusBillerType.ORVA_VOZEZARE;

export const isGuided: Test = ({ isGuidedServiceIssueFlow }) => isGuidedServiceIssueFlow;

export const canOverwriteMissingRent: Test = ({ billPayConfiguration }) =>
  billPayConfiguration?.canOverwriteNoRentPosted;

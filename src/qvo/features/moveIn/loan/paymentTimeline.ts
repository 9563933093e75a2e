/*
 * Turns loan payments into timeline rows in the order they come in. A row's look comes from its
 * own status and from whether the payment before it is complete; an overdue payment then overrides
 * the pill.
 */
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { isPastDue } from '@qvo/utils/payments/isPayable';

const { COMPLETE, SCHEDULED, PENDING, PARTIAL_PAID } = PaymentStatusFullStatus;

export type Marker = 'complete' | 'next' | 'later' | 'started';

export interface TimelineRow {
  payment: PaymentStatusFull;
  heading: string;
  amount: number | undefined;
  marker: Marker;
  pill?: 'Complete' | 'Scheduled' | 'Overdue';
  /** The connectors to the neighboring rows: absent at the ends, "done" after a complete payment. */
  above?: 'done' | 'open';
  below?: 'done' | 'open';
}

type Status = PaymentStatusFull['status'];

/**
 * Only a SCHEDULED payment depends on isNext: a later one gets no pill. Statuses not named here
 * look started, also without a pill.
 */
function getLook(status: Status, isNext: boolean): Pick<TimelineRow, 'marker' | 'pill'> {
  switch (status) {
    case COMPLETE:
      return { marker: 'complete', pill: 'Complete' };
    case SCHEDULED:
      return isNext ? { marker: 'next', pill: 'Scheduled' } : { marker: 'later' };
    case PENDING:
      return { marker: 'later' };
    case PARTIAL_PAID:
      return { marker: 'started', pill: 'Scheduled' };
    default:
      return { marker: 'started' };
  }
}

const connectorAfter = ({ status }: PaymentStatusFull) => (status === COMPLETE ? 'done' : 'open');

export function toTimeline(payments: readonly PaymentStatusFull[]): TimelineRow[] {
  // For COMPLETE, SCHEDULED, SCHEDULED the markers are complete, next, later, and the middle row
  // has "done" above and "open" below.
  return payments.map((payment, index) => {
    const previous = payments[index - 1];
    // The overdue spread must follow getLook to replace its pill; the marker stays. A card charge
    // of 0 falls back to the total.
    return {
      payment,
      heading: payment.displayTitle?.split(', ')[1] ?? '',
      amount: payment.cardChargeAmount || payment.totalAmountCents,
      ...getLook(payment.status, !previous || previous.status === COMPLETE),
      ...(isPastDue(payment) && { pill: 'Overdue' }),
      above: previous && connectorAfter(previous),
      below: index < payments.length - 1 ? connectorAfter(payment) : undefined,
    };
  });
}

/*
 * Converts payments into the titles, icons and amounts that a list displays. Each payment is
 * matched against a table of templates, and the chosen template writes the texts from a shared
 * context. The output keeps the order of the input.
 */
import { useMemo, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import type { ActivityTemplate } from './activityTemplates';

export interface ActivityItem {
  payment: PaymentStatusFull;
  title: string;
  subtitle?: string;
  date?: string;
  icon: ReactElement;
  amountCents?: number;
}

interface Options {
  payments: readonly PaymentStatusFull[];
  templates: TemplateTable<ActivityTemplate>;
  getBillerName: (payment: PaymentStatusFull) => string | undefined;
  dateFormat?: string;
}

/** Turns payments into rows, and drops those that no template matches. */
export function useActivityItemsTemplate({
  payments,
  templates,
  getBillerName,
  dateFormat = 'MMM d',
}: Options) {
  const { t } = useTranslation('billerDetails');

  // The memo holds only while the caller passes the same payments, templates and getBillerName
  // objects from one render to the next.
  const activityItems = useMemo(
    () =>
      payments.flatMap((payment): ActivityItem | [] => {
        // The first match wins, so the order of the table matters where two templates accept the
        // same payment. matches is called detached from its template and must not rely on this.
        const template = Object.values(templates).find(({ matches }) => matches(payment));
        // flatMap flattens the empty array away: three payments of which one has no template give
        // two items.
        if (!template) return [];
        const context = {
          payment,
          billerName: getBillerName(payment),
          activityDate: payment.completionDate,
          billPayMonth: payment.billPayMonth,
          dateFormat,
          t,
        };
        return {
          payment,
          title: template.getTitle(context),
          subtitle: template.getSubtitle?.(context),
          date: template.getDate?.(context),
          icon: template.getIcon(context),
          amountCents: payment.totalAmountCents,
        };
      }),
    [payments, templates, getBillerName, dateFormat, t],
  );
  return { activityItems };
}

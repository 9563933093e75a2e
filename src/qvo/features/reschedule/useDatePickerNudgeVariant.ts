/*
 * Picks the hint for a chosen payment day. getNudgeVariant is a chain of checks in which the first
 * match wins; the hook supplies the experiment flag and pairs the answer with the day. A missing
 * day and a day without a hint both come out as undefined.
 */
import { useCrime71Experiment } from '@qvo/experimentation';
import type { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { getIsFirstPayment } from '@qvo/utils/payments';

export interface DatePickerNudgeVariant {
  variant:
    | 'recommended'
    | 'checkDueDate'
    | 'interestFree'
    | 'warning'
    | 'warningWithDay'
    | 'lastDayOfMonth';
  selectedDay: number;
}

interface DayChoice {
  selectedDay?: number | null;
  category?: PaymentStatusFullCategory;
  isInAppReschedule?: boolean;
}

export function getNudgeVariant(
  { selectedDay: day, category, isInAppReschedule = false }: DayChoice,
  isClosePaymentWarningEnabled: boolean,
): DatePickerNudgeVariant['variant'] | undefined {
  if (!day || day > 31) return undefined;
  if (getIsFirstPayment(category)) return day >= 2 && day <= 25 ? 'checkDueDate' : undefined;
  if (day <= 23) return 'recommended';
  // Days 24 to 31 of a later payment get this far. In the app, 30 gives 'warning' and 31
  // 'lastDayOfMonth', whatever the experiment says.
  if (isInAppReschedule) return day === 31 ? 'lastDayOfMonth' : 'warning';
  // With the flag on, 28 gives 'warning' and 29 'warningWithDay'; with it off, 24 to 30 get no
  // hint.
  if (isClosePaymentWarningEnabled) return day <= 28 ? 'warning' : 'warningWithDay';
  return day === 31 ? 'lastDayOfMonth' : undefined;
}

/** What to say about the day that the user picked for a payment. */
export function useDatePickerNudgeVariant(choice: DayChoice): DatePickerNudgeVariant | undefined {
  const { isClosePaymentWarningEnabled } = useCrime71Experiment();
  const variant = getNudgeVariant(choice, isClosePaymentWarningEnabled);
  const { selectedDay } = choice;
  return variant && selectedDay ? { variant, selectedDay } : undefined;
}

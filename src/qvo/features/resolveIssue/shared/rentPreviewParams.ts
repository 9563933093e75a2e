import { filterLinkParams } from '@qvo/navigation/linkFilter';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

const isRow = (value: unknown): value is PaymentStatusFull => {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
  const { lineItems, dueDate } = value as Record<string, unknown>;
  const hasLines = lineItems == null || (Array.isArray(lineItems) && lineItems.every(isRow));
  return hasLines && (dueDate == null || typeof dueDate === 'string');
};

function parseJson(text: string | undefined): unknown {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}

/** The previewed payment rows. Anything but a list of rows counts as absent. */
export function readSchedule(text: string | undefined): PaymentStatusFull[] | undefined {
  const value = parseJson(text);
  return Array.isArray(value) && value.every(isRow) ? value : undefined;
}

/** The text members of a JSON object of route params, which can come from an outside link. */
export function readParamsObject(text: string | undefined): Record<string, string> {
  const value = parseJson(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return {};
  const texts = Object.entries(value).filter(([, member]) => typeof member === 'string');
  return Object.fromEntries(filterLinkParams(texts));
}

/** What the rent form hands to a confirmation page. */
export function useRentPreviewParams() {
  const { schedule, rentAmount, downPaymentAmount } = useTextParams();
  return {
    schedule: readSchedule(schedule),
    rentAmount: readNumberParam(rentAmount),
    downPaymentAmount: readNumberParam(downPaymentAmount),
  };
}

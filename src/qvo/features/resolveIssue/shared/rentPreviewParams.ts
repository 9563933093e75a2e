import { filterLinkParams } from '@qvo/navigation/linkFilter';
import { readNumberParam } from '@qvo/navigation/numberParams';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

function parseJson(text: string | undefined): unknown {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}

/** The text members of a JSON object of route params, which can come from an outside link. */
export function readParamsObject(text: string | undefined): Record<string, string> {
  const value = parseJson(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return {};
  const texts = Object.entries(value).filter(([, member]) => typeof member === 'string');
  return Object.fromEntries(filterLinkParams(texts));
}

/** The rent in cents that the rent form hands to the next page. */
export const useTypedRent = () => readNumberParam(useTextParams().rentAmount);

/** Asks for the payments that a rent would lead to. */
export const toPreviewParams = (rentAmount: number) => ({
  overrideEstimatedBillAmountCent: rentAmount,
  generalizedSchedule: true,
  isEnableOverlimitPreview: true,
});

/** The payments that the typed rent would lead to, or the month's own if none was typed. */
export function useRentPreview() {
  const { billerAccountPublicId } = useAccount();
  const typedRent = useTypedRent();
  return usePaymentStatus({ billerAccountPublicId }, typedRent ? toPreviewParams(typedRent) : {});
}

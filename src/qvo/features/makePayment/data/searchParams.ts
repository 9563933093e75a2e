/*
 * Turns the raw text parameters of the route into one typed object, filling in defaults and
 * passing numbers and the redirect route through their readers. The parser is a plain function of
 * its input, and `useMakePaymentSearchParams` applies it to the current route.
 */
import { readInstallmentCount, readNumberParam } from '@qvo/navigation/numberParams';
import { readInAppRoute } from '@qvo/navigation/readInAppRoute';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';

export function parseMakePaymentParams(params: Readonly<Record<string, string | undefined>>) {
  // Only the exact text `true` sets a flag; `1`, `TRUE` or a missing parameter all read as false.
  const isSet = (name: string) => params[name] === 'true';
  // An empty `billerAccountPublicId` must become undefined, because later `??` fallbacks would
  // keep an empty string. `productType` uses `??` instead, so only a missing one becomes rent.
  return {
    paymentId: params.paymentId,
    overrideBpMonth: params.overrideBpMonth || undefined,
    serviceIssueCode: params.serviceIssueCode,
    billerAccountPublicId: params.billerAccountPublicId || undefined,
    productType: params.productType ?? ProductConnectionProductType.RENT,
    defaultAmountSelection: params.defaultAmountSelection,
    redirectOnSuccessRoute: readInAppRoute(params.redirectOnSuccessRoute),
    rentAmount: readNumberParam(params.rentAmount),
    downpaymentDisplayAmount: readNumberParam(params.downpaymentDisplayAmount),
    numberOfInstallments: readInstallmentCount(params.numberOfInstallments),
    mmfManualPayCount: readNumberParam(params.mmfManualPayCount) ?? 0,
    isServiceIssue: isSet('isServiceIssue'),
    isEnableOverlimitPreview: isSet('isEnableOverlimitPreview'),
    useGeneralizedSchedule: isSet('useGeneralizedSchedule'),
    isPayingOutstandingBalance: isSet('isPayingOutstandingBalance'),
    isReactivationFlow: isSet('isReactivationFlow'),
    isMmfEncouragement: isSet('isMmfEncouragement'),
    isMmfManualPay: isSet('isMmfManualPay'),
    forceTemplateExperience: isSet('forceTemplateExperience'),
  };
}

export type MakePaymentSearchParams = ReturnType<typeof parseMakePaymentParams>;

export const useMakePaymentSearchParams = () => parseMakePaymentParams(useTextParams());

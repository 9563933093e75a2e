/*
 * Each filter item is an agreement type, drawn from one list.
 */
import { AgreementType } from './agreementType';

export const GetAgreementsFilterItem = AgreementType;
export type GetAgreementsFilterItem = AgreementType;

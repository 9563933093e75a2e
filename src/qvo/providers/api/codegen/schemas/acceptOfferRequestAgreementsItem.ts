/*
 * Accepts the same agreement types as AgreementType, as value and type.
 */
import { AgreementType } from './agreementType';

export const AcceptOfferRequestAgreementsItem = AgreementType;
export type AcceptOfferRequestAgreementsItem = AgreementType;

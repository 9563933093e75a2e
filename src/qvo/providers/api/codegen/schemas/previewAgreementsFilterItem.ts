/*
 * Previews filter by the same agreement types as the agreements lookup.
 */
import { AgreementType } from './agreementType';

export const PreviewAgreementsFilterItem = AgreementType;
export type PreviewAgreementsFilterItem = AgreementType;

/*
 * Previews and agreement lookups share one group list by reference.
 */
import { GetAgreementsGroup } from './getAgreementsGroup';

export const PreviewAgreementsGroup = GetAgreementsGroup;
export type PreviewAgreementsGroup = GetAgreementsGroup;

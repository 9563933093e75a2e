import type { Agreement } from '@qvo/providers/api/codegen/models';
import { AgreementSourceType } from '@qvo/providers/api/codegen/schemas/agreementSourceType';

import { agreementNameKeys } from './agreementNameKeys';

/** An agreement that is ready to be listed and opened. */
export interface AgreementContent extends Agreement {
  /** Empty for a type that this version of the app does not know. */
  name: string;
  testID: string;
  onPress: () => void;
}

/** Markdown and PDF documents open in the app's own viewer, anything else in the browser. */
export const opensInViewer = ({ sourceType }: Pick<Agreement, 'sourceType'>) =>
  sourceType === AgreementSourceType.MARKDOWN || sourceType === AgreementSourceType.PDF;

export function toAgreementContent(
  agreement: Agreement,
  translate: (key: string) => string,
  onPress: () => void,
): AgreementContent {
  const key: string | undefined = agreementNameKeys[agreement.type];
  const name = key ? translate(key) : '';
  const testID = (name || agreement.type).replaceAll(' ', '-').toLowerCase();
  return { name, testID, onPress, ...agreement };
}

/** Keeps the first record of each type, so a pending agreement wins over an accepted one. */
export function resolveRelinkAgreements<Item extends Pick<Agreement, 'type'>>(lists?: {
  pending: readonly Item[];
  accepted: readonly Item[];
}): Item[] {
  const all = lists ? [...lists.pending, ...lists.accepted] : [];
  return all.filter(({ type }, index) => all.findIndex((item) => item.type === type) === index);
}

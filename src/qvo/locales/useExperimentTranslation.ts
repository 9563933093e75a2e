/*
 * Picks the translation namespace that fits the user's experiment variant. The hook turns the
 * assigned value into a variant name, appends it to the base and keeps the result only if English
 * texts exist for it; otherwise the base is used.
 */
import { useTranslation } from 'react-i18next';

import { useExperimentation, type ExperimentDefinition } from '@qvo/experimentation';

import { resources } from './resources';

export function namespaceExists(namespace: string, language = 'en'): boolean {
  // Any language but English gets an empty table, so `generateNamespace` returns the base for it.
  const texts = language === 'en' ? resources.en : {};
  return Object.prototype.hasOwnProperty.call(texts, namespace);
}

export function generateNamespace(base: string, suffix: string, language = 'en'): string {
  const candidate = `${base}${suffix}`;
  return namespaceExists(candidate, language) ? candidate : base;
}

function variantName({ controlValue, variantValues }: ExperimentDefinition, assigned: unknown) {
  // Where two names share a value, the later one counts.
  const names = Object.entries(variantValues)
    .filter(([, value]) => typeof value === 'string' && value === assigned)
    .map(([name]) => name);
  // An empty suffix leaves the base unchanged. Control is tested first, so a name such as
  // `Control` is never appended.
  return assigned === controlValue ? '' : (names.at(-1) ?? '');
}

/** `useTranslation` for texts whose wording depends on an experiment: `<base><VariantName>`. */
export function useExperimentTranslation(
  base: string,
  experiment: ExperimentDefinition,
  extraNamespaces: readonly string[] = [],
) {
  const assigned = useExperimentation().getExperimentAssignedVariant(experiment);
  const experimentNamespace = generateNamespace(base, variantName(experiment, assigned));
  const translation = useTranslation([experimentNamespace, ...extraNamespaces]);
  return { ...translation, experimentNamespace };
}

/*
 * Prepares the texts, options and action of a single-select screen. The path, the unpaid fees,
 * their total and the return route form one context, `useTemplates` picks a template for it, and
 * the template's keys are then translated. Without a template the texts are empty, there are no
 * options and `ctaAction` does nothing.
 */
import { usePathname } from 'expo-router';
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { sumMmfAmounts, useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { readInAppRoute } from '@qvo/navigation/readInAppRoute';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatDollarAmount } from '@qvo/utils/money';
import { useTemplates } from '@qvo/utils/templates/useTemplates';

import { singleSelectTemplates } from './singleSelectTemplates';

/**
 * A shared constant keeps its identity between renders, which an inline `[]` would not.
 */
const NO_ERRORS: never[] = [];

export function useSingleSelectTemplate() {
  // The path of this screen, which stays the same while another screen covers it.
  const [pathname] = useState(usePathname());
  const redirectOnSuccessRoute = readInAppRoute(useTextParams().redirectOnSuccessRoute);
  const { allUnpaidMmfs: unpaidMmfs, isLoading } = useMmfEnforcement();

  const context = useMemo(() => {
    const formattedTotal = formatDollarAmount(sumMmfAmounts(unpaidMmfs));
    return { pathname, unpaidMmfs, formattedTotal, redirectOnSuccessRoute };
  }, [pathname, unpaidMmfs, redirectOnSuccessRoute]);
  const { template } = useTemplates({
    data: context,
    templates: singleSelectTemplates,
    errors: NO_ERRORS,
  });
  // A hook cannot be skipped, so a namespace is needed even while no template is found.
  const { t } = useTranslation(template?.namespace ?? 'singleSelect');

  const values = template?.translationOptions(context);
  return {
    title: template ? t(template.keys.title, values) : '',
    body: template ? t(template.keys.body, values) : '',
    ctaLabel: template ? t(template.keys.ctaLabel) : '',
    options: (template?.options(context) ?? []).map(
      ({ labelKey, translationOptions, ...option }) => ({
        ...option,
        label: t(labelKey, translationOptions),
      }),
    ),
    // The choice is joined with the context of the latest render, so the action gets the current
    // return route.
    ctaAction: (selectedValue: string) => template?.ctaAction({ ...context, selectedValue }),
    isLoading,
  };
}

/*
 * Turns the current service issue inputs into the texts, buttons and analytics of a single tile.
 * The inputs and the caller's modal openers form one context, which picks the template and is
 * handed back to its actions on a press. Where no template matches, the text and button fields
 * come out undefined. The view event is built here too, but the caller decides when to fire it.
 */
import { Analytics } from '@varno/analytics';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import { ObjectType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { useServiceIssueInputs } from './selection/useServiceIssueInputs';
import type { ServiceIssueTemplateContext } from './ServiceIssueTemplateContext';
import { getTileAnalyticsProperties } from './templates/clickAnalytics';
import type { ServiceIssueTemplate, ServiceIssueTextKeys } from './templates/ServiceIssueTemplate';

interface Options extends Pick<
  ServiceIssueTemplateContext,
  'openExtendedBpWindowModal' | 'openMmfDetailsModal'
> {
  /** Switches to the light tile. */
  isPaleYellowEnabled?: boolean;
}

/** The tile that explains what went wrong with the viewed month, if anything did. */
export function useServiceIssueTemplate({ isPaleYellowEnabled = false, ...openers }: Options = {}) {
  const { t } = useTranslation('serviceIssue');
  const { templates, translationOptions, isSuspensionStatusLoading, ...inputs } =
    useServiceIssueInputs();
  // Spread last, so a caller's opener wins over a context entry of the same name.
  const context = { ...inputs.context, ...openers };
  const { template, key: variant } = matchTemplate(context, templates, []);
  const fireViewAnalytics = useViewAnalytics(template, { ...context, variant });

  // Without an action the result is undefined, not an empty handler, so a missing button can be
  // told apart from a real one.
  const bind = (action: ServiceIssueTemplate['leftCtaAction'], labelKey: string | undefined) =>
    action &&
    (() => {
      const label = labelKey && t(labelKey, { ...translationOptions, ns: template?.namespace });
      // The label "Pay my bill" is logged as "pay_my_bill". It is the translated text, so the
      // value follows the language of the app.
      action({ ...context, variant, ctaType: label?.replaceAll(' ', '_').toLowerCase() });
    });

  const keys = template?.keys;
  // `message` exists on the light tile alone, where a template without `lightStatus` falls back to
  // `status`.
  const translationKeys: (ServiceIssueTextKeys & { message?: string }) | undefined =
    keys && isPaleYellowEnabled ? { ...keys, message: keys.lightStatus ?? keys.status } : keys;
  // A template without the check shows its right button.
  const showsRightCta = template?.showRightCta?.(context) ?? true;

  return {
    translationKeys,
    translationNamespace: template?.namespace,
    translationOptions,
    // The left button's route can depend on the verification status.
    leftCtaAction: isSuspensionStatusLoading
      ? undefined
      : bind(template?.leftCtaAction, keys?.leftCtaLabel),
    leftButtonProps: template?.leftButtonProps,
    rightCtaAction: showsRightCta ? bind(template?.rightCtaAction, keys?.rightCtaLabel) : undefined,
    rightButtonProps: template?.rightButtonProps,
    sideEffects: template?.sideEffects,
    useLightVariant: isPaleYellowEnabled,
    fireViewAnalytics,
  };
}

/** Callers log on every change of the function, so it changes only with what it reports. */
function useViewAnalytics(
  template: ServiceIssueTemplate | undefined,
  context: ServiceIssueTemplateContext,
) {
  const { logEvent } = useAnalytics();
  const { variant } = context;
  const accountStatusCode = template?.accountStatusAnalytics?.error_code;
  // Unpacked into single values because `context` is a new object on every render and would change
  // the callback each time.
  const { error_code, partial_payments, integration_type } = getTileAnalyticsProperties(context);

  return useCallback(() => {
    // The account status code comes first, so one call logs at most one event, and none when both
    // codes are missing.
    if (accountStatusCode) {
      void logEvent(Analytics.Events.HOME_ACCOUNT_STATE_CARD_VIEWED, {
        error_code: accountStatusCode,
        object_type: ObjectType.CTA,
      });
    } else if (variant && error_code) {
      void logEvent(Analytics.Events.HOME_SERVICE_ISSUE_TILE_VIEWED, {
        error_code,
        partial_payments,
        integration_type,
        variant,
      });
    }
  }, [logEvent, accountStatusCode, variant, error_code, partial_payments, integration_type]);
}

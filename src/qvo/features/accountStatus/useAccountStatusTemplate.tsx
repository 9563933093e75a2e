/*
 * Picks the card, if there is one, that takes the place of a screen for the current account, and
 * connects its button to the actions and sheets behind it. `useAccountState` supplies the facts;
 * the integration type, customer, connection status and screen select a set of templates, and
 * `matchTemplate` chooses among them. The handlers of the chosen template receive `context`, which
 * is the same state plus the actions. The caller has to mount `modalComponents`, because the refs
 * that those actions open are attached there.
 */
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import {
  ConfirmationModal,
  ReactivationErrorModal,
  UnsuspendErrorModal,
  UnsuspendSuccessModal,
} from './actions/sheets';
import { useReactivateAccount } from './actions/useReactivateAccount';
import { useUnsuspendAccount } from './actions/useUnsuspendAccount';
import type { AccountStatusTemplateContext } from './templates/AccountStatusTemplate';
import { getTemplatesForIntegrationType } from './templates/accountStatusTemplates';
import { useAccountState } from './templates/useAccountState';

const SUCCESS_SHEET_DELAY_MS = 500;
/**
 * Used when the matched template names no screens, and also when nothing matched.
 */
const DEFAULT_SCREENS: readonly ScreenPath[] = [Screens.HOME, Screens.BILLS];

/**
 * The card that replaces home or the bills tab while the account is out of service, and the sheets
 * of its button. No row is chosen until the product connection and the balance owed are known.
 */
export function useAccountStatusTemplate({ screen = 'home' }: { screen?: 'home' | 'bills' } = {}) {
  const { logEvent } = useAnalytics();
  const { state, translationOptions, integrationType, isKnown, ...account } = useAccountState();
  const { modalRef: successRef, openModal: openSuccess } = useModalRef();
  const { modalRef: unsuspendErrorRef, openModal: openUnsuspendError } = useModalRef();
  const { modalRef: confirmationRef, openModal: openConfirmationModal } = useModalRef();
  const { modalRef: reactivationErrorRef, openModal: openReactivationError } = useModalRef();
  const { unsuspendAccount, isUnsuspending } = useUnsuspendAccount();
  const { attemptReactivation, isReactivating } = useReactivateAccount({
    owedFees: account.owedFees,
    onError: openReactivationError,
  });

  // Matching looks at `state` alone; the actions added here are for the button handlers and for
  // the caller.
  const context: AccountStatusTemplateContext = {
    ...state,
    openConfirmationModal,
    dismissIVSuspensionSplash: account.dismissIVSuspensionSplash,
    attemptReactivation,
    unsuspendAccount: () =>
      unsuspendAccount({
        // Success opens its sheet after half a second, while an error opens its own at once.
        onSuccess: () => setTimeout(openSuccess, SUCCESS_SHEET_DELAY_MS),
        onError: openUnsuspendError,
      }),
  };
  const templates = getTemplatesForIntegrationType({
    integrationType,
    customer: state.customer,
    productStatus: state.currentProductConnection?.status,
    screen,
  });
  // Before `isKnown`, the gaps in `state` could pass for real values and match the wrong row.
  // Without a template the hook still returns its full object, with `matchedTemplate` false and
  // the texts, icon and handlers undefined.
  const template = isKnown ? matchTemplate(state, templates, []).template : undefined;
  const { cta, closeCta } = template ?? {};

  // `cta` and `closeCta` are wrapped only if the template has them, so undefined still tells the
  // caller that there is no such action. `ctaLoading` covers both unsuspending and reactivating,
  // whichever the button started.
  return {
    matchedTemplate: Boolean(template),
    translationKeys: template?.keys,
    translationNamespace: template?.namespace,
    translationOptions,
    icon: template?.renderIcon(),
    iconAlignment: template?.iconAlignment,
    buttonProps: template?.buttonProps,
    cta: cta && (() => cta(context, logEvent)),
    closeCta: closeCta && (() => closeCta(context)),
    isIVSuspensionSplash: template?.isIVSuspensionSplash ?? false,
    ctaLoading: isUnsuspending || isReactivating,
    analytics: template?.analytics,
    applyForScreens: template?.applyForScreens ?? DEFAULT_SCREENS,
    isNotCoveredState: isKnown && account.isNotCoveredState,
    context,
    isLoading: account.isLoading,
    unread: account.unread,
    modalComponents: {
      unsuspendSuccessModal: (
        <UnsuspendSuccessModal
          ref={successRef}
          isUsingMultiBill={state.isUsingMultiBill}
          firstMonth={account.firstCoveredMonth}
        />
      ),
      unsuspendErrorModal: <UnsuspendErrorModal ref={unsuspendErrorRef} />,
      confirmationModal: (
        <ConfirmationModal
          ref={confirmationRef}
          group={template?.keys.modal}
          values={translationOptions}
          onConfirm={template?.modalCta}
        />
      ),
      reactivationErrorModal: <ReactivationErrorModal ref={reactivationErrorRef} />,
    },
  };
}

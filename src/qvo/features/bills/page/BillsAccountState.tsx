/*
 * Renders the account state card from a template that the parent has already resolved, and adds
 * click logging around the template's action. The template also brings its own modals, which are
 * mounted beside the card so that its action has somewhere to show them.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { AccountStateCard } from '@qvo/features/accountStatus/AccountStateCard';
import { useAccountStatusTemplate } from '@qvo/features/accountStatus/useAccountStatusTemplate';

/** Replaces the bills while the account is out of service. */
export function BillsAccountState({
  template,
}: {
  template: ReturnType<typeof useAccountStatusTemplate>;
}) {
  const { logEvent } = useAnalytics();
  const { cta, analytics, modalComponents } = template;

  const handlePress = () => {
    if (analytics) {
      // `cta_type` is left out of the event when the template has none, rather than sent as an
      // empty property.
      void logEvent(Analytics.Events.HOME_ACCOUNT_STATE_CARD_CLICKED, {
        object_type: ObjectType.CTA,
        ...(analytics.cta_type && { cta_type: analytics.cta_type }),
      });
    }
    void cta?.();
  };

  // The card gets a press handler only if the template has an action; otherwise `cta &&
  // handlePress` passes the missing value on.
  return (
    <>
      <AccountStateCard
        translationKeys={template.translationKeys}
        translationNamespace={template.translationNamespace}
        translationOptions={template.translationOptions}
        icon={template.icon}
        iconAlignment={template.iconAlignment}
        buttonProps={template.buttonProps}
        ctaLoading={template.ctaLoading}
        onCtaPress={cta && handlePress}
      />
      {modalComponents.unsuspendErrorModal}
      {modalComponents.confirmationModal}
      {modalComponents.reactivationErrorModal}
    </>
  );
}

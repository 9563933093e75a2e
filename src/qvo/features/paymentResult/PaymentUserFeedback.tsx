import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useTextParams } from '@qvo/navigation/useTextParams';

import { PaymentUserFeedbackPage } from './feedback/PaymentUserFeedbackPage';

// The result page on each of its routes. What a route fixes wins over a param of the same name.

export const PaymentUserFeedback = () => <PaymentUserFeedbackPage {...useTextParams()} />;

export const BillsPaymentUserFeedback = () => (
  <PaymentUserFeedbackPage {...useTextParams()} isMultiBill="true" />
);

export const EmbedPaymentUserFeedback = () => (
  <PaymentUserFeedbackPage
    {...useTextParams()}
    redirectOnErrorDefaultRoute={Screens.EMBED_PAY_NOW_REVIEW}
  />
);

export const BillsPaymentUserFeedbackContainer = () => (
  <PaymentUserFeedbackPage
    {...useTextParams()}
    redirectOnErrorDefaultRoute={useOnboardingScreens().ONBOARDING_BILLS_PAY_NOW_REVIEW}
    showEmbedAppNudge="true"
    isBillsOnboardingEmbed="true"
  />
);

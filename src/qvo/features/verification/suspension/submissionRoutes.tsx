/*
 * Guards the income and bank link pages of the suspension flow. Both need a valid verification id
 * from the URL and redirect to the error screen without one. The income route first looks at the
 * status and redirects a customer who has already submitted.
 */
import { useState } from 'react';

import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';

import { IncomeVerificationBankLinkPage } from '../bankLink/IncomeVerificationBankLinkPage';
import { IncomeAmountPage } from '../income/IncomeAmountPage';
import { useIVSuspensionRedirect } from '../useSuspensionVerificationStatus';
import { useVerificationIdParam } from './useVerificationIdParam';

export function IVSuspensionSelfReportIncomeRoute() {
  const verificationId = useVerificationIdParam();
  const nextRoute = useIVSuspensionRedirect(verificationId);
  const [isSending, setIsSending] = useState(false);

  // After a submit the form navigates itself. Following the new status too would open two screens.
  if (nextRoute && !isSending) return <Redirect href={nextRoute} />;
  // Checked after the status, so a submission that is already known wins over a missing id.
  if (!verificationId) return <Redirect href={Screens.IV_SUSPENSION_ERROR} />;
  return (
    <IncomeAmountPage
      verificationId={verificationId}
      redirectToBankLink={Screens.IV_SUSPENSION_BANK_LINK}
      redirectToHangTight={Screens.IV_SUSPENSION_HANG_TIGHT}
      onSendingChange={setIsSending}
      translationNamespace="ivSuspension"
      showBackButton
      showHelpButton
    />
  );
}

export function BankLink() {
  const verificationId = useVerificationIdParam();
  // For example, '..%2Fdelete%3Fx%3D' decodes to '../delete?x=', which fails the id pattern and
  // ends here, while 'v-1' passes.
  if (!verificationId) return <Redirect href={Screens.IV_SUSPENSION_ERROR} />;
  return (
    <IncomeVerificationBankLinkPage
      verificationId={verificationId}
      redirectToHangTight={Screens.IV_SUSPENSION_HANG_TIGHT}
    />
  );
}

/*
 * Sends the token and customer id from the mailed link to the server once the screen is mounted,
 * and shows a spinner, an error or a success page with the app store links. If the request fails,
 * the customer's own account may still prove that the address was verified, and then the mutation
 * counts as a success. The outcome is logged, and a success also refreshes the cached account.
 */
import { Analytics } from '@varno/analytics';
import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { wasDoneAnyway } from '@qvo/providers/api/confirmChange';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { getLogger } from '@qvo/utils/logger';

import { LinkOutcome } from './LinkOutcome';
import { useMailedLink } from './useMailedLink';

const { Events } = Analytics;
const logger = getLogger('VerifyEmail');

/** Rejects for a visitor, and another customer's account tells nothing about the link. */
async function isOwnEmailVerified(customerPublicId: string) {
  const { customer } = await callEndpoint('getAccount', {});
  // Both parts must hold. With the link's id "anna", a signed-in "ben" gives false even if his own
  // email is verified, and a reply without a customer gives false as well.
  return customer?.publicId === customerPublicId && customer.emailVerified;
}

/** Verifies the email that the link was sent to, regardless of who is signed in. */
export function VerifyEmail() {
  const { t } = useTranslation('emailVerification');
  const { logEvent } = useAnalytics();
  const { token, cid } = useMailedLink();
  const invalidate = useInvalidateQueryPrefixes();
  const { mutate, isSuccess, isError } = useMutation({
    mutationFn: async (request: {
      pathParams: { customerPublicId: string };
      data: { token: string };
    }) => {
      const { customerPublicId } = request.pathParams;
      try {
        await callEndpoint('emailVerify', request);
      } catch (error) {
        // The account check is handed over as a callback, so it is not run up front. A plain
        // refusal by the server ends without reading the account, while a lost response leads to
        // it.
        const isDone = await wasDoneAnyway(error, () => isOwnEmailVerified(customerPublicId));
        // Throws the error of the verification itself, so onError logs the real cause and not the
        // outcome of the account check.
        if (!isDone) throw error;
      }
    },
    onSuccess: () => {
      void logEvent(Events.VERIFY_EMAIL_LINK_SUCCESS);
      // The cached account may still say that the email is unverified.
      void invalidate([getGetAccountQueryKey()]);
    },
    onError: (error, { pathParams, data }) => {
      void logEvent(Events.VERIFY_EMAIL_LINK_FAILURE, {
        customerId: pathParams.customerPublicId,
        isTokenQueryParamPresent: Boolean(data.token),
      });
      logger.error('Email verification failed:', undefined, error);
    },
  });

  useEffect(() => {
    // TanStack Query keeps mutate stable between renders, so the effect sends again only when the
    // link's values change.
    if (token && cid) mutate({ pathParams: { customerPublicId: cid }, data: { token } });
  }, [token, cid, mutate]);

  // Without a token or id the effect sends nothing and isSuccess stays false, so this check has to
  // come before the spinner, which would otherwise never end.
  if (!token || !cid || isError) {
    return (
      <LinkOutcome
        testID="email-verification-error"
        title={t('emailVerificationErrorTitle')}
        subtitle={t('emailVerificationErrorSubtitle')}
      />
    );
  }
  // Covers the idle state too, so the first render, before the effect has run, already shows the
  // spinner.
  if (!isSuccess) {
    return <FullScreenLoadingSpinner testID="email-verification-progress-spinner" />;
  }
  return (
    <LinkOutcome
      isSuccess
      testID="email-verification-success"
      title={t('emailVerificationTitle')}
      subtitle={t('emailVerificationSubtitle')}
    >
      <Typography
        type="body.bold"
        align="center"
        testID="email-verification-success-download-title"
      >
        {t('emailVerificationDownloadTitle')}
      </Typography>
      <AppStoreLinks message="" pageName="emailVerification" />
    </LinkOutcome>
  );
}

import { Analytics } from '@varno/analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getGetAccountQueryKey, useEmailVerify } from '@qvo/providers/api/codegen/account/account';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { getLogger } from '@qvo/utils/logger';

import { LinkOutcome } from './LinkOutcome';
import { useMailedLink } from './useMailedLink';

const { Events } = Analytics;
const logger = getLogger('VerifyEmail');

/** Verifies the email that the link was sent to, regardless of who is signed in. */
export function VerifyEmail() {
  const { t } = useTranslation('emailVerification');
  const { logEvent } = useAnalytics();
  const { token, cid } = useMailedLink();
  const invalidate = useInvalidateQueryPrefixes();
  const { mutate, isSuccess, isError } = useEmailVerify({
    mutation: {
      onSuccess: () => {
        void logEvent(Events.VERIFY_EMAIL_LINK_SUCCESS);
        void invalidate([getGetAccountQueryKey()]);
      },
      onError: (error, { pathParams, data }) => {
        void logEvent(Events.VERIFY_EMAIL_LINK_FAILURE, {
          customerId: pathParams.customerPublicId,
          isTokenQueryParamPresent: Boolean(data.token),
        });
        logger.error('Email verification failed:', undefined, error);
      },
    },
  });

  useEffect(() => {
    if (token && cid) mutate({ pathParams: { customerPublicId: cid }, data: { token } });
  }, [token, cid, mutate]);

  if (!token || !cid || isError) {
    return (
      <LinkOutcome
        testID="email-verification-error"
        title={t('emailVerificationErrorTitle')}
        subtitle={t('emailVerificationErrorSubtitle')}
      />
    );
  }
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

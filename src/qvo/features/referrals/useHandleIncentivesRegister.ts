/*
 * Registers a referred newcomer with the server, using the link parameters held by the referral
 * context. A condition computed on each render combines those parameters with the account and
 * onboarding state, and an effect sends the request when it turns true. The outcome goes only to
 * analytics and the log.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useIncentivesRegister } from '@qvo/providers/api/codegen/account/account';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import { getLogger } from '@qvo/utils/logger';

import { useReferralParams } from './useReferralParams';

const {
  ReferralsIncentivesRegisterErrorAnalyticsEvent,
  ReferralsIncentivesRegisterSuccessAnalyticsEvent,
} = AnalyticsV2.ReferralsEvents;

/**
 * Retries come after the first try, so a failing registration is sent up to four times before the
 * error is reported.
 */
const REPEATS = 3;
const logger = getLogger('useHandleIncentivesRegister');

const toText = (number: number | null | undefined) => number?.toString();

/** Tells the server once who recommended the app to the new customer. */
export function useHandleIncentivesRegister() {
  const { logEvent } = useAnalytics();
  const firstName = useAccount().accountData?.customer?.firstName;
  const { userNeedsToOnboard } = useOnboardingStatus();
  const { referralInformation: referral = {} } = useReferralParams();
  const { mutateAsync: register, isIdle } = useIncentivesRegister({ mutation: { retry: REPEATS } });

  // As an effect event this reads the latest referral without making it a dependency of the effect
  // below.
  const send = useEffectEvent(async () => {
    const { referralId = '', referringUserId = '', im_ref, iradtype } = referral;
    const click = {
      im_ref,
      iradid: toText(referral.iradid),
      irpid: toText(referral.irpid),
      ircid: toText(referral.ircid),
      iradtype,
    };
    try {
      await register({ params: { referralId, ...click } });
    } catch (error) {
      void logEvent(ReferralsIncentivesRegisterErrorAnalyticsEvent());
      logger.error('Error registering incentives', undefined, error);
      return;
    }
    void logEvent(
      ReferralsIncentivesRegisterSuccessAnalyticsEvent({
        referral_id: referralId,
        ...click,
        referring_user_id: referringUserId,
      }),
    );
    logger.info('Incentives registration successful.');
  });

  // A referralId without a referringUserId is not enough, while im_ref alone is; referralId is
  // then sent as ''.
  const isReferred = Boolean((referral.referralId && referral.referringUserId) || referral.im_ref);
  // isIdle turns false when the request starts and stays false after success or failure, which
  // prevents a second send.
  const isDue = Boolean(firstName) && isReferred && userNeedsToOnboard && isIdle;
  useEffect(() => {
    if (isDue) void send();
  }, [isDue]);
}

/*
 * Shows the offer to customers who have not accepted both agreements and accepts the two with one
 * button. The hook holds the logic and the page only draws it. After a successful acceptance the
 * agreements are fetched again, and ReferAFriend, which reads them too, then puts the share page
 * in place of this one. Nothing here navigates.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useLoggedScreenView } from '@qvo/analytics/screenViews/useLoggedScreenView';
import { HeartMailImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { areTermsLoading } from '@qvo/providers/api/reads';
import { getLogger } from '@qvo/utils/logger';

import { useReferrals } from '../useReferrals';
import { Disclaimer, OfferText } from './ReferralTexts';

const { Events, Screens } = Analytics;
const { stacks } = getTheme().spacing;

const logger = getLogger('referrals-welcome');

/**
 * Gathered in one object and passed to the hook, so the hook itself names no event of this page.
 */
const WELCOME_EVENTS = {
  startCtaClickedEvent: Events.REFERRALS_WELCOME_START_CTA_CLICKED,
  acceptAgreementSuccessEvent: Events.REFERRALS_WELCOME_ACCEPT_AGRMNT_SUCCESS,
  acceptAgreementFailureEvent: Events.REFERRALS_WELCOME_ACCEPT_AGRMNT_FAILURE,
  tsAndCsClickedEvent: Events.REFERRALS_WELCOME_TS_AND_CS_CLICKED,
};

function useReferralsWelcome(events: typeof WELCOME_EVENTS) {
  const { logEvent } = useAnalytics();
  const { referralsAgreement, raffleAgreement, agreementReads, refetchReferralsAgreements } =
    useReferrals();
  const { accept } = useAcceptDocuments();
  const { isBusy, run } = useBusyUntilAway();

  // The work runs inside run, which supplies the busy state for the button. Each path ends in
  // false, since no path moves to another screen by itself.
  const handleOnNext = () =>
    run(async () => {
      void logEvent(events.startCtaClickedEvent);
      try {
        // Either entry may still be undefined. The state of their loading goes along as terms, so
        // accept has both to work with.
        const documents = [referralsAgreement, raffleAgreement];
        // A falsy result stops here with neither the success nor the failure event, and the
        // customer stays on this page. Only something thrown reaches the catch.
        if (!(await accept(documents, { terms: agreementReads }))) return false;
        void logEvent(events.acceptAgreementSuccessEvent);
        // Without this the app would go on showing the agreements as not accepted, and the welcome
        // page would stay. Awaiting it keeps the work going until the new state has arrived.
        await refetchReferralsAgreements();
      } catch (error) {
        void logEvent(events.acceptAgreementFailureEvent);
        // The error is logged and not thrown on, so the button can be pressed again for another
        // try.
        logger.error('Referrals Welcome - Accept agreements error', undefined, error);
      }
      return false;
    });

  // Both links log the same event, so it does not tell which document was opened. If the agreement
  // is undefined, the press is logged and opens nothing.
  const onPressAgreement = (agreement: AgreementContent | undefined) => () => {
    void logEvent(events.tsAndCsClickedEvent);
    agreement?.onPress();
  };

  // The button also counts as busy while the terms load, not only during the acceptance.
  return {
    handleOnNext,
    isBusy: isBusy || areTermsLoading(agreementReads),
    openTerms: onPressAgreement(referralsAgreement),
    openSweepstakes: onPressAgreement(raffleAgreement),
  };
}

export function ReferralsWelcomePage() {
  const { t } = useTranslation('referrals');
  const { handleOnNext, isBusy, openTerms, openSweepstakes } = useReferralsWelcome(WELCOME_EVENTS);
  useLoggedScreenView(Screens.REFERRALS_WELCOME);

  return (
    <Page backgroundColor="brand" stickyFooter>
      <Page.Content alignX="center" gap={stacks.spacing_100}>
        <HeartMailImage />
        <Typography type="hero.lg" align="center">
          {t('header')}
        </Typography>
        <OfferText i18nKey="body" />
      </Page.Content>
      <Page.Footer backgroundColor="brand" gap={stacks.spacing_75}>
        <Button
          label={t('cta')}
          loading={isBusy}
          onPress={() => void handleOnNext()}
          testID="referrals-welcome-cta"
        />
        <Disclaimer
          i18nKey="disclaimer"
          terms={{ onPress: openTerms, testID: 'referrals-welcome-agreement-link' }}
          sweepstakes={{
            onPress: openSweepstakes,
            testID: 'referrals-welcome-monthly-raffle-link',
          }}
        />
      </Page.Footer>
    </Page>
  );
}

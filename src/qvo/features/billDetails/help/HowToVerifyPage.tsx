/*
 * Shows the questions about verifying the bank account and logs each one that is opened. The rent
 * list is the default and gives way to an OAuth list when the feature flag is on; a caller passing
 * another list keeps it regardless of the flag. The same decision picks both the texts and the
 * event names, so the two stay matched. A household-bill variant reuses the page with its own list
 * and help article.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import { FaqCard } from './FaqCard';

const { HowToVerifyAccordionOpenedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;

/**
 * Serves both as the default list and as the test for whether the OAuth list may replace it.
 */
const RENT_FAQS = 'dda.faqs';
/**
 * Matched to the questions by position: opening the first logs how_do_i_know. Reordering or adding
 * questions in the translations needs the same change here, since an index past the end gives
 * undefined.
 */
const STANDARD_OBJECT_TYPES = ['how_do_i_know', 'what_do_i_need', 'can_i_use'];
const OAUTH_OBJECT_TYPES = ['how_do_i_know', 'can_i_use_plaid', 'what_if_no_plaid'];

interface Props {
  /** Of a list in `oaHelpMenu`. */
  faqsKey?: string;
  /**
   * Opened from the helpArticleLink markup inside the answers.
   */
  helpArticleLink?: string;
}

/** Questions about verifying the bank account in a portal. */
export function HowToVerifyPage({
  faqsKey = RENT_FAQS,
  helpArticleLink = OrvaLink.DDA_BANK_VERIFICATION_HELP_ARTICLE,
}: Props) {
  const { logEvent } = useAnalytics();
  const { openHelpLink } = useHelpLinks();
  const { isOnboarding } = useUserOnboardingFlow();
  const { payType } = useBillStatus(!isOnboarding);
  const isOAuthOn = useFeatureFlag(LaunchDarklyFeatureFlag.OAuthFlowEnabled);

  // Both conditions are needed. With the flag on but faqsKey set to 'ccOaDda.faqs', this is false,
  // so that list and the standard event names stay in use.
  const isOAuth = isOAuthOn && faqsKey === RENT_FAQS;
  const logOpened = (index: number) =>
    void logEvent(
      HowToVerifyAccordionOpenedAnalyticsEvent({
        object_type: (isOAuth ? OAUTH_OBJECT_TYPES : STANDARD_OBJECT_TYPES)[index],
        integration_type: toIntegrationType(payType, 'STANDARD_DDA'),
      }),
    );

  return (
    <Page>
      <Page.Content>
        <FaqCard
          namespace="oaHelpMenu"
          faqsKey={isOAuth ? 'dda.faqsOAuth' : faqsKey}
          components={{
            helpArticleLink: (
              <LinkText
                inline
                onPress={() => void openHelpLink(helpArticleLink)}
                testID="dda-how-to-verify-faq-help-article-link"
              />
            ),
          }}
          onOpen={logOpened}
          testID="dda-how-to-verify"
          itemTestID="dda-how-to-verify-faq"
        />
      </Page.Content>
    </Page>
  );
}

/**
 * Passing its own key keeps this screen off the OAuth list.
 */
export const CCOAHowToVerifyDDAScreen = () => (
  <Box sizing="fluid" background="tokens.background.dark">
    <HowToVerifyPage
      faqsKey="ccOaDda.faqs"
      helpArticleLink={OrvaLink.CC_OA_BANK_VERIFICATION_HELP_ARTICLE}
    />
  </Box>
);

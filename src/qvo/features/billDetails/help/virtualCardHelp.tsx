/*
 * Offers the questions about paying with the virtual card, in one version for rent and one for
 * household bills. Both hand a translated list to FaqCard, but the rent version alone logs which
 * question was opened.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Page } from '@qvo/design-system/page/Page';

import { FaqCard } from './FaqCard';

const { VcHelpMenuClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;

/**
 * Matched by position to the questions under vc.faqs, so the order here must follow the order
 * there. Opening the second question, index 1, logs how_long_use_vc_accordion_opened.
 */
const OBJECT_TYPES = [
  'how_do_i_pay_vc_accordion_opened',
  'how_long_use_vc_accordion_opened',
  'what_happens_vc_accordion_opened',
  'request_refund_vc_accordion_opened',
];

/** Questions about paying rent with the virtual card. */
export function VCHelpMenu() {
  const { logEvent } = useAnalytics();
  const logOpened = (index: number) =>
    void logEvent(VcHelpMenuClickedAnalyticsEvent({ object_type: OBJECT_TYPES[index] }));

  return (
    <Page>
      <Page.Content>
        <FaqCard
          namespace="oaHelpMenu"
          faqsKey="vc.faqs"
          onOpen={logOpened}
          testID="vc-help-menu"
          itemTestID="vc-help-menu-faq"
        />
      </Page.Content>
    </Page>
  );
}

/** The same for a household bill. */
export const CCOANeedHelpVCScreen = () => (
  <Page backgroundColor="dark" testID="cc-oa-need-help-vc-screen">
    <Page.Content>
      <FaqCard
        namespace="multiBill"
        faqsKey="ccOaNeedHelpVc.faqs"
        testID="cc-oa-need-help-vc"
        itemTestID="cc-oa-vc-help-faq"
      />
    </Page.Content>
  </Page>
);

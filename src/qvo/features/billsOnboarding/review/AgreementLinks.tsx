/*
 * Writes a disclaimer followed by links to its documents, separated so that they read as one
 * sentence. Pressing a link logs which document it was and then runs the handler the agreement
 * brought along.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Fragment } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';

const { CcScreenOfferDetailsClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

interface Props {
  disclaimer: string;
  /**
   * The type is the React key as well as the logged value, so it must be unique within the list.
   */
  agreements: readonly AgreementContent[];
}

/** The disclaimer and its documents as one sentence: "…: A, B, and C". */
export function AgreementLinks({ disclaimer, agreements }: Props) {
  const { logEvent } = useAnalytics();

  // The log is not awaited, so a slow or failing request does not hold up the document.
  const open = ({ type, onPress }: AgreementContent) => {
    void logEvent(
      CcScreenOfferDetailsClickedAnalyticsEvent({ object_name: 'hyperlink', hyperlink: type }),
    );
    onPress();
  };

  // Three documents give " A", ", B" and ", and C"; two give "A, and B". A single one gets no
  // "and", and an empty list leaves the disclaimer alone. The colon has to come from the
  // disclaimer text, as no code adds it.
  return (
    <Typography type="label.sm" color="tokens.text.subdued">
      {disclaimer}
      {agreements.map((agreement, index) => (
        <Fragment key={agreement.type}>
          {index === 0 ? ' ' : ', '}
          {index > 0 && index === agreements.length - 1 ? 'and ' : ''}
          <LinkText
            inline
            type="label.sm"
            onPress={() => open(agreement)}
            testID={agreement.testID}
          >
            {agreement.name}
          </LinkText>
        </Fragment>
      ))}
    </Typography>
  );
}

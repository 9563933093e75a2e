/*
 * Writes the legal sentence above or around a payment, with tappable agreement names. The credit
 * score disclosure is placed inside the translated text, while the other agreements are appended
 * after it as a list.
 */
import { Fragment } from 'react';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import { Trans } from '@qvo/locales/Trans';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

const AgreementLink = ({ agreement }: { agreement: AgreementContent }) => (
  <LinkText
    inline
    type="body.md"
    onPress={agreement.onPress}
    testID={`agreement-${agreement.type}`}
  >
    {agreement.name}
  </LinkText>
);

/**
 * Takes the number of agreements still to come. For three, the calls get 2, 1 and 0, which gives
 * "A, B and C."
 */
const getSeparator = (left: number) => {
  if (left === 0) return '.';
  return left === 1 ? ' and ' : ', ';
};

interface AgreementDisclaimerProps {
  variant: 'oneTime.v1' | 'oneTime.v2' | 'loan.v2';
  agreements: readonly AgreementContent[];
}

export function AgreementDisclaimer({ variant, agreements }: AgreementDisclaimerProps) {
  const isDisclosure = ({ type }: AgreementContent) =>
    type === AgreementType.CREDIT_SCORE_DISCLOSURE;
  const disclosure = agreements.find(isDisclosure);
  // The disclosure is left out so that it is not linked twice. If no other agreement remains,
  // nothing is appended, not even the full stop.
  const named = agreements.filter((agreement) => !isDisclosure(agreement));
  return (
    <Typography type="body.md" testID="review-and-pay-disclaimer">
      <Trans
        ns="makePayment"
        i18nKey={`payment.disclaimer.${variant}`}
        components={{
          creditScoreDisclosure: disclosure ? <AgreementLink agreement={disclosure} /> : <></>,
        }}
      />
      {named.map((agreement, index) => (
        <Fragment key={agreement.type}>
          <AgreementLink agreement={agreement} />
          {getSeparator(named.length - 1 - index)}
        </Fragment>
      ))}
    </Typography>
  );
}

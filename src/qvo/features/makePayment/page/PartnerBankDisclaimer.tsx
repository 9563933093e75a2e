/*
 * Draws the bank disclaimer as one translated sentence with three links, each wired to an entry in
 * the list of agreements it is given.
 */
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import { usePatriotBankAgreements } from '@qvo/features/agreements/usePatriotBankAgreements';
import { Trans } from '@qvo/locales/Trans';

/**
 * Compared with the testID of each agreement, so this value and the one below must stay equal to
 * the ids in that list. An id that is not found leaves its link without an onPress.
 */
const FEE_SCHEDULE = 'patriot-fee-schedule';
const PRIVACY_POLICY = 'patriot-privacy-policy';

type Agreements = ReturnType<typeof usePatriotBankAgreements>['patriotAgreements'];

export function PartnerBankDisclaimer({ agreements }: { agreements: Agreements }) {
  const { t } = useTranslation('makePayment');
  // Accepts undefined because a lookup can miss. The cardholder link is taken by position, as the
  // first agreement, so the order of the list matters for it.
  const link = (agreement: Agreements[number] | undefined) => (
    <LinkText inline type="body.sm" onPress={agreement?.onPress} testID={agreement?.testID} />
  );

  return (
    <Typography
      type="body.sm"
      color="tokens.text.subdued"
      align="center"
      testID="virtual-card-disclaimer"
    >
      <Trans
        t={t}
        i18nKey="payment.disclaimer.virtualCard"
        components={{
          cardHolderLink: link(agreements[0]),
          feeScheduleLink: link(agreements.find(({ testID }) => testID === FEE_SCHEDULE)),
          privacyPolicyLink: link(agreements.find(({ testID }) => testID === PRIVACY_POLICY)),
        }}
      />
    </Typography>
  );
}

/*
 * Turns the notice that explains a funds restriction into text, one layout for each kind. Where
 * the user can settle the matter by paying, the text ends in a link to the payment screen. The two
 * links differ in the route params they send.
 */
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { formatDollarAmount } from '@qvo/utils/money';

import type { FundsNotice } from './getFundsRestrictions';

const payBalance = () => router.navigate(Screens.MAKE_PAYMENT);

/**
 * Opens the same screen as payBalance, but with params that mark a reactivation. They are the
 * string 'true', not a boolean.
 */
const payMembershipFees = () =>
  router.navigate({
    pathname: Screens.MAKE_PAYMENT,
    params: { isReactivationFlow: 'true', forceTemplateExperience: 'true' },
  });

export function FundsNoticeText({ notice }: { notice: FundsNotice }) {
  const { t } = useTranslation('paymentMethods');
  // There is no default case, so a kind added to FundsNotice needs a case here or the function
  // returns undefined.
  switch (notice.kind) {
    // This text arrives finished in the notice, so it does not pass through t().
    case 'ineligible':
      return <Typography type="body.md">{notice.text}</Typography>;
    case 'dispute':
      return (
        <Typography type="body.md">
          {t('disputeAmountText', {
            amount: formatDollarAmount(notice.amount, { showCents: false }),
          })}
        </Typography>
      );
    case 'fraud':
      return <Typography type="body.md">{t('fraudBlockedMessage')}</Typography>;
    case 'balanceOwed':
      return (
        <Typography type="body.md">
          {t('balanceBlockedMessage')}{' '}
          <LinkText inline type="body.md" onPress={payBalance}>
            {t('balanceBlockedPayCta')}
          </LinkText>
        </Typography>
      );
    case 'feesOwed':
      return (
        <>
          <Typography type="body.bold">{t('deactivatedMmfBannerTitle')}</Typography>
          <Typography>
            {t('deactivatedMmfBannerBody')}{' '}
            <LinkText inline onPress={payMembershipFees}>
              {t('deactivatedMmfBannerCta')}
            </LinkText>
          </Typography>
        </>
      );
  }
}

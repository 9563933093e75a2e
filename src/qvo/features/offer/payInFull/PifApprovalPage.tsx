/*
 * Lays out the pay-in-full approval page: the rent due with its breakdown, the membership fee, the
 * autopay card, a link about fees and the continue button. It keeps no state of its own. Amounts
 * for the two rows arrive already formatted, the remaining fee figures pass through untouched to
 * the link, and both presses go back to the caller.
 */
import { useTranslation } from 'react-i18next';

import { CalendarIcon, SparkleBillImage, TransactionOutlineIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { LearnMoreFeesLink } from '../approved/LearnMoreFeesLink';
import type { FeeFigures } from '../approved/OnboardingFeesModal';
import { PaymentRow } from '../approved/PaymentRow';
import { RentAutopayCard } from '../autopay/RentAutopayCard';

const { stacks } = getTheme().spacing;
const ICON_SIZE = 24;

/**
 * The figures inherited from FeeFigures are the ones the fees link needs; the props declared here
 * are used by the page itself.
 */
interface PifApprovalPageProps extends FeeFigures {
  /**
   * The amount at the end of the rent row. The next two props are its parts and appear only in the
   * subtitle, so the three have to agree: $909.00 above, made of $900.00 and $9.00. Nothing here
   * adds them up.
   */
  rentTotalAmount: string;
  rentAmount: string;
  bpFee: string;
  membershipFeeAmount: string;
  /**
   * Display only. A press on the card calls onAutopayPress, and the new state has to come back in
   * through this prop.
   */
  autopayEnabled: boolean;
  onContinue: () => void;
  onAutopayPress: () => void;
}

/**
 * Whatever isn't named in this list lands in figures and is spread onto the fees link. A prop
 * added to the interface for the page itself must therefore be named here too, or it ends up on
 * the link instead.
 */
export function PifApprovalPage({
  rentTotalAmount,
  rentAmount,
  bpFee,
  membershipFeeAmount,
  autopayEnabled,
  onContinue,
  onAutopayPress,
  ...figures
}: PifApprovalPageProps) {
  const { t } = useTranslation('onboardingPifApproval');
  return (
    <Page backgroundColor="brand" testID="pif-approval-page">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Stack space={stacks.spacing_50} align="center">
            <SparkleBillImage />
            <Typography type="hero.lg" align="center" testID="pif-approval-title">
              {t('title')}
            </Typography>
            <Typography align="center" testID="pif-approval-subtitle">
              {t('subtitle')}
            </Typography>
          </Stack>
          <Surface radius="xxxl" padding={stacks.spacing_100} testID="pif-approval-card">
            <Stack space={stacks.spacing_100}>
              <PaymentRow
                testID="pif-approval-rent-due"
                icon={<CalendarIcon width={ICON_SIZE} height={ICON_SIZE} />}
                title={t('whenRentIsDueLabel')}
                subtitle={t('paymentBreakdown', { rentAmount, bpFee })}
                amount={rentTotalAmount}
              />
              <Divider testID="pif-approval-divider" />
              <PaymentRow
                testID="pif-approval-membership-fee"
                icon={<TransactionOutlineIcon width={ICON_SIZE} height={ICON_SIZE} />}
                title={t('membershipFeeLabel')}
                amount={membershipFeeAmount}
              />
            </Stack>
          </Surface>
          <RentAutopayCard autopayStatus={autopayEnabled} openModal={onAutopayPress} />
          <LearnMoreFeesLink
            {...figures}
            shouldLogPifAnalytics
            testID="pif-approval-learn-more"
            label={t('learnMoreLink')}
          />
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button testID="pif-approval-cta" label={t('cta')} onPress={onContinue} />
      </Page.Footer>
    </Page>
  );
}

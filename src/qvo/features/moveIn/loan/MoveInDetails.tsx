/*
 * Shows a move-in customer the total cost, the repayment progress with its timeline, and the
 * property. The account supplies the biller's id and the property, and that id keys the payment
 * schedule from which the amounts come. Nothing is drawn until both are there. A flag adds the
 * cost breakdown, and an early schedule swaps the progress for a notice.
 */
import { useTranslation } from 'react-i18next';

import { HourglassSecondaryIcon } from '@qvo/assets/icons';
import { Card } from '@qvo/design-system/cards/Card';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { BillBreakdown } from '@qvo/features/billDetails/BillBreakdown';
import { PropertyDetails } from '@qvo/features/billDetails/PropertyDetails';
import { PaymentProgress } from '@qvo/features/home/PaymentProgress';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';

import { InlineMessage } from '../InlineMessage';
import { PaymentStatusTracker } from './PaymentStatusTracker';

const { MOVE_IN } = ProductConnectionCategoryType;
const { stacks } = getTheme().spacing;

/**
 * `as const` keeps 'xxxl' and the colour token as literal types; as plain strings they would not
 * fit props that accept a fixed set of names.
 */
const card = {
  borderRadius: 'xxxl',
  color: 'tokens.background.lighter',
  gap: stacks.spacing_100,
} as const;

/** A move-in customer's costs, repayment and property. */
export function MoveInDetails() {
  const { t } = useTranslation('moveInHome');
  const showsBreakdown = useFeatureFlag(AmplitudeFeatureFlag.MoveInBillPull);
  const account = useAccount();
  // Hooks must run on every render, so the schedule hook is called even before the account has
  // loaded, and the empty string stands in for the id until then.
  const { billerAccountPublicId = '' } = account;
  const schedule = usePaymentStatus({ billerAccountPublicId }, { product: MOVE_IN });
  const { totalAmount, amountPaid, paymentNumber } = schedule;
  // Payment numbers below 2 count as setting up: at 1 the progress is hidden and the delay message
  // shown, at 2 it is the other way round.
  const isSettingUp = paymentNumber < 2;

  const unread = getUnread(schedule);
  // Both conditions are needed: while the account loads the schedule may have nothing unread to
  // report, yet the id is not known. Below this line the amounts can be formatted.
  if (account.isLoading || unread.length > 0) return <PageNotLoaded reads={unread} />;
  return (
    <Page>
      <Page.Content gap={stacks.spacing_100}>
        <Card {...card}>
          <Typography type="hero.lg.number" testID="move-in-total">
            {formatDollarAmount(totalAmount, { showCents: false })}
          </Typography>
          {showsBreakdown && <BillBreakdown />}
        </Card>
        <Card {...card}>
          <PaymentProgress
            isDetails
            totalAmount={totalAmount}
            amountPaid={amountPaid}
            hideProgress={isSettingUp}
          />
          <PaymentStatusTracker
            billerAccountPublicId={billerAccountPublicId}
            product={MOVE_IN}
            testID="payment-status-tracker"
          />
          {isSettingUp && (
            <InlineMessage
              variant="subdued"
              Icon={HourglassSecondaryIcon}
              headline={t('ffDelayTitle')}
              body={t('ffDelayDescription')}
            />
          )}
        </Card>
        <PropertyDetails
          propertyName={account.billerName ?? ''}
          propertyContact={account.billerContactName}
          billerAddress={account.billerAddress}
        />
      </Page.Content>
    </Page>
  );
}

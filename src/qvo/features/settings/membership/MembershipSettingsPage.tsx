/*
 * Builds the membership page from several hooks that feed one another. The account supplies the
 * IDs and status, the cancellation hook turns these into canceled and inactive flags, and the
 * credit line hook takes those flags in turn. The loading states are then merged into one, which
 * drives the spinner and also holds back the service issue's view event. The exported page first
 * decides which product's home the content belongs to and then renders the content inside it.
 */
import { useTranslation } from 'react-i18next';

import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { InfoButton } from '@qvo/features/fees/InfoButton';
import { getMembershipFeeDay } from '@qvo/features/fees/membershipFeeDate';
import { useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { ServiceIssue } from '@qvo/features/serviceIssues/ServiceIssue';
import { ServiceIssueLight } from '@qvo/features/serviceIssues/ServiceIssueLight';
import { useServiceIssueTemplate } from '@qvo/features/serviceIssues/useServiceIssueTemplate';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { canBeCanceled } from '@qvo/providers/product/decideProduct';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { ordinalSuffixFor } from '@qvo/utils/dates';
import { useMapPaymentsToPaymentSchedulePayment } from '@qvo/features/fees/useMapPaymentsToPaymentSchedulePayment';

import { CancelMembershipSheets } from '../cancel/CancelMembershipSheets';
import { useCancelMembership } from '../cancel/useCancelMembership';
import { MmfDetailsModal } from '../MmfDetailsModal';
import { CreditLineModal } from './CreditLineModal';
import { MembershipStatusPill } from './MembershipStatusPill';
import { useCreditLine } from './useCreditLine';
import { useMembershipServiceIssue } from './useMembershipServiceIssue';

const { SPLIT_RENT, UTILITIES } = ProductConnectionCategoryType;

/**
 * Adapts a service issue template to one of two card designs. The prop type is derived from the
 * hook's return type, so a change to the template shows up here as a type error.
 */
function ServiceIssueCard({ template }: { template: ReturnType<typeof useServiceIssueTemplate> }) {
  const {
    translationKeys,
    translationNamespace,
    translationOptions,
    leftCtaAction,
    rightCtaAction,
  } = template;
  // Holds what both designs share. Without a left action, leftCTA stays undefined instead of
  // becoming an object with no handler.
  const card = {
    testID: 'service-issue',
    translationKeys,
    translationNamespace,
    translationOptions,
    leftCTA: leftCtaAction && { onPress: leftCtaAction },
  };
  // The right button differs between the designs: the standard card asks for the minimal button
  // type, and the light one is given a handler alone.
  return template.useLightVariant ? (
    <ServiceIssueLight {...card} rightCTA={rightCtaAction && { onPress: rightCtaAction }} />
  ) : (
    <ServiceIssue
      {...card}
      rightCTA={rightCtaAction && { onPress: rightCtaAction, type: 'minimal' }}
    />
  );
}

interface FeeProps {
  header: string;
  amount: string;
  subtext?: string;
  /**
   * Day of the month on which the fee falls. Leave it out when there is no recurring charge to
   * announce.
   */
  day?: number;
}

function MembershipFee({ header, amount, subtext, day }: FeeProps) {
  const { t } = useTranslation('membership');
  // A day of 5 gives the translated lead-in followed by "5th". Without a day the text is empty,
  // and if subtext is empty too, the whole second line is dropped.
  const monthlyText = day ? `${t('monthlyOn')} ${ordinalSuffixFor(day)}` : '';
  return (
    <Stack space={1} testID="membership-fee">
      <ListItem
        label={header}
        trailing={amount ? <Typography type="number">{amount}</Typography> : null}
      />
      {subtext || monthlyText ? (
        <Stack horizontal space={4} alignX="between">
          <Typography type="body.sm" color="tokens.text.subdued">
            {subtext}
          </Typography>
          <Typography type="body.sm" color="tokens.text.subdued">
            {monthlyText}
          </Typography>
        </Stack>
      ) : null}
    </Stack>
  );
}

/**
 * Hook order matters here, because later hooks take results of earlier ones: account, then
 * cancellation, then credit line, and the service issue after the merged loading flag.
 */
function MembershipPage() {
  const { t } = useTranslation('membership');
  const {
    billerAccountPublicId,
    productStatus,
    offerId,
    refetch,
    isLoading: isAccountLoading,
  } = useAccount();
  // The result is kept whole because the page needs its flags and its press handler, while
  // CancelMembershipSheets at the bottom takes the entire object. Page and sheets thus share one
  // cancellation state; calling the hook a second time for the sheets could split it.
  const cancellation = useCancelMembership({
    billerAccountPublicId,
    productStatus,
    refetchAccount: refetch,
    redirectOnSuccessRoute: Screens.MEMBERSHIP,
  });
  const { isCanceled, isInactive } = cancellation;
  // The modal ref is taken out by name since it goes to CreditLineModal; the rest keeps the
  // creditLine prefix, which avoids a clash with the other isLoading and unread values.
  const { creditLineModalRef, ...creditLine } = useCreditLine({ offerId, isCanceled, isInactive });
  const {
    currentMembershipPaymentCard: card,
    paymentsLoading,
    ...fee
  } = useMapPaymentsToPaymentSchedulePayment();
  const { payments, membershipPayment } = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true },
  );
  // Deactivated is tested separately from isInactive, and both lead to the same "no fee" text
  // below.
  const isDeactivated = productStatus === ProductConnectionStatus.DEACTIVATED;
  const enforcement = useMmfEnforcement(isDeactivated);

  // Reads of the fee and of the credit line that did not come through. One entry from either
  // source is enough to put the NotLoaded notice in place of the fee, so a failed offer read also
  // hides the fee.
  const unread = [...fee.unread, ...creditLine.unread];
  const isLoading =
    paymentsLoading ||
    isAccountLoading ||
    creditLine.isLoading ||
    cancellation.isLoading ||
    enforcement.isLoading;
  // Has to follow isLoading, which it uses to delay the view event until the page content is
  // visible.
  const { serviceIssue, mmfDetailsRef } = useMembershipServiceIssue(isLoading);

  // The fee area is chosen in order. An inactive or deactivated membership gets the "no fee" text
  // first, so failed reads do not matter there. Next comes NotLoaded if anything is unread, and
  // last the actual fee, whose day is passed when there is a membership payment. The three modals
  // sit beside the spinner wrapper and not inside it, so their refs do not depend on whether the
  // page content is being shown.
  return (
    <>
      <BehindSpinner isLoading={isLoading}>
        <Page>
          <Page.Content gap={5}>
            {serviceIssue && <ServiceIssueCard template={serviceIssue} />}
            <ListItem
              testID="membership-status"
              label={t('membershipStatus')}
              trailing={
                <MembershipStatusPill
                  productStatus={productStatus}
                  unpaidMmfCount={enforcement.unpaidMmfCount}
                />
              }
            />
            <Divider />
            {isInactive || isDeactivated ? (
              <MembershipFee header={card.membershipHeader} amount={t('inactiveStateNoFee')} />
            ) : unread.length > 0 ? (
              <NotLoaded reads={unread} />
            ) : (
              <MembershipFee
                header={card.membershipHeader}
                amount={card.membershipPaymentText}
                subtext={card.subtext}
                day={membershipPayment && getMembershipFeeDay(payments)}
              />
            )}
            {creditLine.showCreditLine && (
              <>
                <Divider />
                <ListItem
                  testID="membership-credit-line"
                  content={
                    <Stack horizontal space={2} align="center">
                      <Typography type="label">{t('orvaCreditLineHeader')}</Typography>
                      <InfoButton
                        subject={t('orvaCreditLineHeader')}
                        testID="membership-info-icon"
                        onPress={creditLine.onPressCreditLineModal}
                      />
                    </Stack>
                  }
                  trailing={<Typography type="number">{creditLine.formattedCreditLine}</Typography>}
                />
                <Divider />
              </>
            )}
          </Page.Content>
          <Page.Footer>
            {!isCanceled && (
              <LinkButton
                color="destructive"
                label={t('cancelAccountCta')}
                testID="cancel-membership-link-button"
                onPress={cancellation.onPressCancelAccount}
              />
            )}
          </Page.Footer>
        </Page>
      </BehindSpinner>
      <CreditLineModal ref={creditLineModalRef} />
      <MmfDetailsModal ref={mmfDetailsRef} />
      <CancelMembershipSheets cancellation={cancellation} />
    </>
  );
}

/** The membership's status, fee and credit line, and the way to cancel it. */
export function MembershipSettingsPage() {
  const { account } = useAccountProducts();
  // A loan has no membership. That of the bills has this page only once the rent is canceled.
  const products = canBeCanceled(SPLIT_RENT, account) ? [SPLIT_RENT] : [UTILITIES, SPLIT_RENT];
  return (
    <InHomeOf products={products}>
      <MembershipPage />
    </InHomeOf>
  );
}

/*
 * Shows the customer's names, email and phone and, for some bills customers, the credit line with
 * a link to cancel the account. The screen holds no state of its own: one account query feeds the
 * cards, while separate hooks work out cancellation, credit line, contact verification and change
 * notices. Their results are handed down as props, and the cards and links call back into the
 * functions those results carry. The sheets are mounted beside the page, outside the spinner
 * wrapper, and take the same objects, so a press in a card can open a sheet here.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { InfoButton } from '@qvo/features/fees/InfoButton';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';

import { CancelMembershipSheets } from '../cancel/CancelMembershipSheets';
import { useCancelMembership } from '../cancel/useCancelMembership';
import { CreditLineModal } from '../membership/CreditLineModal';
import { useCreditLine } from '../membership/useCreditLine';
import { EmailCard, PhoneCard } from './ContactCards';
import { ContactSheets } from './ContactSheets';
import { Toast } from './Toast';
import { useChangeNotices } from './useChangeNotices';
import { useContactVerification } from './useContactVerification';

const { spacing } = getTheme();

/**
 * Has the same minimum height and padding as the box in ContactCard, so fixed and changeable
 * fields look alike on the page; change the two together. The children sit in a row, which lets
 * the credit line put its info button after the value.
 */
function ReadOnlyField({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Stack space={2}>
      <Typography type="label">{label}</Typography>
      <Surface
        variant="disabled"
        radius="md"
        direction="row"
        alignY="center"
        gap={2}
        paddingX={4}
        paddingY={2}
        style={{ minHeight: spacing.spacing_325 }}
      >
        {children}
      </Surface>
    </Stack>
  );
}

/**
 * Half of the name row. The name is masked in session replays because it is personal data, while
 * the label stays readable. Until the account has loaded the name is undefined and the box is
 * simply empty.
 */
function NameField({ label, name }: { label: string; name?: string }) {
  return (
    <Column>
      <ReadOnlyField label={label}>
        <Box sizing="fluid">
          <SessionReplayMaskAll>
            <Typography>{name}</Typography>
          </SessionReplayMaskAll>
        </Box>
      </ReadOnlyField>
    </Column>
  );
}

/** The customer's name and contact details. Bills customers also cancel their account here. */
export function AccountScreen() {
  const { t } = useTranslation('account');
  const { t: tMembership } = useTranslation('membership');
  const { emailUpdated, phoneUpdated } = useTextParams();
  // Every mount asks for the account anew, even when a cached copy exists, because details may
  // have changed elsewhere, for example through an emailed link.
  const {
    customer,
    billerAccountPublicId,
    productStatus,
    offerId,
    isFetching,
    isFetched,
    refetch,
  } = useAccount({ refetchOnMount: 'always', retryOnMount: true });
  const { isBillsCustomer } = useMultiBillAccount();
  const { isCCOAUser, isLoading: isCCOALoading } = useIsCCOAUser();
  // Must run before useCreditLine, which takes isCanceled and isInactive from its result. It gets
  // refetch so that it can reload the account this screen displays.
  const cancellation = useCancelMembership({
    billerAccountPublicId,
    productStatus,
    refetchAccount: refetch,
  });
  const { isCanceled, isInactive } = cancellation;
  // The ref is split off because it belongs to CreditLineModal at the bottom, while the rest is
  // read in the page.
  const { creditLineModalRef, ...creditLine } = useCreditLine({ offerId, isCanceled, isInactive });
  // The comparison with true turns a customer that has not loaded, or one without the flag, into
  // "not verified".
  const verification = useContactVerification(customer?.emailVerified === true);
  const { isEmailChangePending, isPhoneChangePending, toastKey } = useChangeNotices({
    emailUpdated,
    phoneUpdated,
  });

  useFocusEffect(
    useCallback(() => {
      // Covers a return to a screen that is still mounted but whose account query has not finished
      // once; a mount alone would not run again. With cancelRefetch false, a request already under
      // way is left to finish instead of being started over.
      if (!isFetched) void refetch({ cancelRefetch: false });
    }, [isFetched, refetch]),
  );

  // Waits for the CCOA answer, so that the credit line and the cancel link do not flash up for a
  // user who turns out to be one. After a cancellation the credit line stays and just the link
  // goes, which is why the link tests isCanceled as well.
  const showsCreditLine = isBillsCustomer && !isCCOAUser && !isCCOALoading;
  const creditLineLabel = tMembership('orvaCreditLineHeader');
  return (
    <>
      <BehindSpinner isLoading={isFetching || creditLine.isLoading || cancellation.isLoading}>
        <Page>
          <Page.Content gap={6}>
            <Columns space={4}>
              <NameField label={t('firstNameLabel')} name={customer?.firstName} />
              <NameField label={t('lastNameLabel')} name={customer?.lastName} />
            </Columns>
            <EmailCard
              customer={customer}
              verification={verification}
              isChangePending={isEmailChangePending}
            />
            <PhoneCard
              customer={customer}
              verification={verification}
              isChangePending={isPhoneChangePending}
            />
            {showsCreditLine && (
              <ReadOnlyField label={creditLineLabel}>
                <Box sizing="fluid">
                  <Typography>{creditLine.formattedCreditLine}</Typography>
                </Box>
                <InfoButton
                  subject={creditLineLabel}
                  testID="credit-line-info-icon"
                  onPress={creditLine.onPressCreditLineModal}
                />
              </ReadOnlyField>
            )}
            {showsCreditLine && !isCanceled && (
              <LinkButton
                color="destructive"
                label={tMembership('cancelAccountCta')}
                testID="cancel-account-link-button"
                onPress={cancellation.onPressCancelAccount}
              />
            )}
          </Page.Content>
          <Page.Footer>
            {toastKey && (
              <Toast
                variant="success"
                title={t(toastKey)}
                testID="field-updated-successfully-toast"
              />
            )}
          </Page.Footer>
        </Page>
      </BehindSpinner>
      <ContactSheets email={customer?.email ?? ''} verification={verification} />
      <CreditLineModal ref={creditLineModalRef} />
      <CancelMembershipSheets cancellation={cancellation} />
    </>
  );
}

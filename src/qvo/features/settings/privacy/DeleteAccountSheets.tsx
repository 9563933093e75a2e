/*
 * Provides the bottom sheets of the account deletion flow: a first warning, a final confirmation,
 * a closing message that logs the customer out, and a list of what must be settled before deletion
 * is possible. The sheets hold no state of their own. The parent opens them through refs, closes
 * them through closeModal and supplies the actions that move the flow forward. Most buttons share
 * one helper that logs the press before acting.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OutlineExclamationTriangleIcon } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { EligibilityInfoReasonsItem } from '@qvo/providers/api/codegen/schemas/eligibilityInfoReasonsItem';
import { logout } from '@qvo/providers/authentication/utils';

import { BulletList } from '../BulletList';

const { Events } = Analytics;
const { tokens } = getTheme().colors;

/**
 * Common to all the sheets. Each one takes closeModal out and spreads the remainder, ref and
 * testID, onto BottomSheet.
 */
interface SheetProps {
  ref?: Ref<ModalHandle>;
  testID: string;
  closeModal: () => void;
}

const warningIcon = (
  <OutlineExclamationTriangleIcon width={40} height={40} color={tokens['icon.warning']} />
);

/** Makes a button's handler that logs its event and then runs the actions in order. */
function useLoggedPress() {
  const { logEvent } = useAnalytics();
  // Calling the result with an event and actions does nothing yet; it returns the function that
  // runs on press. Actions start in the order given, but a promise from one is not awaited before
  // the next begins.
  return (event: string, ...actions: (() => unknown)[]) =>
    () => {
      void logEvent(event);
      actions.forEach((action) => action());
    };
}

export function DeleteAccountModal({
  closeModal,
  handleContinueAccountDeletion,
  ...sheet
}: SheetProps & { handleContinueAccountDeletion: () => void }) {
  const { t } = useTranslation('privacy');
  const logged = useLoggedPress();
  // Continuing closes this sheet before handing over to the parent, so that the next step does not
  // open on top of it. As the sheet is not dismissable, the customer answers through one of its
  // buttons.
  return (
    <BottomSheet
      {...sheet}
      variant="status"
      dismissable={false}
      icon={warningIcon}
      title={t('deleteModalHeader')}
      body={
        <Stack space={3}>
          <Typography type="body.md">{t('deleteModalListHeader')}</Typography>
          <BulletList
            items={[t('deleteModalList1'), t('deleteModalList2'), t('deleteModalList3')]}
            testID={sheet.testID}
          />
          <Typography type="body.md.bold">{t('deleteModalWarning')}</Typography>
        </Stack>
      }
      primaryButtonText={t('modalPrimaryButton')}
      primaryButtonColor="destructive"
      onPrimaryPress={logged(
        Events.PRIVACY_CONTINUE_DATA_DELETION_CLICKED,
        closeModal,
        handleContinueAccountDeletion,
      )}
      secondaryButtonText={t('modalSecondaryButton')}
      onSecondaryPress={logged(Events.PRIVACY_NEVERMIND_DATA_DELETION_CLICKED, closeModal)}
    />
  );
}

/**
 * Unlike the other sheets, this one does not close itself on its primary button. It stays open
 * with a loading indicator while the request runs, and the parent decides what follows. The
 * primary press is also passed straight through, so any logging of it belongs in
 * handleConfirmAccountDeletion.
 */
export function DeleteAccountAreYouSureModal({
  closeModal,
  handleConfirmAccountDeletion,
  loading,
  ...sheet
}: SheetProps & { handleConfirmAccountDeletion: () => void; loading: boolean }) {
  const { t } = useTranslation('privacy');
  const logged = useLoggedPress();
  return (
    <BottomSheet
      {...sheet}
      variant="status"
      dismissable={false}
      icon={warningIcon}
      title={t('areYouSureModalHeader')}
      body={t('areYouSureModalBody')}
      primaryButtonText={t('modalPrimaryButton')}
      primaryButtonColor="destructive"
      primaryButtonLoading={loading}
      onPrimaryPress={handleConfirmAccountDeletion}
      secondaryButtonText={t('modalSecondaryButton')}
      // Once the request is out, there is no taking it back.
      onSecondaryPress={
        loading
          ? () => {}
          : logged(Events.PRIVACY_DELETE_ARE_YOU_SURE_NEVERMIND_CLICKED, closeModal)
      }
    />
  );
}

export function DeleteAccountConfirmationModal({ closeModal, ...sheet }: SheetProps) {
  const { t } = useTranslation('privacy');
  const logged = useLoggedPress();
  // Done closes the sheet first and then logs out. Keep that order, since logging out may take
  // away the screen that holds the sheet.
  return (
    <BottomSheet
      {...sheet}
      variant="info"
      dismissable={false}
      title={t('accountDeletedModalHeader')}
      body={t('accountDeletedModalBody')}
      primaryButtonText={t('modalDoneButton')}
      onPrimaryPress={logged(Events.PRIVACY_CONFIRM_DELETE_DONE_CLICKED, closeModal, logout)}
    />
  );
}

/**
 * Maps eligibility reasons to translation keys. The type is partial over plain strings, so looking
 * up a reason that is not listed yields undefined and callers have to handle it.
 */
const reasonKeys: Partial<Record<string, string>> = {
  [EligibilityInfoReasonsItem.ACCOUNT_NOT_CANCELLED]: 'eligibilityNotCanceled',
  [EligibilityInfoReasonsItem.UNPAID_BALANCE]: 'eligibilityUnpaidBalance',
  [EligibilityInfoReasonsItem.AVAILABLE_BALANCE]: 'eligibilityAvailableBalance',
  [EligibilityInfoReasonsItem.SELFPAY_OFFERED]: 'eligibilitySelfPayOffered',
};

/**
 * Shown when deletion is blocked. It lists the steps that are left and offers a way to the place
 * where they can be taken.
 */
export function DeleteAccountAdditionalActionModal({
  closeModal,
  reasons,
  hasLoan,
  hasMembership,
  manageMembership,
  ...sheet
}: SheetProps & {
  /**
   * Compared with EligibilityInfoReasonsItem values but typed as strings, so values outside that
   * set are accepted too.
   */
  reasons: readonly string[];
  hasLoan: boolean;
  hasMembership: boolean;
  manageMembership: () => void;
}) {
  const { t } = useTranslation('privacy');
  const logged = useLoggedPress();
  // With a context, i18next looks for a variant of the key first, such as
  // eligibilityUnpaidBalance_moveIn, and falls back to the plain key if there is none. Loan
  // customers can thus get their own wording for selected steps.
  const context = hasLoan ? 'moveIn' : undefined;
  // A membership that has ended shows no fee, and home offers the rest of the balance.
  const owesOnlyBalance = reasons.every(
    (reason) => reason === EligibilityInfoReasonsItem.UNPAID_BALANCE,
  );
  // Keeps one entry per reason, in the same order. A reason without a key becomes an empty string
  // instead of being passed to the translator.
  const steps = reasons
    .map((reason) => reasonKeys[reason])
    .map((key) => (key ? t(key, { context }) : ''));
  // The second button has no text for a customer with a loan and no membership, as there is
  // nothing to manage. Otherwise its target depends on the reasons: UNPAID_BALANCE alone goes to
  // the payment screen, while UNPAID_BALANCE together with ACCOUNT_NOT_CANCELLED goes to
  // manageMembership. In both cases the sheet closes before the navigation starts.
  return (
    <BottomSheet
      {...sheet}
      variant="status"
      dismissable={false}
      icon={warningIcon}
      title={t('additionalActionHeader')}
      body={
        <Stack space={3}>
          <Typography type="body.md">{t('additionalActionBody1')}</Typography>
          <BulletList items={steps} testID="delete-account-reason" />
          <Typography type="body.md">{t('additionalActionBody2', { context })}</Typography>
        </Stack>
      }
      primaryButtonText={t('modalCloseButton')}
      onPrimaryPress={logged(Events.PRIVACY_NEVERMIND_DATA_DELETION_CLICKED, closeModal)}
      secondaryButtonText={hasLoan && !hasMembership ? undefined : t('modalManageMembershipButton')}
      onSecondaryPress={logged(Events.ADDL_ACTION_REQD_MANAGE_MEMBERSHIP_CLKD, closeModal, () =>
        owesOnlyBalance
          ? router.push(Screens.HANDLE_MAKE_PAYMENT_MMF_DEEPLINK)
          : manageMembership(),
      )}
    />
  );
}

/*
 * Lists the customer's privacy documents and walks an account deletion through a chain of sheets.
 * A press on the delete button asks the server for eligibility, which opens either the first
 * delete sheet or the refusal sheet. Continuing from the first sheet opens the are-you-sure sheet,
 * and confirming there runs the deletion and ends on the confirmation sheet. The refusal sheet
 * takes its reasons from the same eligibility query that the press refetched, and its membership
 * button leads to the membership page after choosing a product that can be canceled.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { PRIVACY_AGREEMENTS } from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useWaitForRender } from '@qvo/navigation/useWaitForRender';
import { useDeleteAccount, useDeleteEligibility } from '@qvo/providers/api/codegen/account/account';
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { canBeCanceled, isInUse } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { DocumentList } from '../about/DocumentList';
import { describeFailure } from '../describeFailure';
import {
  DeleteAccountAdditionalActionModal,
  DeleteAccountAreYouSureModal,
  DeleteAccountConfirmationModal,
  DeleteAccountModal,
} from './DeleteAccountSheets';

const logger = getLogger('PrivacyScreen');

const { MOVE_IN, SPLIT_RENT, UTILITIES } = ProductConnectionCategoryType;

/**
 * Builds the rows for the document list from the agreements that the customer has accepted, with
 * the partner policy as the last one. That row is added here rather than fetched, so it is there
 * even when the list of accepted agreements is empty.
 */
function usePrivacyDocuments() {
  const { t } = useTranslation('agreements');
  const { openHelpLink } = useHelpLinks();
  const isNewPricing = useFeatureFlag(AmplitudeFeatureFlag.FrontendPricingQ32025);
  // The filter applies under both pricings, while the group is sent only when the pricing flag is
  // on.
  const { acceptedAgreements, isFetching } = useGetAgreementsContent({
    params: {
      filter: PRIVACY_AGREEMENTS,
      group: isNewPricing ? GetAgreementsGroup.SETTINGS_PRIVACY : undefined,
    },
    retryOnMount: true,
  });
  const partnerPolicy = { name: t('partnerPrivacyPolicy'), url: OrvaLink.PARTNER_PRIVACY_POLICY };
  const documents = [...acceptedAgreements, partnerPolicy].map(({ name, url }) => ({
    name,
    // A document without a url still gets a row, but pressing it does nothing.
    onPress: () => url && void openHelpLink(url),
  }));
  return { documents, isFetching };
}

/** The privacy documents, and the one place where an account is deleted. */
export function PrivacyScreen() {
  const { t } = useTranslation('privacy');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { categoryType } = useProduct();
  // Selects the translation context of the body text. With i18next, the context 'moveIn' looks up
  // body_moveIn, and undefined leaves the plain body key.
  const isMoveIn = categoryType === MOVE_IN;
  const { account } = useAccountProducts();
  const startProduct = useStartProduct();
  const waitForRender = useWaitForRender();
  const { documents, isFetching } = usePrivacyDocuments();
  // Disabled so that nothing is asked on mount; the request goes out when startDeletion refetches.
  // The result also lands in eligibility, which is where the refusal sheet reads its reasons.
  const { data: eligibility, refetch: fetchEligibility } = useDeleteEligibility({
    query: { enabled: false },
  });
  const { mutateAsync: deleteAccount, isPending: isDeleting } = useDeleteAccount();
  const { modalRef: deleteRef, ...deleteSheet } = useModalRef();
  const { modalRef: areYouSureRef, ...areYouSure } = useModalRef();
  const { modalRef: deletedRef, ...deleted } = useModalRef();
  const { modalRef: refusedRef, ...refused } = useModalRef();

  // Asks the server afresh on each run instead of trusting an earlier answer, because eligibility
  // can change while the screen stays open. It ends in one of three ways: the error modal, the
  // delete sheet or the refusal sheet.
  const startDeletion = useSingleFlight(async () => {
    // A failed refetch resolves too, with the previous data next to its error.
    const { data, error } = await fetchEligibility();
    // The error has to be tested before the data. Otherwise an eligible answer kept from an
    // earlier press would open the delete sheet after a failed request.
    if (error) {
      logger.error('Failed to fetch eligibility', undefined, error);
      openErrorModal();
    } else if (data?.eligible) {
      // Not awaited, so the sheet doesn't wait for analytics.
      void logEvent(Analytics.Events.PRIVACY_DELETE_DATA_CLICKED);
      deleteSheet.openModal();
    } else {
      // An answer without data lands here too, in which case the sheet gets an empty list of
      // reasons.
      refused.openModal();
    }
  });

  // Runs the deletion from the are-you-sure sheet, whose loading state follows isDeleting.
  // mutateAsync rejects on failure, so the steps after the try block are reached on success or on
  // the one error code that counts as success.
  const confirmDeletion = useSingleFlight(async () => {
    try {
      await deleteAccount();
    } catch (error) {
      // An unknown user means an earlier attempt went through and only its response was lost.
      if (describeFailure(error).code !== ResponseErrorCode.G20003) {
        logger.error('Failed to delete data', undefined, error);
        // Returning early skips closeModal, so the are-you-sure sheet isn't closed from here and
        // the customer can confirm again.
        return openErrorModal();
      }
    }
    areYouSure.closeModal();
    deleted.openModal();
  });

  // The page is that of the product that the customer is in, which may be the one that has ended.
  const manageMembership = useSingleFlight(async () => {
    // The array order decides when both can be canceled: SPLIT_RENT wins over UTILITIES. If only
    // UTILITIES can be canceled, that one is taken.
    const left = [SPLIT_RENT, UTILITIES].find((each) => canBeCanceled(each, account));
    // With nothing left to cancel, the current product stays as it is and the membership page
    // opens for that one.
    if (left) startProduct(left);
    // The product has to be switched and rendered before the push, since the membership page goes
    // by the current product.
    await waitForRender();
    router.push(Screens.MEMBERSHIP);
  });

  return (
    <>
      <BehindSpinner isLoading={isFetching}>
        <Page>
          <Page.Content gap={6}>
            <Typography type="page.title" align="center" testID="settings-privacy-header">
              {t('header')}
            </Typography>
            <DocumentList documents={documents} testID="privacy-agreement-list" />
            <Typography type="body.sm" color="tokens.text.subdued">
              {t('body', { context: isMoveIn ? 'moveIn' : undefined })}
            </Typography>
            <LinkButton
              color="destructive"
              label={t('deleteAccountButton')}
              testID="privacy-delete-data-button"
              onPress={() => void startDeletion()}
            />
          </Page.Content>
        </Page>
      </BehindSpinner>
      <DeleteAccountModal
        ref={deleteRef}
        testID="delete-account-modal"
        closeModal={deleteSheet.closeModal}
        handleContinueAccountDeletion={areYouSure.openModal}
      />
      <DeleteAccountAreYouSureModal
        ref={areYouSureRef}
        testID="delete-data-are-you-sure-modal"
        loading={isDeleting}
        closeModal={areYouSure.closeModal}
        handleConfirmAccountDeletion={() => void confirmDeletion()}
      />
      <DeleteAccountConfirmationModal
        ref={deletedRef}
        testID="delete-account-confirmation-modal"
        closeModal={deleted.closeModal}
      />
      <DeleteAccountAdditionalActionModal
        ref={refusedRef}
        testID="delete-account-additional-action-modal"
        reasons={eligibility?.reasons ?? []}
        hasLoan={isInUse(MOVE_IN, account)}
        hasMembership={[SPLIT_RENT, UTILITIES].some((each) => isInUse(each, account))}
        manageMembership={() => void manageMembership()}
        closeModal={refused.closeModal}
      />
    </>
  );
}

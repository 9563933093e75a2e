/*
 * Gathers one bill's data through useBillerDetailsData, keyed by the billerAccountPublicId in the
 * route, and lays it out as an optional banner, the header card, the balance and the activity.
 * Before that, a chain of early returns deals with failed reads, an absent bill and loading, in
 * that order, so below the chain currentBill is known to exist. The balance section opens an info
 * sheet through the modal ref that the screen holds, and the sheet's button closes it.
 */
import { useTranslation } from 'react-i18next';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { ServiceIssueLight } from '@qvo/features/serviceIssues/ServiceIssueLight';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { ActivitySection } from './ActivitySection';
import { BalanceSection } from './BalanceSection';
import { getBannerTemplate } from './billerDetailsBannerTemplates';
import { BillerHeader } from './BillerHeader';
import { useBillerDetailsData } from './useBillerDetailsData';

const { stacks } = getTheme().spacing;

/** The home of one connected bill. */
export function BillerDetailsScreen() {
  const { t } = useTranslation('billerDetails', { keyPrefix: 'balance.modal' });
  const { billerAccountPublicId } = useTextParams();
  const data = useBillerDetailsData({ billerAccountPublicId });
  const { modalRef, openModal, closeModal } = useModalRef();

  const { currentBill, isSuspended } = data;
  const isReady = useIsReadyOnce(!data.isLoading);
  // This test comes before the redirect because a failed read can also leave currentBill
  // undefined. The other way round, a failure would send the user home instead of to
  // PageNotLoaded.
  if (isReady && data.unread.length > 0) return <PageNotLoaded reads={data.unread} />;
  // An old link can name a bill that has been removed.
  if (!data.isLoading && !currentBill) return <Redirect href={Screens.HOME} />;
  // The second half also narrows currentBill for TypeScript, so the code below can use it without
  // optional chaining.
  if (!isReady || !currentBill) return <FullScreenLoadingSpinner />;

  const billerName = currentBill.billerName ?? '';
  // No matching template gives undefined, and then no banner is drawn.
  const bannerTemplate = getBannerTemplate({ bill: currentBill, isSuspended });
  return (
    <Page backgroundColor="lighter" testID="biller-details-screen">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          {bannerTemplate ? (
            <ServiceIssueLight
              translationNamespace={bannerTemplate.namespace}
              translationKeys={{ message: bannerTemplate.messageKey }}
              translationOptions={{ billerName }}
              severity={bannerTemplate.severity}
              testID="biller-details-banner"
            />
          ) : null}
          <BillerHeader {...data} />
        </Stack>
        <BalanceSection
          currentBill={currentBill}
          currentBalance={data.currentBalance}
          onOpenBalanceModal={openModal}
        />
        <Page.Divider />
        <ActivitySection payments={data.payments} currentBill={currentBill} />
      </Page.Content>
      <BottomSheet
        ref={modalRef}
        variant="info"
        title={t('title')}
        body={t('description', { billerName })}
        primaryButtonText={t('cta')}
        onPrimaryPress={closeModal}
        testID="balance-info-modal"
      />
    </Page>
  );
}

import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import {
  BellWithWarning,
  HeroCalendarImage,
  HeroPhoneImage,
  HeroWarningImage,
  SpotRocket,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useGetBill } from '@qvo/providers/api/codegen/bills/bills';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';
import {
  formatLocalDateFullMonth,
  getDateTimeFromISO,
  getMonthNameFromDate,
  isAfterBP,
} from '@qvo/utils/dates';

import { EmbedBlockingPage } from './EmbedBlockingPage';

interface Props {
  /** The text namespace, which is also the page's name. */
  name: string;
  HeroImage: ComponentType;
  values?: Record<string, string | undefined>;
}

function BlockingScreen({ name, HeroImage, values }: Props) {
  const { t } = useTranslation(name);
  return (
    <EmbedBlockingPage
      HeroImage={HeroImage}
      headerText={t('header')}
      bodyText={t('body', { replace: values })}
      appDownloadCTAText={t('appDownload')}
      pageName={name}
    />
  );
}

export const EmbedInvalidProduct = () => (
  <BlockingScreen name="embedInvalidProduct" HeroImage={HeroPhoneImage} />
);

export const EmbedRentSplitInProgressScreen = () => (
  <BlockingScreen name="embedRentSplitInProgress" HeroImage={HeroCalendarImage} />
);

export const EmbedServiceIssueScreen = () => (
  <BlockingScreen name="embedServiceIssue" HeroImage={HeroWarningImage} />
);

export const EmbedSomethingWentWrongScreen = () => (
  <BlockingScreen name="embedSomethingWentWrong" HeroImage={BellWithWarning} />
);

export function EmbedNotRentDayScreen() {
  const { data: current, isLoading, month } = useBillStatus();
  const { billerAccountPublicId } = useAccount();

  // Once this period has closed, the day to come back on is the start of the next one.
  const billPayDate = isAfterBP(current?.bpEndDate)
    ? (getDateTimeFromISO(current?.bpStartDate).plus({ months: 1 }).toISODate() ?? undefined)
    : undefined;
  const next = useGetBill(
    { billerAccountPublicId },
    { billPayDate },
    { query: { enabled: Boolean(billPayDate && billerAccountPublicId) } },
  );

  if (!current || isLoading || next.isLoading) return <FullScreenLoadingSpinner />;
  const bill = (billPayDate ? next.data : undefined) ?? current;
  const values = {
    bpStartDate: formatLocalDateFullMonth(bill.bpStartDate),
    bpMonth: getMonthNameFromDate(bill.billDueDate) ?? month,
  };
  return <BlockingScreen name="embedNotRentDay" HeroImage={HeroCalendarImage} values={values} />;
}

export function EmbedPaymentStartedScreen() {
  const { t } = useTranslation('embedPaymentStarted');
  const { fireEmbedCloseOnCTA } = useEmbedIframeEvents();
  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignY="center" gap={6}>
        <Stack space={4} align="center">
          <SpotRocket width={120} height={120} />
          <Typography type="hero.lg" align="center">
            {t('header')}
          </Typography>
          <Typography align="center">{t('body')}</Typography>
        </Stack>
        <Button
          label={t('cta')}
          onPress={() => fireEmbedCloseOnCTA('Rent has been paid.')}
          testID="embed-payment-started-cta"
        />
        <AppStoreLinks message={t('appDownload')} pageName="embedPaymentStarted" />
      </Page.Content>
    </Page>
  );
}

export function EmbedPropertyMismatchScreen() {
  const { t } = useTranslation('embedPropertyMismatch');
  return (
    <Page removeScrollView>
      <Page.Content sizing="fluid" alignX="center" alignY="center" gap={6} style={styles.mismatch}>
        <HeroPhoneImage />
        <Typography type="hero.sm" align="center">
          {t('heading')}
        </Typography>
        <Typography align="center">{t('description')}</Typography>
        <AppStoreLinks message={t('inAppCTAHeader')} pageName="embedPropertyMismatch" />
      </Page.Content>
    </Page>
  );
}

const styles = StyleSheet.create({ mismatch: { minWidth: 400 } });

/*
 * Puts the bank account details, what to do now and what happens later on one scrolling page, with
 * a button that leads on to the question of where rent is paid. The bill hook supplies the details
 * and the spinner state, and the payment status supplies the date in the later section. Both the
 * help icons and the main button leave through one shared opener. Outside onboarding that opener
 * refreshes the account first, and it stays on the page with an error modal if the refresh fails.
 */
import { useQueryClient } from '@tanstack/react-query';
import { AnalyticsV2 } from '@varno/analytics';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { QuestionMarkCircleOutlineIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { afterCacheRenders } from '@qvo/providers/api/afterCacheRenders';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { formatLocalDate } from '@qvo/utils/dates';
import type { BankAccountField } from '@qvo/features/bills/BankAccountDetails';
import { DDAAccountDetailsWithToast } from '@qvo/features/bills/DDAAccountDetailsWithToast';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';

import { useBankAccountBill } from './useBankAccountBill';

const {
  AddDDAToPortalCtaTappedAnalyticsEvent,
  DDAAccountnumberCopiedAnalyticsEvent,
  DDARoutingnumberCopiedAnalyticsEvent,
  DdaHelpMenuClickedAnalyticsEvent,
  ScreenOaDdaSinglePageViewedAnalyticsEvent,
} = AnalyticsV2.OrvaVozezareEvents;

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * Prefix of the page's test IDs; the main button, for example, becomes
 * orva-anywhere-dda-single-primary-cta.
 */
const TEST_ID = 'orva-anywhere-dda-single';

const styles = createStyleSheet(() => ({
  rule: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: tokens['border.disabled'],
  },
}));

export function OrvaVozezareDDASinglePage() {
  const { t } = useTranslation('onboardingOrvaVozezareDDASingle');
  const { logEvent } = useAnalytics();
  // One busy state covers both exits, so opening help also puts the main button into its loading
  // state.
  const { isBusy, open } = useOpen();
  const { isOnboarding } = useUserOnboardingFlow();
  // The first screen name is used only as the path in the screen view event; the second is a
  // navigation target during onboarding.
  const {
    ONBOARDING_ORVA_VOZEZARE_HOW_IT_WORKS: path,
    ONBOARDING_ORVA_VOZEZARE_WHERE_DO_YOU_PAY_RENT,
  } = useOnboardingScreens();
  const { bill, ddaDetails, isLoading } = useBankAccountBill();
  const { billerAccountPublicId } = useAccount();
  // The payment status depends on the account's public ID, and its loading is not part of the
  // spinner. The date is therefore read with optional access.
  const { repayment } = usePaymentStatus({ billerAccountPublicId });
  useFocusedScreenView('', () => ScreenOaDdaSinglePageViewedAnalyticsEvent({ path }));

  // Routing has its own event, and any other field is logged as the account number. A new kind of
  // field would need its own branch.
  const noteCopy = (field: BankAccountField) =>
    void logEvent(
      field === 'routing'
        ? DDARoutingnumberCopiedAnalyticsEvent()
        : DDAAccountnumberCopiedAnalyticsEvent(),
    );
  // Both help icons open the same screen; the section argument only tells their events apart.
  const openHelp = (section: 'what_now' | 'later') => {
    void logEvent(
      DdaHelpMenuClickedAnalyticsEvent({
        object_type: 'need_help_setting_up',
        section,
        integration_type: toIntegrationType(bill.payType, 'STANDARD_DDA'),
      }),
    );
    void open(Screens.ORVA_VOZEZARE_DDA_NEED_HELP);
  };
  // The event is sent without being awaited, before the opener starts, so a press is logged even
  // when the refresh then fails and the user stays here.
  const proceed = () => {
    void logEvent(AddDDAToPortalCtaTappedAnalyticsEvent());
    // Onboarding has its own route for the same question, so the target depends on the flow the
    // user is in.
    void open(
      isOnboarding
        ? ONBOARDING_ORVA_VOZEZARE_WHERE_DO_YOU_PAY_RENT
        : Screens.ORVA_VOZEZARE_WHERE_DO_YOU_PAY_RENT,
    );
  };

  return (
    <BehindSpinner isLoading={isLoading}>
      <Page>
        <LinearGradient
          colors={[tokens['surface.brand'], tokens['surface.default']]}
          locations={[0, 0.6]}
          style={StyleSheet.absoluteFill}
        />
        <Page.Content gap={stacks.spacing_150}>
          <Typography type="hero.md" align="center">
            {t('title')}
          </Typography>
          <Surface radius="lg" elevation="raised" padding={stacks.spacing_100}>
            <Stack space={stacks.spacing_100}>
              <Stack paddingBottom={stacks.spacing_50} style={styles.rule}>
                <Typography type="overline">{t('bankAccountDetails.header')}</Typography>
              </Stack>
              <DDAAccountDetailsWithToast
                {...ddaDetails}
                customAnalyticsEvent
                hideToggleVisibility
                onCopy={noteCopy}
                toastTestID={`${TEST_ID}-bank-account-details-toast`}
                testID={`${TEST_ID}-bank-account-details`}
              />
            </Stack>
          </Surface>
          <Section title={t('whatNowSection.header')} onHelp={() => openHelp('what_now')}>
            <Typography type="section.title">{t('whatNowSection.subtitle')}</Typography>
            <Typography>{t('whatNowSection.body')}</Typography>
          </Section>
          <Section title={t('laterSection.header')} onHelp={() => openHelp('later')}>
            <LaterText type="section.title">{t('laterSection.subtitle')}</LaterText>
            <LaterText>{t('laterSection.body')}</LaterText>
            <LaterText type="section.title">{t('laterSection.subtitle2')}</LaterText>
            <LaterText>
              {t('laterSection.body2', { paymentDate: formatLocalDate(repayment?.dueDate) })}
            </LaterText>
          </Section>
        </Page.Content>
        <Page.Footer backgroundColor="lighter">
          <Button
            label={t('primaryCta_DDA')}
            loading={isBusy}
            onPress={proceed}
            testID={`${TEST_ID}-primary-cta`}
          />
        </Page.Footer>
      </Page>
    </BehindSpinner>
  );
}

/** The next pages take the home from the account, which the acceptance of a move has changed. */
function useOpen() {
  const queryClient = useQueryClient();
  const { isOnboarding } = useUserOnboardingFlow();
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();

  // Resolves once the refetched account has reached the cache and afterCacheRenders has resolved.
  // Navigating sooner could let the next page start from the old account.
  const refreshAccount = async () => {
    const accounts = { queryKey: getGetAccountQueryKey() };
    // React Query swallows refetch errors here by default. With throwOnError a failed refetch
    // rejects, which is what brings open to its catch and keeps the user on this page.
    await queryClient.invalidateQueries(accounts, { throwOnError: true });
    await afterCacheRenders();
  };
  // Resolves to true after navigating and to false after showing the error, the two outcomes that
  // useBusyUntilAway is told about.
  const open = (screen: string) =>
    run(async () => {
      try {
        // A first sign-up has no other home, and its last pages would close.
        if (!isOnboarding) await refreshAccount();
      } catch {
        // Returning here skips the navigation, so the next page is not opened with an account that
        // could not be refreshed.
        openErrorModal();
        return false;
      }
      router.navigate(screen);
      return true;
    });
  return { isBusy, open };
}

/**
 * The color comes after the spread, so the subdued tone holds whatever props are passed. The
 * children travel inside the spread.
 */
const LaterText = (props: { type?: 'section.title'; children: ReactNode }) => (
  <Typography {...props} color="tokens.text.subdued" />
);

interface SectionProps {
  title: string;
  onHelp: () => void;
  children: ReactNode;
}

/**
 * The icon button has no visible text, so the section title also serves as its accessibility
 * label. The hit slop widens the touch area around the small icon without changing the layout.
 */
const Section = ({ title, onHelp, children }: SectionProps) => (
  <Stack space={stacks.spacing_50}>
    <Columns alignX="between" alignY="center">
      <Typography type="overline">{title}</Typography>
      <IconButton
        Icon={QuestionMarkCircleOutlineIcon}
        size="sm"
        accessibilityLabel={title}
        hitSlop={getTheme().spacing.spacing_75}
        onPress={onHelp}
        testID={`${TEST_ID}-page-help-button`}
      />
    </Columns>
    <Divider />
    {children}
  </Stack>
);

/*
 * Renders the approval page of the bill flow from amounts that the caller supplies, and stays in a
 * loading state until the biller name and both payment amounts are there. The raw cents are turned
 * into two kinds of text: whole dollars for the sentences, and full amounts for the two schedule
 * cards. A link in the subtitle opens a sheet about the credit line, which receives its already
 * formatted amounts untouched. The footer button logs the click and then hands control back to the
 * caller.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import {
  FirstPaymentStatusIcon,
  SecondPaymentStatusIcon,
  ShieldCheckIcon,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { PaymentScheduleCard } from '@qvo/design-system/cards/PaymentScheduleCard';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { formatDollarAmount } from '@qvo/utils/money';

import { BillsCreditLineInfoModal } from '../BillsCreditLineInfoModal';

const { CcSoftCreditApprovalClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;
const { stacks } = getTheme().spacing;

/**
 * Takes strings as well as numbers because the props arrive as strings, while the fallback total
 * computed below is a number.
 */
const toWholeDollars = (cents: number | string) => formatDollarAmount(cents, { showCents: false });

interface Props {
  billerName: string;
  /** These three are cents. */
  firstPaymentAmount: string;
  secondPaymentAmount: string;
  /**
   * May be empty or zero; the sum of the two payments is shown instead.
   */
  billAmount: string;
  /**
   * Only selects which helper text appears under the schedule; the layout and the button stay the
   * same.
   */
  isInBillsOaOnboarding: boolean;
  /** These two are formatted as money. */
  creditLimitAmount: string;
  repaymentAmount: string;
  onContinue: () => void;
  testID: string;
}

export function ApprovedPageContent({
  billerName,
  firstPaymentAmount,
  secondPaymentAmount,
  billAmount,
  isInBillsOaOnboarding,
  creditLimitAmount,
  repaymentAmount,
  onContinue,
  testID,
}: Props) {
  const { t } = useTranslation('billOnboardingApproved');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal } = useModalRef();

  // These are string tests: '' keeps the page loading, but '0' is a non-empty string and counts as
  // ready. The bill amount is left out on purpose of the condition, since it has a fallback.
  const isReady = Boolean(billerName && firstPaymentAmount && secondPaymentAmount);
  // The conversion matters because + would join the strings: '7171' and '7171' must give 14342,
  // not '71717171'.
  const paymentsTotal = Number(firstPaymentAmount) + Number(secondPaymentAmount);
  // A bill amount of '14200' is used as it is. With '' or '0' the comparison fails and the total
  // of the payments, such as 14342, takes its place. Before the page is ready these texts may be
  // built from empty amounts, but both places that show them wait for isReady.
  const values = {
    billerName,
    billAmount: toWholeDollars(Number(billAmount) > 0 ? billAmount : paymentsTotal),
    firstPaymentAmount: toWholeDollars(firstPaymentAmount),
    secondPaymentAmount: toWholeDollars(secondPaymentAmount),
  };
  // Each key serves twice, as the React key and as the translation key of the card's label, so
  // renaming one here means renaming it in the locale texts too.
  const rows = [
    { key: 'firstPayment', Icon: FirstPaymentStatusIcon, cents: firstPaymentAmount },
    { key: 'secondPayment', Icon: SecondPaymentStatusIcon, cents: secondPaymentAmount },
  ];

  // The logging promise is not awaited, so a slow analytics call can't hold up the move to the
  // next screen.
  const handleContinue = () => {
    void logEvent(CcSoftCreditApprovalClickedAnalyticsEvent({ object_name: ObjectType.CONTINUE }));
    onContinue();
  };

  // The info sheet is rendered whether or not the page is ready, because the subtitle link opens
  // it through its ref.
  return (
    <Page backgroundColor="brand" stickyFooter testID={testID}>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Stack space={stacks.spacing_100} align="center">
            <ShieldCheckIcon width={56} height={56} />
            <Typography type="hero.md" align="center">
              {t('title')}
            </Typography>
            {isReady ? (
              <Typography align="center">
                <Trans
                  t={t}
                  i18nKey="subtitle"
                  values={values}
                  components={{
                    learnMore: <LinkText inline onPress={openModal} testID="learn-more-link" />,
                  }}
                />
              </Typography>
            ) : null}
          </Stack>
          <Stack
            space={stacks.spacing_50}
            padding={stacks.spacing_100}
            background="tokens.background.lighter"
            radius="xl"
          >
            <Typography type="section.title">{t('monthlyBreakdown')}</Typography>
            {rows.map(({ key, Icon, cents }) => (
              <PaymentScheduleCard
                key={key}
                paymentStatusLabel={t(key)}
                icon={<Icon />}
                paymentAmount={isReady ? formatDollarAmount(cents) : '—'}
                isLoading={!isReady}
                paddingSize="spacing_50"
              />
            ))}
          </Stack>
          {isReady ? (
            <Typography type="body.md" align="center">
              {t(isInBillsOaOnboarding ? 'oaHelperText' : 'paymentInfo', values)}
            </Typography>
          ) : null}
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('continueCta')}
          disabled={!isReady}
          onPress={handleContinue}
          testID={`${testID}-continue`}
        />
      </Page.Footer>
      <BillsCreditLineInfoModal
        ref={modalRef}
        creditLimitAmount={creditLimitAmount}
        repaymentAmount={repaymentAmount}
      />
    </Page>
  );
}

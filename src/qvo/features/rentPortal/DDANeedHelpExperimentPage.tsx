/*
 * Walks the user through four steps for entering their bank numbers in the portal, with copy
 * buttons for the routing and account numbers. One hook gathers the bill, account, payment and
 * bank details, and the page stays behind a spinner while the main ones load. Presses on the copy
 * buttons and links go through one logging helper, so their events differ by object type and
 * integration type. The footer link opens a help menu that is rendered beside the page.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { CopyableNumber } from '@qvo/features/billDetails/CopyableNumber';
import { useSwitchPaymentHelpMenu } from '@qvo/features/billDetails/useSwitchPaymentHelpMenu';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { useDDADetails } from '@qvo/features/bills/useDDADetails';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatLocalDate } from '@qvo/utils/dates';

const { DdaHelpMenuClickedAnalyticsEvent } = AnalyticsV2.OrvaVozezareEvents;
const { stacks } = getTheme().spacing;

export function DDANeedHelpExperimentPage() {
  const { t } = useTranslation('needHelp', { keyPrefix: 'ddaOA' });
  const { payType, ddaDetails, paymentDate, isLoading } = useHelpData();
  const { logEvent } = useAnalytics();
  // The hook returns both the opener and the element, and the element has to stay mounted for the
  // opener to have something to show. It is placed outside the spinner wrapper, so loading does
  // not affect it.
  const { openHelpMenu, helpMenu } = useSwitchPaymentHelpMenu();

  // The second argument is handed to toIntegrationType together with the pay type. It is
  // STANDARD_DDA unless the caller says otherwise, which only askForMore does.
  const log = (
    object_type: string,
    otherwise: 'STANDARD_DDA' | 'DIRECT_INTEGRATION' = 'STANDARD_DDA',
  ) => {
    const integration_type = toIntegrationType(payType, otherwise);
    void logEvent(DdaHelpMenuClickedAnalyticsEvent({ object_type, integration_type }));
  };
  const openAccountDetails = () => {
    log('view_more_account_details');
    router.navigate(Screens.ORVA_VOZEZARE_DDA_ACCOUNT_DETAILS);
  };
  const askForMore = () => {
    log('need_more_help', 'DIRECT_INTEGRATION');
    openHelpMenu();
  };

  // The field name builds the React key, the event and the test ID: 'routing' gives
  // copy_routing_number and dda-need-help-step-2-copy-routing-number. Renaming a field therefore
  // changes the analytics too. The numbers are undefined when there are no details.
  const numbers = [
    { field: 'routing', label: t('stepTwo.routingNumber'), number: ddaDetails?.routingNumber },
    { field: 'account', label: t('stepTwo.accountNumber'), number: ddaDetails?.accountNumber },
  ] as const;
  return (
    <>
      <BehindSpinner isLoading={isLoading}>
        <Page>
          <Page.Content>
            <Stack space={stacks.spacing_100} divider={<Divider />}>
              <Step number={1} text={t('stepOne.title')} />
              <Step number={2} text={t('stepTwo.title')}>
                {numbers.map(({ field, label, number }) => (
                  <CopyableNumber
                    key={field}
                    label={label}
                    number={number}
                    onPress={() => log(`copy_${field}_number`)}
                    testID={`dda-need-help-step-2-copy-${field}-number`}
                  />
                ))}
                <Columns alignX="left">
                  <LinkButton
                    label={t('stepTwo.cta')}
                    onPress={openAccountDetails}
                    testID="dda-need-help-step-2-cta"
                  />
                </Columns>
              </Step>
              <Step number={3} text={t('stepThree.title')} />
              <Step number={4} text={t('stepFour.title', { paymentDate })} />
            </Stack>
          </Page.Content>
          <Page.Footer>
            <LinkButton label={t('mainCTAtext')} onPress={askForMore} testID="oa-dda-vc-switch" />
          </Page.Footer>
        </Page>
      </BehindSpinner>
      {helpMenu}
    </>
  );
}

/**
 * Chains the queries: the bill gives the transaction ID and pay type that the bank details need,
 * and the account gives the public ID that the payment status needs.
 */
function useHelpData() {
  const { billTransactionId, payType, isInitialLoading: isBillLoading } = useBillStatus();
  const { billerAccountPublicId, isLoading: isAccountLoading } = useAccount();
  const { repayment } = usePaymentStatus({ billerAccountPublicId });
  const { ddaDetails, isLoading } = useDDADetails({
    billTransactionId,
    payType,
    isOrvaVozezare: true,
  });
  // The loading flag joins the bill, the account and the bank details, but not the payment status.
  // The repayment is read with optional access for that reason, as it may be undefined when the
  // steps appear.
  return {
    payType,
    ddaDetails,
    paymentDate: formatLocalDate(repayment?.dueDate),
    isLoading: isLoading || isBillLoading || isAccountLoading,
  };
}

interface StepProps {
  number: number;
  text: string;
  /**
   * Extra content placed under the step's text, in the same column, so it lines up with the text
   * and not with the number.
   */
  children?: ReactNode;
}

/**
 * The number column is sized to its content, which leaves the remaining width to the text.
 */
const Step = ({ number, text, children }: StepProps) => (
  <Columns space={stacks.spacing_50}>
    <Column sizing="content">
      <Typography type="body.md">{number}.</Typography>
    </Column>
    <Column gap={stacks.spacing_50}>
      <Typography type="body.md">{text}</Typography>
      {children}
    </Column>
  </Columns>
);

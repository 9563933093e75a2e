/*
 * Lists a biller's paid bills, each row leading to the detail screen of that past bill. Two reads
 * feed it: the history, which the list waits for, and the bill's status, which gives the logo and,
 * when the route has no billerName, the name. What a row knows of its bill is passed on as route
 * parameters.
 */
import { useTranslation } from 'react-i18next';

import { CheckCircleGreenIcon, EmptyStatePaper } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ActivityListItem } from '@qvo/features/activity/ActivityListItem';
import { BillLogo } from '@qvo/features/billConnect/BillLogo';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useGetBillHistory } from '@qvo/providers/api/codegen/bills/bills';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { formatLocalDateMonthYear } from '@qvo/utils/dates';

const { stacks } = getTheme().spacing;

/** The bills of one biller that have been paid. */
function BillHistory() {
  const { t } = useTranslation('billerDetails', { keyPrefix: 'billHistory' });
  const { billerAccountPublicId = '', ...params } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId);
  const { bill } = status;
  // The query is off without an account ID, as there would be nothing to ask for. retryOnMount
  // lets a history that failed before be fetched again when the screen mounts.
  const history = useGetBillHistory(
    { billerAccountPublicId },
    { query: { enabled: Boolean(billerAccountPublicId), retryOnMount: true } },
  );

  if (history.isLoading) return <FullScreenLoadingSpinner testID="bill-history-loading" />;
  // A name in the route makes the status read dispensable: if it fails, the list is still shown.
  // Without one the name has to come from the bill, so that failure counts too.
  const unread = params.billerName ? getUnread(history) : getUnread(history, status);
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;

  // A reply without items is treated like an empty list and leads to the empty state.
  const billHistory = history.data?.items ?? [];
  const billerName = params.billerName || bill?.billerName || '';
  // Route parameters are text, so 4500 cents travel as '4500'. A row without a date passes an
  // empty one, and a row without an amount passes '0'.
  const openBill = (billPaidDate: string, cents: number) =>
    router.navigate({
      pathname: Screens.BILLER_PAST_BILL_DETAIL,
      params: { billerAccountPublicId, billerName, billPaidDate, totalAmountCents: String(cents) },
    });

  // The index is part of each row's key because two bills may share a paid date or have none, and
  // React needs sibling keys to differ.
  return (
    <Page backgroundColor="lighter" testID="bill-history-screen">
      <Page.Content>
        <Box alignX="center" paddingBottom={stacks.spacing_100}>
          <BillLogo bill={bill} size={68} />
        </Box>
        {billHistory.map(({ billPaidDate, totalAmountCents }, index) => (
          <AnimatedPressable
            key={`${billPaidDate}-${index}`}
            accessibilityRole="button"
            onPress={() => openBill(billPaidDate ?? '', totalAmountCents ?? 0)}
            testID="bill-history-item-pressable"
          >
            <ActivityListItem
              icon={<CheckCircleGreenIcon width={24} height={24} />}
              title={formatLocalDateMonthYear(billPaidDate)}
              subtitle={t('sentTo', { billerName })}
              amountCents={totalAmountCents ?? 0}
              testID="bill-history-item"
            />
          </AnimatedPressable>
        ))}
        {billHistory.length === 0 ? <BillHistoryEmptyState /> : null}
      </Page.Content>
    </Page>
  );
}

function BillHistoryEmptyState() {
  const { t } = useTranslation('billerDetails', { keyPrefix: 'billHistory.emptyState' });
  return (
    <Stack space={stacks.spacing_50} align="center">
      <Box paddingY={stacks.spacing_150}>
        <EmptyStatePaper />
      </Box>
      <Typography type="page.title" color="tokens.text.subdued" align="center">
        {t('title')}
      </Typography>
      <Box width="70%">
        <Typography color="tokens.text.subdued" align="center">
          {t('message')}
        </Typography>
      </Box>
    </Stack>
  );
}

/**
 * The account ID and the name come from the route, so the screen takes no props.
 */
export const BillHistoryScreen = () => <BillHistory />;

/*
 * Shows a horizontal row of biller logos, each opening its biller's details. The bills come in
 * from the parent and are narrowed with `useBillsInSetUp`, so a bill with an onboarding status is
 * absent until that status is gone. The service issue code of a bill then picks the state drawn on
 * its logo.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';

import { BillerImage } from '../BillerImage';
import { BillerImageStatus } from '../BillerImageStatus';
import type { ConnectedBill } from './hubPayments';
import { useBillsInSetUp } from './useBillsInSetUp';

const { spacing } = getTheme();
const { stacks } = spacing;

/**
 * The negative margin and the padding are the same size and must change together: the row reaches
 * past the margins while the first tile still lines up with the title.
 */
const styles = createStyleSheet(() => ({
  // Scrolls under the page's side margins.
  carousel: { marginHorizontal: -spacing.spacing_100 },
  tiles: { paddingHorizontal: spacing.spacing_100, gap: spacing.spacing_100 },
  tile: { width: spacing.spacing_600 },
}));

/**
 * The default stands in for `undefined` only, which is why the caller turns a null code into
 * `undefined` first. A failed login reads as a lost connection, and each remaining issue code
 * falls through to `PRE_SUSPENDED`.
 */
function getStatus(code: string = MultiBillStatusServiceIssueCode.NO_ISSUE): BillerImageStatus {
  if (code === MultiBillStatusServiceIssueCode.NO_ISSUE) return BillerImageStatus.CONNECTED;
  return code === MultiBillStatusServiceIssueCode.UNABLE_TO_LOGIN
    ? BillerImageStatus.CONNECTION_LOST
    : BillerImageStatus.PRE_SUSPENDED;
}

const openBiller = ({ billerAccountPublicId }: ConnectedBill) =>
  router.navigate({ pathname: Screens.BILLER_DETAILS, params: { billerAccountPublicId } });

/** A logo for each bill that has finished onboarding. */
export function ConnectedBillsCarousel({ bills }: { bills: ConnectedBill[] }) {
  const { t } = useTranslation('multiBill');
  const { isInSetUp, isLoading } = useBillsInSetUp(bills);
  const shown = bills.filter((bill) => !isInSetUp(bill));
  // Until the statuses arrive `isInSetUp` is false for every bill, so rendering during loading
  // would briefly show unfinished bills as connected.
  if (isLoading || shown.length === 0) return null;

  return (
    <Stack space={stacks.spacing_100}>
      <Typography type="section.title">{t('billList.title')}</Typography>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.carousel}
        contentContainerStyle={styles.tiles}
      >
        {shown.map((bill) => (
          <AnimatedPressable
            key={bill.billerAccountPublicId}
            accessibilityRole="button"
            style={styles.tile}
            testID={`connected-bill-${bill.billerAccountPublicId}`}
            onPress={() => openBiller(bill)}
          >
            <BillerImage
              size={spacing.spacing_500}
              imageUrl={bill.imageUrl}
              name={bill.billerName}
              serviceType={bill.serviceType}
              status={getStatus(bill.serviceIssueCode ?? undefined)}
            />
          </AnimatedPressable>
        ))}
      </ScrollView>
    </Stack>
  );
}

/*
 * Explains the waitlist in a bottom sheet and offers two ways on: joining it, or following an
 * inline link to upgrade. The component keeps no state of its own. Whether the user has joined
 * comes in as a prop, and each action logs its event and then calls back to the parent. Neither
 * handler closes the sheet, so that is left to the parent, which holds the ref.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BillSplitIcon, SpotPaperplaneV2 } from '@qvo/assets/icons';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { WaitlistButton } from './WaitlistButton';

const { stacks } = getTheme().spacing;

const {
  SplitRentWaitlistJoinClickedAnalyticsEvent,
  SplitRentWaitlistModalViewedAnalyticsEvent,
  SplitRentWaitlistUpgradeLinkClickedAnalyticsEvent,
} = AnalyticsV2.PaymentPlanEvents;

interface SplitRentWaitlistModalProps {
  /**
   * Handed on to the bottom sheet, so the parent's open and close calls act on it directly.
   */
  ref?: Ref<ModalHandle>;
  /**
   * Also the prefix for the ids inside: the default gives "split-rent-waitlist-modal-join-button"
   * for the button.
   */
  testID?: string;
  /**
   * Affects only the join button. The upgrade link stays usable after joining.
   */
  isOnWaitlist: boolean;
  onJoinWaitlist: () => void;
  onUpgradeLinkPress: () => void;
}

export function SplitRentWaitlistModal({
  ref,
  testID = 'split-rent-waitlist-modal',
  isOnWaitlist,
  onJoinWaitlist,
  onUpgradeLinkPress,
}: SplitRentWaitlistModalProps) {
  const { t } = useTranslation('paymentPlan');
  const { logEvent } = useAnalytics();

  // The event records the press, not the outcome, so it is logged even if storing the membership
  // then fails. The sheet stays open, and the button turns into its confirmation when the prop
  // changes.
  const join = () => {
    void logEvent(SplitRentWaitlistJoinClickedAnalyticsEvent());
    onJoinWaitlist();
  };
  // Logs without waiting, so a slow event cannot hold up the move to the next sheet.
  const upgrade = () => {
    void logEvent(SplitRentWaitlistUpgradeLinkClickedAnalyticsEvent());
    onUpgradeLinkPress();
  };

  // The view event is tied to opening and not to mounting, because the parent renders this
  // component while the sheet is still closed.
  return (
    <BottomSheet
      ref={ref}
      variant="custom"
      testID={testID}
      onOpen={() => void logEvent(SplitRentWaitlistModalViewedAnalyticsEvent())}
    >
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        <Box alignX="center">
          <SpotPaperplaneV2 />
        </Box>
        <Typography type="page.title" align="center">
          {t('waitlistModal.heading')}
        </Typography>
        <Typography align="center">{t('waitlistModal.descriptionLine1')}</Typography>
        <Typography type="body.bold" align="center">
          {t('waitlistModal.descriptionLine2')}
        </Typography>
        <Surface variant="subdued" radius="xl" padding={stacks.spacing_100}>
          <Columns space={stacks.spacing_75} alignY="center">
            <BillSplitIcon />
            <Column>
              <Typography type="body.md.bold">{t('waitlistModal.bannerTitle')}</Typography>
              <Typography type="body.md">
                {t('waitlistModal.bannerBody')}{' '}
                <LinkText
                  inline
                  type="body.md.hyperlink"
                  onPress={upgrade}
                  testID={`${testID}-upgrade-link`}
                >
                  {t('waitlistModal.bannerLink')}
                </LinkText>
              </Typography>
            </Column>
          </Columns>
        </Surface>
        <WaitlistButton
          isOnWaitlist={isOnWaitlist}
          label={t('waitlistModal.joinWaitlist')}
          onPress={join}
          testID={`${testID}-join-button`}
        />
      </Stack>
    </BottomSheet>
  );
}

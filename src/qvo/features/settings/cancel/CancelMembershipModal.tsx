/*
 * Asks for the final confirmation in a sheet that lists what canceling involves and, while autopay
 * is on, offers turning off rent payments instead. The parent owns the request and reports it
 * through isCancelingAccount. While that is true the sheet cannot be dismissed, the main button
 * shows its loading state and the other two actions do nothing. Of the three actions only the
 * secondary button closes the sheet from here; the other two leave that to the parent.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Stack } from '@qvo/design-system/layout/Stack';
import { NudgeBanner, NudgeBannerIcon } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import { BulletList } from '../BulletList';

const { tokens } = getTheme().colors;

interface Props {
  ref?: Ref<ModalHandle>;
  isForBills: boolean;
  /**
   * Goes into the first paragraph as it is, so it must arrive already formatted.
   */
  startingMonthAndYear: string;
  /** There is then nothing to turn off instead of canceling. */
  isAutopayOff: boolean;
  isCancelingAccount: boolean;
  onPressConfirmCancel: () => void;
  onPressTurnOffRentPayments: () => void;
}

export function CancelMembershipModal({
  ref,
  isForBills,
  startingMonthAndYear,
  isAutopayOff,
  isCancelingAccount,
  onPressConfirmCancel,
  onPressTurnOffRentPayments,
}: Props) {
  const { t } = useTranslation('membership');
  // The parent opens the sheet through ref, while closeModal lets the secondary button close it
  // from inside.
  const { modalRef, closeModal } = useOwnModal(ref);
  // i18next picks a variant of the key by context: 'bills' looks for
  // cancelMembershipModalBody1_bills, undefined uses the plain key.
  const context = isForBills ? 'bills' : undefined;
  // Wraps a handler so that a press during the request is ignored. Without it the link and the
  // secondary button would still act while the sheet itself refuses to be dismissed.
  const unlessCanceling = (action: () => void) => () => {
    if (!isCancelingAccount) action();
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="cancel-membership-modal"
      dismissable={!isCancelingAccount}
      title={t('cancelMembershipModalHeader')}
      body={
        <Stack space={3}>
          <Typography type="body.md">
            {t('cancelMembershipModalBody1', { context, startingMonthAndYear })}
          </Typography>
          <BulletList
            items={t('cancelMembershipSteps', { context, returnObjects: true }) as string[]}
            testID="cancel-membership"
          />
          <Typography type="body.md.bold">{t('cancelMembershipDisclaimer')}</Typography>
        </Stack>
      }
      nudge={
        isAutopayOff ? undefined : (
          <NudgeBanner
            testID="cancel-membership-tip"
            icon={NudgeBannerIcon.LIGHTBULB}
            iconColor={tokens['base.warning']}
          >
            <Typography type="body.md">
              <Trans
                t={t}
                i18nKey="planToUseOrvaAgain"
                components={{
                  styledLink: (
                    <LinkText
                      inline
                      type="body.md.bold"
                      testID="cancel-membership-turn-off-rent-payments"
                      onPress={unlessCanceling(onPressTurnOffRentPayments)}
                    />
                  ),
                }}
              />
            </Typography>
          </NudgeBanner>
        )
      }
      primaryButtonText={t('cancelMembershipCta')}
      primaryButtonColor="destructive"
      primaryButtonLoading={isCancelingAccount}
      onPrimaryPress={onPressConfirmCancel}
      secondaryButtonText={t('cancelMembershipNevermind')}
      onSecondaryPress={unlessCanceling(closeModal)}
    />
  );
}

/*
 * Asks the renter to acknowledge the switch to the virtual card and then carries it out. The
 * checkbox lives in a small form, and its value unlocks the continue button, which passes
 * handleContinue to run. A successful switch closes the sheet. A failed one leaves it open and
 * shows a second modal, so the same button can try again. The parent opens the sheet through the
 * ref and learns from onClose that it is gone.
 */
import type { ReactNode, Ref } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import {
  CreditCardIcon,
  InformationCircleOutlineIcon,
  OutlineExclamationTriangleBrandIcon,
} from '@qvo/assets/icons';
import type { Drawing } from '@qvo/assets/icons/drawing';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { VerticalPosition } from '@qvo/design-system/forms/checkboxPositions';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatLocalDate, getEasternDay } from '@qvo/utils/dates';

import { useSwitchToCard } from './switchToCard/useSwitchToCard';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * The position ties an icon to its text: index 0 goes with bullets.0, index 1 with bullets.1.
 * Adding or moving an icon therefore needs the same change in the translations.
 */
const BULLET_ICONS = [
  OutlineExclamationTriangleBrandIcon,
  CreditCardIcon,
  InformationCircleOutlineIcon,
];
/**
 * The key has to equal the name of the tag that marks bold text in the translated bullets.
 */
const bold = { bold: <Typography type="body.md.bold" /> };

interface Props {
  ref?: Ref<ModalHandle>;
  /** Called after the sheet has closed, for any reason. */
  onClose?: () => void;
  /**
   * Names the sheet and, with -title added, its heading. The checkbox and the buttons have fixed
   * ids that do not depend on it.
   */
  testID: string;
}

/** Confirms paying this month's rent with the virtual card instead of the bank account. */
export function DDAtoVCSwitchModal({ ref, onClose, testID }: Props) {
  const { t } = useTranslation('needHelp', { keyPrefix: 'ddaToVC' });
  const { data: bill } = useBillStatus();
  const switchToCard = useSwitchToCard();
  // While isBusy is true the continue button shows its loading state and cancel is disabled, so a
  // second press on cancel cannot close the sheet halfway through.
  const { isBusy, run } = useBusyUntilAway();
  // Connects the parent's ref with a local one: the parent opens the sheet, and this component
  // closes it after a switch or on cancel.
  const { modalRef, closeModal } = useOwnModal(ref);
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();
  // The value lives as long as this component is mounted, so after a failed attempt the box is
  // still ticked and a retry needs no new acknowledgement.
  const form = useForm({ defaultValues: { acknowledgedSwitch: false } });
  // Subscribes to this one field, so a tick renders the component again and enables the button.
  const isAcknowledged = useWatch({ control: form.control, name: 'acknowledgedSwitch' });

  // Reports the outcome to run as true or false instead of rejecting, because the failure is
  // already shown to the user here.
  const handleContinue = async () => {
    try {
      await switchToCard();
    } catch {
      // The sheet is left open beneath the error, which keeps the retry within reach.
      openError();
      return false;
    }
    // Runs only once the switch has gone through. Closing earlier would take away the sheet that a
    // failed attempt has to return to.
    closeModal();
    return true;
  };

  // The day is taken in Eastern time to agree with the ET hour beside it in the text. For example,
  // 03:00 UTC on March 6 is still March 5 in Eastern time.
  const values = { bpEndDate: formatLocalDate(getEasternDay(bill?.bpEndDate)), time: '3pm ET' };
  return (
    <>
      <BottomSheet ref={modalRef} variant="custom" onDismiss={onClose} testID={testID}>
        <Stack space={stacks.spacing_100} padding={stacks.spacing_100}>
          <Typography type="page.title" align="center" testID={`${testID}-title`}>
            {t('title')}
          </Typography>
          <Stack space={stacks.spacing_75} divider={<Divider />}>
            {BULLET_ICONS.map((Icon, index) => (
              <BulletItem key={index} Icon={Icon}>
                <Trans t={t} i18nKey={`bullets.${index}`} values={values} components={bold} />
              </BulletItem>
            ))}
          </Stack>
          {/* The sheet renders outside this tree, so the form is provided inside it. */}
          <FormProvider {...form}>
            <Checkbox
              name="acknowledgedSwitch"
              checkboxAlign={VerticalPosition.TOP}
              useSelectorCard
              selectorCardOptions={{
                useSelected: true,
                borderRadius: 'md',
                style: { backgroundColor: colors.tokens['surface.brand.subdued'] },
              }}
              testID="acknowledged-switch-checkbox"
            >
              <Typography type="body.md">{t('checkboxMessage')}</Typography>
            </Checkbox>
          </FormProvider>
          <Button
            label={t('continueCTAtext')}
            disabled={!isAcknowledged}
            loading={isBusy}
            onPress={() => void run(handleContinue)}
            testID="switch-confirmation-modal-cta"
          />
          <LinkButton
            label={t('cancelCTAtext')}
            disabled={isBusy}
            onPress={closeModal}
            testID="switch-confirmation-modal-cancel"
          />
        </Stack>
      </BottomSheet>
      <UserFeedbackModal
        ref={errorRef}
        type="warning"
        title={t('generalError.title')}
        message={t('generalError.message')}
        messageAlign="center"
        ctaText={t('generalError.ctaText')}
        closeModal={closeError}
        testID="ddatovc-general-error"
      />
    </>
  );
}

/**
 * Takes the icon as a component, not an element, so the size and color are set here once for each
 * bullet.
 */
const BulletItem = ({ Icon, children }: { Icon: Drawing; children: ReactNode }) => (
  <Columns space={stacks.spacing_75}>
    <Icon width={24} height={24} color={colors.tokens['icon.brand']} />
    <Column>
      <Typography type="body.md">{children}</Typography>
    </Column>
  </Columns>
);

/*
 * Shows the bottom sheets for the outcome of a reactivation or unsuspension, and the sheet that
 * asks for confirmation before an account action. The parent holds the ref, which each sheet
 * passes through useOwnModal so that its own buttons can close it as well. The two failure sheets
 * share one private component and differ in their texts, events and test ID. Logging is started on
 * opening and on a press and is not awaited, so closing does not depend on analytics.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { CtaType, ModalType, ObjectType } from '@qvo/analytics/eventValues';
import type { AnalyticsEventRecord } from '@qvo/analytics/types';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { CheckCircleGreenIcon, XCircleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { RichText } from '@qvo/design-system/theme/RichText';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { getMonthNameFromDate, getYearFromDate } from '@qvo/utils/dates';

import { REAPPLY_MODAL } from '../templates/accountStatusTemplates';

const NS = 'accountState';
const { Events } = Analytics;

interface SheetProps {
  ref: Ref<ModalHandle>;
}

interface UnsuspendSuccessProps extends SheetProps {
  /**
   * Left undefined, it counts as false and the plain texts are used.
   */
  isUsingMultiBill?: boolean;
  /** A day of the first month that is covered again. */
  firstMonth?: string;
}

export function UnsuspendSuccessModal({
  ref,
  isUsingMultiBill,
  firstMonth,
}: UnsuspendSuccessProps) {
  // The group serves twice: as key prefix for the title and button label, and inside the full key
  // of the description. Both groups therefore need title, description and ctaLabel.
  const group = isUsingMultiBill ? 'unsuspendSuccessWithMultibill' : 'unsuspendSuccess';
  const { t } = useTranslation(NS, { keyPrefix: group });
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);
  const modal_type = ModalType.SUCCESS;

  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<CheckCircleGreenIcon width={32} height={32} />}
      title={t('title')}
      body={
        <RichText
          ns={NS}
          i18nKey={`${group}.description`}
          values={{ month: getMonthNameFromDate(firstMonth), year: getYearFromDate(firstMonth) }}
          type="body.md"
          align="center"
        />
      }
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={() => {
        void logEvent(Events.REACTIVATE_MODAL_CLICKED, { modal_type, cta_type: CtaType.DONE });
        closeModal();
      }}
      onOpen={() => logEvent(Events.REACTIVATE_MODAL_VIEWED, { modal_type })}
      testID="unsuspend-success-modal"
    />
  );
}

interface ErrorModalProps extends SheetProps {
  /**
   * Key prefix inside the accountState namespace. The group has to supply title, description,
   * ctaLabel and secondaryCtaLabel.
   */
  group: string;
  viewed: AnalyticsEventRecord;
  /**
   * A function, because the record depends on the button pressed; the viewed record has no such
   * variable part.
   */
  clicked: (button: string) => AnalyticsEventRecord;
  testID: string;
}

function ErrorModal({ ref, group, viewed, clicked, testID }: ErrorModalProps) {
  const { t } = useTranslation(NS, { keyPrefix: group });
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();
  const { modalRef, closeModal } = useOwnModal(ref);

  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<XCircleIcon width={40} height={40} />}
      title={t('title')}
      body={<RichText ns={NS} i18nKey={`${group}.description`} type="body.md" align="center" />}
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={() => {
        void logEvent(clicked(CtaType.DONE));
        closeModal();
      }}
      secondaryButtonText={t('secondaryCtaLabel')}
      onSecondaryPress={() => {
        void logEvent(clicked(CtaType.CONTACT_SUPPORT));
        // Not awaited, so the sheet closes right after the chat is requested.
        void openChatbot();
        closeModal();
      }}
      onOpen={() => logEvent(viewed)}
      testID={testID}
    />
  );
}

export function UnsuspendErrorModal({ ref }: SheetProps) {
  // The success sheet sends the same two events, so this property is what tells success from
  // failure.
  const modal_type = ModalType.FAILURE;
  return (
    <ErrorModal
      ref={ref}
      group="unsuspendError"
      viewed={{ event: Events.REACTIVATE_MODAL_VIEWED, properties: { modal_type } }}
      clicked={(cta_type) => ({
        event: Events.REACTIVATE_MODAL_CLICKED,
        properties: { modal_type, cta_type },
      })}
      testID="unsuspend-error-modal"
    />
  );
}

export function ReactivationErrorModal({ ref }: SheetProps) {
  // These events come from factories that return a complete record, so they fit ErrorModal without
  // being wrapped in event and properties.
  const events = AnalyticsV2.MmfEnforcementEvents;
  return (
    <ErrorModal
      ref={ref}
      group="reactivationError"
      viewed={events.MmfReactivationErrorModalViewedAnalyticsEvent()}
      clicked={(object_name) =>
        events.MmfReactivationErrorModalClickedAnalyticsEvent({ object_name })
      }
      testID="reactivation-error-modal"
    />
  );
}

interface ConfirmationProps extends SheetProps {
  /**
   * Without a group the sheet still renders, with every text blank and nothing logged.
   */
  group?: string;
  values: Record<string, unknown>;
  onConfirm?: () => void;
}

export function ConfirmationModal({ ref, group, values, onConfirm }: ConfirmationProps) {
  const { t } = useTranslation(NS);
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);

  // The group can be missing, so full keys are built here instead of using a key prefix. With
  // group 'membershipCanceled.modal', the key 'title' becomes 'membershipCanceled.modal.title'.
  const text = (key: string) => (group ? t(`${group}.${key}`, values) : '');
  const log = (event: string, properties?: { object_type: string }) => {
    // The events belong to reapplying, so a sheet opened with another group stays unlogged.
    if (group === REAPPLY_MODAL) void logEvent(event, properties);
  };
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      title={text('title')}
      body={text('description')}
      primaryButtonText={text('ctaLabel')}
      onPrimaryPress={() => {
        log(Events.REAPPLY_MODAL_CLICKED, { object_type: ObjectType.CONTINUE });
        // Runs before the sheet closes. Without a handler the button only logs and closes.
        onConfirm?.();
        closeModal();
      }}
      secondaryButtonText={text('cancel')}
      onSecondaryPress={() => {
        log(Events.REAPPLY_MODAL_CLICKED, { object_type: ObjectType.NEVER_MIND });
        closeModal();
      }}
      onOpen={() => log(Events.REAPPLY_MODAL_VIEWED)}
      testID="account-status-cta-modal"
    />
  );
}

/*
 * Lets a parent open a sheet that offers a phone call, sends the request, and reports the outcome
 * in a second sheet. The parent calls `open` through the ref; `callMe` then awaits the request and
 * swaps the offer for the confirmation or the error sheet. The container owns the request, the
 * refs and the analytics, while the three sheet components render what they are handed and report
 * presses through callbacks.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useSegments } from 'expo-router';
import { useImperativeHandle, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SpotPhoneWithHandOrvaImage } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useRequestCall } from '@qvo/providers/api/codegen/account/account';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const {
  ButtonTOCallMeTappedAnalyticsEvent,
  ButtonTOErrorAnalyticsEvent,
  ButtonTOErrorGotItTappedAnalyticsEvent,
  ButtonTOGotItTappedAnalyticsEvent,
  ButtonTOMaybeLaterTappedAnalyticsEvent,
} = AnalyticsV2.DodidudCallMeEvents;
const { stacks } = getTheme().spacing;

export interface CallMeHandle {
  open: () => void;
}

/** The last route segment, which names the applicant's current step. */
export const useOnboardingStepName = () => useSegments().at(-1);

/** Offers a call by the assistant and says whether it is on its way. */
export function CallMeContainer({ ref }: { ref?: Ref<CallMeHandle> }) {
  const { logEvent } = useAnalytics();
  // Goes out with all five events. It is rebuilt on each render, and on an empty segment list
  // `at(-1)` gives undefined, so `OB_step` is then undefined too.
  const properties = { OB_step: useOnboardingStepName() };
  const { mutateAsync: requestCall, isPending } = useRequestCall();
  // The offer, the confirmation and the error each have their own ref and open/close pair, so one
  // can be closed and another opened independently.
  const { modalRef: offerRef, openModal: openOffer, closeModal: closeOffer } = useModalRef();
  const { modalRef: successRef, openModal: openSuccess, closeModal: closeSuccess } = useModalRef();
  const { modalRef: errorRef, openModal: openError, closeModal: closeError } = useModalRef();

  // Parents get `open` for the offer and nothing else, which leaves `callMe` as the one way to
  // reach the two result sheets.
  useImperativeHandle(ref, () => ({ open: openOffer }), [openOffer]);

  const callMe = useSingleFlight(async () => {
    // Logged before the request, so the tap counts whatever the outcome. The promise is not
    // awaited: logging doesn't delay the request, and a rejection from it doesn't land in the
    // catch below.
    void logEvent(ButtonTOCallMeTappedAnalyticsEvent(properties));
    try {
      // The await is what brings a rejected request to the catch. Without it the confirmation
      // would open before the answer is in.
      await requestCall(undefined);
      closeOffer();
      openSuccess();
    } catch {
      // The caught error itself is dropped, so the event and the error sheet are the same for
      // every kind of failure.
      void logEvent(ButtonTOErrorAnalyticsEvent(properties));
      closeOffer();
      openError();
    }
  });

  // Called during render with an event and a close function, it returns the handler that runs on
  // press. That way each sheet's button logs its own event and closes its own sheet.
  const logAndClose =
    (event: typeof ButtonTOGotItTappedAnalyticsEvent, close: () => void) => () => {
      void logEvent(event(properties));
      close();
    };

  return (
    <>
      <CallMeBottomSheet
        ref={offerRef}
        isLoading={isPending}
        onCallMe={() => void callMe()}
        onMaybeLater={logAndClose(ButtonTOMaybeLaterTappedAnalyticsEvent, closeOffer)}
      />
      <CallMeConfirmationSheet
        ref={successRef}
        onGotIt={logAndClose(ButtonTOGotItTappedAnalyticsEvent, closeSuccess)}
      />
      <CallMeErrorSheet
        ref={errorRef}
        onGotIt={logAndClose(ButtonTOErrorGotItTappedAnalyticsEvent, closeError)}
      />
    </>
  );
}

interface SheetProps {
  ref: Ref<ModalHandle>;
}

interface OfferProps extends SheetProps {
  isLoading: boolean;
  onCallMe: () => void;
  onMaybeLater: () => void;
}

/**
 * `isLoading` comes from the mutation's pending state and drives the primary button alone, so the
 * spinner needs no state here.
 */
function CallMeBottomSheet({ ref, isLoading, onCallMe, onMaybeLater }: OfferProps) {
  const { t } = useTranslation('callMe');
  return (
    <BottomSheet
      ref={ref}
      variant="marketing"
      testID="call-me-bottom-sheet"
      image={<SpotPhoneWithHandOrvaImage width={180} height={120} />}
      title={t('bottomSheet.title')}
      body={
        <Stack space={stacks.spacing_50}>
          <Typography type="body.md" align="center">
            {t('bottomSheet.body')}
          </Typography>
          <Typography type="body.sm" align="center" color="tokens.text.subdued">
            {t('bottomSheet.disclaimer')}
          </Typography>
        </Stack>
      }
      primaryButtonText={t('bottomSheet.callMe')}
      primaryButtonLoading={isLoading}
      onPrimaryPress={onCallMe}
      secondaryButtonText={t('bottomSheet.maybeLater')}
      secondaryButtonAsLink
      onSecondaryPress={onMaybeLater}
    />
  );
}

function CallMeConfirmationSheet({ ref, onGotIt }: SheetProps & { onGotIt: () => void }) {
  // The prefix makes `title` resolve to `confirmation.title` in the `callMe` namespace. The error
  // sheet uses the same short keys under `error`.
  const { t } = useTranslation('callMe', { keyPrefix: 'confirmation' });
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="call-me-confirmation-sheet"
      title={t('title')}
      body={t('body')}
      primaryButtonText={t('gotIt')}
      onPrimaryPress={onGotIt}
    />
  );
}

function CallMeErrorSheet({ ref, onGotIt }: SheetProps & { onGotIt: () => void }) {
  const { t } = useTranslation('callMe', { keyPrefix: 'error' });
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="call-me-error-sheet"
      title={t('title')}
      body={t('body')}
      primaryButtonText={t('gotIt')}
      onPrimaryPress={onGotIt}
    />
  );
}

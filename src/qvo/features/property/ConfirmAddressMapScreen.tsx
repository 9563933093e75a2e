/*
 * Shows the address from the route params on a map, looks up the matching property and continues
 * with a selected or typed unit. A direct match is connected in place through the handler's ref,
 * while other addresses are passed on to one of two screens as route params. If a direct
 * connection fails, a modal opens whose primary button carries the same property and unit to the
 * account confirmation. The match is reported to analytics once it is known.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import type { Unit } from '@qvo/providers/api/codegen/models';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { BillConnectFailedModal } from '@qvo/features/onboarding/BillConnectFailedModal';

import {
  DirectIntegrationBillerConnectHandler,
  type BillerConnectHandle,
} from './DirectIntegrationBillerConnectHandler';
import { ConfirmAddressMapPage } from './map/ConfirmAddressMapPage';
import { useMatchedProperty } from './map/useMatchedProperty';
import type { AnalyticsFlow } from './useBillerConnect';

const {
  ConfirmAddressMapEditTappedAnalyticsEvent,
  ConfirmAddressMapHelpContactSupportTappedAnalyticsEvent,
  ConfirmAddressMapHelpStartOverTappedAnalyticsEvent,
  ConfirmAddressMapNoUnitTappedAnalyticsEvent,
  ConfirmAddressMapPropertyMatchedAnalyticsEvent,
  ConfirmAddressMapUnitSheetConfirmedAnalyticsEvent,
  ConfirmAddressMapUnitSheetOpenedAnalyticsEvent,
  ConfirmAddressMapUnitTextConfirmedAnalyticsEvent,
} = AnalyticsV2.ConfirmAddressMapEvents;

const unitSchema = z.object({ unitFreeText: z.string() });

interface Props {
  analyticsFlow: AnalyticsFlow;
  /** The route for an address that matches no property. */
  nextOrvaVozezareScreen: string;
  nextOrvaVozezareIntroScreen: string;
}

export const ConfirmAddressMapScreen = (props: Props) => (
  <Form schema={unitSchema} defaultValues={{ unitFreeText: '' }}>
    <ConfirmAddressMap {...props} />
  </Form>
);

function ConfirmAddressMap({
  analyticsFlow,
  nextOrvaVozezareScreen,
  nextOrvaVozezareIntroScreen,
}: Props) {
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();
  // The route calls the state addressState, the same name the address entry screen sends, and the
  // matching and the page use the shorter name.
  const { addressLine1, city, addressState: state, postalCode } = useTextParams();
  const home = useMatchedProperty({ addressLine1, city, state, postalCode });
  const { property, propertyIdText, isDirect, units } = home;
  const [selectedUnit, setSelectedUnit] = useState<Unit>();
  const typedUnit = useFormContextWithSchema(unitSchema).watch('unitFreeText');
  const handler = useRef<BillerConnectHandle>(null);
  const { modalRef, openModal, closeModal } = useModalRef();
  // While this is busy, the loading view replaces the page. The handler is rendered outside that
  // switch, so hiding the page does not remove the handler that is doing the work.
  const connection = useBusyUntilAway();
  // Reads without an answer count as busy here, so no match is logged from incomplete data.
  useLogMatch({
    isBusy: home.isBusy || home.unread.length > 0,
    propertyIdText,
    hasUnits: units.length > 0,
  });

  const selectUnit = (unit: Unit) => {
    setSelectedUnit(unit);
    logEvent(ConfirmAddressMapUnitSheetConfirmedAnalyticsEvent({ unit: unit.unit }));
  };

  const connect = async (unitText?: string) => {
    // A unit from the sheet wins over typed text. With neither, unitId is undefined and the
    // property is connected without a unit.
    const unitId = selectedUnit?.unit ?? unitText;
    const chosen = { property, unit: selectedUnit, unitId };
    // The handler is rendered only for a direct match, so the ref can be empty. That case counts
    // as not connected and gives run a definite false.
    return (await handler.current?.connectBiller(chosen)) ?? false;
  };

  const proceed = (unitText?: string) => {
    // The direct case comes first and returns, because everything below it only navigates. The
    // text event further down is therefore not logged for direct matches.
    if (isDirect) {
      void connection.run(() => connect(unitText));
      return;
    }
    // The check is against undefined, so an empty text passed by the page is still logged, while
    // continuing without any text is not.
    if (unitText !== undefined) {
      logEvent(ConfirmAddressMapUnitTextConfirmedAnalyticsEvent({ unit_text: unitText }));
    }
    if (home.isOrvaVozezare) {
      // The matched property is already known, so its id is enough and the address parts are not
      // sent.
      router.navigate({
        pathname: nextOrvaVozezareIntroScreen,
        params: { isInNetwork: 'true', property: propertyIdText },
      });
      return;
    }
    // The typed unit travels as the second address line: a text of 4B becomes addressLine2 4B, and
    // no text becomes an empty line. The postal code is renamed to zipCode for the next screen.
    router.navigate({
      pathname: nextOrvaVozezareScreen,
      params: {
        addressLine1,
        addressLine2: unitText ?? '',
        city,
        addressState: state,
        zipCode: postalCode,
        propertyName: property?.name,
      },
    });
  };

  // These params keep the user's choice for another attempt after a failure. An empty field
  // becomes undefined, so it is not passed on as a unit.
  const retryParams = {
    property: propertyIdText,
    unit: selectedUnit?.unit ?? (typedUnit || undefined),
    label: selectedUnit?.label,
  };
  return (
    <>
      {home.isBusy || connection.isBusy || home.unread.length > 0 ? (
        <PageNotLoaded reads={home.unread} />
      ) : (
        <ConfirmAddressMapPage
          addressLine1={addressLine1}
          city={city}
          state={state}
          postalCode={postalCode}
          markerLocation={home.markerLocation}
          propertyName={property?.name}
          units={units}
          selectedUnit={selectedUnit}
          onUnitSelected={selectUnit}
          onUnitSheetOpened={() => logEvent(ConfirmAddressMapUnitSheetOpenedAnalyticsEvent())}
          onContinue={proceed}
          onEdit={() => {
            logEvent(ConfirmAddressMapEditTappedAnalyticsEvent());
            // Editing and starting over both return to the previous screen, and only their events
            // tell them apart.
            router.back();
          }}
          onNoUnitTapped={() => logEvent(ConfirmAddressMapNoUnitTappedAnalyticsEvent())}
          onContactSupport={() => {
            logEvent(ConfirmAddressMapHelpContactSupportTappedAnalyticsEvent());
            void openChatbot();
          }}
          onRestartAddressSearch={() => {
            logEvent(ConfirmAddressMapHelpStartOverTappedAnalyticsEvent());
            router.back();
          }}
        />
      )}
      <CantConnectModal
        ref={modalRef}
        closeModal={closeModal}
        retryParams={retryParams}
        onContactSupport={() => void openChatbot()}
      />
      {isDirect ? (
        <DirectIntegrationBillerConnectHandler
          ref={handler}
          analyticsFlow={analyticsFlow}
          onBillConnectFailed={openModal}
          nextBillConnectFailedScreenParams={retryParams}
        />
      ) : null}
    </>
  );
}

interface CantConnectModalProps {
  ref: Ref<ModalHandle>;
  closeModal: () => void;
  /**
   * Values may be undefined, since a failure can happen before a unit was chosen.
   */
  retryParams: Record<string, string | undefined>;
  onContactSupport: () => void;
}

const CantConnectModal = ({
  ref,
  closeModal,
  retryParams,
  onContactSupport,
}: CantConnectModalProps) => {
  const { t } = useTranslation('confirmAddressMap');
  const { ONBOARDING_CONFIRM_ACCOUNT } = useOnboardingScreens();
  return (
    <BillConnectFailedModal
      ref={ref}
      title={t('cantConnectTitle')}
      bodyLine1={t('cantConnectBodyLine1')}
      bodyLine2={t('cantConnectBodyLine2')}
      footerPrimaryButtonCTA={t('cantConnectPrimaryCTA')}
      footerSecondaryButtonCTA={t('cantConnectSecondaryCTA')}
      onFooterPrimaryButtonClicked={() =>
        router.push({ pathname: ONBOARDING_CONFIRM_ACCOUNT, params: retryParams })
      }
      onFooterSecondaryButtonClicked={onContactSupport}
      closeModal={closeModal}
      testID="confirm-address-map-cant-connect-modal"
      bodyTestID="confirm-address-map-cant-connect"
    />
  );
};

interface Match {
  isBusy: boolean;
  propertyIdText?: string;
  hasUnits: boolean;
}

function useLogMatch({ isBusy, propertyIdText, hasUnits }: Match) {
  const { logEvent } = useAnalytics();
  // A ref rather than state, because remembering that the event was sent must not cause a render.
  const isLogged = useRef(false);
  const log = useEffectEvent(() => {
    if (isLogged.current) return;
    // Marked before the call, so a later run of the effect cannot send the event twice. The event
    // is sent at most once per mount, even if the matched property changes afterwards.
    isLogged.current = true;
    void logEvent(
      ConfirmAddressMapPropertyMatchedAnalyticsEvent({
        property_id: propertyIdText,
        has_units: hasUnits,
      }),
    );
  });
  useEffect(() => {
    // An address without a matching property logs nothing. hasUnits is left out of the
    // dependencies, as the effect event reads its latest value and a change in it alone is no new
    // match.
    if (!isBusy && propertyIdText) log();
  }, [isBusy, propertyIdText]);
}

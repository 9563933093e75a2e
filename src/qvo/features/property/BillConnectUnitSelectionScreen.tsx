/*
 * Lets the user pick a unit from the property's list, or type one when the property has none. A
 * small hook turns the typed text into a list filter and a fallback unit id. The result goes to
 * the confirm address screen as route params or, when that screen is bypassed, straight to the
 * connect handler through its ref. The route params and the onboarding state also decide the
 * texts, whether the property is shown and which secondary button appears.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';
import { router } from '@qvo/navigation/router';
import { useFindProperty, useListUnits } from '@qvo/providers/api/codegen/billers/billers';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import type { Unit } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { getUnanswered, hasFailed } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { parseId, useTextParams } from '@qvo/navigation/useTextParams';

import {
  DirectIntegrationBillerConnectHandler,
  type BillerConnectHandle,
} from './DirectIntegrationBillerConnectHandler';
import { InvalidUnitSelectedModal } from './units/InvalidUnitSelectedModal';
import { UnitSelectionPage } from './units/UnitSelectionPage';
import { getSecondaryAction, getUnitSelectionTexts } from './units/unitSelectionTexts';
import type { AnalyticsFlow } from './useBillerConnect';
import { useSettledText } from './useSettledText';

const {
  DirectIntegrationUnitsConfirmedCtaAnalyticsEvent,
  DirectIntegrationUnitsSelectedCtaAnalyticsEvent,
} = AnalyticsV2.BillConnectEvents;

const unitSchema = z.object({ searchInput: z.string() });

interface Props {
  analyticsFlow: AnalyticsFlow;
  prevPropertySearchScreen: string;
  nextConfirmAddressScreen: string;
}

/**
 * The form has to wrap the component, because the unit choice inside reads the typed text from the
 * form context.
 */
export const BillConnectUnitSelectionScreen = (props: Props) => (
  <Form schema={unitSchema} defaultValues={{ searchInput: '' }}>
    <UnitSelectionForm {...props} />
  </Form>
);

function UnitSelectionForm({
  analyticsFlow: flow,
  prevPropertySearchScreen,
  nextConfirmAddressScreen,
}: Props) {
  const { t } = useTranslation('onboardingUnitSelection');
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();
  const { isEmbed } = useEmbed();
  const isExperienceOn = Boolean(useOnboardingPrefills().isExperienceEnabled);
  const mustBypassConfirmAddress = useShouldBypassConfirmAddressScreen();
  const account = useAccount();
  const { modalRef, openModal, closeModal } = useModalRef();
  const handler = useRef<BillerConnectHandle>(null);
  const [isConnecting, setIsConnecting] = useState(false);

  const params = useTextParams();
  const isPrefilled = params.withPrefillData === 'true';
  const isMultiMatch = params.fromMultiMatch === 'true';
  const propertyId = parseId(params.property);
  const showsProperty = isPrefilled || isExperienceOn;
  // The property is read only when the page shows it or when this screen connects by itself. In
  // the remaining case the id in the route params is enough for the next screen.
  const property = useFindProperty(
    { propertyId },
    {
      query: {
        enabled: Boolean(propertyId) && (showsProperty || mustBypassConfirmAddress),
        retryOnMount: true,
      },
    },
  );
  // Picking the property again retries a failed request.
  const unitList = useListUnits({ propertyId }, { query: { retryOnMount: true } });
  const { data: units, isLoading: areUnitsLoading } = unitList;
  const choice = useUnitChoice(units);
  const readNow = useReadNow();

  // Both flags are false until the list arrives, so unknown is kept apart from empty. An undefined
  // list gives false and false, an empty one gives false and true, and a list with one unit gives
  // true and false.
  const hasUnits = Boolean(units?.length);
  const hasNoUnits = units?.length === 0;
  const { selectedUnit, unitId } = choice;
  // The same params serve the next screen and the failure screen of the connect handler. The label
  // is included so the confirm screen can show it without waiting for its own unit request.
  const nextParams = { property: params.property, unit: unitId, label: selectedUnit?.label };

  const select = (unit: Unit) => {
    logEvent(
      DirectIntegrationUnitsSelectedCtaAnalyticsEvent({ flow, label: unit.label, unit: unit.unit }),
    );
    choice.select(unit);
  };

  const proceed = async () => {
    logEvent(DirectIntegrationUnitsConfirmedCtaAnalyticsEvent({ flow }));
    // Without the bypass nothing is connected here, as the confirm screen does that from the
    // params.
    if (!mustBypassConfirmAddress) {
      router.navigate({ pathname: nextConfirmAddressScreen, params: nextParams });
      return;
    }
    setIsConnecting(true);
    // Connecting needs the property itself and not only its id, so it is read at this point. If
    // the read yields nothing, home is undefined, the connection is skipped and the button becomes
    // usable again.
    const [home] = (await readNow(property)) ?? [];
    if (home) await handler.current?.connectBiller({ property: home, unit: selectedUnit, unitId });
    setIsConnecting(false);
  };

  // No reset param is sent here, unlike the restart on the confirm address screen, so this call
  // does not ask the search to clear its text.
  const searchAgain = () => router.dismissTo(prevPropertySearchScreen);
  const situation = { isPrefilled, isExperienceOn, isMultiMatch };
  const secondaryAction = getSecondaryAction({ ...situation, isEmbed, hasNoUnits });
  // This one flag sets the secondary button's component, text and action together. A search link
  // returns to the property search, and the other variant opens the invalid unit modal.
  const isSearchLink = secondaryAction === 'search-again';
  const texts = getUnitSelectionTexts({ ...situation, hasUnits });

  // Without its units the property would take any typed text for one.
  const unread = getUnanswered(unitList);
  // The property and the account hold the page back only when the property is shown. With the
  // bypass alone, the page appears and just the primary button waits for the property.
  const isLoading =
    areUnitsLoading || (showsProperty && (property.isLoading || !account.isFetched));
  // The modal and the connect handler stay mounted while the page is swapped for the loading view,
  // so their refs remain usable.
  return (
    <>
      {isLoading || hasFailed(unread) ? (
        <PageNotLoaded reads={unread} />
      ) : (
        <UnitSelectionPage
          title={t(texts.title, { firstName: account.customer?.firstName ?? '' })}
          subtitle={texts.subtitle && t(texts.subtitle)}
          property={(showsProperty && property.data) || undefined}
          searchInputLabel={
            isEmbed
              ? t('embed.unitLocatorInputLabel')
              : t(`unitLocatorInputLabel.${hasUnits ? 'hasUnits' : 'noUnits'}`)
          }
          searchInputHelperText={isEmbed ? t('embed.unitLocatorHelperText') : undefined}
          units={choice.shownUnits}
          selectedUnit={selectedUnit}
          onListItemClicked={select}
          footerPrimaryButtonDisabled={property.isLoading || (hasUnits && !selectedUnit)}
          footerPrimaryButtonLoading={isConnecting}
          onFooterPrimaryButtonClicked={() => void proceed()}
          footerSecondaryButtonVisible={Boolean(secondaryAction)}
          footerSecondaryButtonComponent={isSearchLink ? 'LinkButton' : 'Button'}
          footerSecondaryButtonCTA={t(
            isSearchLink
              ? 'onboardingBillConnectOptimizations.footerSecondaryButtonCTA'
              : 'footerNotListedCTA',
          )}
          footerSecondaryButtonDisabled={isConnecting}
          onFooterSecondaryButtonClicked={isSearchLink ? searchAgain : openModal}
        />
      )}
      <InvalidUnitSelectedModal
        ref={modalRef}
        closeModal={closeModal}
        onContactSupportClicked={() => void openChatbot()}
        onNewAddressRestartClicked={searchAgain}
        testID="onboarding-bill-connect-invalid-unit-selected-modal"
      />
      <DirectIntegrationBillerConnectHandler
        ref={handler}
        analyticsFlow={flow}
        nextBillConnectFailedScreenParams={nextParams}
      />
    </>
  );
}

function useShouldBypassConfirmAddressScreen(): boolean {
  const { categoryType } = useProduct();
  // The flag is read on its own line because a hook must run on every render, which it would not
  // do behind the && below.
  const isBypassOn = useFeatureFlag(AmplitudeFeatureFlag.MoveInConfirmAddressBypass);
  return categoryType === ProductConnectionCategoryType.MOVE_IN && isBypassOn;
}

/** The typed text filters the list. Without a list, it is the unit. */
function useUnitChoice(units: readonly Unit[] | undefined) {
  const typed = useFormContextWithSchema(unitSchema).watch('searchInput');
  // The list follows the text after a pause of 500 ms, while unitId below uses the text as typed,
  // so a quick tap on the button does not send an outdated unit.
  const [filter] = useSettledText(typed, { delayMs: 500 });
  const [selectedUnit, select] = useState<Unit>();
  // A selected unit wins over the text. With no selection, typing Apt 4B gives the unitId apt 4b,
  // and an empty field gives undefined instead of empty text. When the property has units, the
  // page keeps its button disabled until one is selected, so typed text serves as the unit only
  // for a property without a list.
  return {
    selectedUnit,
    select,
    unitId: selectedUnit?.unit ?? (typed.toLocaleLowerCase() || undefined),
    shownUnits: (units ?? []).filter(({ label = '' }) => label.toLowerCase().includes(filter)),
  };
}

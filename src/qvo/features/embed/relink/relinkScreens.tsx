/*
 * Holds the screens of the relink flow, mostly thin wrappers that adapt shared onboarding pages to
 * the embed. Control passes from the prefill check to the address confirmation, and later from the
 * accepted schedule either to the notice about the old bank account or directly to the
 * congratulation. The schedule screen has to remember how rent was paid before the offer was
 * accepted, since the bill changes at that moment.
 */
import { useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinnerWithText } from '@qvo/design-system/buttons/FullScreenLoadingSpinnerWithText';
import { Card } from '@qvo/design-system/cards/Card';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ConfirmSchedulePageContainer } from '@qvo/features/offer/ConfirmSchedulePageContainer';
import { BillConnectConfirmAddressScreen } from '@qvo/features/property/BillConnectConfirmAddressScreen';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedGetPrefill } from '@qvo/providers/embed/useEmbedGetPrefill';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

const { EARLY_PAY_DDA, STANDARD_DDA } = BillStatusOrvaVozezarePayType;

/**
 * Renders no content of its own beyond the spinner: it ends in one of two redirects. A failed
 * request and a prefill without a property id both lead to the error page, because the address
 * screen is opened with that id as its property parameter.
 */
export function EmbedRelinkPrefillsCheckScreen() {
  const { t } = useTranslation('onboardingPropertySearch');
  const { data, isLoading, isError } = useEmbedGetPrefill();
  // The empty object lets the destructuring work while there is no data, leaving id and unit
  // undefined.
  const { id, unit } = data?.property ?? {};

  if (isLoading) return <FullScreenLoadingSpinnerWithText text={t('prefillDataLoadingText')} />;
  if (isError || !id) return <Redirect href={Screens.EMBED_SOMETHING_WENT_WRONG} />;
  return (
    <Redirect
      href={{
        pathname: Screens.EMBED_RELINK_CONFIRM_ADDRESS,
        params: { withPrefillData: 'true', property: id, unit },
      }}
    />
  );
}

export const EmbedRelinkConfirmAddressScreen = () => (
  <BillConnectConfirmAddressScreen analyticsFlow="embed-relink" />
);

/** How the rent was paid before. Accepting the offer replaces that bill, so the first value is kept. */
function useHadPortalBankAccount() {
  const { payType, isOrvaVozezare } = useBillStatus(true, ProductConnectionStatus.ACTIVE);
  const [firstPayType, setFirstPayType] = useState(payType);
  // Sets state during render on purpose, so the first known pay type is captured without an
  // intermediate paint. The check on firstPayType makes it run once and prevents a render loop. If
  // the bill first says STANDARD_DDA and later reports another type, firstPayType remains
  // STANDARD_DDA.
  if (payType && !firstPayType) setFirstPayType(payType);
  // The hook has to stay on the left of the &&: on the right it would be skipped on some renders,
  // which breaks React's rule that hooks run in the same order.
  return (
    useIsReadyOnce(isOrvaVozezare) &&
    (firstPayType === STANDARD_DDA || firstPayType === EARLY_PAY_DDA)
  );
}

export function EmbedRelinkConfirmScheduleScreen() {
  const hadPortalBankAccount = useHadPortalBankAccount();

  // The removal notice needs both conditions: a bank account set up before, and a new connection
  // of type DIRECT_INTEGRATION. For example, an earlier EARLY_PAY_DDA with an undefined billerType
  // goes straight to the congratulation.
  const onAccepted = (billerType: BillerConnectionBillerType | undefined) => {
    const mustRemoveAccount =
      hadPortalBankAccount && billerType === BillerConnectionBillerType.DIRECT_INTEGRATION;
    router.push(mustRemoveAccount ? Screens.EMBED_RELINK_REMOVE_DDA : Screens.EMBED_CONGRATS);
  };

  return <EmbedRelinkConfirmSchedulePageContainer onAcceptOfferSuccess={onAccepted} />;
}

/**
 * The caller's props are spread first, so the embed settings after them win over anything passed
 * in under the same name.
 */
function EmbedRelinkConfirmSchedulePageContainer(
  props: ComponentProps<typeof ConfirmSchedulePageContainer>,
) {
  const { t } = useTranslation('confirmSchedule');
  const { clientId } = useEmbed();

  return (
    <ConfirmSchedulePageContainer
      {...props}
      headerText={t('confirmScheduleEmbedRelinkHeader')}
      overrideSubHeaderText
      showCardAuthorizationCheckbox={false}
      showAgreementsDisclaimer={false}
      onSubmitCTAClickEventProperties={{ embed: clientId }}
    />
  );
}

/**
 * An informational stop: its button leads to the same congratulation that users without an earlier
 * bank account reach directly.
 */
export function EmbedRemoveDDAPage() {
  const { t } = useTranslation('embedRemoveDDA');
  return (
    <Page backgroundColor="dark" removeScrollView>
      <Page.Content gap={6}>
        <Card color="tokens.surface.default">
          <Stack space={4} align="center">
            <BellWithWarning />
            <Typography type="page.title" align="center">
              {t('heading')}
            </Typography>
            <Typography align="center">{t('description')}</Typography>
            <Typography align="center">{t('descriptionTwo')}</Typography>
          </Stack>
        </Card>
        <Button label={t('cta')} onPress={() => router.push(Screens.EMBED_CONGRATS)} />
      </Page.Content>
    </Page>
  );
}

/*
 * Introduces the funds wallet and gathers consent to its agreements before the user goes on. The
 * page wraps its content in `ConsentForm`, from which the content reads whether the box is ticked.
 * A press either shows an error about the missing consent or calls `proceed`, and a failure
 * reported by `useFundsEducation` opens a modal.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import {
  OutlineBankNotesIcon,
  OutlineLightBulbIcon,
  PigImage,
  type Drawing,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Card } from '@qvo/design-system/cards/Card';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useGetTransactionLimits } from '@qvo/providers/api/hooks/useGetTransactionLimits';

import { AgreementsCheckboxField } from './education/AgreementsCheckboxField';
import { ConsentForm, useIsConsentChecked } from './education/ConsentForm';
import { BankDisclaimer, ConsentErrorModal } from './education/footerParts';
import { useFundsEducation } from './education/useFundsEducation';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/** Explains Orva Funds and collects the wallet agreements. */
export const FundsEducationPage = () => (
  <ConsentForm>
    <FundsEducation />
  </ConsentForm>
);

/**
 * Has to be rendered below `ConsentForm`, as the checkbox and `useIsConsentChecked` share its
 * state.
 */
function FundsEducation() {
  const { t } = useTranslation('fundsEducation');
  const { logEvent } = useAnalytics();
  const { depositLimit, withdrawalLimit } = useGetTransactionLimits();
  const { modalRef, openModal } = useModalRef();
  const { agreements, needsConsent, proceed, isAccepting } = useFundsEducation({
    waitsForEligibility: true,
    onError: openModal,
  });
  const isChecked = useIsConsentChecked();
  const [isConsentMissing, setIsConsentMissing] = useState(false);
  // Setting state while rendering makes React render again before anything is painted, so the
  // error vanishes together with the tick. The condition is false on the next pass, which prevents
  // a loop. Unticking the box does not bring the error back; that takes another press.
  if (isChecked && isConsentMissing) setIsConsentMissing(false);

  // The event is logged before consent is checked, so presses that end in the error count too.
  const handlePress = () => {
    void logEvent(Analytics.Events.ORVA_FUNDS_HELP_CLICKED, {
      object_name: ObjectType.PRIMARY_CTA,
    });
    // The button stays enabled without consent, so that pressing it can explain what is missing.
    // When no consent is needed, the state of the box is ignored.
    if (needsConsent && !isChecked) setIsConsentMissing(true);
    else void proceed();
  };

  // Of three agreements, indexes 0 and 1 get the plain separator, and index 2 gets the separator
  // followed by the prefix for the last link. A single agreement counts as the last one.
  const getSeparator = (index: number) =>
    t('agreementLinkSeperator') +
    (index === agreements.length - 1 ? t('lastAgreementLinkPrefix') : '');
  // One sentence names both limits, so it is left out unless both are known. Checking the type and
  // not the truthiness keeps a limit of 0 visible.
  const hasLimits = typeof depositLimit === 'number' && typeof withdrawalLimit === 'number';

  return (
    <Page backgroundColor="brand" testID="funds-education">
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_100} align="center">
          <PigImage />
          <Typography type="hero.md" align="center">
            {t('title')}
          </Typography>
        </Stack>
        <Card>
          <Stack space={stacks.spacing_100} divider={<Divider />}>
            <Point Icon={OutlineBankNotesIcon} text={t('cardText1')} />
            {hasLimits && (
              <Point
                Icon={OutlineLightBulbIcon}
                text={t('cardText2', { depositLimit, withdrawalLimit })}
              />
            )}
          </Stack>
        </Card>
      </Page.Content>
      <Page.Footer backgroundColor="brand" gap={stacks.spacing_75}>
        {agreements.length > 0 && (
          <AgreementsCheckboxField
            agreements={agreements}
            lead={`${t('acceptAgreementsDisclaimer')}\n`}
            getSeparator={getSeparator}
            end={t('endOfAgreementLinks')}
          />
        )}
        {isConsentMissing && (
          <Typography type="body.md" color="tokens.text.critical">
            {t('acceptAgreementCheckboxError')}
          </Typography>
        )}
        <BankDisclaimer namespace="fundsEducation" />
        <Button
          label={t('ctaText')}
          loading={isAccepting}
          testID="funds-education-cta"
          onPress={handlePress}
        />
      </Page.Footer>
      <ConsentErrorModal ref={modalRef} namespace="fundsEducation" />
    </Page>
  );
}

/**
 * This constant is defined after the component that uses it, which works because it is read only
 * during rendering, when the whole module has been evaluated.
 */
const Point = ({ Icon, text }: { Icon: Drawing; text: string }) => (
  <Columns space={stacks.spacing_75}>
    <Icon width={24} height={24} color={colors.tokens['icon.brand']} />
    <Column>
      <Typography>{text}</Typography>
    </Column>
  </Columns>
);

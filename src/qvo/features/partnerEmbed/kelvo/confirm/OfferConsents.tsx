/*
 * Holds the controls with which the customer answers the offer: the autopay switch, the two
 * authorization boxes and the links to the agreements. The answers are not kept here: the fields
 * bind to the surrounding form by `name`, and those names must match the schema and the defaults
 * of the confirm page. Presses are logged through `useLogOfferClick`, which the confirm page also
 * uses for its button.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Fragment, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ArrowPathRoundedSquareIcon } from '@qvo/assets/icons';
import { ArrowChevronDownIcon, ArrowChevronUpIcon } from '@qvo/assets/partnerIcons';
import { ToggleSwitch } from '@qvo/design-system/forms/PartnerToggleSwitch';
import { Stack } from '@qvo/design-system/layout/Stack';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';
import { router } from '@qvo/navigation/router';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { formatDollarAmount } from '@qvo/utils/money';

import { Checkbox } from '../../kit/Checkbox';
import { ExpandableInlineMessage } from '../../kit/ExpandableInlineMessage';
import { LinkButton } from '../../kit/LinkButton';
import { Typography } from '../../kit/Typography';
import { useSharedPartnerEmbedAnalyticsContext } from '../analyticsContext';
import { KelvoScreen } from '../KelvoScreen';
import type { ConfirmScheduleInformation } from './usePartnerConfirmScheduleInformation';

const { QuickEmbedOfferDetailsClickedAnalyticsEvent } = AnalyticsV2.PartnerEmbedEvents;

/**
 * Adds the shared client and flow to the click. `properties` is spread last, so a key in it would
 * replace a shared one of the same name.
 */
export function useLogOfferClick() {
  const { logEvent } = useAnalytics();
  const context = useSharedPartnerEmbedAnalyticsContext();
  return (object_name: string, properties: object) =>
    void logEvent(
      QuickEmbedOfferDetailsClickedAnalyticsEvent({ ...context, object_name, ...properties }),
    );
}

export function AutopayChoice({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation('partnerConfirmSchedule', { keyPrefix: 'autoPayInlineMessage' });
  const logClick = useLogOfferClick();
  const [isExpanded, setIsExpanded] = useState(false);

  const toggleExplanation = () => {
    // Logs the state that the press leads to, not the one it leaves: a press on the collapsed text
    // sends 'expanded'.
    logClick('autopay_learn_more', { new_state: isExpanded ? 'collapsed' : 'expanded' });
    setIsExpanded(!isExpanded);
  };

  return (
    <ExpandableInlineMessage
      testID="autopay-toggle"
      Icon={ArrowPathRoundedSquareIcon}
      isExpanded={isExpanded}
      expandedContent={
        <Typography type="label.sm" color="text.alternative">
          {t('expandedContent')}
        </Typography>
      }
    >
      <Stack space={1} sizing="fluid" align="left">
        <Typography type="body.sm">{t('title')}</Typography>
        <LinkButton
          testID="autopay-toggle-learn-more-button"
          icon={{
            position: 'right',
            Component: isExpanded ? ArrowChevronUpIcon : ArrowChevronDownIcon,
          }}
          onPress={toggleExplanation}
        >
          {t('learnMore')}
        </LinkButton>
      </Stack>
      <ToggleSwitch
        name="agreedToAutopay"
        disabled={disabled}
        accessibilityLabel={t('title')}
        testID="autopay-toggle-switch"
        onPress={(isOn) =>
          logClick('autopay_toggle', { new_state: isOn ? 'toggle_on' : 'toggle_off' })
        }
      />
    </ExpandableInlineMessage>
  );
}

/** The disclosure has an HTML version that opens inside the partner's page. */
function openDocument({ type, data, url, onPress }: AgreementContent) {
  // Other documents open by their own `onPress`, and so does a disclosure without data, since the
  // HTML version is filled from that data.
  if (!type.includes(AgreementType.TRUTH_IN_LENDING_DISCLOSURE) || !data) return onPress();
  // Route params travel as text, so the values become strings here; without the `??`, a null would
  // reach the page as the word 'null'.
  const values = Object.entries(data).map(([name, value]) => [name, String(value ?? '')]);
  // `push` leaves the form's screen in the stack beneath the disclosure. `url` follows the values
  // and wins over a value of the same name.
  router.push({ pathname: KelvoScreen.TILA, params: { ...Object.fromEntries(values), url } });
}

export function Authorizations({
  data,
  disabled,
}: {
  data: ConfirmScheduleInformation;
  disabled: boolean;
}) {
  const { t } = useTranslation('partnerConfirmSchedule');
  const logClick = useLogOfferClick();
  // The separator after a link depends on its distance from the end: 0 gives '.', 1 gives ' and ',
  // and anything further gives ', '. Three agreements A, B and C have the distances 2, 1 and 0 and
  // read 'A, B and C.'.
  const { agreements } = data;

  // Props common to both boxes; the object name tells them apart in the log. `as const` keeps
  // 'label.sm' a literal type, which would otherwise widen to string.
  const checkbox = (objectName: string) =>
    ({
      disabled,
      labelProps: { type: 'label.sm' },
      onPress: (checked: boolean) =>
        logClick(objectName, { new_state: checked ? 'checked' : 'unchecked' }),
    }) as const;
  const open = (agreement: AgreementContent) => {
    logClick('user_agreement', { agreement_type: agreement.type });
    openDocument(agreement);
  };

  return (
    <Stack space={3}>
      <Checkbox
        {...checkbox('terms_payment')}
        name="agreedToPaymentTerms"
        testID="card-authorization-checkbox"
      >
        {t('authorizations.card')}
      </Checkbox>
      <Checkbox
        {...checkbox('terms_mmf_fee')}
        name="agreedToMembershipFeeTerms"
        testID="membership-fee-authorization-checkbox"
      >
        {t('authorizations.membershipFee', {
          membershipFee: formatDollarAmount(data.membershipFee.amountInCents),
        })}
      </Checkbox>
      {agreements.length > 0 && (
        <Typography type="label.sm">
          {t('disclaimerPrefix')}
          {agreements.map((agreement, index) => (
            <Fragment key={index}>
              <Typography.Link
                type="label.sm"
                testID={`${agreement.testID}-link`}
                onPress={() => open(agreement)}
              >
                {agreement.name}
              </Typography.Link>
              {['.', ' and '][agreements.length - 1 - index] ?? ', '}
            </Fragment>
          ))}
        </Typography>
      )}
    </Stack>
  );
}

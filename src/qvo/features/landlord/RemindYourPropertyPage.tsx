/*
 * Asks for the landlord's email and has a reminder sent to it, or lets the renter skip that; both
 * ways end on the waiting screen. The page builds the schema and the form around it, the inner
 * component reads that form and its validity, and useReminder holds the two actions. Both actions
 * go through one busy guard, and an address is stored only after the reminder request succeeded.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useMemo } from 'react';
import { useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MailIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { router } from '@qvo/navigation/router';
import { useRemindLandlord } from '@qvo/providers/api/codegen/billers/billers';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

import { useLandlordScreens } from './useLandlordScreens';

const {
  P2pRemindYourPropertyLaterCtaClickedAnalyticsEvent,
  P2pRemindYourPropertySendCtaClickedAnalyticsEvent,
} = AnalyticsV2.OnboardingP2PEvents;
const { stacks } = getTheme().spacing;

/**
 * z.email rejects an empty string, so the form starts out invalid with its default '' and the send
 * button starts out disabled.
 */
const buildSchema = (error: string) => z.object({ email: z.email({ error }) });

export function RemindYourPropertyPage() {
  const { t } = useTranslation('inviteProperty', { keyPrefix: 'remindProperty' });
  // Memoized so that the form and its child keep the same schema across renders; it is rebuilt
  // when t changes.
  const schema = useMemo(() => buildSchema(t('emailFieldValidationError')), [t]);
  return (
    <Form schema={schema} mode="onChange" defaultValues={{ email: '' }}>
      <RemindYourPropertyForm schema={schema} />
    </Form>
  );
}

/**
 * A component of its own because the form context exists only below Form, so the page that renders
 * Form could not read it.
 */
const RemindYourPropertyForm = ({ schema }: { schema: ReturnType<typeof buildSchema> }) => {
  const { t } = useTranslation('inviteProperty', { keyPrefix: 'remindProperty' });
  const { handleSubmit } = useFormContextWithSchema(schema);
  const { isValid } = useFormState();
  const { isBusy, remind, skip } = useReminder();

  return (
    <Page>
      <Page.Content gap={stacks.spacing_150}>
        <LargeHeading
          Icon={MailIcon}
          title={t('title')}
          subtitle={t('subtitle')}
          testID="remind-property-heading"
        />
        <NudgeBanner intent={NudgeBannerIntent.BRAND} testID="remind-your-property-nudge-banner">
          {t('nudge')}
        </NudgeBanner>
        <TextField
          name="email"
          label={t('label')}
          placeholder={t('placeholder')}
          contentType="emailAddress"
          maxLength={255}
          testID="remind-property-input"
        />
      </Page.Content>
      <Page.Footer>
        <SubmitButton
          label={t('cta')}
          disabled={!isValid}
          loading={isBusy}
          onPress={handleSubmit(({ email }) => remind(email))}
          testID="send-button"
        />
        <LinkButton label={t('skipCTA')} disabled={isBusy} onPress={skip} testID="skip-button" />
      </Page.Footer>
    </Page>
  );
};

function useReminder() {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const screens = useLandlordScreens();
  const { openErrorModal } = useCommonModal();
  const { mutateAsync: remindLandlord } = useRemindLandlord();
  const [, storeLandlordEmail] = usePersistentState({ key: PersistKey.P2P_LANDLORD_EMAIL });
  // Shared by remind and skip: while a reminder is being sent, a further press on either button
  // does nothing. The tests press send twice and then skip, and one request goes out.
  const { isBusy, run } = useBusyUntilAway();

  const remind = (email: string) =>
    run(async () => {
      void logEvent(
        P2pRemindYourPropertySendCtaClickedAnalyticsEvent({ property_email: email, flow }),
      );
      try {
        await remindLandlord({ data: { email } });
      } catch {
        // The page and the typed address stay. The false below tells run that no navigation
        // follows, while the other paths return true after starting one.
        openErrorModal();
        return false;
      }
      // Awaited before the navigation, because the waiting page reads this key to name the address
      // in its text.
      await storeLandlordEmail(email);
      router.replace(screens.waiting);
      return true;
    });

  const skip = () =>
    run(async () => {
      void logEvent(P2pRemindYourPropertyLaterCtaClickedAnalyticsEvent({ flow }));
      router.replace(screens.waiting);
      return true;
    });

  return { isBusy, remind, skip: () => void skip() };
}

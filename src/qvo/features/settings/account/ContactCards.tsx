/*
 * Draws the email and phone boxes of the account screen, each with its value, an optional change
 * link and an optional notice under a divider. Both cards build on one frame, and their warnings
 * share one strip with a link on the right. The actions come from the verification object passed
 * in, except that changing the email opens the update route directly. What a card shows depends on
 * three things: the customer's data, whether a message was just sent, and whether a change is
 * still waiting for confirmation.
 */
import { Analytics } from '@varno/analytics';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { LightBulbIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import {
  NudgeBanner,
  NudgeBannerGraphic,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { Customer } from '@qvo/providers/api/codegen/models';
import { getMaskedPhone } from '@qvo/utils/phone/phone';

import type { ContactVerification } from './useContactVerification';

const { spacing } = getTheme();

interface Link {
  label: string;
  testID: string;
  onPress: () => void;
}

/**
 * Leaving out change removes the link altogether; there is no disabled form of it.
 */
interface CardProps {
  label: string;
  value: string;
  change?: Link;
  /** Shown below the value, inside the card. */
  notice?: ReactNode;
}

/**
 * The label is passed to the link as its subject, since "Change" alone would not tell two links
 * apart. A screen reader gets "Change, Phone number" for one and "Change, Email address" for the
 * other. A notice of false, which the callers produce with &&, draws neither divider nor content.
 */
function ContactCard({ label, value, change, notice }: CardProps) {
  return (
    <Stack space={2}>
      <Typography type="label">{label}</Typography>
      <Surface variant="outlined" radius="md" clipped>
        <Stack
          horizontal
          space={3}
          align="center"
          paddingX={4}
          paddingY={2}
          style={{ minHeight: spacing.spacing_325 }}
        >
          <Box sizing="fluid">
            <SessionReplayMaskAll>
              <Typography>{value}</Typography>
            </SessionReplayMaskAll>
          </Box>
          {change && <LinkButton size="smWithoutPadding" subject={label} {...change} />}
        </Stack>
        {notice ? <Divider /> : null}
        {notice}
      </Surface>
    </Stack>
  );
}

interface StripProps {
  testID: string;
  title: string;
  /** Where the confirmation was sent. */
  email?: string;
  link: Link;
}

/**
 * Comes in two sizes. With an email it is a tall strip with a bold title and a second line naming
 * the address; without one it is a single centered line.
 */
function WarningStrip({ testID, title, email, link }: StripProps) {
  const { t } = useTranslation('account');
  // Tests for undefined and not for emptiness, so a caller that passes an empty string while the
  // customer is missing still gets the tall layout.
  const hasEmail = email !== undefined;
  return (
    <NudgeBanner
      nested
      testID={testID}
      intent={NudgeBannerIntent.WARNING}
      graphic={NudgeBannerGraphic.STATUS}
      size={hasEmail ? 'md' : 'sm'}
      contentAlignY={hasEmail ? 'top' : 'center'}
    >
      <Stack horizontal space={3} align={hasEmail ? 'top' : 'center'} paddingRight={2}>
        <Box sizing="fluid">
          <Typography type={hasEmail ? 'body.md.bold' : 'body.md'}>{title}</Typography>
          {hasEmail && (
            <SessionReplayMaskAll>
              <Typography type="body.md">{t('emailSentTo', { email })}</Typography>
            </SessionReplayMaskAll>
          )}
        </Box>
        <LinkButton size="smWithoutPadding" subject={hasEmail ? title : undefined} {...link} />
      </Stack>
    </NudgeBanner>
  );
}

interface Props {
  customer: Customer | undefined;
  verification: ContactVerification;
  isChangePending: boolean;
}

/**
 * Rendered by EmailCard while the address is unverified. Both warnings lead to the same
 * verifyEmail action; they differ in wording and in whether the address is named.
 */
function EmailNotice({ customer, verification, isChangePending }: Props) {
  const { t } = useTranslation('account');
  const onPress = verification.verifyEmail;
  // Comes first, so a message just sent replaces either warning, and with it the link that would
  // send another. Once the flag falls back to false, the warning and its link return.
  if (verification.isEmailSent) {
    return (
      <Stack horizontal space={2} align="center" padding={3} background="tokens.background.lighter">
        <LightBulbIcon width={32} height={32} />
        <Box sizing="fluid">
          <Typography type="body.md">
            <Trans
              t={t}
              i18nKey="verifyEmailSent"
              components={{ b: <Typography type="body.md.bold" /> }}
            />
          </Typography>
        </Box>
      </Stack>
    );
  }
  return isChangePending ? (
    <WarningStrip
      testID="confirm-updated-email-nudge"
      title={t('checkInboxToVerify')}
      email={customer?.email ?? ''}
      link={{ label: t('resendButton'), testID: 'resend-email-button', onPress }}
    />
  ) : (
    <WarningStrip
      testID="not-verified-nudge"
      title={t('notVerified')}
      link={{ label: t('verifyEmailButton'), testID: 'verify-email-button', onPress }}
    />
  );
}

/**
 * Unlike the phone, the email can be changed at any time, even while the current address is
 * unverified.
 */
export function EmailCard(props: Props) {
  const { t } = useTranslation('account');
  const { logEvent } = useAnalytics();
  // The event is not awaited, so logging cannot hold up the navigation. The type param matters:
  // the update route shows the phone page for any value other than "email".
  const onPress = () => {
    void logEvent(Analytics.Events.SETTINGS_CHANGE_EMAIL_CLICKED);
    router.push({ pathname: Screens.UPDATE_ACCOUNT, params: { type: 'email' } });
  };
  return (
    <ContactCard
      label={t('emailAddressLabel')}
      value={props.customer?.email ?? ''}
      change={{ label: t('changeButton'), testID: 'change-email-button', onPress }}
      notice={!props.customer?.emailVerified && <EmailNotice {...props} />}
    />
  );
}

/**
 * Changing the number does not open a form here. The first press goes through changePhone, and the
 * form is reached later by the emailed link, so the strip names the email address and not the
 * phone.
 */
export function PhoneCard({ customer, verification, isChangePending }: Props) {
  const { t } = useTranslation('account');
  const onPress = verification.changePhone;
  // The link disappears while a message has just been sent or a change awaits confirmation. In the
  // second case the strip offers "resend" instead, which calls the same changePhone, so two links
  // for one action never stand in the card together. The pattern below drops one leading 1:
  // "+18085550177" and "18085550177" both become "8085550177", shown as "(808) 555-0177".
  const canChange = !verification.isPhoneChangeSent && !isChangePending;
  return (
    <ContactCard
      label={t('phoneLabel')}
      // The server sends the country code first, with or without a plus sign.
      value={getMaskedPhone(customer?.phone?.replace(/^\+?1/, '') ?? '', 'US')}
      change={
        canChange
          ? { label: t('changeButton'), testID: 'change-phone-button-email-resend', onPress }
          : undefined
      }
      notice={
        isChangePending && (
          <WarningStrip
            testID="confirm-phone-number-email-nudge"
            title={t('confirmPhoneNumber')}
            email={customer?.email ?? ''}
            link={{ label: t('resendButton'), testID: 'resend-phone-number-button', onPress }}
          />
        )
      }
    />
  );
}

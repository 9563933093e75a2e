/*
 * Provides the building blocks for the bank transfer instructions: a generic step with a title,
 * optional content and optional link, and a version of it holding the two copyable numbers. Texts
 * are looked up under the step's key prefix, so a caller chooses a step by naming its prefix.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import type { ToastTriggerProps } from '@qvo/design-system/buttons/ContextualToast';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import { CopyableNumber } from '../CopyableNumber';

const { stacks } = getTheme().spacing;

/**
 * The key is the tag name that the translated titles use for bold text.
 */
const bold = { bold: <Typography type="body.bold" /> };

/**
 * These values are also built into translation keys, test IDs and the callers' event names, so
 * renaming one changes all of those.
 */
export type BankNumber = 'routing' | 'account';

interface StepProps {
  /** Of the step's texts in `needHelp`. */
  keyPrefix: string;
  /**
   * Fills placeholders in the title; the link's label does not receive them.
   */
  values?: Record<string, string>;
  link?: { onPress: () => void; testID: string };
  children?: ReactNode;
}

/** One step of setting up the bank account in a portal. */
export function Step({ keyPrefix, values, link, children }: StepProps) {
  // The prefix shortens the lookups below: with "dda.step.three", 'title' reads
  // dda.step.three.title. The 'cta' text is needed just for steps that have a link.
  const { t } = useTranslation('needHelp', { keyPrefix });
  return (
    <Stack space={stacks.spacing_75} width="100%" paddingBottom={stacks.spacing_25}>
      <Typography>
        <Trans t={t} i18nKey="title" values={values} components={bold} />
      </Typography>
      {children}
      {link ? (
        <Box alignX="left">
          <LinkButton label={t('cta')} {...link} />
        </Box>
      ) : null}
    </Stack>
  );
}

/**
 * The inherited showToast comes from the toast trigger props. The rent page renders this step
 * without a toast around it and passes none.
 */
interface StepTwoContentProps extends ToastTriggerProps, Pick<StepProps, 'keyPrefix' | 'link'> {
  routingNumber?: string;
  accountNumber?: string;
  onCopy: (number: BankNumber) => void;
  /** Followed by "-copy-routing-number" and "-copy-account-number". */
  testID: string;
}

/** The step with the two numbers. */
export function StepTwoContent({
  keyPrefix,
  link,
  routingNumber,
  accountNumber,
  onCopy,
  showToast,
  testID,
}: StepTwoContentProps) {
  const { t } = useTranslation('needHelp', { keyPrefix });
  // Either number may still be undefined here and is handed on as it is.
  const numbers = { routing: routingNumber, account: accountNumber };
  return (
    <Step keyPrefix={keyPrefix} link={link}>
      {(['routing', 'account'] as const).map((kind) => (
        <CopyableNumber
          key={kind}
          label={t(`${kind}Number`)}
          number={numbers[kind]}
          onPress={() => onCopy(kind)}
          onCopied={showToast}
          testID={`${testID}-copy-${kind}-number`}
        />
      ))}
    </Step>
  );
}

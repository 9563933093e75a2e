/*
 * Lists the account holder's details as labelled blocks that a renter can read off while filling
 * in a portal's form. Customer data is optional: missing address, phone or email lines are left
 * out while their labels stay. Every block goes through the same component, which masks it in
 * session replays, so an entry added the same way is masked too.
 */
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Address, Customer } from '@qvo/providers/api/codegen/models';

const { stacks } = getTheme().spacing;

export interface AccountHolderProps {
  customerDetails?: Customer;
  displayBankName: string;
}

/** The details that portals ask for along with the account numbers. */
export const AccountHolderDetails = ({ customerDetails, displayBankName }: AccountHolderProps) => {
  const { t } = useTranslation('oaPortalInstructionsOverlay');
  // The fallback object lets the labels render even when there is no customer.
  const { firstName, lastName, address, phone, email } = customerDetails ?? {};
  return (
    <Stack space={stacks.spacing_50}>
      <Detail label={t('accountHolderLabel')} lines={[`${firstName ?? ''} ${lastName ?? ''}`]} />
      <Detail label={t('accountTypeLabel')} lines={[t('checkingLabel')]} />
      <Detail
        label={t('bankLabel')}
        lines={[displayBankName]}
        hint={t('bankTipBanner', { bankName: displayBankName })}
      />
      <Detail label={t('addressLabel')} lines={getAddressLines(address)} />
      <Detail label={t('phoneLabel')} lines={[phone]} />
      <Detail label={t('emailLabel')} lines={[email]} />
    </Stack>
  );
};

/**
 * Filtering before joining avoids stray separators. Austin, TX and 78701 give "Austin, TX 78701",
 * and without the state the result is "Austin 78701". The default covers an undefined address, not
 * null.
 */
function getAddressLines({ addressLine1, addressLine2, city, state, zipCode }: Address = {}) {
  const place = [city, state].filter(Boolean).join(', ');
  return [addressLine1, addressLine2, [place, zipCode].filter(Boolean).join(' ')];
}

interface DetailProps {
  label: string;
  /** Empty lines are skipped. */
  lines: readonly (string | undefined)[];
  /**
   * Shown in italics below the lines. Here only the bank entry passes one.
   */
  hint?: string;
}

/**
 * The index is enough as a key because each line has a fixed position: a skipped line renders null
 * and the ones after it keep their index.
 */
const Detail = ({ label, lines, hint }: DetailProps) => (
  <SessionReplayMaskAll>
    <Stack>
      <Typography type="caption" color="tokens.text.subdued">
        {label}
      </Typography>
      {lines.map((line, index) =>
        line ? (
          <Typography key={index} type="body.md">
            {line}
          </Typography>
        ) : null,
      )}
      {hint ? (
        <Typography type="caption" style={{ fontStyle: 'italic' }}>
          {hint}
        </Typography>
      ) : null}
    </Stack>
  </SessionReplayMaskAll>
);

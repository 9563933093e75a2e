/*
 * Turns a status into a Pill, or into nothing when the template hook finds no look for it.
 */
import { Pill } from '@qvo/design-system/cards/Pill';
import { useTransactionPillContentTemplate } from '@qvo/design-system/cards/useTransactionPillContentTemplate';
import type { TransactionPillContent } from '@qvo/design-system/cards/useTransactionPillContentTemplate';

/**
 * The template's `label` is hidden from callers, who pass the referral amount as
 * `creditAmountLabel`.
 */
interface TransactionPillProps extends Omit<TransactionPillContent, 'label'> {
  creditAmountLabel?: string;
  testID?: string;
}

/** The status of a product, a payment, a referral or a service issue. */
export const TransactionPill = ({
  creditAmountLabel,
  testID,
  ...content
}: TransactionPillProps) => {
  const template = useTransactionPillContentTemplate({ ...content, label: creditAmountLabel });
  if (!template) return null;

  // Pill takes the drawing as `Icon`, so it is split off from the label and colours.
  const { icon, ...look } = template;
  return <Pill {...look} Icon={icon} testID={testID} />;
};

/*
 * Renders the caller's button as given until the user has joined, then a confirmation in its
 * place.
 */
import { useTranslation } from 'react-i18next';

import { CheckCircleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';

interface WaitlistButtonProps {
  isOnWaitlist: boolean;
  label: string;
  onPress: () => void;
  testID: string;
}

/** Turns into a confirmation that does nothing once the user has joined. */
export function WaitlistButton({ isOnWaitlist, ...button }: WaitlistButtonProps) {
  const { t } = useTranslation('paymentPlan');
  if (!isOnWaitlist) return <Button {...button} />;
  // No onPress is passed on, while the testID stays the same in both states.
  return (
    <Button
      color="secondary"
      Icon={CheckCircleIcon}
      label={t('allAtOnce.addedToWaitlist')}
      testID={button.testID}
    />
  );
}

/*
 * Runs the logout when its button is pressed and keeps the button in its loading state until the
 * attempt settles. An error goes to the log under the caller's screen name, and the user sees no
 * message from here.
 */
import { useState } from 'react';

import { Button } from '@qvo/design-system/buttons/Button';
import { logout } from '@qvo/providers/authentication/utils';
import { getLogger } from '@qvo/utils/logger';

interface LogoutButtonProps {
  label: string;
  testID: string;
  /** The screen name used in error logs. */
  screen: string;
}

export function LogoutButton({ label, testID, screen }: LogoutButtonProps) {
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = async () => {
    setIsLeaving(true);
    try {
      await logout();
    } catch (error) {
      getLogger(screen).error(`Error logging out: ${error}`);
    } finally {
      // Runs after a failure too; otherwise the button would keep loading and the logout could not
      // be tried again.
      setIsLeaving(false);
    }
  };

  return <Button label={label} loading={isLeaving} onPress={() => void leave()} testID={testID} />;
}

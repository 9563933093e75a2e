import { useEffect } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';

/** The error route redirects applicants straight back to onboarding, so show the error here. */
export function LeaveWithError() {
  const { openErrorModal } = useCommonModal();
  useEffect(() => openErrorModal(), [openErrorModal]);
  return <Redirect href={Screens.ERROR} />;
}

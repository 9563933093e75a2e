import { useEffect } from 'react';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';

/** The error screen sends applicants straight back to their application, so the failure is told here. */
export function LeaveWithError() {
  const { openErrorModal } = useCommonModal();
  useEffect(() => openErrorModal(), [openErrorModal]);
  return <Redirect href={Screens.ERROR} />;
}

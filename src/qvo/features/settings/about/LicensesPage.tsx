/*
 * Reads the bundled license file once the app is idle and shows it as markdown, with a spinner
 * until the text is there.
 */
import { useEffect, useState } from 'react';

import licenses from '@qvo/assets/licenses.md';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { MarkdownView } from '@qvo/features/agreements/MarkdownView';
import { files } from '@qvo/services/files/files';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('LicensesPage');

/** The attribution notices of the open-source packages, written by `npm run generate`. */
export function LicensesPage() {
  const { openErrorModal } = useCommonModal();
  // Undefined means not loaded yet; the check below compares with exactly that, so an empty text
  // would still count as loaded.
  const [copy, setCopy] = useState<string>();

  useEffect(() => {
    const load = async () => {
      try {
        setCopy(new TextDecoder().decode(await files.readAsset(licenses)));
      } catch (error) {
        logger.warn('Could not read the license notices', undefined, error);
        openErrorModal();
      }
    };
    // Parsing the long text would stall the opening transition.
    const task = requestIdleCallback(() => void load(), { timeout: 1_000 });
    // Leaving the page early cancels a load that has not started; one already under way runs on.
    return () => cancelIdleCallback(task);
  }, [openErrorModal]);

  if (copy === undefined) return <FullScreenLoadingSpinner />;
  return <MarkdownView markdown={copy} testID="licenses" />;
}

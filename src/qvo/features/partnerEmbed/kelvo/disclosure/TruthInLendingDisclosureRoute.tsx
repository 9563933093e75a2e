/*
 * Loads a disclosure template and shows it with the route's values filled in. The route's `url`
 * goes through `getTemplateUrl` before anything is fetched, and the other parameters go to
 * `fillTemplate` at render time. The effect depends on the URL alone, so new values refill the
 * loaded template without another request.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { BackIcon } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { router } from '@qvo/navigation/router';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { getErrorMessage } from '@qvo/utils/getErrorMessage';
import { getLogger } from '@qvo/utils/logger';

import { LinkButton } from '../../kit/LinkButton';
import { fillTemplate, getTemplateUrl } from './disclosureTemplate';
import { HtmlDocument } from './HtmlDocument';

const logger = getLogger('TruthInLendingDisclosure');

/** Leaves room for the back row and the shell's footer. */
const DOCUMENT_SHARE_OF_WINDOW = 0.85;

/** Resolves to an empty string when the template cannot be loaded. */
async function fetchTemplate(documentUrl: string): Promise<string> {
  // Nothing rejects from here, which is why the effect can ignore the promise's failure. A
  // response with an error status is not logged, unlike a thrown error.
  try {
    const url = getTemplateUrl(documentUrl);
    if (!url) throw new Error('The URL is not secure.');
    const response = await fetch(url);
    return response.ok ? await response.text() : '';
  } catch (error) {
    logger.warn('Error fetching TILA HTML template', { message: getErrorMessage(error) });
    return '';
  }
}

/** The truth-in-lending disclosure, filled in with the figures that the route carries. */
export function TruthInLendingDisclosureRoute() {
  // All parameters except `url` become placeholder values under their own names.
  const { url = '', ...values } = useTextParams();
  const { height } = useWindowDimensions();
  // Undefined means that the load is still running. A failed load sets a string as well, so the
  // spinner ends either way.
  const [template, setTemplate] = useState<string>();

  useEffect(() => {
    // Drops the answer to an earlier URL, or one that arrives after the page has closed, so that
    // it cannot overwrite the current template.
    let isCurrent = true;
    void fetchTemplate(url).then((text) => isCurrent && setTemplate(text));
    return () => {
      isCurrent = false;
    };
  }, [url]);

  return (
    <>
      <Box alignX="left" padding={4} background="tokens.surface.default">
        <LinkButton
          icon={{ position: 'left', Component: BackIcon, svgProps: { width: 16, height: 16 } }}
          testID="tila-back-button"
          onPress={router.back}
        >
          Back
        </LinkButton>
      </Box>
      <Box height={DOCUMENT_SHARE_OF_WINDOW * height}>
        {template === undefined ? (
          <FullScreenLoadingSpinner />
        ) : (
          <HtmlDocument
            html={fillTemplate(template, values)}
            testID="truth-in-lending-disclosure-webview"
          />
        )}
      </Box>
    </>
  );
}

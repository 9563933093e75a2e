import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';

/** A light page with nothing but a spinner. */
export const LoadingPage = ({
  testID,
  spinnerTestID,
}: {
  testID?: string;
  spinnerTestID?: string;
}) => (
  <Page backgroundColor="lighter" testID={testID}>
    <FullScreenLoadingSpinner testID={spinnerTestID} />
  </Page>
);

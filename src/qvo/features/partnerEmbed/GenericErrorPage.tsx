/*
 * Shows the shared blocking view with the generic partner error texts.
 */
import { BlockingStateView } from './kit/BlockingStateView';

export const GenericErrorPage = () => <BlockingStateView contentNamespace="partnerGenericError" />;

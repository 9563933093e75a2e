/*
 * Builds the help landing page's header from the shared help actions.
 */
import { useHelpActions } from '../actions/useHelpActions';
import { getHelpHeader } from './getHelpHeader';

export const useHelpLandingPageHeader = () => getHelpHeader(useHelpActions());

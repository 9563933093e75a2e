import { useCobranding } from './useCobranding';

/** Remembers the property that the opening link names, whichever screen it leads to. */
export function CobrandingCapture() {
  useCobranding();
  return null;
}

/*
 * Looks up a biller's support site by name and returns just its URL, or undefined when no site is
 * found.
 */
import { findBillerSupportSite } from '@qvo/config/billerSupportSites';

export const getMultiBillSupportSite = (billerName: string | undefined) =>
  findBillerSupportSite(billerName)?.url;

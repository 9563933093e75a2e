/*
 * False for a biller that has no support site entry.
 */
import { findBillerSupportSite } from '@qvo/config/billerSupportSites';

export const getBillerNoFee = (billerName: string | undefined) =>
  findBillerSupportSite(billerName)?.noFee ?? false;

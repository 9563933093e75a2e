/*
 * Billers without a support site entry get no pay button.
 */
import { findBillerSupportSite } from '@qvo/config/billerSupportSites';

export const getBillerShowsPayButton = (billerName: string | undefined) =>
  findBillerSupportSite(billerName)?.showPayButton ?? false;

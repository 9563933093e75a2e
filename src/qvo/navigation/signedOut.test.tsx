/*
 * Opens signed-out deep links from several product areas, some with query parameters, and expects
 * each one to end on the welcome page.
 */
import { renderApp } from '@qvo/testing/renderApp';

it.each([
  '/biller?billerAccountPublicId=ba_internet',
  '/multi-biller/review-payment-plan?billerAccountPublicId=ba_internet',
  '/orva-vozezare/dda-account-details',
  '/iv-suspension/about',
  '/agreement-update',
  '/migration/action-required',
])('leads whoever is signed out from %s to the welcome page', async (url) => {
  const app = await renderApp({ url });
  expect(app.getPath()).toBe('/welcome');
});

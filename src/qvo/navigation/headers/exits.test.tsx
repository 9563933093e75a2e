/*
 * Checks that customers can leave the pages they may land on. The list of pages comes from the
 * route files on disk, so a new route is covered without being added here, and has to show a
 * common header button, name its own exit button or be listed as an exception. The big test opens
 * the pages one by one in a single app, while the smaller ones follow the header button and
 * hardware Back to where they lead.
 */
import { act, screen } from '@testing-library/react-native';
import { router as stackRouter, type Href } from 'expo-router';
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { BackHandler } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { press, pressHardwareBack, renderApp, wait } from '@qvo/testing/renderApp';

const ACTIVE_RENTER = '2125550100';

const BILLS_CUSTOMER = '2125550108';

/** Customers never see these sign-ups; partners' pages and the developer's have their own frames. */
const OTHER_AREAS = /^(onboarding|flows|embed|partner-embed|dev)\/|[+_[]/;

/** A result or a question without a header, by the button that leads on. */
const OWN_EXITS: Record<string, string> = {
  '/balance/extend-bp-success-feedback': 'extend-bill-pay-success-feedback-cta-button',
  '/balance/need-more-time-extend-bp': 'need-more-time-secondary-cta',
  '/bill-details/switch-to-vc': 'orva-anywhere-intro-apply-button',
  '/iv-suspension/about': 'iv-suspension-about-close-button',
  '/iv-suspension/approved': 'iv-suspension-approved-continue-button',
  '/iv-suspension/expired': 'iv-suspension-expired-close-button',
  '/iv-suspension/manual-review': 'manual-review-close-button',
  '/migration/action-required': 'migration-action-required-done-button',
  '/orva-vozezare/dda-portal': 'oa-dda-portal-close-icon',
  '/payments/bills/payment-user-feedback': 'payment-user-feedback-page-cta',
  '/payments/bills/something-went-wrong': 'something-went-wrong-done-button',
  '/payments/mmf-due-warning': 'mmf-due-warning-close-cta',
  '/payments/payment-user-feedback': 'payment-user-feedback-page-cta',
  '/service-issues/balance/rent-confirmed': 'confirm-button',
  '/service-issues/guided/rent-updated-success': 'rent-updated-success-cta',
};

/**
 * Pages taken out of the check, each with its reason. The values are for the reader; the code
 * looks at the keys alone.
 */
const WITHOUT_EXIT: Record<string, string> = {
  '/healthcheck': 'shows which build is running, to whoever made it',
  '/bills/bill-connect/request-provider-confirmation': 'its only button leads to the bills tab',
  '/settings/licenses': 'does not render in a test',
};

/**
 * Turns route files into paths: `(tabs)/bills/index.tsx` would become `/bills`, and
 * `(tabs)/index.tsx` would become `/`. `OTHER_AREAS` also drops names containing `+`, `_` or `[`,
 * which in expo-router mark special files, layouts and dynamic segments that have no fixed path to
 * open.
 */
const pages = readdirSync(path.join(__dirname, '../../routes'), {
  recursive: true,
  encoding: 'utf8',
})
  .filter((file) => file.endsWith('.tsx') && !OTHER_AREAS.test(file))
  .map((file) => `/${file.replace(/\.tsx$|\(tabs\)\//g, '').replace(/\/?index$/, '')}`)
  .filter((page) => !(page in WITHOUT_EXIT));

/** A screen that draws its own header keeps the stack's, hidden. */
function isVisible(button: ReactTestInstance | null): boolean {
  // Walks up the tree to the root, where the parent is null. One ancestor with `hidden` set to
  // true is enough to make the button count as absent.
  return !button || (button.props.hidden !== true && isVisible(button.parent));
}

/**
 * `OWN_EXITS[page]` is undefined for most pages, and the `testID &&` guard skips it.
 */
const hasExit = (page: string) =>
  ['header-back-button', 'header-close-button', OWN_EXITS[page]].some(
    (testID) => testID && screen.queryAllByTestId(testID).some(isVisible),
  );

const isForBills = (page: string) => page.startsWith('/bills-onboarding');

// The two lists split the pages by one test, so a page is opened for one of the customers and none
// is opened twice.
it.each([
  { who: 'a renter', phone: ACTIVE_RENTER, own: pages.filter((page) => !isForBills(page)) },
  { who: 'a bills customer', phone: BILLS_CUSTOMER, own: pages.filter(isForBills) },
])(
  'shows $who a way out on every page without a history',
  async ({ phone, own }) => {
    const app = await renderApp({ phone });
    // Collected instead of asserted in the loop, so a single run reports every page that fails.
    const closed: string[] = [];
    for (const page of own) {
      // Takes the tabs away, which would keep the header of the last page.
      act(() => stackRouter.replace('/help'));
      act(() => stackRouter.replace(page as Href));
      await wait(300);
      // Goes by the path the app ended up on, since a page may redirect. The tab pages are exempt
      // from needing a button.
      const isInTab = ['/', '/bills', '/activity', '/settings'].includes(app.getPath());
      // Records the page that was asked for, which may differ from the path reached after a
      // redirect.
      if (!isInTab && !hasExit(app.getPath())) closed.push(page);
    }
    expect(closed).toEqual([]);
  },
  600_000,
);

it.each([
  ['/payments/add-funds', '/'],
  ['/biller/cc-oa-how-to-verify-dda', '/'],
  ['/settings/membership', '/settings'],
])('leads from %s, which a link has opened, to %s by both ways back', async (url, end) => {
  const app = await renderApp({ phone: ACTIVE_RENTER, url });
  // A page shows either Close or Back; the test presses whichever it finds.
  await press(
    screen.queryByTestId('header-close-button') ? 'header-close-button' : 'header-back-button',
  );
  expect(app.getPath()).toBe(end);

  // The press above has already left the page, so hardware Back needs a fresh start from the same
  // link.
  await app.restart(url);
  await pressHardwareBack();
  expect(app.getPath()).toBe(end);
});

it.each([
  [ACTIVE_RENTER, '/'],
  [BILLS_CUSTOMER, '/bills'],
])('leads %s from the page of a bill that is gone to %s', async (phone, end) => {
  // The id `gone` stands for a bill that the customer does not have, so the page must redirect by
  // itself.
  const app = await renderApp({ phone, url: '/biller/action-needed?billerAccountPublicId=gone' });
  await wait();
  expect(app.getPath()).toBe(end);
});

it('closes the app with hardware Back on home', async () => {
  // Replaced by a mock, so that the call can be counted.
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  await renderApp({ phone: ACTIVE_RENTER });
  await pressHardwareBack();
  expect(exitApp).toHaveBeenCalledTimes(1);
});

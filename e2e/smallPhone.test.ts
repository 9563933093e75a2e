/*
 * Checks on a 320 by 640 screen that important controls are in view without scrolling. Each
 * journey signs in with its own number, walks to the screen in question, and probes the lower edge
 * of one control.
 */
import type { Locator } from 'playwright-core';

import { journey } from './browser';

const options = { viewport: { width: 320, height: 640 } };

/** Waits until nothing covers the end of an element, without scrolling to it. */
const seeWhole = async (locator: Locator) =>
  locator.page().waitForFunction(
    (element) => {
      // With left 10, width 100 and bottom 600 the probe is at (60, 598). Outside the viewport
      // elementFromPoint gives null, which no element contains, so the wait goes on.
      const { left, width, bottom } = element!.getBoundingClientRect();
      return element!.contains(document.elementFromPoint(left + width / 2, bottom - 2));
    },
    await locator.elementHandle(),
  );

journey(
  'a small phone shows what has to be ticked before the button that waits for it',
  async ({ page, open, signIn, press, see, tap, byTestId }) => {
    await open();
    await signIn('2125550105');
    await tap('Keep going');
    await press('Continue');
    await tap('15');
    await press('Continue');
    await page.getByTestId('card-input').fill('4000 0566 5566 5556 12/40 123');
    await press('Add card');
    await press('Continue');
    await see('You made it to the last step!');

    // Comes before the clicks, because Playwright scrolls a target into view to click it.
    await seeWhole(byTestId('confirm-schedule-accept-checkbox'));
    await page.getByText('I authorize Orva to charge my card').click();
    await page.getByText('I agree to a recurring monthly membership fee').click();
    await press('Confirm');
    await see(/^Ready to go for/);
  },
  options,
);

journey(
  'a small phone shows the buttons of a reschedule as it opens',
  async ({ page, open, signIn, press }) => {
    await open();
    await signIn('2125550110');
    await press(/^Make payment/);
    await press('Reschedule');
    await seeWhole(page.getByRole('button', { name: 'Cancel', exact: true }));
  },
  options,
);

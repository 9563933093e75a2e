/*
 * Starts the app as several kinds of customer, walks each one through a list of paths and collects
 * the pressable elements that a screen reader could not announce properly. The scan covers
 * whatever tree is mounted at that moment, so it runs once after the start and again after each
 * navigation. Findings are kept per path and compared in one go at the end, so one failure lists
 * them all.
 */
import { screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { navigate, renderApp } from '@qvo/testing/renderApp';

const textOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** What a screen reader would only call "button", or not even that. */
function findUnnamed() {
  // Only host elements have a string as their type. The components around them carry similar props
  // and would report the same button more than once.
  const pressables = screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && props.onClick && props.accessible !== false,
  );
  return pressables
    .filter((node) => {
      const { accessibilityHint, accessibilityLabel, accessibilityRole, role } = node.props;
      // An icon button without label, hint or text ends up with an empty string here, and so does
      // one holding only spaces.
      const isNamed = Boolean(accessibilityLabel || accessibilityHint || textOf(node).trim());
      return !(isNamed && (accessibilityRole || role));
    })
    .map(({ props }) => props.testID ?? JSON.stringify(props.accessibilityRole));
}

it.each([
  [
    'a renter',
    '2125550100',
    [
      '/activity',
      '/settings',
      '/settings/account',
      '/settings/membership',
      '/settings/notifications',
      '/settings/property',
      '/settings/rent-and-payment',
      '/settings/rent-reporting',
      '/settings/legal-agreements',
      '/payments/payment-methods',
      '/payments/change-card',
      '/payments/make-payment',
      '/payments/review-payments',
      '/payments/payment-plan-selection',
      '/refer-a-friend',
      '/bill-details',
      '/help',
    ],
  ],
  [
    'a bills customer',
    '5125550110',
    [
      '/bills',
      '/bills/bill-connect/select-provider',
      '/bills/bill-connect/bill-connect-terms',
      '/activity',
      '/settings/bill-and-payments',
      '/multi-biller/bill-history',
    ],
  ],
  ['a borrower', '4155550106', ['/payments/move-in-details']],
  ['somebody new to Orva Funds', '5125550104', ['/payments/orva-funds-education']],
  ['a visitor', undefined, ['/welcome', '/auth/phone']],
])('names every button of %s to a screen reader', async (_, phone, paths) => {
  const app = await renderApp({ phone });
  const unnamed: Record<string, string[]> = { '/': findUnnamed() };
  for (const path of paths) {
    await navigate(path);
    // The key also holds the path actually reached, because a redirect may have led elsewhere.
    unnamed[`${path} -> ${app.getPath()}`] = findUnnamed();
  }
  expect(Object.entries(unnamed).filter(([, found]) => found.length > 0)).toEqual([]);
});

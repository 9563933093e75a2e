import { screen } from '@testing-library/react-native';

import { press, renderApp } from '@qvo/testing/renderApp';

const options = { phone: '9195550130', url: '/help', profile: 'help and messaging' };

it('shows three actions at first, and opens one of the rest for the right payment', async () => {
  const app = await renderApp(options);
  expect(screen.getAllByTestId(/^help-action-/)).toHaveLength(3);

  await press('show-all-actions');
  await press('help-action-make-partial-payment');
  expect(app.getParams()).toMatchObject({
    paymentId: expect.stringMatching(/^repayment_/),
    defaultAmountSelection: 'custom',
  });
  expect(app.events('help_action_clicked')).toMatchObject([{ actionPosition: 4 }]);
});

it('logs a press on a disabled action and stays', async () => {
  const app = await renderApp({
    ...options,
    prepare: ({ connections }) => connections.forEach((entry) => (entry.status = 'SUSPENDED')),
    answers: {
      'GET /payment/outstanding-balance': {
        outstandingBreakdownList: [{ amountBreakdownList: [{ amountCents: 5_000 }] }],
      },
    },
  });
  await press('help-action-request-account-reactivation');
  expect(app.events('help_action_clicked')).toMatchObject([{ isDisabled: true }]);
  expect(app.getPath()).toBe('/help');
});

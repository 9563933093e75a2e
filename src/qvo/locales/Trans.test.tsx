/*
 * Renders Trans against the real catalogue and, for the parser alone, against child strings
 * without a key. The cases cover values that look like markup, a lookup function bound to a
 * namespace, nested and unknown tags, and the order of fallbacks for a missing text.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';

import { Trans } from './Trans';

const bold = <Text testID="bold" />;

it('renders the tags of the text and shows those in a value as they were typed', () => {
  // Holds a tag, a placeholder and an entity at once. Finding exactly one bold element shows that
  // the value was filled in after the tags were parsed.
  const phone = '<bold>555</bold> {{phone}} &amp;';
  render(
    <Trans
      parent={Text}
      i18nKey="subheading"
      ns={['account', 'authPhoneVerify']}
      values={{ phone }}
      components={{ bold }}
    />,
  );
  expect(screen.getAllByTestId('bold')).toHaveLength(1);
  expect(screen.getByTestId('bold')).toHaveTextContent(phone);
  expect(
    screen.getByText(`We sent a code to ${phone}. The code will be valid for 10 minutes.`),
  ).toBeOnTheScreen();
});

it('reads through a bound lookup function, with its namespace and prefix', () => {
  const { result } = renderHook(() =>
    useTranslation('makeInstallmentPayment', { keyPrefix: 'ctaText' }),
  );
  // With the prefix ctaText the key pay is looked up as ctaText.pay.
  render(<Trans parent={Text} t={result.current.t} i18nKey="pay" values={{ totalAmount: '$5' }} />);
  expect(screen.getByText('Pay $5')).toBeOnTheScreen();
});

it('keeps nested tags, tags that stand alone, line breaks and the content of unknown tags', () => {
  render(
    <Trans parent={Text} components={{ bold, icon: <Text testID="icon">!</Text> }}>
      {'common: <u>one\n<bold>two</bold></u>\n\n<icon /> < 3'}
    </Trans>,
  );
  expect(screen.getByTestId('bold')).toHaveTextContent('two');
  expect(screen.getByTestId('icon')).toHaveTextContent('!');
  // The default normalizer collapses white space, which would hide a lost line break.
  expect(
    screen.getByText('common: one\ntwo\n\n! < 3', { normalizer: (text) => text }),
  ).toBeOnTheScreen();
});

it('falls back to the child text, then to the key path', () => {
  render(
    <>
      <Trans parent={Text} i18nKey="no.such">
        Default
      </Trans>
      <Trans parent={Text} i18nKey="no.such" />
    </>,
  );
  expect(screen.getByText('Default')).toBeOnTheScreen();
  expect(screen.getByText('no.such')).toBeOnTheScreen();
});

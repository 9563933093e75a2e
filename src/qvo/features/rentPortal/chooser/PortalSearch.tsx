/*
 * Takes a portal address or plain words from the renter and hands a single URL to the parent. The
 * text is kept exactly as typed, and on submit it is sorted into an address to open or words to
 * search for. The keyboard's submit key and the icon button share one handler, which logs the
 * search before it calls the parent. The focus flag only changes the border.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TextInput } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { GoogleLogoIcon, SearchIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { noOutline } from '@qvo/design-system/forms/noOutline';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { isLikelyWebUrl, toHttpsPortalUrl } from '@qvo/utils/links/urls';

import { getWebSearchUrl } from './portals';

const {
  GoogleSearchClearedAnalyticsEvent,
  GoogleSearchPortalActivatedAnalyticsEvent,
  GoogleSearchWebViewOpenedAnalyticsEvent,
} = AnalyticsV2.OrvaVozezareEvents;

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

const styles = createStyleSheet(({ fontFamily, fontSize, spacing }) => ({
  input: {
    flex: 1,
    minHeight: spacing.spacing_300,
    color: tokens['text.default'],
    fontFamily: fontFamily.abcDiatype.regular,
    fontSize: fontSize.input.contents,
    ...noOutline,
  },
  example: { fontStyle: 'italic' },
}));

/**
 * Each entry is both a translation key and the React key of its row, so the entries must stay
 * distinct.
 */
const exampleKeys = ['exampleSearch1', 'exampleSearch2', 'exampleSearch3'] as const;

/** A URL opens directly. Anything else becomes a web search. */
function resolveSearch(text: string) {
  // Words go into the search URL encoded but otherwise unchanged. If "oak flats" isn't taken for a
  // URL, the query becomes oak%20flats.
  if (!isLikelyWebUrl(text)) {
    return { url: getWebSearchUrl(text), search_query: text, search_type: 'search_query' };
  }
  // The converted URL, not the typed text, is both opened and logged, so the event matches the
  // page the renter gets.
  const url = toHttpsPortalUrl(text);
  return { url, search_query: url, search_type: 'portal_url' };
}

export const PortalSearch = ({ onSearch }: { onSearch: (url: string) => void }) => {
  const { t } = useTranslation('whereDoYouPayRent');
  const { logEvent } = useAnalytics();
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // Text made of spaces alone counts as empty, which greys out the icon, disables the button and
  // stops a submit.
  const isEmpty = text.trim() === '';

  const edit = (typed: string) => {
    setText(typed);
    // This looks at the raw text, not the trimmed one: deleting down to a single space logs
    // nothing, deleting that space too logs a clear.
    if (!typed) void logEvent(GoogleSearchClearedAnalyticsEvent());
  };
  const search = () => {
    // The disabled button can't get here with empty text, but the keyboard's submit key can, so
    // the check is needed.
    if (isEmpty) return;
    // Splits off the URL for the parent. The two remaining fields already have the names the event
    // expects, so renaming them in resolveSearch changes what is logged.
    const { url, ...properties } = resolveSearch(text);
    void logEvent(GoogleSearchWebViewOpenedAnalyticsEvent(properties));
    onSearch(url);
  };

  return (
    <Stack space={stacks.spacing_75}>
      <Typography type="header.sm">{t('searchLabel')}</Typography>
      <Columns
        space={stacks.spacing_50}
        alignY="center"
        paddingX={stacks.spacing_75}
        radius="lg"
        border={isFocused ? 'tokens.pressed' : 'tokens.border.subdued'}
        borderWidth={isFocused ? 2 : 1}
      >
        <GoogleLogoIcon width={16} height={16} />
        <TextInput
          value={text}
          onChangeText={edit}
          onFocus={() => {
            // Runs on every focus, so coming back to a field that already holds text logs another
            // activation.
            setIsFocused(true);
            void logEvent(GoogleSearchPortalActivatedAnalyticsEvent());
          }}
          onBlur={() => setIsFocused(false)}
          onSubmitEditing={search}
          placeholder={t('searchPlaceholder')}
          placeholderTextColor={tokens['text.subdued']}
          returnKeyType="search"
          inputMode="search"
          autoComplete="off"
          autoCorrect={false}
          autoCapitalize="none"
          accessibilityLabel="Search input field"
          accessibilityHint="Search for your portal"
          style={styles.input}
          testID="portal-search-input"
        />
        <CircleIconButton
          icon={SearchIcon}
          iconSize={24}
          iconColor={tokens[isEmpty ? 'icon.subdued' : 'icon.brand']}
          disabled={isEmpty}
          accessibilityLabel={t('searchLabel')}
          onPress={search}
          testID="portal-search-button"
        />
      </Columns>
      <Stack>
        <Typography type="body.md" color="tokens.text.subdued" style={styles.example}>
          {t('exampleSearchesLabel')}
        </Typography>
        {exampleKeys.map((key) => (
          <Typography key={key} type="body.md" color="tokens.text.subdued" style={styles.example}>
            • {t(key)}
          </Typography>
        ))}
      </Stack>
    </Stack>
  );
};

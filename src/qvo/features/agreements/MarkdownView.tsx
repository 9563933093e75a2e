/*
 * Parses a Markdown string into blocks and shows them in a virtualized list. The parsed nodes are
 * the list's data, and each is drawn by MarkdownBlock inside the same padding.
 */
import { useMemo } from 'react';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Box } from '@qvo/design-system/layout/Box';

import { MarkdownBlock } from './markdown/MarkdownBlock';
import { parseMarkdown, type MarkdownNode } from './markdown/parseMarkdown';
import { useMarkdownStyles } from './markdown/useMarkdownStyles';

/**
 * Defined outside the component so that the function stays the same between renders and doesn't
 * make the list redraw its rows.
 */
const renderBlock = ({ item }: { item: MarkdownNode }) => (
  <Box paddingX={4} paddingTop={4}>
    <MarkdownBlock node={item} />
  </Box>
);

/** A scrolling Markdown document. Only the blocks near the viewport are rendered. */
export function MarkdownView({ markdown, testID }: { markdown: string; testID?: string }) {
  const { markdownStyles } = useMarkdownStyles();
  const insets = useSafeAreaInsets();
  const blocks = useMemo(() => parseMarkdown(markdown), [markdown]);
  // The bottom inset is added to the margin so that the last block can scroll clear of the
  // system's area at the screen edge.
  return (
    <FlatList
      testID={testID}
      data={blocks}
      renderItem={renderBlock}
      initialNumToRender={30}
      contentContainerStyle={{ paddingBottom: markdownStyles.bottomMargin + insets.bottom }}
    />
  );
}

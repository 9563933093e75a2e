/*
 * Draws a parsed Markdown node with native text and layout views. MarkdownBlock picks a renderer
 * by node type; lists and quotes call it again for their children, while paragraphs, headings and
 * table cells end in RunningText. That flattens the inline nodes and passes them to renderSpans,
 * which nests one Text per styled span. Text style is handed down from the container to the text
 * inside it.
 */
import type { ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { toNativeTextStyle } from '@qvo/design-system/theme/typeface';
import { openUrl } from '@qvo/utils/links/openUrl';

import type { MarkdownNode } from './parseMarkdown';
import { useMarkdownStyles, type MarkdownStyles } from './useMarkdownStyles';

interface Props {
  node: MarkdownNode;
  /** The style of running text here, where it differs from a paragraph's. */
  textStyle?: TextStyle;
}

/**
 * Recurses with the merged style, so bold text inside a link keeps the link's style and adds its
 * own. Plain text is returned as a string and takes the style of the Text around it.
 */
function renderSpans(nodes: MarkdownNode[], style: TextStyle, styles: MarkdownStyles): ReactNode {
  return nodes.map(({ type, token, children }, index) => {
    if (type === 'text') return token.content;
    // A single line break in the source only wraps the line, so "one" and "two" on successive
    // lines read as "one two". A hard break does start a new line.
    if (type === 'softbreak') return ' ';
    if (type === 'hardbreak') return '\n';

    const spanStyle = { ...style, ...styles.spans[type] };
    // A link without an address is drawn as styled text, with neither the link role nor a press
    // handler.
    const href = type === 'link' ? token.attrGet('href') : undefined;
    return (
      <Text
        key={index}
        style={toNativeTextStyle(spanStyle)}
        accessibilityRole={href ? 'link' : undefined}
        onPress={href ? () => openUrl(String(href)) : undefined}
      >
        {children.length > 0 ? renderSpans(children, spanStyle, styles) : token.content}
      </Text>
    );
  });
}

function RunningText({ node, textStyle }: Required<Props>) {
  const { markdownStyles } = useMarkdownStyles();
  // The block's direct children are inline containers; the spans to draw are one level further
  // down.
  const spans = node.children.flatMap((inline) => inline.children);
  return (
    <Text style={textStyle} accessibilityRole={node.type === 'heading' ? 'header' : undefined}>
      {renderSpans(spans, textStyle, markdownStyles)}
    </Text>
  );
}

function List({ node }: Props) {
  const { listItem } = useMarkdownStyles().markdownStyles;
  // An ordered list may begin at another number: with a start of 3, the items read 3., 4., 5.
  // Without the attribute, counting begins at 1.
  const start = Number(node.token.attrGet('start') ?? 1);
  return (
    <Stack space={2}>
      {node.children.map((item, index) => (
        <Stack key={index} horizontal space={2}>
          <Text style={listItem}>{node.type === 'ordered_list' ? `${start + index}.` : '•'}</Text>
          <Stack space={2} sizing="fluid">
            {item.children.map((child, childIndex) => (
              <MarkdownBlock key={childIndex} node={child} textStyle={listItem} />
            ))}
          </Stack>
        </Stack>
      ))}
    </Stack>
  );
}

function Table({ node }: Props) {
  const { firstCell, cell, twoColumnWidths } = useMarkdownStyles().markdownStyles.table;
  // The rows are nested in a head and a body section. Joining them gives one running index, so the
  // shading alternates across both, beginning with the first row.
  const rows = node.children.flatMap((section) => section.children);
  // Two columns use widths from the styles; any other number shares the row equally, so four cells
  // get 25% each. The first column is styled like the header cells.
  return (
    <Box border="tokens.border.default">
      {rows.map(({ children: cells }, row) => (
        <Box
          key={row}
          direction="row"
          background={row % 2 === 0 ? 'tokens.surface.subdued' : undefined}
        >
          {cells.map((content, column) => (
            <Box
              key={column}
              padding={2}
              width={cells.length === 2 ? twoColumnWidths[column] : `${100 / cells.length}%`}
            >
              <RunningText
                node={content}
                textStyle={column === 0 || content.type === 'th' ? firstCell : cell}
              />
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}

/** One block of a Markdown document, rendered with native views. */
export function MarkdownBlock({ node, textStyle }: Props) {
  const { paragraph, headings, code } = useMarkdownStyles().markdownStyles;
  // A paragraph takes the style of its container if there is one, such as a list item. Headings
  // ignore that style and go by their tag, with the paragraph style for a tag that has none.
  switch (node.type) {
    case 'paragraph':
      return <RunningText node={node} textStyle={textStyle ?? paragraph} />;
    case 'heading':
      return <RunningText node={node} textStyle={headings[node.token.tag] ?? paragraph} />;
    case 'bullet_list':
    case 'ordered_list':
      return <List node={node} />;
    case 'table':
      return <Table node={node} />;
    case 'hr':
      return <Divider />;
    case 'blockquote':
      return (
        <Stack space={4} paddingLeft={4}>
          {node.children.map((child, index) => (
            <MarkdownBlock key={index} node={child} textStyle={textStyle} />
          ))}
        </Stack>
      );
    // Any other type, code blocks among them, appears as its raw content in the code style.
    // Trimming the end removes the final line break, which would show as an empty line.
    default:
      return <Text style={code}>{node.token.content.trimEnd()}</Text>;
  }
}

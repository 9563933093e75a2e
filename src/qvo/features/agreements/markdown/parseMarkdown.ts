import MarkdownIt, { type Token } from 'markdown-it';

export interface MarkdownNode {
  /** The token type without "_open", such as "paragraph", "table" or "strong". */
  type: string;
  token: Token;
  children: MarkdownNode[];
}

// The defaults: tables and strikethrough on, raw HTML as text, no automatic links.
const parser = new MarkdownIt();

function toTree(tokens: Token[]): MarkdownNode[] {
  const root: MarkdownNode[] = [];
  const open = [root];
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop();
      continue;
    }
    const children = toTree(token.children ?? []);
    open.at(-1)?.push({ type: token.type.replace(/_open$/, ''), token, children });
    if (token.nesting > 0) open.push(children);
  }
  return root;
}

/** The top-level blocks of a document, each with its nested blocks and spans. */
export const parseMarkdown = (markdown: string) => toTree(parser.parse(markdown, {}));

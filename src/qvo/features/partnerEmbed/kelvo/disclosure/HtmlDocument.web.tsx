/** Without `allow-same-origin`, the document's scripts cannot reach the app or its storage. */
export const HtmlDocument = ({ html, testID }: { html: string; testID: string }) => (
  <iframe
    title="Truth in Lending Disclosure"
    srcDoc={html}
    sandbox="allow-scripts"
    data-testid={testID}
    style={{ flex: 1, border: 0 }}
  />
);

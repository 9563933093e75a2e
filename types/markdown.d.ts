/** A Markdown file is bundled as an asset; `files.readAsset` reads it. */
declare module '*.md' {
  const asset: number;
  export default asset;
}

/** Stands at the root of a tree that sends everybody on to a screen of theirs. */
export const IndexPage = () => null;

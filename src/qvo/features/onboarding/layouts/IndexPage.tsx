/** Empty: the navigation provider redirects to the user's current step. */
export const IndexPage = () => null;

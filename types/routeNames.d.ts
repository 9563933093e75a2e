/** The path of every route file, written by metro.config.js. */
declare module '@qvo/navigation/routeNames' {
  const names: string[];
  export default names;
}

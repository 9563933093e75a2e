// Browsers read a backslash as a slash and skip tabs and line breaks, so "/\host" is "//host".
const IN_APP_ROUTE = /^\/(?![\t\n\r]*[/\\])/;

/**
 * A route param that names where to go next. Params can come from an outside link, and the router
 * opens absolute URLs in the browser, so anything but a path within the app counts as absent.
 */
export function readInAppRoute(text: string | undefined): string | undefined {
  return text !== undefined && IN_APP_ROUTE.test(text) ? text : undefined;
}

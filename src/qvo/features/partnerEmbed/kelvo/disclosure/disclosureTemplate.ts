import { IS_PRODUCTION } from '@qvo/config/environment';
import { localBackend } from '@qvo/config/localBackend';
import { interpolate } from '@qvo/utils/templates/interpolate';

const HTML_ESCAPES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** The HTML twin of a disclosure. A link can set the URL, so only secure ones are loaded. */
export function getTemplateUrl(documentUrl: string): string | undefined {
  const isSandbox =
    !IS_PRODUCTION && localBackend.sandbox && documentUrl.startsWith(`${localBackend.sandbox}/`);
  if (!/^https:\/\//i.test(documentUrl) && !isSandbox) return undefined;
  return documentUrl.replace(/\.(pdf|md)$/i, '.html');
}

/** Fills the template's placeholders. The values come from the route, so they are escaped. */
export function fillTemplate(template: string, values: Record<string, string | undefined>): string {
  const escaped = Object.entries(values).map(([name, value]) => [
    name,
    value?.replace(/[&<>"']/g, (sign) => HTML_ESCAPES[sign] ?? sign),
  ]);
  return interpolate(template, Object.fromEntries(escaped));
}

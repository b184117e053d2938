import { apiBaseUri, photosUri } from '#/platform/buildSettings';

type Sources = { styles?: string; scripts?: readonly string[] };

/**
 * The content security policy of a page that shows text from the server inside the app. Strangers may have typed the
 * text, so only the given scripts run, nothing is sent, and pictures come from our own hosts only.
 */
export const pagePolicy = ({ styles = '', scripts = [] }: Sources = {}): string =>
  [
    "default-src 'none'",
    "base-uri 'none'",
    "form-action 'none'",
    // Never the whole server: some of its requests change records by a mere GET.
    `img-src data: ${apiBaseUri}media/ ${apiBaseUri}img/ ${photosUri}`,
    `style-src 'unsafe-inline' ${styles}`,
    `script-src ${scripts.join(' ') || "'none'"}`,
  ].join('; ');

import { apiBaseUri, photosUri } from '#/platform/buildSettings';

type Sources = { styles?: string; scripts?: readonly string[] };

/**
 * The content security policy of a page that shows text of the server inside the app. It may hold what strangers have
 * typed: nothing runs but the given scripts, nothing is sent, and no picture tells another host who reads it.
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

import type { SyntheticEvent } from 'react';

type HtmlPageProps = {
  title: string;
  html: string;
  runsScripts?: boolean;
  onLink?: (address: string) => void;
};

/**
 * A page with scripts is cut off from the app's origin, so that it can't reach the app or its cookies. A page without
 * scripts keeps the origin, so that the app can catch taps on its links.
 */
export function HtmlPage({ title, html, runsScripts = false, onLink }: HtmlPageProps) {
  function follow(click: MouseEvent) {
    const link = (click.target as Element).closest<HTMLAnchorElement | HTMLAreaElement>(
      'a[href], area[href]',
    );
    if (!link) return;
    click.preventDefault();
    onLink?.(link.href);
  }
  function listen({ currentTarget: { contentDocument } }: SyntheticEvent<HTMLIFrameElement>) {
    contentDocument?.addEventListener('click', follow);
    // The middle button opens a link without a click. The right one only opens a menu.
    contentDocument?.addEventListener('auxclick', (click) => click.button === 1 && follow(click));
  }
  return (
    <iframe
      sandbox={runsScripts ? 'allow-scripts' : 'allow-same-origin'}
      srcDoc={html}
      style={{ flex: 1, border: 0 }}
      title={title}
      onLoad={listen}
    />
  );
}

import type { SyntheticEvent } from 'react';

type HtmlPageProps = {
  title: string;
  html: string;
  runsScripts?: boolean;
  onLink?: (address: string) => void;
};

/**
 * A page that runs scripts knows neither the app's own page nor its cookies. One without them belongs to the app's
 * origin, so that the app hears which link is tapped, and can refuse it.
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

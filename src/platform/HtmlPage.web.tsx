type HtmlPageProps = { title: string; html: string; onLink?: (address: string) => void };

/**
 * The page may run its scripts, but they know neither the app's own page nor its cookies. The app can't see which link
 * is tapped: where links may lead out, the browser opens them beside the app, if the page has `<base target="_blank">`.
 */
export function HtmlPage({ title, html, onLink }: HtmlPageProps) {
  const links = onLink ? ' allow-popups allow-popups-to-escape-sandbox' : '';
  return (
    <iframe sandbox={`allow-scripts${links}`} srcDoc={html} style={{ flex: 1, border: 0 }} title={title} />
  );
}

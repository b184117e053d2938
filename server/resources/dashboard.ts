/*
 * Serves the fixed texts around the app: a rotating dashboard message, a short list of blog posts,
 * and plain HTML pages for posts and help topics. Nothing is stored between calls; the client
 * sends back the number of the last message it saw, and that alone picks the next one.
 */
import { html } from '../http/Reply';
import type { OpenRoutes } from '../http/router';

/** Shown in turn, whatever the app says it saw last. */
const messages = [
  {
    title: 'Welcome back!',
    message:
      'Good records make good rabbits. Start with ##internal||your breeders||breeders##,##internal|| or your tasks||tasks##',
    image: 'media/breeders/castor.jpg',
  },
  {
    title: 'Did you know?',
    message: 'Cage cards can be scanned in the barn. ##internal||Design your own||cagecards##',
    image: '',
  },
  {
    title: 'Keep an eye on feed',
    message: 'Feed is most of what a rabbitry spends.\nSee what yours did ##internal||this month||ledger##',
    image: '',
  },
  {
    title: 'Your own routine',
    message:
      'New breedings and litters get their tasks from templates. ##internal||Look at yours||settings-schedule##',
    image: '',
  },
];

const posts = [
  [
    'Weaning without worry',
    'How to move kits to their own cage, and what to watch in the first week.',
    'fawn-lop',
  ],
  [
    'Reading a genotype',
    'Five letters that tell most of a coat, explained with rabbits you know.',
    'chocolate',
  ],
  ['Heat in the barn', 'Frozen bottles, fans and shade: what helps when it stays above 85 °F.', 'white'],
] as const;

/**
 * Title and text go into the markup unescaped, so callers must pass text that contains no markup
 * of its own.
 */
const page = (title: string, text: string) =>
  html(`<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font:18px/1.5 system-ui;max-width:40em;margin:2em auto;padding:0 1em"><h1>${title}</h1><p>${text}</p>`);

/**
 * Keeping just lowercase letters and hyphens lets a topic from the path go into the page:
 * "cage-cards" becomes "Cage cards".
 */
const heading = (topic = '') => {
  const words = topic.replace(/[^a-z-]/g, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

export const dashboardRoutes: OpenRoutes = {
  'GET data/dashboard/message': ({ query, root }) => {
    // The answer's type is one-based, so the last number seen is also the index of the next
    // message. With four messages, 1 gives index 1, sent as type 2, and 4 wraps to index 0; a
    // missing number starts there too.
    const type = (Number.parseInt(query.get('last_type') ?? '', 10) || 0) % messages.length;
    const { title, message, image = '' } = messages[type] ?? {};
    return { type: type + 1, title, message, image: image && root + image };
  },
  'GET data/blogs': ({ root }) =>
    posts.map(([title, excerpt, picture], index) => ({
      id: index + 1,
      link: `${root}blog/${index + 1}`,
      title: { rendered: title },
      excerpt: { rendered: `<p>${excerpt}</p>` },
      _embedded: { 'wp:featuredmedia': [{ link: `${root}media/breeders/${picture}.jpg` }] },
    })),
  'GET blog/:id': ({ params }) => {
    // Post ids start at 1, hence the subtraction; an id outside the list falls back to [] and
    // answers undefined.
    const [title, excerpt] = posts[Number(params.id) - 1] ?? [];
    return title && excerpt ? page(title, excerpt) : undefined;
  },
  'GET help/:topic': ({ params }) =>
    page(`Help: ${heading(params.topic)}`, 'The help articles live on the support site.'),
};

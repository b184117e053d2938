/** A post of the blog, in the form of the WordPress REST interface. */
export type BlogPost = {
  id: number;
  link: string;
  title: { rendered: string };
  excerpt: { rendered: string };
  _embedded?: { 'wp:featuredmedia'?: { link?: string }[] };
};

/** The message under today's date. Its type goes back with the next request. */
export type DashboardMessage = { type?: unknown; title?: string; message?: string; image?: string | null };

/** An announcement, until it is dismissed. */
export type BroadcastMessage = { id: number; title: string; content: string };

/** A feature that waits for the user's consent; it travels back whole, with the answer in `is_accept`. */
export type PendingFeature = { id: number; opt_in_message: string; is_accept?: boolean };

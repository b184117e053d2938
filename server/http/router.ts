import type { Barn } from '../records/Barn';
import type { Format } from '../records/Format';
import type { Json } from '../records/values';
import type { Account, Upload, World } from '../records/World';

export type Call = {
  world: World;
  params: Record<string, string>;
  query: URLSearchParams;
  body: Json;
  files: Record<string, Upload & { name: string }>;
  /** The address of this server as the app reached it, ending in "/". */
  root: string;
  session: string | null;
};

/** A request of a signed-in user: about the records of the active farm, in the user's own formats. */
export type AccountCall = Call & { account: Account; barn: Barn; format: Format };

/** "METHOD path" → what answers it: a JSON value, or a `Reply` for anything else. ":name" stands for a part. */
export type OpenRoutes = Record<string, (call: Call) => unknown>;
export type Routes = Record<string, (call: AccountCall) => unknown>;

type Route<T> = { method: string; parts: string[]; answer: T };

function decoded(part = ''): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

/** Finds the handler of a request; a fixed part of a path goes before a variable one. */
export function router<T>(routes: Record<string, T>) {
  const table: Route<T>[] = Object.entries(routes).map(([key, answer]) => {
    const [method = '', path = ''] = key.split(' ');
    return { method, parts: path.split('/'), answer };
  });
  const variables = ({ parts }: Route<T>) => parts.filter((part) => part.startsWith(':')).length;
  table.sort((a, b) => variables(a) - variables(b));

  return (method: string, path: string) => {
    const parts = path.split('/');
    const route = table.find(
      (candidate) =>
        candidate.method === method &&
        candidate.parts.length === parts.length &&
        candidate.parts.every((part, index) => part.startsWith(':') || part === parts[index]),
    );
    if (!route) return undefined;
    const named = route.parts.flatMap((part, index) =>
      part.startsWith(':') ? [[part.slice(1), decoded(parts[index])]] : [],
    );
    return { answer: route.answer, params: Object.fromEntries(named) as Record<string, string> };
  };
}

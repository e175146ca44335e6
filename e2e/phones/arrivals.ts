import {type Marketplace} from '../../sandbox/marketplace';

/** A form with a file, as it came in. */
export interface Arrival {
  path: string;
  /** What else the form says. */
  fields: Record<string, unknown>;
  name: string;
  type: string;
  content: string;
}

/** The files that reach the marketplace from now on, whatever it answers. */
export function arrivalsAt(marketplace: Marketplace): Arrival[] {
  const arrivals: Arrival[] = [];
  const {handle} = marketplace;
  marketplace.handle = async request => {
    const {path, headers, bytes} = request;
    const type = headers['content-type'] ?? '';
    if (type.startsWith('multipart/')) {
      const sent = new Response(new Uint8Array(bytes ?? []), {headers: {'content-type': type}});
      const form = (await sent.formData()) as unknown as Iterable<[string, unknown]>;
      const {file, ...fields} = Object.fromEntries(form) as {file: File};
      arrivals.push({path, fields, name: file.name, type: file.type, content: await file.text()});
    }
    return handle(request);
  };
  return arrivals;
}

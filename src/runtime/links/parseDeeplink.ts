import {pathOfAppLink} from './prefixes';
import {updateDeeplink} from './updateDeeplink';
import {urlParser, type UrlRecord} from './urlParser';

export interface ParsedLink extends UrlRecord {
  /** First word of the path, such as "orders"; the empty text when there is none. */
  feature: string;
  /** The words after it. */
  screens: string[];
}

/** The path of an app link by its parts, however the link is written: with a host or without. */
export function parseDeeplink(link: string): ParsedLink {
  const updated = updateDeeplink(link);
  const url = urlParser.parse(pathOfAppLink(updated) ?? updated);
  const words = url.pathname.split('/').filter(word => word && word !== 'index.html');
  const [feature = '', ...screens] = words;
  return {...url, feature, screens};
}

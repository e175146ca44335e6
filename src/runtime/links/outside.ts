import {openOutside} from '@/platform/linkOpener';
import {moEngage} from '@/platform/moengage';
import {urlParser} from './urlParser';
import {withoutQuery} from './withoutQuery';

function reportUnopened(url: string): void {
  const {origin, protocol} = urlParser.parse(url);
  const attributes = {url: withoutQuery(url), ...(origin && {origin}), ...(protocol && {protocol})};
  moEngage.track('RN_Open_URL_ERR', attributes, true);
}

/** Leaves the app for an address. The seller's phone may have nothing that opens it. */
export const leaveFor = (url: string, open = openOutside): Promise<void> =>
  open(url)
    .catch(() => reportUnopened(url))
    .catch(() => {}); // nothing is left to tell it to

import {newTraceInstance, registerPage} from '@/runtime/analytics';
import {urlParser, withoutQuery} from '@/runtime/links';

const tracker = registerPage('', '', undefined, ['MOENGAGE']);

const LONGEST_ATTRIBUTE = 99;

/** What names a page in a trace: the dashboard tells its pages apart behind the "#". */
export function extractPageUrl(address: string): string {
  const [page, place] = withoutQuery(address).split('#');
  return (place || page).slice(0, LONGEST_ATTRIBUTE);
}

/** Times the loads of one web view, one at a time. */
export function loadTiming() {
  const trace = newTraceInstance('sd_web_view_load_cached');
  let load: {url: string; startedAt: number} | undefined;
  return {
    start(url: string) {
      if (!url) return;
      load = {url, startedAt: Date.now()};
      trace.putAttribute('url', extractPageUrl(url));
      trace.start();
    },
    end(url: string) {
      trace.stop();
      const domain = urlParser.parse(url).hostname;
      // After a redirect the times belong to two pages.
      if (load?.url === url && domain) {
        const loadTime = (Date.now() - load.startedAt) / 1000;
        tracker
          .target('WEBVIEW_LOAD_TIME', 'WEBVIEW_LOAD_TIME', {
            loadTime,
            domain,
            url: withoutQuery(url),
          })
          .plain();
      }
      load = undefined;
    },
    cancel: () => trace.stop(),
  };
}

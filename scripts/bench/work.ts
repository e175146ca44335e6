import {type Page} from 'playwright-core';

/** A cheap phone takes about four times as long as this machine. */
const SLOWNESS = 4;

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** When it began, how long it took, and how long the processor worked for it, in microseconds. */
  ts: number;
  dur?: number;
  tdur?: number;
}

export interface Work {
  total: number;
  /** The longest time that the page could answer nothing. */
  longest: number;
  /** How long it all took here, on this machine. */
  taken: number;
}

/**
 * What the page's own thread does between two marks of `performance`, or from the start on. It is the
 * processor's time, in milliseconds of a cheap phone: what else the machine does meanwhile isn't in it.
 */
export async function workOf(
  page: Page,
  during: () => Promise<unknown>,
  {from, to}: {from?: string; to?: string} = {},
): Promise<Work> {
  const devTools = await page.context().newCDPSession(page);
  const events: TraceEvent[] = [];
  devTools.on('Tracing.dataCollected', ({value}) =>
    events.push(...(value as never as TraceEvent[])),
  );
  const complete = new Promise(resolve => devTools.once('Tracing.tracingComplete', resolve));
  await devTools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: {
      excludedCategories: ['*'],
      includedCategories: ['disabled-by-default-devtools.timeline', 'blink.user_timing'],
    },
  });
  await during();
  await page.evaluate('performance.mark("end of work")');
  await devTools.send('Tracing.end');
  await complete;
  await devTools.detach();

  const find = (mark: string) => events.find(({name}) => name === mark)!;
  const {pid, tid, ts: end} = find(to ?? 'end of work');
  const start = from ? find(from).ts : 0;
  const tasks = events
    .filter(event => event.name === 'RunTask' && event.pid === pid && event.tid === tid)
    .filter(({ts}) => ts >= start && ts < end);
  const work = tasks.map(({tdur = 0}) => (tdur / 1_000) * SLOWNESS);
  return {
    total: work.reduce((sum, task) => sum + task, 0),
    longest: Math.max(0, ...work),
    taken: tasks.reduce((sum, {dur = 0}) => sum + dur / 1_000, 0),
  };
}

import {logEvent, logUserProperty} from '@/runtime/analytics';
import {isRecord, type JsonRecord} from '@/runtime/util';

/** The registration page has its events reported by the app: {logEvent: {id, event, ...}}. */
export async function reportPageEvent({logEvent: report}: JsonRecord): Promise<void> {
  if (!isRecord(report)) return;
  const {id, ...properties} = report;
  const {event} = properties;
  if (id !== 'logEvent' || typeof event !== 'string' || !event) return;
  try {
    await logEvent({event, properties});
    await logUserProperty();
  } catch {
    // The registration goes on without being counted.
  }
}

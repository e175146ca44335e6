import {Refusal} from '../../api';
import {type Area, type Call} from '../../area';
import {remember, type Market} from '../../market';

/** The fields of an event, and whether each may be missing. */
const fields: Record<string, 'needed' | 'optional'> = {
  event_id: 'needed',
  seller_id: 'optional',
  category: 'needed',
  action: 'needed',
  label: 'optional',
  value: 'needed',
  timestamp: 'needed',
  version: 'needed',
  experiment_id: 'needed',
};

type AppEvent = Record<string, unknown>;

const eventsOf = remember((_market: Market) => [] as AppEvent[]);

function isWellFormed(event: AppEvent): boolean {
  const hasNeeded = Object.keys(fields).every(
    name => fields[name] === 'optional' || event[name] !== undefined,
  );
  return hasNeeded && Object.keys(event).every(name => name in fields);
}

export const ingestion: Area = {
  appRoutes: {
    'POST /ingestion/event'({market, body}: Call<{events?: AppEvent[]}>) {
      if (!body.events?.every(isWellFormed))
        throw new Refusal(400, {message: 'Unknown event shape'});
      eventsOf(market).push(...body.events);
      return {message: 'success'};
    },
  },
  publicRoutes: {
    'GET /sandbox/events': ({market}) => eventsOf(market),
  },
};

import {type ComponentType, createContext, type ReactNode, useContext, useState} from 'react';
import {type PageTracker, registerPage} from '@/runtime/analytics';
import {isRecord, parseJson, safeStringify} from '@/runtime/util';

export const priceRecoPageTracker = registerPage(
  'Price_Recommendations',
  'Price recommendation',
  {},
  ['QUILLO', 'MIXPANEL'],
);

/** Where the seller is: it goes with every event. */
export type PriceRecoTrackingMeta = Partial<
  Record<
    | 'App Name'
    | 'App Screen'
    | 'Product Category Tab'
    | 'Product Strategy Tab'
    | 'Filters'
    | 'Source',
    unknown
  >
>;

const APP_NAME = 'Pricing Opportunities';
const defaultMeta: PriceRecoTrackingMeta = {'App Name': APP_NAME, 'App Screen': 'Reco List'};

/** Read when an event fires. Nothing on screen follows it, so a change draws nothing anew. */
function createMeta(first?: PriceRecoTrackingMeta) {
  let current = {...defaultMeta, ...first};
  return {
    get: () => current,
    set(patch: PriceRecoTrackingMeta) {
      current = {...current, ...patch};
    },
  };
}

/** Lists on the screens of others have the same for good. */
const TrackingContext = createContext({
  get: () => defaultMeta,
  set: (_: PriceRecoTrackingMeta) => {},
});

export const usePriceRecoTrackingContext = () => useContext(TrackingContext);

interface ProviderProps {
  initTrackingMeta?: PriceRecoTrackingMeta;
  children: ReactNode;
}

export function PriceRecoTrackingProvider({initTrackingMeta, children}: ProviderProps) {
  const [meta] = useState(() => createMeta(initTrackingMeta));
  return <TrackingContext value={meta}>{children}</TrackingContext>;
}

interface RouteProps {
  /** A link may say any text. */
  route: {params?: {initTrackingMeta?: PriceRecoTrackingMeta | string}};
}

/** For a screen of price recommendations: it begins where the screen before it was, if there was one. */
export function WithPriceRecoTracking<Props extends RouteProps>(
  Screen: ComponentType<Props>,
  firstMeta?: PriceRecoTrackingMeta,
) {
  const WithTracking = (props: Props) => {
    const given = props.route.params?.initTrackingMeta;
    return (
      <PriceRecoTrackingProvider initTrackingMeta={isRecord(given) ? given : firstMeta}>
        <Screen {...props} />
      </PriceRecoTrackingProvider>
    );
  };
  WithTracking.displayName = `WithPriceRecoTracking(${Screen.displayName || Screen.name})`;
  return WithTracking;
}

/** What an event can't carry, such as a function, must not cost the event. */
function plain(extra: object): object {
  try {
    return parseJson(safeStringify(extra), {}) as object;
  } catch {
    return {error: 'Data could not be serialized'};
  }
}

/** `track(priceRecoTargets.SEARCH, 'Search', 'Search Icon', 'CLICK')` */
export function usePriceRecoTracker(page: PageTracker) {
  const meta = usePriceRecoTrackingContext();
  return (event: string, widget: string, target: string, action: string, extra?: object) =>
    page
      .target(event, '', {
        Category: 'Metrics',
        Type: 'metricsDB',
        'App Name': APP_NAME,
        'Widget Name': widget,
        'Target Name': target,
        Action: action,
        ...meta.get(),
        ...(extra && plain(extra)),
      })
      .plain();
}

export const useRecoListTracker = () => usePriceRecoTracker(priceRecoPageTracker);

/*
 * Loads the payments overview and draws one OverviewCard for each entry, in the order of the
 * reply.
 */
import {useLoad} from '@/runtime/net';
import {Failure, RefreshFailure} from '@/ui/display';
import {Page} from '@/ui/page';
import {OverviewCard} from './OverviewCard';
import {fetchOverview} from './requests';

/** The payments to come, and the last one. */
export function Overview() {
  // An error without data gets a full message with a retry. Once there is data, the cards stay and
  // RefreshFailure receives the error with the same reload.
  const {loading, data, error, reload} = useLoad(fetchOverview);
  return (
    <Page.Body loading={loading}>
      <Page.Scroll contentContainerStyle={{paddingHorizontal: 0}}>
        {error && !data && (
          <Failure
            error={error}
            message="Something went wrong, please try again after some time"
            onRetry={reload}
          />
        )}
        <RefreshFailure of={{error, data, reload}} />
        {data?.response?.overview_details?.map((card, position) => (
          <OverviewCard key={position} data={card} />
        ))}
      </Page.Scroll>
    </Page.Body>
  );
}

import {MakeRequest, type Optional} from '@/runtime/net';

/** How many tickets a group has. */
type SupportBucketCount = Optional<{displayStatus: string; size: number}>;

export const getSupportHome = () => MakeRequest<SupportBucketCount[]>({path: 'support/home'});

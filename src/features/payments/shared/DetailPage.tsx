import {type ComponentProps, type ReactNode} from 'react';
import {type RequestError} from '@/runtime/net';
import {Failure} from '@/ui/display';
import {Center} from '@/ui/layout';
import {TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';

interface DetailPageProps extends Pick<ComponentProps<typeof TitledPage>, 'tracker'> {
  /** Once the details are there. */
  title: string;
  /** While they load, or can't be had. */
  waitingTitle?: string;
  request: {loading: boolean; error: RequestError | null; reload: () => unknown};
  errorText?: string;
  /** Nothing, when the server knows nothing to show. */
  children?: ReactNode;
}

/** A page that explains an amount, or says why it cannot. */
export function DetailPage({
  title,
  waitingTitle = 'Transaction Detail',
  request: {loading, error, reload},
  errorText = 'Something went wrong. Please try again later',
  tracker,
  children,
}: DetailPageProps) {
  return (
    <TitledPage
      title={children || !(loading || error) ? title : waitingTitle}
      request={{loading, error: children && error, data: children || undefined, reload}}
      tracker={tracker}>
      {children ||
        (error ? (
          <Failure error={error} message={errorText} onRetry={reload} />
        ) : (
          <Center style={{padding: 24}}>
            <Text type={TextType.SUBTITLE}>No data to display</Text>
          </Center>
        ))}
    </TitledPage>
  );
}

import {type ComponentProps, type ReactNode} from 'react';
import {Center} from '@/ui/layout';
import {TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';

interface DetailPageProps extends Pick<ComponentProps<typeof TitledPage>, 'tracker'> {
  /** While the details are there. */
  title: string;
  /** Otherwise. */
  waitingTitle?: string;
  request: {loading: boolean; error: unknown};
  errorText?: string;
  /** Nothing, when the server knows nothing to show. */
  children?: ReactNode;
}

/** A page that explains an amount, or says why it cannot. */
export function DetailPage({
  title,
  waitingTitle = 'Transaction Detail',
  request: {loading, error},
  errorText = 'Something went wrong. Please try again later',
  tracker,
  children,
}: DetailPageProps) {
  return (
    <TitledPage
      title={loading || error ? waitingTitle : title}
      request={{loading}}
      tracker={tracker}>
      {children || (
        <Center style={{padding: 24}}>
          <Text type={TextType.SUBTITLE} style={{textAlign: 'center'}}>
            {error ? errorText : 'No data to display'}
          </Text>
        </Center>
      )}
    </TitledPage>
  );
}

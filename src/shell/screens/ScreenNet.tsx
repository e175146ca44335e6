import {useNavigation, useRoute} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {Button} from '@/ui/buttons';
import {Failure} from '@/ui/display';
import {ErrorBoundary} from '@/ui/overlays';
import {Page} from '@/ui/page';

/** A screen that cannot be drawn leaves the rest of the app as it is, and can be tried again. */
export function ScreenNet({children}: {children: ReactNode}) {
  // A link may lead here for another record.
  const {params} = useRoute();
  return (
    <ErrorBoundary about={params}>
      {({error}, {reset}) => (error ? <FailedScreen onRetry={reset} /> : children)}
    </ErrorBoundary>
  );
}

function FailedScreen({onRetry}: {onRetry: () => void}) {
  const navigation = useNavigation();
  return (
    <Page>
      <Page.Body>
        <Failure message="This page could not be shown." onRetry={onRetry} style={{flex: 1}}>
          {navigation.canGoBack() && (
            <Button variant="text" onPress={() => navigation.goBack()}>
              GO BACK
            </Button>
          )}
        </Failure>
      </Page.Body>
    </Page>
  );
}

/*
 * Shows a failure notice in a page of its own and leaves the retry to the caller. GO BACK is drawn
 * only while the navigator has somewhere to return to.
 */
import {useNavigation} from '@react-navigation/native';
import {Button} from '@/ui/buttons';
import {Failure} from '@/ui/display';
import {Page} from '@/ui/page';

/** In the place of a screen that can't be fetched or drawn. */
export function FailedScreen({onRetry}: {onRetry: () => void}) {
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

import {useNavigation, useRoute} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {ErrorBoundary} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';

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
        <Column style={styles.content}>
          <Text role="alert" type={TextType.TITLE}>
            This page could not be shown.
          </Text>
          <Button onPress={onRetry}>RETRY</Button>
          {navigation.canGoBack() && (
            <Button variant="text" onPress={() => navigation.goBack()}>
              GO BACK
            </Button>
          )}
        </Column>
      </Page.Body>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
});

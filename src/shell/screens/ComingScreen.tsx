/*
 * Holds the place of what is not built yet, at two sizes. The smaller is a centred notice that can
 * carry further content; the larger sets that notice in a page with a navigation bar and adds a
 * button that leads away.
 */
import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {AppNavigationBar, Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {useAppNavigator} from '../navigation';

interface ComingPartProps {
  title: string;
  children?: ReactNode;
}

/** Stands where a part of a screen is still to come. */
export const ComingPart = ({title, children}: ComingPartProps) => (
  <Column style={styles.content}>
    <Text type={TextType.HEADER}>{title}</Text>
    <Text type={TextType.BODY}>This part of the app is still to come.</Text>
    {children}
  </Column>
);

/** Stands where a feature is still to come. */
export function ComingScreen({title}: {title: string}) {
  const [{navigation}, {goToDashboard}] = useAppNavigator();
  // A screen may be the first in the history, with nothing to go back to; the button then leads to
  // the dashboard.
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : goToDashboard());
  return (
    <Page>
      <AppNavigationBar title={title} />
      <Page.Body>
        <ComingPart title={title}>
          <Button onPress={goBack}>GO BACK</Button>
        </ComingPart>
      </Page.Body>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
});

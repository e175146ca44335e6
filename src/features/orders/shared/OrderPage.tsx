import {useNavigation} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {leaveApp} from '@/platform/backButton';
import {type RequestState} from '@/runtime/net';
import {NavbarLayoutWrapper, Page, useBackIcon} from '@/ui/page';
import {AppDimens, OvColors} from '@/ui/theme';

interface OrderPageProps {
  title: string;
  /** What the page waits for. */
  request: Pick<RequestState<unknown>, 'loading' | 'error'>;
  onRetry: () => void;
  /** Another part of the page is read from its top. */
  part?: number;
  children: ReactNode;
}

/** The frame of the screens about one shipment. */
export function OrderPage({title, request, onRetry, part, children}: OrderPageProps) {
  const navigation = useNavigation();
  const BackIcon = useBackIcon();
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : leaveApp());
  return (
    <Page>
      <NavbarLayoutWrapper title={title} BackIcon={BackIcon} onBackPress={goBack} />
      <Page.Body
        loading={request.loading}
        error={request.error}
        onRetry={onRetry}
        style={styles.body}>
        <ScrollView
          key={part}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </Page.Body>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: {backgroundColor: OvColors.White},
  content: {padding: AppDimens.Padding},
});

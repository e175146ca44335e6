import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {Loader} from '@/ui/display';
import {Page} from '@/ui/page';

interface MissingDashboardProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** Where the dashboard will be: it loads, or it could not be had and can be asked for again. */
export const MissingDashboard = ({isLoading, onRetry}: MissingDashboardProps) => (
  <ScrollView
    contentContainerStyle={styles.content}
    refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}>
    {isLoading ? <Loader /> : <Page.Body error onRetry={onRetry} />}
  </ScrollView>
);

const styles = StyleSheet.create({content: {flexGrow: 1}});

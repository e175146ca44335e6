import {type ReactNode} from 'react';
import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {Loader} from '@/ui/display';
import {useRoomAtEnd} from '@/ui/layout';
import {Page} from '@/ui/page';

interface MissingDashboardProps {
  isLoading: boolean;
  /** Stands below the loader. */
  notice?: ReactNode;
  onRetry: () => void;
}

/** Where the dashboard will be: it loads, or it could not be had and can be asked for again. */
export const MissingDashboard = ({isLoading, notice, onRetry}: MissingDashboardProps) => (
  <ScrollView
    contentContainerStyle={useRoomAtEnd(styles.content)}
    refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}>
    {isLoading ? (
      <>
        <Loader />
        {notice}
      </>
    ) : (
      <Page.Body error onRetry={onRetry} />
    )}
  </ScrollView>
);

const styles = StyleSheet.create({content: {flexGrow: 1}});

import {ActivityIndicator, StyleSheet} from 'react-native';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';

export const LoadingDrawer = () => (
  <Column justify="center" align="center" spacing={16} style={styles.panel}>
    <ActivityIndicator size="large" color="#00847C" />
    <Text color="#666666">Loading warehouses...</Text>
  </Column>
);

const styles = StyleSheet.create({panel: {minHeight: 150, padding: 24}});

import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';

/** By then a seller begins to wonder. */
const LATE = 5_000;

interface LoadNoticeProps {
  hasFailed: boolean;
  onRetry: () => void;
}

/** Says that the dashboard is late, or could not be had. */
export function LoadNotice({hasFailed, onRetry}: LoadNoticeProps) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), LATE);
    return () => clearTimeout(timer);
  }, []);

  if (!hasFailed && !isLate) return null;
  return (
    <Column role="status" align="center" spacing={12} style={styles.notice}>
      <Text style={styles.words}>
        {hasFailed
          ? 'Your dashboard could not be loaded. Please check your network.'
          : 'This takes longer than usual. Please check your network.'}
      </Text>
      {hasFailed && (
        <Button variant="outline" onPress={onRetry}>
          RETRY
        </Button>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  notice: {paddingHorizontal: 16, paddingBottom: 16},
  words: {textAlign: 'center'},
});

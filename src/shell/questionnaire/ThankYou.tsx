import {StyleSheet} from 'react-native';
import {ImageIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {picture} from './picture';

export const ThankYou = () => (
  <Row spacing={16} aria-live="polite" style={styles.row}>
    <ImageIcon source={picture('smiley_v1.1.svg')} width={48} height={48} />
    <Column flex={1} spacing={4}>
      <Text type={TextType.TITLE} fontWeight="500">
        Thank you for your feedback.
      </Text>
      <Text type={TextType.SUBTITLE}>Wishing you good business!</Text>
    </Column>
  </Row>
);

const styles = StyleSheet.create({row: {padding: 16, paddingBottom: 40}});

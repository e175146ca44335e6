import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';

/** Why a link leads no further, and the buttons that do. */
export const LinkProblem = ({text, children}: {text: string; children: ReactNode}) => (
  <Column align="center" spacing={24} style={styles.column}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </Column>
);

const styles = StyleSheet.create({column: {marginTop: 48}, text: {textAlign: 'center'}});

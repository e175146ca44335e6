import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {CardLayout} from '@/ui/display';
import {LinkText, Text} from '@/ui/text';
import {orvantaPalette as palette} from '@/ui/theme';
import {type IssueFormField} from './issueFields';

interface IssueFieldFrameProps {
  field: IssueFormField;
  /** Adds a link to the field's description. */
  onKnowMore?: () => void;
  /** Where the field is answered. */
  children: ReactNode;
}

/** The card of a field: what stands out, what is asked for, and what that means. */
export const IssueFieldFrame = ({
  field: {displayName, description, promptText},
  onKnowMore,
  children,
}: IssueFieldFrameProps) => (
  <CardLayout style={styles.card}>
    {promptText ? <Text style={styles.prompt}>{promptText}</Text> : null}
    {displayName ? <Text fontWeight="bold">{displayName}</Text> : null}
    {description ? (
      <Text>
        {description}
        {onKnowMore && ' '}
        {onKnowMore && <LinkText onPress={onKnowMore}>Know more</LinkText>}
      </Text>
    ) : null}
    {children}
  </CardLayout>
);

const styles = StyleSheet.create({
  card: {gap: 8},
  prompt: {
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.ORANGE_MED,
    backgroundColor: palette.ORANGE_LIGHT,
  },
});

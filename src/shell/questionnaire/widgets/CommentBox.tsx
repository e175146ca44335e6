/*
 * Holds a four-line text box and the answer widget built on it; the text lives with the parent,
 * which hears of each change.
 */
import {StyleSheet} from 'react-native';
import {TextArea} from '@/ui/inputs';
import {type AnswerWidgetProps} from './AnswerWidgetProps';

interface CommentBoxProps {
  placeholder: string;
  value?: string;
  onChangeText: (text: string) => void;
}

/**
 * An answer without a text yet shows as an empty box.
 */
export const CommentBox = ({value = '', ...rest}: CommentBoxProps) => (
  <TextArea
    {...rest}
    value={value}
    numberOfLines={4}
    accessibilityLabel={rest.placeholder}
    style={styles.lines}
  />
);

/** A question without options. */
export const Comment = ({answer, onAnswer}: AnswerWidgetProps) => (
  <CommentBox placeholder="Comments" value={answer.text} onChangeText={text => onAnswer({text})} />
);

const styles = StyleSheet.create({lines: {height: 80, padding: 8}});

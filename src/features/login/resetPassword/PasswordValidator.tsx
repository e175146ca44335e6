import {StyleSheet} from 'react-native';
import {CheckCircle, createIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {type ValidationRule} from './passwordRules';

// A drawing of the Material Design icons (Apache License 2.0).
const RemoveCircleOutline = createIcon('RemoveCircleOutline', {
  path: 'M7 11v2h10v-2zm5-9C6.48 2 2 6.48 2 12s4.48 10 10 10 10-4.48 10-10S17.52 2 12 2zm0 18a8 8 0 1 1 0-16 8 8 0 0 1 0 16z',
  fill: ({color, theme}) => color || theme.svgIcon.content.light,
});

/** The rules of a new password, ticked as the seller types. */
export function PasswordValidator({validationRules}: {validationRules: ValidationRule[]}) {
  const [{theme}] = useTheme();
  return validationRules.map(({message, valid}) => (
    <Row key={message} spacing={8} style={styles.rule}>
      {valid ? (
        <CheckCircle size={20} role="img" aria-label="Met" />
      ) : (
        <RemoveCircleOutline
          size={20}
          color={theme.svgIcon.content.medium}
          role="img"
          aria-label="Not met"
        />
      )}
      <Text type={TextType.CAPTION}>{message}</Text>
    </Row>
  ));
}

const styles = StyleSheet.create({rule: {marginTop: 8}});

/*
 * Lays out a form field from top to bottom: label, description, input, error. The label and the
 * error also go into FieldContext, where a control among the children can read them for its name,
 * hint and invalid state. The description appears either as a line of text or, when popup actions
 * are given, behind an icon in the label's row.
 */
import {type ReactNode, type RefObject, useRef} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {InfoIcon} from '../icons/glyphs';
import {Touchable} from '../layout/Touchable';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';
import {FieldContext} from './FieldContext';
import {FieldError} from './FieldError';

/**
 * Other view props go to the outer view. The style given comes after the field's own, so it can
 * override the vertical margin of 12.
 */
interface FieldProps extends ViewProps {
  label?: string;
  /** Marks the label with a star. */
  required?: boolean;
  /** Opens from an icon beside the label when `popupDescriptionActions` are given. */
  description?: string;
  /**
   * The icon stands in the label's row, so these take effect only together with a label and a
   * description.
   */
  popupDescriptionActions?: {
    show: (request: {targetRef: RefObject<View | null>; description: string}) => void;
  };
  /**
   * An empty string counts as no error: no message is drawn, and useFieldError reports a valid
   * state.
   */
  error?: string;
  children?: ReactNode;
}

export const FieldLabel = Text;

/** One field of a form: its label, what it is about, the input, and what is wrong with it. */
export function Field({
  label,
  required = false,
  description,
  popupDescriptionActions,
  error,
  children,
  style,
  ...rest
}: FieldProps) {
  // Handed to the popup as its target. The view that holds it sets collapsable to false, since
  // Android may otherwise flatten a view that only does layout and leave nothing native to refer
  // to.
  const infoRef = useRef<View>(null);
  return (
    <View {...rest} style={[styles.field, style]}>
      {label ? (
        <Row justify="flex-start" style={styles.label}>
          <FieldLabel>
            {label}
            {required ? <Text color={OvColors.red}> *</Text> : null}
          </FieldLabel>
          {popupDescriptionActions && description ? (
            <Touchable
              aria-label={`About ${label}`}
              hitSlop={14}
              onPress={() => popupDescriptionActions.show({targetRef: infoRef, description})}>
              <View ref={infoRef} collapsable={false} style={styles.info}>
                <InfoIcon size={20} color={OvColors.Gray4} />
              </View>
            </Touchable>
          ) : null}
        </Row>
      ) : null}
      {description && !popupDescriptionActions ? (
        <Text type={TextType.FIELD_DESCRIPTION} style={styles.description}>
          {description}
        </Text>
      ) : null}
      <FieldContext value={{label, error}}>{children}</FieldContext>
      {error ? <FieldError type="error" msg={error} style={styles.error} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {marginVertical: 12},
  label: {marginBottom: 8},
  info: {marginLeft: 8},
  description: {marginBottom: 8},
  error: {marginTop: 8},
});

import {type TextStyle, type ViewStyle} from 'react-native';
import {TextType} from '@/ui/text';
import {type Theme} from '@/ui/theme';
import {type ContentType} from './rows';

interface RowLook {
  row: ViewStyle;
  title?: TextStyle;
  secondaryType: TextType;
  secondary?: TextStyle;
  /** Over `secondary`, where that text stands for the tap. */
  pressableSecondary?: TextStyle;
  secondaryBox?: ViewStyle;
  pressedRow?: ViewStyle;
  pressedBox?: ViewStyle;
  pressedChevron?: ViewStyle;
}

export function rowLooks({border, container, core, input}: Theme): Record<ContentType, RowLook> {
  const pressedChevron = {borderColor: core.primary};
  const text: RowLook = {
    row: {borderBottomWidth: 2, borderBottomColor: border.viewContainerBorder},
    secondaryType: TextType.BODY,
  };
  return {
    alert: {
      row: {backgroundColor: container.redLightBackground},
      secondaryType: TextType.FIELD_DESCRIPTION,
      secondary: {color: core.secondary},
      pressableSecondary: {color: core.primary},
      pressedRow: {boxShadow: '0 2px 5px rgba(0,0,0,0.25)'},
      pressedChevron,
    },
    info: {
      row: {
        borderWidth: 1,
        borderColor: container.selectedBackground,
        backgroundColor: container.selectedBackground,
      },
      secondaryType: TextType.FIELD_DESCRIPTION,
      secondaryBox: {
        maxWidth: 170,
        paddingHorizontal: 8,
        paddingVertical: 2,
        borderWidth: 1,
        borderRadius: 20,
        borderColor: input.primaryDisabled,
        backgroundColor: input.primaryDisabled,
      },
      pressedRow: {borderColor: input.secondary},
      pressedBox: {borderColor: input.secondary},
      pressedChevron,
    },
    text,
    header: {...text, title: {color: core.secondary}, secondary: {color: core.secondary}},
  };
}

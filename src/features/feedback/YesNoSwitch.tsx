import {StyleSheet, Switch} from 'react-native';
import {OvColors} from '@/ui/theme';

interface YesNoSwitchProps {
  question: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/** Browsers take the thumb's colour for "yes" by a name of their own. */
const inBrowser = {activeThumbColor: OvColors.Blue};

export const YesNoSwitch = ({question, value, onValueChange}: YesNoSwitchProps) => (
  <Switch
    {...inBrowser}
    aria-label={question}
    value={value}
    onValueChange={onValueChange}
    thumbColor={value ? OvColors.Blue : OvColors.White}
    trackColor={{false: OvColors.Gray2, true: OvColors.BlueLight}}
    style={styles.switch}
  />
);

const styles = StyleSheet.create({switch: {transform: [{scale: 0.8}]}});

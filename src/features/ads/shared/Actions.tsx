import {StyleSheet} from 'react-native';
import {Column, Row, SecondTap, Touchable} from '@/ui/layout';
import {ask, ValuePickerDrawer} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type AdsIcon, HorizontalThreeDotIcon} from './icons';
import {PressBox} from './PressBox';

export interface ActionItem {
  Icon: AdsIcon;
  label: string;
  onPress: () => void;
}

/** As many as have a button of their own; the others wait in a drawer. */
const BUTTONS = 2;

export const ActionItemButton = ({Icon, label, onPress}: ActionItem) => (
  <PressBox accessibilityLabel={`${label} Action`} onPress={onPress} style={styles.wide}>
    <Icon />
    <Text adjustsFontSizeToFit color={OvColors.Blue} fontWeight="bold" style={styles.label}>
      {label}
    </Text>
  </PressBox>
);

async function chooseAction(actions: ActionItem[]) {
  const chosen = await ask<ActionItem>(answer => (
    <ValuePickerDrawer title="Select Action" onCancel={() => answer()}>
      <Column>
        {actions.map(action => (
          <Touchable key={action.label} onPress={() => answer(action)} style={styles.entry}>
            <Text color={OvColors.Black}>{action.label}</Text>
          </Touchable>
        ))}
      </Column>
    </ValuePickerDrawer>
  ));
  chosen?.onPress();
}

/** What can be done with what the page is about. */
export function Actions({actions}: {actions: ActionItem[]}) {
  const others = actions.slice(BUTTONS);
  if (actions.length === 0) return null;
  return (
    <Row spacing={12} style={styles.bar}>
      {actions.slice(0, BUTTONS).map(action => (
        <ActionItemButton key={action.label} {...action} />
      ))}
      {others.length > 0 && (
        <PressBox accessibilityLabel="More Actions" onPress={() => void chooseAction(others)}>
          <HorizontalThreeDotIcon />
        </PressBox>
      )}
      {/* "RESUME" comes where "PAUSE" was. */}
      <SecondTap of={actions.map(({label}) => label).join()} />
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: {padding: 12},
  wide: {flex: 1},
  label: {flexShrink: 1},
  entry: {minHeight: 48, justifyContent: 'center', paddingHorizontal: 4},
});

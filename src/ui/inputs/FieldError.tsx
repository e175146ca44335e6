/*
 * Shows a caption in the colour of its type and ties its opacity to whether there is a message.
 */
import {Animated, type ViewProps} from 'react-native';
import {useAnimatedFlag} from '../layout/useAnimatedFlag';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';

/**
 * The keys double as the permitted values of the type prop, so a new entry here widens it.
 */
const colours = {error: OvColors.CoralDark, warn: OvColors.YellowOrangeDark};

interface FieldErrorProps extends ViewProps {
  type: keyof typeof colours;
  msg?: string;
}

/** A message that fades in under its field. */
export function FieldError({type, msg, style, ...rest}: FieldErrorProps) {
  // Starts from false because Field mounts this only once there is an error, and the fade has to
  // run then too.
  const opacity = useAnimatedFlag(!!msg, {from: false, duration: 500});
  return (
    <Animated.View aria-live="polite" {...rest} style={[{opacity}, style]}>
      <Text type={TextType.CAPTION} color={colours[type]}>
        {msg}
      </Text>
    </Animated.View>
  );
}

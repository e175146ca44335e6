import {useEffect, useState} from 'react';
import {Animated, type ViewProps} from 'react-native';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';

const colours = {error: OvColors.CoralDark, warn: OvColors.YellowOrangeDark};

interface FieldErrorProps extends ViewProps {
  type: keyof typeof colours;
  msg?: string;
}

/** A message that fades in under its field. */
export function FieldError({type, msg, style, ...rest}: FieldErrorProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {toValue: msg ? 1 : 0, duration: 500, useNativeDriver: true}).start();
  }, [msg, opacity]);
  return (
    <Animated.View aria-live="polite" {...rest} style={[{opacity}, style]}>
      <Text type={TextType.CAPTION} color={colours[type]}>
        {msg}
      </Text>
    </Animated.View>
  );
}

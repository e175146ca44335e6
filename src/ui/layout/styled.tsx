import type {ComponentType} from 'react';
import type {StyleProp} from 'react-native';

type StyleOf<P> = P extends {style?: StyleProp<infer S>} ? S : never;

/** A component with a fixed style, and fixed props if need be, under the caller's. */
export function styled<P extends {style?: StyleProp<StyleOf<P>>}>(
  Base: ComponentType<P>,
  style: StyleProp<StyleOf<P>>,
  displayName: string,
  fixed?: Partial<P>,
) {
  const Styled = (props: P) => <Base {...fixed} {...props} style={[style, props.style]} />;
  Styled.displayName = displayName;
  return Styled;
}

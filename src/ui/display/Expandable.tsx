/*
 * Builds a section that opens and shuts under its header. `Section` settles whether it is open and
 * shares that, with a toggle, through context, where `Header` and `Body` pick it up at any depth.
 * `Icon` doesn't read the context and needs `expanded` as a prop.
 */
import {createContext, type ReactNode, useContext, useState} from 'react';
import {type Animated, View, type ViewProps, type ViewStyle} from 'react-native';
import {Touchable} from '../layout/Touchable';
import {useAnimatedFlag} from '../layout/useAnimatedFlag';
import {ListHandler} from './ListHandler';

interface ExpandableState {
  expanded: boolean;
  toggle?: () => void;
}

/**
 * Outside a section a body stays shut, and a header has no toggle to call.
 */
export const ExpandableContext = createContext<ExpandableState>({expanded: false});

interface ExpandableProps extends ViewProps {
  /** Given, the caller decides whether the section is open; `onExpand` only asks for it. */
  shouldExpand?: boolean;
  /**
   * Gets the state that is asked for, not the present one: true when a shut section is pressed.
   */
  onExpand?: (expanded: boolean) => void;
}

function Section({shouldExpand, onExpand, ...rest}: ExpandableProps) {
  const [ownExpanded, setOwnExpanded] = useState(false);
  // `??` lets the caller's false count; only a missing value falls back to the section's own
  // state.
  const expanded = shouldExpand ?? ownExpanded;
  const toggle = () => {
    setOwnExpanded(!expanded);
    onExpand?.(!expanded);
  };
  return (
    <ExpandableContext value={{expanded, toggle}}>
      <View {...rest} />
    </ExpandableContext>
  );
}

function Header({children}: {children?: ReactNode}) {
  const {expanded, toggle} = useContext(ExpandableContext);
  return (
    <Touchable aria-expanded={expanded} onPress={toggle} pressedStyle={{opacity: 0.8}}>
      {children}
    </Touchable>
  );
}

function Body({children, ...rest}: ViewProps) {
  const {expanded} = useContext(ExpandableContext);
  // Shutting unmounts the children, so state kept inside them is lost, while the outer view stays.
  return <View {...rest}>{expanded && children}</View>;
}

interface IconProps {
  expanded: boolean;
  children: (icon: {rotatingStyle: Animated.WithAnimatedObject<ViewStyle>}) => ReactNode;
}

/** Turns a chevron over while its section is open. */
function Icon({expanded, children}: IconProps) {
  const turn = useAnimatedFlag(expanded);
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']});
  return children({rotatingStyle: {transform: [{rotate}]}});
}

/** A section whose body shows and hides under its header. */
export const Expandable = Object.assign(Section, {Header, Body, Icon, ListHandler});

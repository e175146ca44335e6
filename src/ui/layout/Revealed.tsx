import {useContext, useEffect, useEffectEvent, useRef} from 'react';
import {View, type ViewProps} from 'react-native';
import {Reveal} from './reveal';

/** Scrolls its content into view whenever `on` becomes another record. */
export function Revealed({on, ...rest}: ViewProps & {on?: object}) {
  const element = useRef<View>(null);
  const bringIntoView = useContext(Reveal);
  const reveal = useEffectEvent(() => element.current && bringIntoView(element.current));
  useEffect(() => {
    if (on) reveal();
  }, [on]);
  // Android would draw no view of its own here, and so measure none.
  return <View {...rest} ref={element} collapsable={false} />;
}

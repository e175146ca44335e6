import {type RefObject, useRef, useState} from 'react';
import {Animated, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {OvColors} from '../theme/colours';
import {measureInWindow} from '../layout/measureInWindow';
import {ModalBase} from './ModalBase';
import {useNativeDriver} from '../layout/nativeDriver';

const FADE_DURATION = 500;
/** Below a target with more room than this under its top edge, else above it. */
const ROOM_BELOW = 200;
const OUT_OF_VIEW = -300;

interface PopupDescriptionProps {
  visible: boolean;
  targetRef?: RefObject<View | null>;
  description: string;
  onClose: () => void;
}

/** A few words next to the element that they explain. Any tap beside them closes. */
export function PopupDescription({visible, ...popup}: PopupDescriptionProps) {
  return visible ? <OpenPopup {...popup} /> : null;
}

function OpenPopup({targetRef, description, onClose}: Omit<PopupDescriptionProps, 'visible'>) {
  const {height: windowHeight} = useWindowDimensions();
  const [opacity] = useState(() => new Animated.Value(0));
  const [top, setTop] = useState(OUT_OF_VIEW);
  const box = useRef<View>(null);

  const fade = (toValue: number) =>
    Animated.timing(opacity, {toValue, duration: FADE_DURATION, useNativeDriver});

  const place = async () => {
    const frames = [targetRef?.current, box.current].map(measureInWindow);
    const [target, own] = await Promise.all(frames);
    if (!target) return;
    const hasRoomBelow = windowHeight - target.y > ROOM_BELOW;
    const newTop = hasRoomBelow ? target.y + 24 : own && target.y - own.height;
    if (newTop === undefined) return onClose();
    setTop(newTop);
    fade(1).start();
  };

  const close = () => fade(0.3).start(({finished}) => finished && onClose());
  return (
    <ModalBase visible animation="none" onRequestClose={close} onPressBeside={close}>
      <Animated.View style={[styles.box, {top, opacity}]}>
        <View ref={box} collapsable={false} onLayout={() => void place()} style={styles.content}>
          <Text type={TextType.FIELD_DESCRIPTION} color={OvColors.White}>
            {description}
          </Text>
        </View>
      </Animated.View>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  box: {position: 'absolute', left: 12, right: 12},
  content: {padding: 12, borderRadius: 4, backgroundColor: OvColors.Black},
});

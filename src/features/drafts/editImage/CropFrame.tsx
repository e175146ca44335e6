import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {type CropBox, type PictureSize} from '@/platform/pictureEditor';
import {OvColors} from '@/ui/theme';
import {moveBox, type Pull, pullCorner, wholePicture} from './cropBoxes';

const HANDLE_SIZE = 44;

const corners: readonly Pull[] = [
  {x: 'left', y: 'top'},
  {x: 'right', y: 'top'},
  {x: 'left', y: 'bottom'},
  {x: 'right', y: 'bottom'},
];

interface CropFrameProps {
  picture: PictureSize & {uri: string};
  /** Quarter turns to the left. */
  turns: number;
  /** What the seller keeps of the picture as it stands here. */
  box: SharedValue<CropBox>;
  onTouch: () => void;
}

/** The picture as large as there is room, under a box that the seller pulls to what shall stay. */
export function CropFrame({picture, turns, box, onTouch}: CropFrameProps) {
  const [room, setRoom] = useState<PictureSize>({width: 0, height: 0});
  const [across, down] =
    turns % 2 ? [picture.height, picture.width] : [picture.width, picture.height];
  const scale = Math.min(room.width / across, room.height / down);
  const frame = {width: across * scale, height: down * scale};
  const size = {width: picture.width * scale, height: picture.height * scale};

  const standing = useAnimatedStyle(() => {
    const {left, top, right, bottom} = box.get();
    return {
      left: left * frame.width,
      top: top * frame.height,
      width: (right - left) * frame.width,
      height: (bottom - top) * frame.height,
    };
  });
  return (
    <View
      testID="crop area"
      style={styles.room}
      // The gestures answer beside the app's code; this one only looks on.
      onStartShouldSetResponderCapture={() => {
        onTouch();
        return false;
      }}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout)}>
      <View style={frame}>
        <View style={styles.picture}>
          <Image
            source={{uri: picture.uri}}
            role="img"
            aria-label="Your photo"
            style={[size, {transform: [{rotate: `${-90 * turns}deg`}]}]}
          />
          <Animated.View style={[styles.shade, standing]} />
        </View>
        <Animated.View style={[styles.box, standing]}>
          <Handle box={box} frame={frame} />
          {corners.map(corner => (
            <Handle key={corner.y + corner.x} box={box} frame={frame} corner={corner} />
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

interface HandleProps {
  box: SharedValue<CropBox>;
  frame: PictureSize;
  /** Without one it moves the box as it is. */
  corner?: Pull;
}

function Handle({box, frame, corner}: HandleProps) {
  const start = useSharedValue(wholePicture);
  const drag = Gesture.Pan()
    .withTestId(corner ? `${corner.y} ${corner.x}` : 'box')
    .onStart(() => start.set(box.get()))
    .onUpdate(({translationX, translationY}) => {
      const across = translationX / frame.width;
      const down = translationY / frame.height;
      box.set(
        corner ? pullCorner(start.get(), corner, across, down) : moveBox(start.get(), across, down),
      );
    });
  const place = corner && {[corner.x]: -HANDLE_SIZE / 2, [corner.y]: -HANDLE_SIZE / 2};
  return (
    <GestureDetector gesture={drag} touchAction="none">
      <View style={corner ? [styles.handle, place] : StyleSheet.absoluteFill}>
        {corner && <View style={styles.knob} />}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  room: {flex: 1, margin: 24, alignItems: 'center', justifyContent: 'center'},
  picture: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // Its shadow lies over all that will be cut off.
  shade: {position: 'absolute', boxShadow: '0 0 0 2000px rgba(0,0,0,0.6)'},
  box: {position: 'absolute', borderWidth: 1, borderColor: OvColors.White},
  handle: {
    position: 'absolute',
    width: HANDLE_SIZE,
    height: HANDLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  knob: {width: 16, height: 16, borderRadius: 8, backgroundColor: OvColors.White},
});

import {type Ref, useImperativeHandle, useRef} from 'react';
import {ScrollView, type ScrollViewProps, StyleSheet} from 'react-native';
import {LowerEdge, useRoomAtEnd} from '../layout/lowerEdge';
import {usePressInSight} from '../layout/pressInSight';
import {Reveal, useRevealIn} from '../layout/reveal';
import {scrollsByKeys} from '../layout/scrollsByKeys';
import {AppDimens} from '../theme/dimensions';

/**
 * A page's content that may be higher than the screen. A press on a control counts also while the
 * keyboard is open. With another `key` it is read from its top again.
 */
export function PageScroll({
  ref,
  contentContainerStyle,
  ...rest
}: ScrollViewProps & {ref?: Ref<ScrollView>}) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => page.current as ScrollView);
  return (
    <Reveal value={useRevealIn(page)}>
      <LowerEdge value="nothing">
        <ScrollView
          ref={page}
          {...scrollsByKeys}
          onLayout={usePressInSight(() => page.current)}
          keyboardShouldPersistTaps="handled"
          {...rest}
          contentContainerStyle={useRoomAtEnd([styles.content, contentContainerStyle])}
        />
      </LowerEdge>
    </Reveal>
  );
}
PageScroll.displayName = 'Page.Scroll';

const styles = StyleSheet.create({content: {flexGrow: 1, padding: AppDimens.Padding}});

import {Image} from 'expo-image';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {openURL} from '@/runtime/links';
import {Button} from '@/ui/buttons';
import {CloseIconCircular} from '@/ui/icons';
import {Row, Touchable, useDimensions} from '@/ui/layout';
import {isCard, type Story} from '../storiesToPlay';
import {reportCta, reportView} from '../tracking';
import {CardStory} from './CardStory';
import {ProgressBars} from './ProgressBars';

/** How long a story rests after a tap. */
const REST = 300;

interface StoryPlayerProps {
  stories: readonly Story[];
  onClose: () => void;
}

/** Stories over the whole screen. A tap on its halves goes back and on, and holding one stops the time. */
export default function StoryPlayer({stories, onClose}: StoryPlayerProps) {
  const [{safeAreaInsets}] = useDimensions();
  const [index, setIndex] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const [isResting, setResting] = useState(false);
  const story = stories[index];

  const report = useEffectEvent(() => reportView(story));
  useEffect(() => report(), [index]);
  useEffect(() => {
    if (!isResting) return;
    const timer = setTimeout(() => setResting(false), REST);
    return () => clearTimeout(timer);
  }, [isResting]);

  const goTo = (next: number) => {
    if (next >= stories.length) onClose();
    else setIndex(Math.max(0, next));
  };
  const half = (name: string, next: number) => (
    <Touchable
      aria-label={name}
      pressedStyle={null}
      onPress={() => {
        goTo(next);
        setResting(true);
      }}
      onLongPress={() => setHeld(true)}
      onPressOut={() => setHeld(false)}
      style={styles.half}
    />
  );

  const {cta, appCTA, cta_title} = story.data ?? {};
  const link = appCTA || cta;
  const follow = () => {
    reportCta(story);
    onClose();
    openURL(link);
  };

  return (
    <View style={styles.player}>
      {isCard(story) ? (
        <CardStory data={story.data} />
      ) : (
        <Image source={story.data?.img} style={StyleSheet.absoluteFill} />
      )}
      <Row align="stretch" style={StyleSheet.absoluteFill}>
        {half('Previous story', index - 1)}
        {half('Next story', index + 1)}
      </Row>
      <View style={[styles.top, {paddingTop: safeAreaInsets.top}]}>
        <ProgressBars
          key={index}
          stories={stories.length}
          index={index}
          isPaused={isHeld || isResting}
          onEnd={() => goTo(index + 1)}
        />
        <CloseIconCircular size={32} touchableStyle={styles.close} onPress={onClose} />
      </View>
      {link && cta_title && (
        <Button style={styles.cta} onPress={follow}>
          {cta_title}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: {flex: 1, backgroundColor: '#000000'},
  half: {flex: 1},
  top: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
  close: {alignSelf: 'flex-end', marginRight: 16, opacity: 0.7},
  cta: {position: 'absolute', bottom: 60, alignSelf: 'center'},
});

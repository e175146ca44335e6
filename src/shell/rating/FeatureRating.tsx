/*
 * Shows a drawer that collects a number of stars and hands it to onEnd. Pressing the stars changes
 * only the local state; Done passes the number on, and Not Now ends without one. The caller must
 * therefore tell 0, which is Done without stars, from undefined.
 */
import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import {Button, Ratings} from '@/ui/buttons';
import {RemoteImages} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {DrawerContent, ImageRow} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';

interface FeatureRatingProps {
  message: string;
  /** Hears of the stars, 0 for none, or of nothing when the seller doesn't want to say. */
  onEnd: (rating?: number) => void;
}

/** Asks how the seller likes a feature. */
export function FeatureRating({message, onEnd}: FeatureRatingProps) {
  const [rating, setRating] = useState(0);
  // Runs once, on mounting, so that a keyboard still open from the screen doesn't cover the
  // drawer.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <DrawerContent title={message}>
      <ImageRow source={{uri: RemoteImages.LOGO}} />
      <Column spacing={8} style={{alignSelf: 'center'}}>
        <Row role="radiogroup" spacing={8}>
          <Ratings rating={rating} onRatingsSelected={setRating} />
        </Row>
        <Row justify="space-between">
          <Text type={TextType.CAPTION}>Not good</Text>
          <Text type={TextType.CAPTION}>Very good</Text>
        </Row>
      </Column>
      <Button onPress={() => onEnd(rating)}>Done</Button>
      <Button variant="text" onPress={() => onEnd()}>
        Not Now
      </Button>
    </DrawerContent>
  );
}

import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import {Button, Ratings} from '@/ui/buttons';
import {RemoteImages} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {CustomRow, ImageRow, TitleText} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';

interface FeatureRatingProps {
  message: string;
  /** Hears of the stars, 0 for none, or of nothing when the seller doesn't want to say. */
  onEnd: (rating?: number) => void;
}

/** Asks how the seller likes a feature. */
export function FeatureRating({message, onEnd}: FeatureRatingProps) {
  const [rating, setRating] = useState(0);
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <Column align="center" style={{padding: 12}}>
      <TitleText>{message}</TitleText>
      <ImageRow source={{uri: RemoteImages.LOGO}} />
      <Column>
        <Row role="radiogroup" spacing={8}>
          <Ratings rating={rating} onRatingsSelected={setRating} />
        </Row>
        <CustomRow justify="space-between">
          <Text type={TextType.CAPTION}>Not good</Text>
          <Text type={TextType.CAPTION}>Very good</Text>
        </CustomRow>
      </Column>
      <Button fullWidth onPress={() => onEnd(rating)}>
        Done
      </Button>
      <Button fullWidth variant="text" onPress={() => onEnd()}>
        Not Now
      </Button>
    </Column>
  );
}

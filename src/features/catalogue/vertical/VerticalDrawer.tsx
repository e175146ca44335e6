import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {Photo} from '@/ui/display';
import {capitalizeSnakeCase, getUrl} from '@/ui/format';
import {Column, Container, Row} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {PressableText, Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Guideline} from './requests';

const LONG_TEXT = 150;

interface VerticalDrawerProps {
  guideline: Guideline;
  /** The picture that was pressed. */
  url?: string | null;
  onSellClick: () => void;
}

/** A vertical that the seller may have meant instead. */
export function VerticalDrawer({guideline, url, onSellClick}: VerticalDrawerProps) {
  const {vertical_name, description} = guideline;
  const [isExpanded, setExpanded] = useState(false);
  const isCut = !isExpanded && (description ?? '').length > LONG_TEXT;
  return (
    <Container scrollable>
      <Row align="flex-start" spacing={12}>
        {url ? (
          <Photo
            source={{uri: getUrl(url)}}
            resizeMode="contain"
            accessible={false}
            style={styles.picture}
          />
        ) : null}
        <Column flex={1} spacing={4}>
          <OverlayTitle fontWeight="bold" numberOfLines={2} color={OvColors.Black}>
            {capitalizeSnakeCase(vertical_name)}
          </OverlayTitle>
          <Text numberOfLines={isExpanded ? undefined : 4}>{description}</Text>
          {isCut ? (
            <PressableText color={OvColors.Blue} onPress={() => setExpanded(true)}>
              Read More
            </PressableText>
          ) : null}
        </Column>
      </Row>
      <Button variant="outline" fullWidth style={styles.button} onPress={onSellClick}>
        SELL THIS PRODUCT
      </Button>
    </Container>
  );
}

const styles = StyleSheet.create({
  picture: {width: 80, height: 80, margin: 10},
  button: {minHeight: 44, justifyContent: 'center', marginVertical: 12},
});

import {StyleSheet} from 'react-native';
import {useAppNavigator} from '@/shell/navigation';
import {Column, Row} from '@/ui/layout';
import {PressableText, Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {reportPress} from './cardTileTracker';
import {handleNavigationRedirect} from './redirects';
import {TileUnit, type TileUnitProps} from './TileUnit';

/** Tiles under their heading, with a link to all of their kind. */
export function TileGroup({group, features, type}: TileUnitProps) {
  const [, actions] = useAppNavigator();
  const {heading, cardRedirectTo, trackingData} = group;
  const hasLink = features.cardViewAll && !!cardRedirectTo;

  const viewAll = () => {
    if (trackingData?.events?.includes('click')) reportPress(trackingData);
    handleNavigationRedirect(cardRedirectTo, actions);
  };

  return (
    <Column>
      {(!!heading || hasLink) && (
        <Row style={styles.header}>
          {!!heading && (
            <Text role="heading" style={styles.heading}>
              {heading.toUpperCase()}
            </Text>
          )}
          {hasLink && (
            <PressableText
              role="link"
              style={styles.link}
              touchableStyle={styles.linkPlace}
              onPress={viewAll}>
              View All
            </PressableText>
          )}
        </Row>
      )}
      <TileUnit group={group} features={features} type={type} />
    </Column>
  );
}

const styles = StyleSheet.create({
  header: {paddingHorizontal: 12, paddingTop: 12},
  heading: {fontSize: 12, lineHeight: 16, fontWeight: 'bold', color: '#B0B0B0'},
  linkPlace: {marginLeft: 'auto'},
  link: {fontSize: 12, lineHeight: 16, color: OvColors.Blue},
});

import {StyleSheet, View} from 'react-native';
import {type ExpandedTile} from '../expandTile';
import {ImageContainer, ImageStrip} from './ImageContainer';
import {ImageContainerCircular} from './ImageContainerCircular';

/** The pictures that a tile asks for, if it does. */
export function TileImages({tile: {dynamicProps, images, loading}}: {tile: ExpandedTile}) {
  if (!dynamicProps?.images || !images) return null;
  const isRound = dynamicProps.images === 'circle';
  if (loading) return isRound ? <View style={styles.round} /> : <ImageStrip />;
  return isRound ? (
    <ImageContainerCircular urls={images} />
  ) : (
    <ImageContainer verticals={images.filter(Boolean)} insightType={dynamicProps.insightType} />
  );
}

const styles = StyleSheet.create({round: {height: 55}});

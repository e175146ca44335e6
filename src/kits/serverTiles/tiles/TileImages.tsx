import {type ExpandedTile} from '../expandTile';
import {ImageContainer} from './ImageContainer';
import {ImageContainerCircular} from './ImageContainerCircular';

/** The pictures that a tile asks for, if it does. */
export function TileImages({tile: {dynamicProps, images}}: {tile: ExpandedTile}) {
  if (!dynamicProps?.images || !images) return null;
  return dynamicProps.images === 'circle' ? (
    <ImageContainerCircular urls={images} />
  ) : (
    <ImageContainer verticals={images.filter(Boolean)} insightType={dynamicProps.insightType} />
  );
}

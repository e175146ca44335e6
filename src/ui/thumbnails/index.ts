import {Row} from '../layout/Row';
import {styled} from '../layout/styled';

export {SessionImage} from './SessionImage';
export {ThumbNail} from './ThumbNail';
export {ThumbNailUploader} from './ThumbNailUploader';

// The last tile of a line keeps its distance to nothing.
export const ThumbnailGroup = styled(Row, {marginRight: -12}, 'ThumbnailGroup', {
  justify: 'flex-start',
  align: 'flex-start',
  wrap: 'wrap',
});

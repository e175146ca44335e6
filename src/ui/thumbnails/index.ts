import {Row} from '../layout/Row';
import {styled} from '../layout/styled';

export {SessionImage} from './SessionImage';
export {ThumbNail} from './ThumbNail';
export {ThumbNailUploader} from './ThumbNailUploader';

export const ThumbnailGroup = styled(Row, null, 'ThumbnailGroup', {
  justify: 'flex-start',
  align: 'flex-start',
  wrap: 'wrap',
});

/*
 * Shows thumbnails in their different states, the tiles that add one, and the round close icon by
 * itself. The handlers do nothing: they are there so that the parts which depend on them appear.
 */
import {CloseIconCircular} from '../../icons/CloseIconCircular';
import {ThumbNail, ThumbnailGroup, ThumbNailUploader} from '../../thumbnails';
import {orvantaPalette} from '../../theme/palette';
import {Sample} from '../Sample';

/**
 * Held in the address itself, so no network is needed. `#` is written as `%23`, since a bare one
 * would begin the fragment of the address.
 */
const picture =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 4 2'%3E%3Cpath fill='%23f5a623' d='M0 0h4v2H0z'/%3E%3Ccircle fill='white' cx='2' cy='1' r='1'/%3E%3C/svg%3E";

export const ThumbnailsPanel = () => (
  <>
    <Sample title="ThumbNail: as it is, to remove, on its way">
      <ThumbnailGroup>
        <ThumbNail url={picture} resizeMode="contain" />
        <ThumbNail url={picture} onPress={() => {}} onClose={() => {}} />
        <ThumbNail url={picture} loading onClose={() => {}} />
        <ThumbNailUploader onPress={() => {}} />
        <ThumbNailUploader subText="(optional)" onPress={() => {}} />
      </ThumbnailGroup>
    </Sample>
    <Sample title="CloseIconCircular: to remove a file">
      <CloseIconCircular color={orvantaPalette.BLACK_LIGHT} fillColor={orvantaPalette.WHITE} />
    </Sample>
  </>
);

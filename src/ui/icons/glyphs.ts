/*
 * Makes the icon components out of path data, each by one call that ties a name to a path, a grid
 * and a fill. `createIcon` gives a plain drawing; `createPressableIcon` adds press handling, a
 * spoken label and a touch area that goes by the size. `fill` runs when an icon renders, and the
 * order of its operands is the rule for the colour: with `grey` first, the look with bottom tabs
 * wins over the caller; without `grey`, the caller's colour wins over the default. A path and its
 * `viewBox` belong together, so change neither alone.
 */
import {OvColors} from '../theme/colours';
import {createIcon, createPressableIcon} from './createIcon';
import {bin} from './drawings/bin';
import {check} from './drawings/check';
import {chevronDown} from './drawings/chevronDown';
import {chevronRight} from './drawings/chevronRight';
import {chevronUp} from './drawings/chevronUp';
import {exclamationCircle} from './drawings/exclamationCircle';
import {pen} from './drawings/pen';
import {star} from './drawings/star';

// Most drawings, also those in drawings/, are of the Material Design icons (Apache License 2.0). One
// that others map to their own names stands in drawings/, a file each: screens fetch what they show.

const ring =
  'M12 2C6.48 2 2 6.48 2 12s4.48 10 10 10 10-4.48 10-10S17.52 2 12 2zm0 18c-4.42 0-8-3.58-8-8s3.58-8 8-8 8 3.58 8 8-3.58 8-8 8z';

/**
 * The cross fills 14 by 14 from the corner. A grid that begins at -5 leaves (24 - 14) / 2 = 5 free
 * on each side, so it is centred.
 */
export const CloseIcon = createPressableIcon('CloseIcon', 'Close', {
  path: 'M14 1.41L12.59 0 7 5.59 1.41 0 0 1.41 5.59 7 0 12.59 1.41 14 7 8.41 12.59 14 14 12.59 8.41 7z',
  viewBox: '-5 -5 24 24',
  // With bottom tabs `grey` is set, and a `color` from the caller has no effect. `||` also passes
  // over an empty colour.
  fill: ({grey, color, theme}) => grey || color || theme.core.white,
});

export const ChevronLeft = createPressableIcon('ChevronLeft', 'Back', {
  path: 'M15.41 7.41L14 6l-6 6 6 6 1.41-1.41L10.83 12z',
  fill: ({grey, color}) => grey || color || OvColors.White,
});

/**
 * Drawn on a grid of 18 but shown at 20, so it grows by 20 / 18; the touch area is worked out from
 * the 20 as well.
 */
export const ChevronLeftSmall = createPressableIcon('ChevronLeftSmall', 'Back', {
  path: 'M11.56 5.56L10.5 4.5 6 9l4.5 4.5 1.06-1.06L8.12 9z',
  viewBox: '0 0 18 18',
  size: 20,
  fill: ({color}) => color || OvColors.White,
});

/**
 * The large grid is scaled to the size of the icon: at 24, one unit on the screen is about 75 of
 * the path.
 */
export const ChevronRight = createPressableIcon('ChevronRight', 'Open', {
  path: 'M745 195l445 445-445 445a64 64 0 0 1-90-90l355-355-355-355a64 64 0 0 1 90-90z',
  viewBox: '0 -256 1792 1792',
  fill: ({color, theme}) => color || theme.svgIcon.content.medium,
});

/**
 * With no `viewBox` the path keeps its own size: at `size` 48 the canvas doubles, but the arrow
 * stays as large as at 24, in the upper left.
 */
export const ChevronRightIcon = createPressableIcon('ChevronRightIcon', 'Open', {
  path: chevronRight,
  viewBox: null,
  fill: ({color, theme}) => color || theme.core.white,
});

export const ChevronDown = createPressableIcon('ChevronDown', 'Open', {
  path: chevronDown,
  fill: ({color, theme}) => color || theme.svgIcon.content.medium,
});

/** Points down: the sign for "more". */
export const ChevronUpIcon = createPressableIcon('ChevronUpIcon', 'Show more', {
  path: chevronDown,
  fill: ({color}) => color || OvColors.Gray6,
});

/** Points up: the sign for "less". */
export const ChevronDownIcon = createPressableIcon('ChevronDownIcon', 'Show less', {
  path: chevronUp,
  fill: ({color}) => color || OvColors.Gray6,
});

/**
 * The grid begins at -3 and -2, which moves the drawing 3 to the right and 2 down without scaling
 * it.
 */
export const EditIcon = createPressableIcon('EditIcon', 'Edit', {
  path: pen,
  viewBox: '-3 -2 24 24',
  fill: ({grey, color, theme}) => grey || color || theme.core.primary,
});

export const CheckIcon = createPressableIcon('CheckIcon', 'Done', {
  path: check,
  fill: ({grey, color}) => grey || color || OvColors.White,
});

export const CheckCircle = createIcon('CheckCircle', {
  // The drawing begins in the corner: so it is centred like all others.
  viewBox: '-2 -2 24 24',
  path: 'M10 0C4.48 0 0 4.48 0 10s4.48 10 10 10 10-4.48 10-10S15.52 0 10 0zM8 15l-5-5 1.41-1.41L8 12.17l7.59-7.59L17 6z',
  fill: ({color, theme}) => color || theme.svgIcon.content.success,
});

export const ErrorIcon = createIcon('ErrorIcon', {
  path: exclamationCircle,
  fill: ({color, theme}) => color || theme.svgIcon.content.error,
});

export const SearchIcon = createIcon('SearchIcon', {
  path: 'M15.5 14h-.79l-.28-.27A6.47 6.47 0 0 0 16 9.5 6.5 6.5 0 1 0 9.5 16c1.61 0 3.09-.59 4.23-1.57l.27.28v.79l5 4.99L20.49 19zm-6 0C7.01 14 5 11.99 5 9.5S7.01 5 9.5 5 14 7.01 14 9.5 11.99 14 9.5 14z',
  fill: ({grey, color, theme}) => grey || color || theme.core.white,
});

/**
 * `ring` ends with a closed part, so more can follow it in the same string, here the dot in its
 * middle. `RadioBtnUnchecked` is the ring alone, so only the dot changes with the choice. Both are
 * plain icons, as `createMark` adds the press.
 */
export const RadioBtnChecked = createIcon('RadioBtnChecked', {
  path: `${ring}M12 7c-2.76 0-5 2.24-5 5s2.24 5 5 5 5-2.24 5-5-2.24-5-5-5z`,
  fill: ({color}) => color || OvColors.BlackExtraLight,
});

export const RadioBtnUnchecked = createIcon('RadioBtnUnchecked', {
  path: ring,
  fill: ({color}) => color || OvColors.BlackExtraLight,
});

/**
 * Its box spans 0 to 18, that of `CheckboxUncheckedIcon` 3 to 21. A grid that begins at -3 brings
 * both to the same place, so the box doesn't jump when it is ticked.
 */
export const CheckboxCheckedIcon = createPressableIcon('CheckboxCheckedIcon', 'Selected', {
  path: 'M16 0H2C.9 0 0 .9 0 2v14c0 1.1.9 2 2 2h14c1.1 0 2-.9 2-2V2c0-1.1-.9-2-2-2zM7 14L2 9l1.41-1.41L7 11.17l7.59-7.59L16 5z',
  viewBox: '-3 -3 24 24',
  fill: ({color}) => color || OvColors.Blue,
});

export const CheckboxUncheckedIcon = createPressableIcon('CheckboxUncheckedIcon', 'Not selected', {
  path: 'M19 5v14H5V5h14m0-2H5c-1.1 0-2 .9-2 2v14c0 1.1.9 2 2 2h14c1.1 0 2-.9 2-2V5c0-1.1-.9-2-2-2z',
  fill: ({color}) => color || OvColors.BlackExtraLight,
});

export const HelpCenterIcon = createPressableIcon('HelpCenterIcon', 'Help', {
  path: 'M10 0C4.48 0 0 4.48 0 10s4.48 10 10 10 10-4.48 10-10S15.52 0 10 0zm1 17H9v-2h2zm2.07-7.75l-.9.92C11.45 10.9 11 11.5 11 13H9v-.5c0-1.1.45-2.1 1.17-2.83l1.24-1.26A2 2 0 1 0 8 7H6a4 4 0 1 1 8 0c0 .88-.36 1.68-.93 2.25z',
  viewBox: '0 0 20 20',
  // `color` is not read: what a caller gives changes nothing, only the look with bottom tabs does.
  fill: ({grey}) => grey || OvColors.White,
});

export const NotificationIcon = createPressableIcon('NotificationIcon', 'Notifications', {
  path: 'M12 22c1.1 0 2-.9 2-2h-4a2 2 0 0 0 2 2zm6-6v-5c0-3.07-1.64-5.64-4.5-6.32V4a1.5 1.5 0 0 0-3 0v.68C7.63 5.36 6 7.92 6 11v5l-2 2v1h16v-1z',
  // `??` falls back just for a colour that is missing; an empty string would be passed on as it
  // is.
  fill: ({color}) => color ?? OvColors.White,
});

export const InfoIcon = createPressableIcon('InfoIcon', 'More information', {
  path: `${ring}M11 7h2v2h-2zM11 11h2v6h-2z`,
  fill: ({grey, color}) => grey || color || OvColors.White,
});

export const DownloadIcon = createPressableIcon('DownloadIcon', 'Download', {
  path: 'M19 9h-4V3H9v6H5l7 7zM5 18v2h14v-2z',
  fill: ({color}) => color || OvColors.White,
});

export const SwapVertical = createIcon('SwapVertical', {
  path: 'M16 17.01V10h-2v7.01h-3L15 21l4-3.99zM9 3L5 6.99h3V14h2V6.99h3z',
  viewBox: null,
  // The caller comes first here, and `grey` counts only when no `color` is given, the reverse of
  // the icons that begin with `grey`.
  fill: ({color, grey}) => color || grey || OvColors.White,
});

export const DeleteIcon = createPressableIcon('DeleteIcon', 'Delete', {
  path: bin,
  fill: ({grey, color}) => grey || color || OvColors.Blue,
});

export const MoreVerticalIcon = createPressableIcon('MoreVerticalIcon', 'More options', {
  path: 'M12 8a2 2 0 1 0 0-4 2 2 0 0 0 0 4zm0 2a2 2 0 1 0 0 4 2 2 0 0 0 0-4zm0 6a2 2 0 1 0 0 4 2 2 0 0 0 0-4z',
  fill: ({grey, color, theme}) => grey || color || theme.core.white,
});

/**
 * A grid of 16 shown at 24 makes the drawing 1.5 times as large.
 */
export const CalendarIcon = createPressableIcon('CalendarIcon', 'Choose a date', {
  path: 'M4 1h2v2h4V1h2v2h1.5A1.5 1.5 0 0 1 15 4.5v9a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 1 13.5v-9A1.5 1.5 0 0 1 2.5 3H4zM2.5 6.5v7h11v-7zM9 9h3v3H9z',
  viewBox: '0 0 16 16',
  fill: ({color}) => color || OvColors.Gray6,
});

export const Star = createPressableIcon('Star', 'Star', {
  path: star,
  fill: ({color}) => color || OvColors.YellowBrand,
});

/**
 * Has the same label as `Star`: where the difference matters to a screen reader, the caller has to
 * give its own.
 */
export const StarBorder = createPressableIcon('StarBorder', 'Star', {
  path: 'M22 9.24l-7.19-.62L12 2 9.19 8.63 2 9.24l5.46 4.73L5.82 21 12 17.27 18.18 21l-1.63-7.03zM12 15.4l-3.76 2.27 1-4.28-3.32-2.88 4.38-.38L12 6.1l1.71 4.04 4.38.38-3.32 2.88 1 4.28z',
  fill: ({color, theme}) => color || theme.svgIcon.content.medium,
});

export const AttachmentIcon = createPressableIcon('AttachmentIcon', 'Attachment', {
  path: 'M16.5 6v11.5c0 2.21-1.79 4-4 4s-4-1.79-4-4V5a2.5 2.5 0 0 1 5 0v10.5c0 .55-.45 1-1 1s-1-.45-1-1V6H10v9.5a2.5 2.5 0 0 0 5 0V5c0-2.21-1.79-4-4-4S7 2.79 7 5v12.5c0 3.04 2.46 5.5 5.5 5.5s5.5-2.46 5.5-5.5V6z',
  fill: ({color}) => color || OvColors.Black,
});

export const ShareIcon = createPressableIcon('ShareIcon', 'Share', {
  path: 'M18 16.08c-.76 0-1.44.3-1.96.77L8.91 12.7c.05-.23.09-.46.09-.7s-.04-.47-.09-.7l7.05-4.11c.54.5 1.25.81 2.04.81 1.66 0 3-1.34 3-3s-1.34-3-3-3-3 1.34-3 3c0 .24.04.47.09.7L8.04 9.81C7.5 9.31 6.79 9 6 9c-1.66 0-3 1.34-3 3s1.34 3 3 3c.79 0 1.5-.31 2.04-.81l7.12 4.16c-.05.21-.08.43-.08.65 0 1.61 1.31 2.92 2.92 2.92s2.92-1.31 2.92-2.92-1.31-2.92-2.92-2.92z',
  fill: ({grey, color}) => grey || color || OvColors.White,
});

/**
 * On the usual grid of 24 but shown at 16, so at two thirds of its full size unless a `size` is
 * given. The same goes for `ThumbsDownIcon`, which keeps the pair alike.
 */
export const ThumbsUpIcon = createIcon('ThumbsUpIcon', {
  path: 'M1 21h4V9H1v12zm22-11c0-1.1-.9-2-2-2h-6.31l.95-4.57.03-.32c0-.41-.17-.79-.44-1.06L14.17 1 7.59 7.59C7.22 7.95 7 8.45 7 9v10c0 1.1.9 2 2 2h9c.83 0 1.54-.5 1.84-1.22l3.02-7.05c.09-.23.14-.47.14-.73v-2z',
  size: 16,
  fill: ({color}) => color || OvColors.Gray3,
});

export const ThumbsDownIcon = createIcon('ThumbsDownIcon', {
  path: 'M15 3H6c-.83 0-1.54.5-1.84 1.22l-3.02 7.05c-.09.23-.14.47-.14.73v2c0 1.1.9 2 2 2h6.31l-.95 4.57-.03.32c0 .41.17.79.44 1.06L9.83 23l6.59-6.59c.36-.36.58-.86.58-1.41V5c0-1.1-.9-2-2-2zm4 0v12h4V3h-4z',
  size: 16,
  fill: ({color}) => color || OvColors.Gray3,
});

/**
 * Without a `color` it follows the theme, and the look with bottom tabs doesn't change it.
 */
export const AddIcon = createIcon('AddIcon', {
  path: 'M19 13h-6v6h-2v-6H5v-2h6V5h2v6h6z',
  fill: ({color, theme}) => color || theme.core.primary,
});

import {writeFileSync} from 'node:fs';
import {badge, icon, mark} from '../sandbox/pictures/mark';
import {png} from '../sandbox/pictures/png';

/** Draws the pictures of the mark that a phone shows, after the mark has changed. */
writeFileSync('assets/icon.png', png(icon, 10.24));
writeFileSync('assets/mark.png', png(mark, 10.24));
writeFileSync('assets/notification.png', png(badge, 4));

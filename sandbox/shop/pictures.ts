import {staticHost} from '../addresses';
import {type Product} from './products/product';

/** A template: the app fills in the size that it needs. */
export const pictureAddress = ({picture}: Pick<Product, 'picture'>, origin: string): string =>
  `${staticHost(origin)}/images/{@width}/{@height}/${picture}.png?q={@quality}`;

/** From the front, from the side and so on, one a place. */
export const viewsOf = (picture: string): string[] => [
  picture,
  `${picture}_side`,
  `${picture}_back`,
  `${picture}_use`,
];

/** For fields that give the address of one picture, not a template. */
export const plainPictureAddress = ({picture}: Product, origin: string, size = 240): string =>
  `${staticHost(origin)}/images/${size}/${size}/${picture}.png`;

import {staticHost} from '../addresses';
import {type Product} from './products/product';

/** A template: the app fills in the size that it needs. */
export const pictureAddress = ({picture}: Product, origin: string): string =>
  `${staticHost(origin)}/images/{@width}/{@height}/${picture}.png?q={@quality}`;

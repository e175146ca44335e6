import {Image, type ImageProps} from 'react-native';
import {sessionOf} from './sessionOf';

export interface SessionImageProps extends Omit<ImageProps, 'source' | 'src'> {
  url?: string;
}

/** A picture that may lie behind the seller's login. */
export const SessionImage = ({url, ...rest}: SessionImageProps) => (
  <Image {...rest} source={{uri: url, headers: sessionOf(url)}} />
);

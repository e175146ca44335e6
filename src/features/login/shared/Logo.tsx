import {Image} from 'react-native';
import {RemoteImages} from '@/ui/format';

export const Logo = () => (
  <Image
    source={{uri: RemoteImages.LOGO}}
    style={{width: 145, height: 60}}
    alt="Orvanta Stallwick"
  />
);

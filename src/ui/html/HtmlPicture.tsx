import {Image} from 'expo-image';
import {useState} from 'react';

/** Of a picture that is still to come. */
const anySize = {width: 300, height: 200};

/** As wide as it is, but never wider than its place. */
export function HtmlPicture({url, name}: {url: string; name?: string}) {
  const [{width, height}, setSize] = useState(anySize);
  return (
    <Image
      source={url}
      accessibilityLabel={name}
      contentFit="contain"
      onLoad={({source}) => setSize(source)}
      style={{width, maxWidth: '100%', aspectRatio: width / height}}
    />
  );
}

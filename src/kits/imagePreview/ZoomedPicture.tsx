import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Loader} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {SessionImage} from '@/ui/thumbnails';

/** One picture, as large as the screen is wide. */
export function ZoomedPicture({image}: {image: string}) {
  const {width} = useWindowDimensions();
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={{width, aspectRatio: 1}}>
      <SessionImage
        url={getUrl(image, {width, height: width, quality: 70})}
        resizeMode="contain"
        onLoadEnd={() => setLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <Loader />}
    </View>
  );
}

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Loader} from '@/ui/display';
import {useDimensions} from '@/ui/layout';
import {SessionImage} from '@/ui/thumbnails';

/** One picture, as large as the screen is wide. */
export function ZoomedPicture({url}: {url: string}) {
  const [{width}] = useDimensions();
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={{width, aspectRatio: 1}}>
      <SessionImage
        url={url}
        resizeMode="contain"
        onLoadEnd={() => setLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && <Loader />}
    </View>
  );
}

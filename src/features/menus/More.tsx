import {StyleSheet} from 'react-native';
import {getDeviceDetails} from '@/runtime/stores';
import {Text} from '@/ui/text';
import {GlobalColors} from '@/ui/theme';
import {Menu} from './Menu';
import {moreCards} from './moreCards';
import {GET_MORE_LIST_FROM_CONFIG} from './requests';

/** Every area that has no tab of its own, and the way out. */
export default function More() {
  return (
    <Menu
      title="More"
      name="more"
      query={GET_MORE_LIST_FROM_CONFIG}
      builtIn={moreCards}
      footer={
        <Text style={styles.version}>
          {`App Version ${getDeviceDetails().appVersionName || 'Loading...'}`}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  version: {margin: 6, color: GlobalColors.LightTextColor},
});

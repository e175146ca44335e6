import {StyleSheet} from 'react-native';
import {getDeviceDetails} from '@/runtime/stores';
import {Text} from '@/ui/text';
import {GlobalColors} from '@/ui/theme';
import {growthCards} from './growthCards';
import {Menu} from './Menu';
import {moreCards} from './moreCards';
import {GET_GROWTH_LIST_FROM_CONFIG, GET_MORE_LIST_FROM_CONFIG} from './requests';

/** What helps the seller to sell more. */
export const GrowthHome = () => (
  <Menu title="Growth" name="growthApp" query={GET_GROWTH_LIST_FROM_CONFIG} builtIn={growthCards} />
);

/** Every area that has no tab of its own, and the way out. */
export const More = () => (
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

const styles = StyleSheet.create({
  version: {margin: 6, color: GlobalColors.LightTextColor},
});

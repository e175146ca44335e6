import {ImageDrawerLayout} from '@/kits/scanner';
import {remoteImage} from '@/ui/format';

/** Shows which of a label's codes is meant. */
export const ScannerAssist = ({onClose}: {onClose: () => void}) => (
  <ImageDrawerLayout
    title="Scan correct barcode on shipping label"
    image={{
      title: 'Example of correct barcode',
      source: {uri: remoteImage('return-label.png')},
    }}
    buttons={[{title: 'OK', onPress: onClose}]}
    cancel={false}
  />
);

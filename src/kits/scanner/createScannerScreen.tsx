import {useNavigation} from '@react-navigation/native';
import {type ScreenProps} from '@/routes';
import {type BarcodeType} from '@/platform/BarcodeCamera';
import {type PageTracker, withScreenTracking} from '@/runtime/analytics';
import {useClose} from '@/shell/navigation';
import {TitledPage} from '@/ui/page';
import {type CaptureType} from './BarcodeCaptureArea';
import {BarcodeScanner} from './BarcodeScanner';

interface Scan {
  title: string;
  captureType: CaptureType;
  barcodeTypes: BarcodeType[];
  permissionMsg: string;
  helperText: string;
}

const scans = {
  trackingId: {
    title: 'Scan TrackingID',
    captureType: 'barcode',
    barcodeTypes: ['code128'],
    permissionMsg: 'We need permission to use camera to scan TrackingID',
    helperText: 'Position the thin line over the TrackingID barcode',
  },
  isbn: {
    title: 'Scan ISBN',
    captureType: 'isbn',
    barcodeTypes: ['ean13'],
    permissionMsg: 'We need permission to use camera to scan ISBN',
    helperText: 'Position the thin red line over the ISBN barcode of the book',
  },
} satisfies Record<string, Scan>;

/** Without the function, what is scanned goes nowhere. */
type Props = ScreenProps<{onScanResult?: (text: string) => void} | undefined>;

/** A screen that hands the text of one barcode to the screen below, and closes. */
export function createScannerScreen(scan: keyof typeof scans, page: PageTracker) {
  const {title, ...scanner} = scans[scan];

  function ScannerScreen({route}: Props) {
    const navigation = useNavigation();
    const close = useClose();
    return (
      <TitledPage title={title} exit="cross">
        <BarcodeScanner
          {...scanner}
          onPermissionDenied={navigation.goBack}
          onClose={navigation.goBack}
          onBarcodeDetected={({data}) => close(() => route.params?.onScanResult?.(data))}
        />
      </TitledPage>
    );
  }
  return withScreenTracking(ScannerScreen, page);
}

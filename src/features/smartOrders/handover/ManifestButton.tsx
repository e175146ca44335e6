import {type PageTracker} from '@/runtime/analytics';
import {apiPath} from '@/runtime/net';
import {FileViewer} from '@/ui/files';
import {DownloadIcon} from '@/ui/icons';
import {OvColors} from '@/ui/theme';
import {type TutorialStep, TutorialView} from '@/ui/tutorial';
import {inWarehouse} from '../list/requests';

interface ManifestButtonProps {
  /** Of the partner who signs it. */
  vendorCode: string;
  warehouseId: string;
  tracker: PageTracker;
  tutorialStep: TutorialStep;
}

/** Saves the list of parcels that a partner takes on. */
export const ManifestButton = ({
  vendorCode,
  warehouseId,
  tracker,
  tutorialStep,
}: ManifestButtonProps) => (
  <TutorialView {...tutorialStep}>
    <FileViewer
      file={{
        url: apiPath`orders/smart/partnerList/${vendorCode}`,
        title: vendorCode,
        ext: '.pdf',
      }}
      headers={inWarehouse(warehouseId)}
      targetEv={tracker.target('vendor_manifest_download')}
      render={({handleDownload}) => (
        <DownloadIcon
          aria-label="Manifest Download"
          color={OvColors.Blue}
          onPress={() => void handleDownload()}
        />
      )}
    />
  </TutorialView>
);

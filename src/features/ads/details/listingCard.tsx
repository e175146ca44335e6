import {type AdGroupListing} from '@/kits/ads';
import {Photo} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {type AdCardData} from '../shared/AdCard';
import {describeStatus} from '../shared/campaignStatus';
import {UNKNOWN} from '../shared/texts';

const PICTURE = 48;

/** What the card of an advertised listing tells; its own page also what was sold through the ads. */
export function listingCard(
  {product_title, image_url, in_stock_quantity, progress}: AdGroupListing,
  status?: string | null,
  {withUnits = false} = {},
): AdCardData {
  const uri = getUrl(image_url ?? '', {width: PICTURE, height: PICTURE});
  const lines: AdCardData['lines'] = [
    {label: 'Stock', value: in_stock_quantity == null ? UNKNOWN : Number(in_stock_quantity)},
  ];
  const addUnits = (label: string, value?: number | null) => {
    if (withUnits && typeof value === 'number') lines.push({label, value});
  };
  addUnits('Same OSN - Units Sold', progress?.directconversions);
  addUnits('Other OSNs - Units Sold', progress?.indirectconversions);
  return {
    tags: [describeStatus(status)],
    title: product_title,
    picture: (
      <Photo
        source={{uri}}
        accessible={false}
        resizeMode="contain"
        style={{width: PICTURE, height: PICTURE}}
      />
    ),
    lines,
    roi: progress?.ROI,
  };
}

import {type ComponentType} from 'react';
import {sortByOrder} from '@/runtime/util';
import {type DetailPanel, type DetailSection} from '../detail';
import {useListingDetail} from '../ListingDetailContext';
import {DetailCard} from './DetailCard';
import {FieldRows} from './FieldRows';
import {PriceHistory} from './PriceHistory';
import {ListingImages} from './ListingImages';
import {SizeChart} from './SizeChart';
import {StockByPlace} from './StockByPlace';

interface SectionProps {
  section: DetailSection;
  tab: string;
}

const Stock = ({section}: SectionProps) => <StockByPlace places={section.panels ?? []} />;

/** Sections that are more than rows of facts, by their keys. */
const bodies: Readonly<Record<string, ComponentType<SectionProps> | undefined>> = {
  productImages: ({section}) => <ListingImages images={section.images ?? []} />,
  Inventory_Seller: Stock,
  Inventory_Tallyo: Stock,
  Inventory_Orvanta: Stock,
  sizeChart: ({section}) => <SizeChart chart={section} />,
  'Pricing History': ({section}) => <PriceHistory changes={sortByOrder(section.panels)} />,
};

const Facts = ({section, tab}: SectionProps) => (
  <FieldRows tab={tab} panels={sortByOrder<DetailPanel>(section.panels)} />
);

/** One card of a tab. Those of the catalogue can be edited there. */
export function Section({section, tab}: SectionProps) {
  const {goToEditCatalog} = useListingDetail();
  const {key, title, value, order, panels} = section;
  const Body = bodies[key ?? ''] ?? (panels?.length ? Facts : null);
  const isOfCatalogue = tab === 'CATALOGUE' && key !== 'sizeChart';
  return (
    <DetailCard
      title={title || value}
      onEdit={isOfCatalogue ? () => goToEditCatalog(Number(order) || 0) : undefined}>
      {Body && <Body section={section} tab={tab} />}
    </DetailCard>
  );
}

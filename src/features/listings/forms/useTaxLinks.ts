import {useListingsNavigator} from '@/kits/listings';
import {type SchemaField} from '@/kits/serverForm';

interface Product {
  listingID?: string;
  osn?: string;
}

/** Under the fields for tax codes: the way to those that similar products have. */
export function useTaxLinks(
  product: Product,
  onSelect?: (field: SchemaField, code: string) => void,
) {
  const [, {gotoHSNRecommendations, gotoTaxRecommendations}] = useListingsNavigator();
  return {
    hsn: {
      title: 'Find relevant HSN codes',
      onPress: (field: SchemaField) =>
        gotoHSNRecommendations({
          ...product,
          onSelect: onSelect && (code => onSelect(field, code)),
        }),
    },
    tax_code: {title: 'Find relevant Tax codes', onPress: () => gotoTaxRecommendations()},
  };
}

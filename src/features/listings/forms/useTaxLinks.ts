import {type SchemaField} from '@/kits/serverForm';
import {useAppNavigator} from '@/shell/navigation';

interface Product {
  listingID?: string;
  osn?: string;
}

/** Under the fields for tax codes: the way to those that similar products have. */
export function useTaxLinks(
  product: Product,
  onSelect?: (field: SchemaField, code: string) => void,
) {
  const [, {goToListings}] = useAppNavigator();
  return {
    hsn: {
      title: 'Find relevant HSN codes',
      onPress: (field: SchemaField) =>
        goToListings({
          screen: 'HSNRecommendations',
          params: {
            ...product,
            onSelect: onSelect && (code => onSelect(field, code)),
          },
        }),
    },
    tax_code: {
      title: 'Find relevant Tax codes',
      onPress: () => goToListings({screen: 'TaxRecommendations'}),
    },
  };
}

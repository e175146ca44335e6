import {useAppNavigator} from '@/shell/navigation';
import {type SchemaField} from './schema';
import {type ServerForm} from './useServerForm';

interface Product {
  vertical?: string;
  listingID?: string;
  osn?: string;
}

/**
 * Under the fields for tax codes: the way to those that similar products have. A chosen HSN code goes
 * into `form`, or to the clipboard where none is given.
 */
export function useTaxLinks(product: Product, form?: Pick<ServerForm, 'answer'>) {
  const [, {goToListings}] = useAppNavigator();
  return {
    hsn: {
      title: 'Find relevant HSN codes',
      onPress(field: SchemaField) {
        const onSelect = form && ((code: string) => form.answer(field, [{value: code}]));
        goToListings({screen: 'HSNRecommendations', params: {...product, onSelect}});
      },
    },
    tax_code: {
      title: 'Find relevant Tax codes',
      onPress: () => goToListings({screen: 'TaxRecommendations'}),
    },
  };
}

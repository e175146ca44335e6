import {useState} from 'react';
import {type CallResult, serverWords, useRequest} from '@/runtime/net';
import {useRenewal} from '@/runtime/renewal';
import {snackbar} from '@/ui/overlays';
import {fetchApprovalStatus} from '@/kits/addListing';
import {SOMETHING_WRONG} from '../shared/texts';
import {fetchBrandSuggestions} from './requests';

const forget = (request: {cancel(): void; setState(change: {data: null}): void}) => {
  request.cancel();
  request.setState({data: null});
};

const tellFailure = ({error}: CallResult<unknown>) => {
  if (!error || error === 'CANCELLED') return;
  snackbar.show({text: serverWords(error, SOMETHING_WRONG), error});
};

/** The brand of a new product. Suggestions and the check's result go for the text in the field alone. */
export function useBrandCheck(vertical?: string) {
  const [brand, setBrand] = useState('');
  const [suggestions, suggesting] = useRequest(fetchBrandSuggestions);
  const [approval, checking] = useRequest(fetchApprovalStatus);
  const closeSuggestions = () => forget(suggesting);
  // The seller may have applied for the brand meanwhile.
  useRenewal(() => approval.data && checking.fetch({vertical, brand}));

  return {
    brand,
    suggestions,
    approval,
    closeSuggestions,
    change(text: string) {
      setBrand(text);
      forget(checking);
      closeSuggestions();
    },
    suggest: async () => tellFailure(await suggesting.fetch({vertical, searchText: brand})),
    async check() {
      closeSuggestions();
      tellFailure(await checking.fetch({vertical, brand}));
    },
  };
}

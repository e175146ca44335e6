import {useChosen} from '@/runtime/util';
import {ChipsFilter, Failure} from '@/ui/display';
import {EmptyList} from '@/ui/lists';
import {PromotionsList} from '../list/PromotionsList';
import {type OfferChips, useOwnOfferChips, useThemeChips} from './useOfferChips';

interface OffersTabProps extends OfferChips {
  /** The chip to begin with; the first one when there is none of that name. */
  first?: string;
}

/** A row of chips, and the offers of the chosen one. */
function OffersTab({chips, loading, error, retry, first}: OffersTabProps) {
  const [chosen, choose] = useChosen(
    chips.map(({label}) => label),
    first,
  );
  const selected = chips.find(({label}) => label === chosen);
  const options = chips.map(chip => ({...chip, selected: chip === selected}));

  if (!loading && !selected) {
    return error && retry ? <Failure error={error} onRetry={retry} /> : <EmptyList />;
  }
  return (
    <>
      <ChipsFilter
        followsChoice
        variant="choice"
        loading={loading}
        options={options}
        onChange={({label}) => choose(label)}
      />
      {!loading && selected && <PromotionsList filter={selected.filter} />}
    </>
  );
}

export const AvailableOffers = ({tagName}: {tagName?: string}) => (
  <OffersTab first={tagName} {...useThemeChips()} />
);

export const YourOffers = () => <OffersTab {...useOwnOfferChips()} />;

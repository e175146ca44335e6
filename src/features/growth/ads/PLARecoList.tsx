import {SelectionBar, useSelectedListings} from '@/kits/ads';
import {adsInsights, growthTargets, RecoList, type RecoListProps} from '@/kits/recommendations';
import {Button} from '@/ui/buttons';
import {PLACardView} from './PLACardView';
import {useCampaignHandover} from './useCampaignHandover';

const BAR_HEIGHT = 72;

/** The products that would gain from being advertised. The seller picks some for a campaign. */
export function PLARecoList(props: RecoListProps) {
  const {tag, tracker} = props;
  const [selected, {select, unselect}] = useSelectedListings();
  const review = useCampaignHandover();
  const card = tracker.target(`${tag}_${growthTargets.adsCard}`);
  return (
    <>
      <RecoList
        {...props}
        kind={adsInsights}
        roomAtEnd={BAR_HEIGHT}
        renderCard={insight => {
          const {entity_id: id} = insight;
          const isSelected = selected.includes(id);
          return (
            <PLACardView
              data={insight}
              selected={isSelected}
              onSelectionChange={() => {
                if (isSelected) {
                  card.unselect();
                  unselect(id);
                } else {
                  card.select();
                  select(id);
                }
              }}
            />
          );
        }}
      />
      <SelectionBar count={selected.length}>
        <Button
          fullWidth
          onPress={() => {
            tracker.target(`${tag}_${growthTargets.adsReview}`).click();
            review();
          }}>
          {`REVIEW (${selected.length})`}
        </Button>
      </SelectionBar>
    </>
  );
}

import {priceRecoTargets, type useRecoListTracker} from '@/kits/recommendations';
import {askForRating, showRating} from '@/shell/rating';

type Track = ReturnType<typeof useRecoListTracker>;

const {TDM_RATING, DS_RATING_ATTEMPT} = priceRecoTargets.FEEDBACK;

const question = (track: Track) => ({
  message: 'Please rate the new Price recommendation experience',
  component: 'Pricing Recommendations_Manual',
  category: 'Price_Recommendations',
  onEvent(event: string) {
    const widget = 'Price Reco Experience Rating Drawer';
    const rated = event !== 'Ignored';
    const extra = rated ? {Rating: Number(event)} : undefined;
    track(
      `${TDM_RATING}_${event}`,
      widget,
      rated ? 'Rating Selected' : 'Rating Ignored',
      'CLICK',
      extra,
    );
  },
});

export const showPriceRating = (track: Track) => void showRating(question(track));

/** After a price was accepted, every now and then. */
export function askForPriceRating(track: Track): void {
  const {onEvent, ...rest} = question(track);
  void askForRating({
    ...rest,
    action: 'price_reco',
    onEvent: event =>
      event === 'Attempt'
        ? track(DS_RATING_ATTEMPT, 'Price Reco List Screen', 'Should Ask For Rating', 'LOAD')
        : onEvent(event),
  });
}

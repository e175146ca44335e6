import {type Journey} from '../runJourneys';

/** A product that nobody sells yet: its vertical is found in three ways, each on the sibling platform. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const begin = () => seller.opens('/listings/superCategory?context=KINNABO');
  const startDraft = async () => {
    await seller.presses('CONFIRM AND NEXT');
    await seller.presses('Rasoi Ratna');
    await seller.presses('CHECK BRAND');
    await seller.sees('You can start selling under this brand.');
    await seller.presses('CONFIRM AND NEXT');
    await page.waitForURL(
      ({pathname, search}) => pathname === '/listings/draft' && search.includes('context=KINNABO'),
    );
  };
  await seller.logsIn('demo');
  await seller.sees('To Pack');

  await begin();
  await seller.presses('Lunch Box');
  marketplace.next({path: '/listings/vertical/mark-favorite/7003', status: 500});
  await seller.presses('Add to favourites');
  await seller.sees('Something went wrong. Please try again later');
  await seller.presses('Add to favourites');
  await seller.sees('Remove from favourites');
  await startDraft();

  await begin();
  await seller.sees('Everyday');
  await seller.presses('Search category of a product');
  await seller.types('lunch', {into: 'Start typing and press enter to search'});
  await seller.presses('Home & Kitchen > Dining and Storage > Lunch Box');
  await seller.sees('Remove from favourites');
  await startDraft();

  await begin();
  await seller.presses('Everyday');
  await seller.presses('Grocery');
  await seller.presses('Rice');
  await seller.presses('Byadgi Chilli Powder (100 g)');
  await seller.presses('SELL THIS PRODUCT');
  await seller.sees('Your documents did not prove that you may sell here.');
  await seller.presses('SEARCH AGAIN');
  await seller.presses('Everyday');
  await seller.presses('Health and Care');
  await seller.presses('Soap');
  await startDraft();
};

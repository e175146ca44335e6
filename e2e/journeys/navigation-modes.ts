import {type Journey} from '../runJourneys';

/** The seller's flag exchanges the bar of tabs for the drawer and back, while the app runs. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('drawer');
  await seller.presses('Back-Icon');
  await seller.presses('Payments');
  await seller.isAt('/payments');
  await seller.rests();

  const withTabs = {feature_name: 'enableBottomNavigation', status: true};
  marketplace.next({
    path: '/user/configuration/features_config',
    body: {feature_configurations: [withTabs]},
  });
  await seller.turnsTo('something else');
  await seller.turnsTo('the app');
  await seller.presses('More');
  await seller.isAt('/more');
};

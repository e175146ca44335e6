import {useState} from 'react';
import {type PromotionsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {envConfig} from '@/runtime/config';
import {openSupport} from '@/shell/menu';
import {ModalWithWebView} from '@/shell/webview';
import {TitledPage} from '@/ui/page';
import {CustomTabView, PageMenu} from '@/ui/tabs';
import {AvailableOffers, YourOffers} from './OffersTab';
import {tracker} from './targets';

const helpPage = {
  uri: `${envConfig.STATIC_HOST}/stallwick-app/promotions-static/promotions_help_static.html`,
};

const tabs = [
  {key: 'availableToOpt', title: 'Available Offers'},
  {key: 'yourOffers', title: 'Your Offers'},
];

type Props = ScreenProps<PromotionsScreens['PromotionsHome']>;

/** The marketplace's offers, and those that the seller is part of. */
function PromotionsHome({route}: Props) {
  const {viewType, tagName} = route.params ?? {};
  const [index, setIndex] = useState(viewType === 'yourOffers' ? 1 : 0);
  const [isHelpOpen, setHelpOpen] = useState(false);
  const menu = [
    {label: 'Contact Support', open: openSupport},
    {label: 'Help', open: () => setHelpOpen(true)},
  ];
  return (
    <TitledPage
      title="Offers"
      exit="menu"
      actions={<PageMenu menu={menu} onSelect={({open}) => open()} />}>
      <CustomTabView
        theme="secondary"
        navigationState={{index, routes: tabs}}
        onIndexChange={setIndex}
        renderScene={({route: {key}}) =>
          key === 'yourOffers' ? <YourOffers /> : <AvailableOffers tagName={tagName} />
        }
      />
      <ModalWithWebView
        headerTitle="Promotions Help"
        visible={isHelpOpen}
        source={helpPage}
        onDismiss={() => setHelpOpen(false)}
      />
    </TitledPage>
  );
}

/** Another theme, opened by a link, starts afresh. */
const PromotionsHomePage = (props: Props) => (
  <PromotionsHome key={JSON.stringify(props.route.params)} {...props} />
);

export default withScreenTracking(PromotionsHomePage, tracker);

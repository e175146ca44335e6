import {useState} from 'react';
import {priceRecoTargets, type useRecoListTracker} from '@/kits/recommendations';
import {ModalWithWebView} from '@/shell/webview';
import {PageMenu} from '@/ui/tabs';
import {showPriceRating} from './askForPriceRating';
import {priceRecoHelpHtml} from './priceRecoHelpHtml';

const {THREE_DOT_MENU, FULL_TITLE} = priceRecoTargets;

interface RecoListMenuProps {
  track: ReturnType<typeof useRecoListTracker>;
  showsFullTitle: boolean;
  toggleTitle: () => void;
}

export function RecoListMenu({track, showsFullTitle, toggleTitle}: RecoListMenuProps) {
  const [isHelpOpen, setHelpOpen] = useState(false);
  const trackItem = (event: string, target: string) =>
    track(event, 'Reco List Header Three Dot Menu', target, 'CLICK');

  const titles = showsFullTitle
    ? {verb: 'Hide', event: FULL_TITLE.HIDE}
    : {verb: 'Show', event: FULL_TITLE.SHOW};
  const menu = [
    {
      label: `${titles.verb} full product title on Card`,
      choose() {
        trackItem(titles.event, `${titles.verb} Full Title Button`);
        toggleTitle();
      },
    },
    {
      label: 'Help',
      choose() {
        trackItem(THREE_DOT_MENU.HELP, 'Help Button');
        setHelpOpen(true);
      },
    },
    {
      label: 'Give Feedback',
      choose() {
        trackItem(THREE_DOT_MENU.FEEDBACK, 'Give Feedback Button');
        showPriceRating(track);
      },
    },
  ];
  const trackMenu = (target: string) =>
    track(THREE_DOT_MENU.title, 'Reco List Header', target, 'CLICK');
  return (
    <>
      <PageMenu
        menu={menu}
        onSelect={({choose}) => choose()}
        onShowMenu={() => trackMenu('Three Dot Menu Show')}
        onHideMenu={() => trackMenu('Three Dot Menu Hide')}
      />
      <ModalWithWebView
        headerTitle="Price recommendations help"
        visible={isHelpOpen}
        source={{html: priceRecoHelpHtml}}
        onDismiss={() => {
          track(THREE_DOT_MENU.HELP, 'Reco List Help Modal', 'Close Button', 'CLICK');
          setHelpOpen(false);
        }}
      />
    </>
  );
}

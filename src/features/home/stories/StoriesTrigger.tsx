import {lazy, Suspense, useEffect, useEffectEvent, useState} from 'react';
import {openOutside} from '@/platform/linkOpener';
import {useGQLQuery} from '@/runtime/graphql';
import {isAppLink, openURL} from '@/runtime/links';
import {Loader} from '@/ui/display';
import {ImageIcon} from '@/ui/icons';
import {alert, ModalWrapper} from '@/ui/overlays';
import {SELLER_STORIES} from './requests';
import {type Figures, getStoriesConfig} from './storiesToPlay';
import {report} from './tracking';

const StoryPlayer = lazy(() => import('./player/StoryPlayer'));

const SIZE = 44;

function follow(link: string) {
  if (isAppLink(link)) openURL(link);
  else openOutside(link).catch(() => alert('Error', 'Unable to open the link'));
}

/** A picture that opens the stories. */
export function StoriesTrigger() {
  const [{data}] = useGQLQuery(SELLER_STORIES, {variables: {event: 'year-end'}, stands: true});
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  const figures = data?.sellerStoriesData as {data?: Figures | null} | null | undefined;
  const {storiesTrigger: trigger, sellerStories} = data?.getSellerStories?.mobile ?? {};
  const stories = getStoriesConfig(figures?.data ?? {}, sellerStories ?? []);
  const redirectUrl = trigger?.actionType === 'REDIRECT_URL' ? trigger.redirectUrl : null;
  const picture = trigger?.storiesTriggerImg;
  const isShown = Boolean(figures && picture && (redirectUrl || stories.length > 0));

  const reportView = useEffectEvent(() => {
    if (trigger) report('ViewedStoryEvent', trigger.trackingData);
  });
  useEffect(() => {
    if (isShown) reportView();
  }, [isShown]);

  if (!isShown || !trigger || !picture) return null;

  const tap = () => {
    report('CTAClickEvent', trigger.trackingData, {
      actionType: trigger.actionType || 'OPEN_STORIES',
      redirectUrl: trigger.redirectUrl || 'none',
    });
    if (redirectUrl) follow(redirectUrl);
    else setOpen(true);
  };

  return (
    <>
      <ImageIcon
        source={{uri: picture}}
        aria-label="Your stories"
        width={SIZE}
        height={SIZE}
        onPress={tap}
      />
      <ModalWrapper visible={isOpen} showHeader={false} showSafeArea={false} onDismiss={close}>
        <Suspense fallback={<Loader />}>
          <StoryPlayer stories={stories} onClose={close} />
        </Suspense>
      </ModalWrapper>
    </>
  );
}

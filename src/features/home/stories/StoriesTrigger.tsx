import {lazy, Suspense, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {openOutside} from '@/platform/linkOpener';
import {useGQLQuery} from '@/runtime/graphql';
import {isAppLink, openURL} from '@/runtime/links';
import {Loader} from '@/ui/display';
import {ImageIcon} from '@/ui/icons';
import {useDimensions} from '@/ui/layout';
import {alert, ModalWrapper} from '@/ui/overlays';
import {SELLER_STORIES} from './requests';
import {type Figures, getStoriesConfig} from './storiesToPlay';
import {report} from './tracking';

const StoryPlayer = lazy(() => import('./player/StoryPlayer'));

const SIZE = 56;

function follow(link: string) {
  if (isAppLink(link)) openURL(link);
  else openOutside(link).catch(() => alert('Error', 'Unable to open the link'));
}

/** A picture over the dashboard that opens the stories. The dashboard beside it stays in reach. */
export function StoriesTrigger() {
  const [{data}] = useGQLQuery(SELLER_STORIES, {variables: {event: 'year-end'}, stands: true});
  const [{height, safeAreaInsets}] = useDimensions();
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

  const bottom = Math.max(0.11 * height, safeAreaInsets.bottom + 68);
  return (
    <View style={[styles.strip, {bottom}]}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 100,
    // In the middle stand the links that end the widgets.
    alignItems: 'flex-end',
    paddingRight: 12,
    pointerEvents: 'box-none',
  },
});

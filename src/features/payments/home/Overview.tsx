import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useLoad} from '@/runtime/net';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OverviewCard} from './OverviewCard';
import {fetchOverview} from './requests';

/** The payments to come, and the last one. */
export function Overview() {
  const overview = useLoad(fetchOverview);
  const navigation = useNavigation();
  const retry = useEffectEvent(() => {
    if (overview.error) void overview.reload();
  });
  useEffect(() => navigation.addListener('focus', () => retry()), [navigation]);

  const cards = overview.data?.response?.overview_details ?? [];
  return (
    <Page.Body loading={overview.loading}>
      <Page.Scroll contentContainerStyle={{paddingHorizontal: 0}}>
        {overview.error && (
          <Text type={TextType.ERROR} style={{textAlign: 'center'}}>
            Something went wrong, please try again after some time
          </Text>
        )}
        {cards.map((card, position) => (
          <OverviewCard key={position} data={card} />
        ))}
      </Page.Scroll>
    </Page.Body>
  );
}

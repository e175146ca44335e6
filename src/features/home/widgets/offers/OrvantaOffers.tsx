import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {portalImage} from '@/ui/format';
import {Widget} from '../../frame/Widget';
import {WidgetBody} from '../../frame/WidgetBody';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {DataItem} from '../dataList/DataItem';
import {type DataListRow} from '../dataList/rows';
import {Entrance} from './Entrance';
import {OfferEvent} from './OfferEvent';
import {PageArrows} from './PageArrows';
import {useOffers} from './useOffers';

const icon = portalImage('hp-growth-recommendations-icon.png');

const OfferDataItemPanel = ({tagList}: {tagList: DataListRow[]}) =>
  tagList.slice(0, 3).map((row, position) => <DataItem key={position} data={row} />);

/** Sales and offers that the shop can take part in, a page each. */
export function OrvantaOffers() {
  const {sales, lists, requests} = useOffers();
  const [{page: wanted, from}, setPlace] = useState({page: 0, from: 0});
  const pages = [
    ...sales.map((sale, position) => <OfferEvent key={position} sale={sale} />),
    ...lists.map((rows, position) => <OfferDataItemPanel key={position} tagList={rows} />),
  ];
  const page = Math.min(wanted, pages.length - 1);
  return (
    <Widget dataLoaded={pages.length > 0} requests={requests}>
      <WidgetHeader title="Orvanta Offers" icon={icon} isNew>
        {pages.length > 1 && (
          <PageArrows
            page={page}
            pages={pages.length}
            onChange={next => setPlace({page: next, from: next - page})}
          />
        )}
      </WidgetHeader>
      <WidgetBody>
        <View style={styles.page}>
          <Entrance key={page} from={from}>
            {pages[page]}
          </Entrance>
        </View>
      </WidgetBody>
    </Widget>
  );
}

const styles = StyleSheet.create({page: {overflow: 'hidden'}});

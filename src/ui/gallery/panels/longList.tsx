/*
 * Fills one Pagination with 2000 generated orders, to see how a long list scrolls and draws. All
 * rows are there from the start, so no page is ever fetched.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {CardLayout} from '../../display/Card';
import {ISSUE_STATUS, StatusBadge} from '../../display/StatusBadge';
import {Column, Row} from '../../layout/Row';
import {Pagination} from '../../lists/Pagination';
import {Text} from '../../text/Text';
import {TextType} from '../../text/textTypes';

/**
 * Ids run from OD331000000 to OD331001999, so they are unique. Index 5 gets title 5 % 3 = 2,
 * 'Steel tiffin', and status 5 % 4 = 1.
 */
const orders = Array.from({length: 2000}, (_, index) => ({
  id: `OD${331_000_000 + index}`,
  title: ['Cotton kurta, blue, size M', 'Brass lamp with five wicks', 'Steel tiffin'][index % 3],
  status: index % 4,
}));

/**
 * Built outside the component, so its references stay the same across renders.
 */
const list = {
  request: {loading: false, data: orders, error: null},
  actions: {refresh: async () => {}, next: () => {}, renew: () => {}},
  helpers: {getList: () => orders, hasMore: () => false},
};

const Order = ({id, title, status}: (typeof orders)[number]) => (
  <CardLayout>
    <Row justify="space-between" style={styles.order}>
      <Column>
        <Text type={TextType.SUBHEAD}>{id}</Text>
        <Text>{title}</Text>
      </Column>
      <StatusBadge type={status}>{ISSUE_STATUS[status]}</StatusBadge>
    </Row>
  </CardLayout>
);

/** As long as any list of a busy seller. */
export function LongListPanel() {
  // Follows rotation and resizing: a window 800 high gives a list of 700.
  const {height} = useWindowDimensions();
  return (
    <View style={{height: height - 100}}>
      <Pagination {...list} params={{}} renderItem={({item}) => <Order {...item} />} />
    </View>
  );
}

const styles = StyleSheet.create({order: {padding: 12}});

import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {Skeleton} from '@/ui/display';
import {Text} from '@/ui/text';
import {FirstRows} from '../../frame/FirstRows';
import {Widget} from '../../frame/Widget';
import {WidgetHeader} from '../../frame/WidgetHeader';
import {DataItem} from './DataItem';
import {type DataListGroup, type DataListRow} from './rows';

interface DataListWidgetProps {
  title?: string | null;
  icon?: string | null;
  dataList?: readonly DataListRow[];
  /** All rows as the sheet shows them. */
  groups?: readonly DataListGroup[];
  /** What one row is, for the link to the others: "action". */
  keyword: string;
  loading: boolean;
  error: boolean;
  onRefresh: () => void;
  trackEvent?: (row: DataListRow) => void;
}

/** A widget with the first rows of a list, and a sheet with all of them. */
export function DataListWidget({
  title,
  icon,
  dataList = [],
  groups = [{rows: dataList}],
  keyword,
  loading,
  error,
  onRefresh,
  trackEvent,
}: DataListWidgetProps) {
  const draw = (row: DataListRow, position: number) => (
    <DataItem key={position} data={row} trackEvent={trackEvent} />
  );
  return (
    <Widget
      dataLoaded={dataList.length > 0}
      loader={loading && <Skeleton rows={skeleton} />}
      error={error}
      onRefresh={onRefresh}>
      <WidgetHeader title={title} icon={icon} />
      <FirstRows rows={dataList.map(draw)} keyword={keyword} title={title} icon={icon}>
        {groups.map(({heading, rows}, position) => (
          <Fragment key={position}>
            {heading ? (
              <Text fontWeight="500" style={styles.heading}>
                {heading}
              </Text>
            ) : (
              position > 0 && <View style={styles.end} />
            )}
            {rows.map(draw)}
          </Fragment>
        ))}
      </FirstRows>
    </Widget>
  );
}

const skeleton = [
  {bars: [{width: 24, height: 24, radius: 12}, {width: 146}]},
  {bars: []},
  {bars: [{width: 320}]},
  {bars: [{width: 280}]},
];

const styles = StyleSheet.create({
  heading: {paddingHorizontal: 16, paddingVertical: 8},
  /** Parts rows of no group from the group before them. */
  end: {height: 24},
});

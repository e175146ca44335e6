import {type ComponentProps, Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from '@/ui/text';
import {FirstRows} from '../../frame/FirstRows';
import {Widget} from '../../frame/Widget';
import {headerBars, WidgetHeader} from '../../frame/WidgetHeader';
import {reportClick} from '../../targets';
import {DataItem} from './DataItem';
import {type DataListGroup, type DataListRow} from './rows';

interface DataListWidgetProps extends Pick<
  ComponentProps<typeof Widget>,
  'requests' | 'onRefresh'
> {
  title?: string | null;
  icon?: string | null;
  dataList?: readonly DataListRow[];
  /** All rows as the sheet shows them. */
  groups?: readonly DataListGroup[];
  /** What one row is, for the link to the others: "action". */
  keyword: string;
  /** Under which taps are reported. */
  label: string;
}

/** A widget with the first rows of a list, and a sheet with all of them. */
export function DataListWidget({
  title,
  icon,
  dataList = [],
  groups = [{rows: dataList}],
  keyword,
  label,
  ...frame
}: DataListWidgetProps) {
  const track = ({title, ctaAction}: DataListRow) =>
    reportClick(label, {Alert_title: title ?? '', Alert_category: ctaAction ?? ''});
  const draw = (row: DataListRow, position: number) => (
    <DataItem key={position} data={row} trackEvent={track} />
  );
  return (
    <Widget {...frame} dataLoaded={dataList.length > 0} skeleton={skeleton}>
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

const skeleton = [...headerBars, {bars: [{width: 320}]}, {bars: [{width: 280}]}];

const styles = StyleSheet.create({
  heading: {paddingHorizontal: 16, paddingVertical: 8},
  /** Parts rows of no group from the group before them. */
  end: {height: 24},
});

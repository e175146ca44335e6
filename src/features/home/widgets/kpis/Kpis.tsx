import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {Skeleton} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {Widget} from '../../frame/Widget';
import {KpiDetail} from './KpiDetail';
import {GET_KPIS} from './requests';

/** The figures of the day, in the server's groups. */
export function Kpis() {
  const [{widgetParsedData: groups, loading, error}] = useGetWidgetData({
    query: GET_KPIS,
    params: {},
    parser: answer => answer.homepageGroupedKpis?.kpis,
  });
  const [{theme}] = useTheme();
  return (
    <Widget
      dataLoaded={Boolean(groups?.length)}
      loader={loading && <Skeleton rows={skeleton} />}
      error={error}
      style={styles.block}>
      <Text type={TextType.SUBTITLE} fontWeight="600">
        Today&apos;s Overview
      </Text>
      {groups?.map(({group_id, title, data}) => (
        <Fragment key={group_id}>
          {title && (
            <Text type={TextType.SUBTITLE} color={theme.core.secondary}>
              {title}
            </Text>
          )}
          <Row align="stretch" spacing={12}>
            {data.map(kpi => (
              <KpiDetail key={kpi.key} kpi={kpi} />
            ))}
          </Row>
        </Fragment>
      ))}
    </Widget>
  );
}

const groupOfFigures = [
  {bars: [{width: 80}]},
  {
    justify: 'space-between',
    bars: [
      {width: 165, height: 74, radius: 12},
      {width: 165, height: 74, radius: 12},
    ],
  },
] as const;

const skeleton = [{bars: [{width: 150}]}, ...groupOfFigures, ...groupOfFigures];

const styles = StyleSheet.create({block: {gap: 8, paddingHorizontal: 16, paddingBottom: 16}});

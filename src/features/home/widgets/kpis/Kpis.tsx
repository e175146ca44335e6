import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {Skeleton} from '@/ui/display';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {KpiDetail} from './KpiDetail';
import {GET_KPIS} from './requests';

/** The figures of the day, in the server's groups. */
export function Kpis() {
  const [{widgetParsedData: groups, loading}] = useGetWidgetData({
    query: GET_KPIS,
    params: {},
    parser: answer => answer.homepageGroupedKpis?.kpis,
  });
  const [{theme, style}] = useTheme(styles);
  if (loading) return <Skeleton rows={skeleton} style={style.block} />;
  if (!groups?.length) return null;
  return (
    <Column spacing={8} style={style.block}>
      <Text type={TextType.SUBTITLE} fontWeight="600">
        Today&apos;s Overview
      </Text>
      {groups.map(({group_id, title, data}) => (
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
    </Column>
  );
}

const skeleton = [
  {bars: [{width: 150}]},
  {bars: [{width: 80, height: 12}]},
  {
    justify: 'space-between',
    bars: [
      {width: 165, height: 72, radius: 12},
      {width: 165, height: 72, radius: 12},
    ],
  },
] as const;

const styles = ({container}: Theme) =>
  StyleSheet.create({
    block: {
      marginBottom: 8,
      paddingHorizontal: 16,
      paddingBottom: 16,
      backgroundColor: container.lightBackground,
    },
  });

import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {useTheme} from '@/ui/theme';
import {Widget} from '../../frame/Widget';
import {KpiDetail} from './KpiDetail';
import {GET_KPIS} from './requests';

/** The figures of the day, in the server's groups. */
export function Kpis() {
  const [request] = useGQLQuery(GET_KPIS);
  const groups = request.data?.homepageGroupedKpis?.kpis;
  const [{theme}] = useTheme();
  return (
    <Widget
      dataLoaded={Boolean(groups?.length)}
      requests={[request]}
      skeleton={skeleton}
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

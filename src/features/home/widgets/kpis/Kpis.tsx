import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {Column, Row} from '@/ui/layout';
import {TextType} from '@/ui/text';
import {type Theme, useTheme} from '@/ui/theme';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {KpiDetail} from './KpiDetail';
import {GET_KPIS} from './requests';
import {TextOrBar} from './TextOrBar';

/** The figures of the day, in the server's groups. */
export function Kpis() {
  const [{widgetParsedData: groups, loading}] = useGetWidgetData({
    query: GET_KPIS,
    params: {},
    parser: answer => answer.homepageGroupedKpis?.kpis,
  });
  const [{theme, style}] = useTheme(styles);
  if (!groups?.length) return null;
  return (
    <Column spacing={8} style={style.block}>
      <TextOrBar isKnown={!loading} type={TextType.SUBTITLE} fontWeight="600">
        Today&apos;s Overview
      </TextOrBar>
      {groups.map(({group_id, title, data}) => (
        <Fragment key={group_id}>
          {title && (
            <TextOrBar isKnown={!loading} type={TextType.SUBTITLE} color={theme.core.secondary}>
              {title}
            </TextOrBar>
          )}
          <Row align="stretch" spacing={12}>
            {data.map(kpi => (
              <KpiDetail key={kpi.key} kpi={kpi} loading={loading} />
            ))}
          </Row>
        </Fragment>
      ))}
    </Column>
  );
}

const styles = ({container}: Theme) =>
  StyleSheet.create({
    block: {
      marginBottom: 8,
      paddingHorizontal: 16,
      paddingBottom: 16,
      backgroundColor: container.lightBackground,
    },
  });

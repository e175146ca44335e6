import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {type SchemaField} from '@/kits/serverForm';
import {CardLayout, DividerComponent} from '@/ui/display';
import {ScrollableTabView, ScrollableTabViewSection} from '@/ui/tabs';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {ApprovalCard} from '../shared/ApprovalCard';
import {type ApprovalRequestDetail} from '../shared/approvalRequest';
import {AnswerItem} from './AnswerItem';
import {SECTION, tracker} from './targets';

/** An application as it was filed, a tab for each part of it. */
export const RequestDetails = ({request}: {request: ApprovalRequestDetail}) => (
  <ScrollableTabView
    mountHeaderAt={1}
    restColour={OvColors.Black}
    onTabPress={section =>
      tracker.target(`${SECTION}_${request.brandDetails?.[section].title}`).select()
    }
    style={styles.page}>
    <ApprovalCard isDetailed request={request.brandSummary} />
    {request.brandDetails?.map(({key, title, data}) => (
      <ScrollableTabViewSection
        key={key}
        tabLabel={({styles: {tabLabel}}) => (
          <Text style={[tabLabel, data?.some(hasRemark) && styles.remarked]}>{title}</Text>
        )}>
        <CardLayout style={styles.section}>
          <Text role="heading" fontWeight="bold" style={styles.title}>
            {title}
          </Text>
          {answersOf(data).map((answer, position) => (
            <Fragment key={position}>
              <DividerComponent />
              <AnswerItem answer={answer} />
            </Fragment>
          ))}
        </CardLayout>
      </ScrollableTabViewSection>
    ))}
  </ScrollableTabView>
);

/** A reviewer may ask for what was left out, too. */
const answersOf = (fields?: SchemaField[] | null) =>
  (fields ?? []).filter(({default_value, errors}) => default_value || errors?.length);

const hasRemark = ({errors}: SchemaField) => errors != null;

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: OvColors.GrayBackground},
  section: {marginHorizontal: 12, paddingHorizontal: 0},
  title: {paddingHorizontal: 12},
  remarked: {color: OvColors.red},
});

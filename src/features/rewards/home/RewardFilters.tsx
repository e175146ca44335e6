import {ScrollView, StyleSheet, View} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {Chips, ChipsFilter} from '@/ui/display';
import {Row} from '@/ui/layout';
import {OvColors} from '@/ui/theme';
import {GET_REWARDS_FILTERS} from './requests';
import {type RewardFilter, type RewardStatus} from './requests.types';

interface RewardFiltersProps {
  status: RewardStatus;
  /** The seller's choice; before there is one, the first chip stands for it. */
  chosen?: string;
  choose: (filter: string) => void;
}

/** Chips by the kind of reward, and beside them those by what the seller has marked. */
export function RewardFilters({status, chosen, choose}: RewardFiltersProps) {
  const [{data, loading}] = useGQLQuery(GET_REWARDS_FILTERS, {variables: {rewardStatus: status}});
  const {primary_filters, secondary_filters} = data?.rewards_getFiltersForStatus ?? {};
  const selected = chosen ?? primary_filters?.[0]?.filter;

  if (loading) return <ChipsFilter loading options={[]} onChange={() => {}} />;
  const draw = ({filter, label}: RewardFilter) => (
    <Chips
      key={filter}
      variant="choice"
      label={label}
      selected={filter === selected}
      onPress={() => choose(filter)}
    />
  );
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.chips}>
      <Row>{primary_filters?.map(draw)}</Row>
      {secondary_filters?.length ? <View style={styles.divider} /> : null}
      <Row>{secondary_filters?.map(draw)}</Row>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: {flexGrow: 0, flexShrink: 0},
  chips: {padding: 12},
  divider: {width: 1, marginVertical: 6, marginRight: 8, backgroundColor: OvColors.Gray3},
});

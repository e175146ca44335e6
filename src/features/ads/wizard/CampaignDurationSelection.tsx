import dayjs from 'dayjs';
import {StyleSheet} from 'react-native';
import {type CampaignBudgetType} from '@/kits/ads';
import {Button} from '@/ui/buttons';
import {formatMoment} from '@/ui/format';
import {ChevronUpIcon} from '@/ui/icons';
import {FieldLayout} from '@/ui/inputs';
import {Column, SideBySide} from '@/ui/layout';
import {ask, DrawerContent, useHelperViews} from '@/ui/overlays';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface Duration {
  startDate: Date;
  endDate?: Date;
}

/** How a campaign without an end is told of, in its field and as a choice. */
const endless: Record<CampaignBudgetType, {shown: string; choice: string}> = {
  TOTAL_BUDGET: {shown: 'Till Budget Ends', choice: 'TILL BUDGET ENDS'},
  DAILY_BUDGET: {shown: 'No End Date', choice: 'NO END DATE'},
};

const askForEnd = (budgetType: CampaignBudgetType) =>
  ask<'NEVER' | 'DATE'>(answer => (
    <DrawerContent title="Campaign End Date">
      <Button onPress={() => answer('NEVER')}>{endless[budgetType].choice}</Button>
      <Button variant="outline" onPress={() => answer('DATE')}>
        TILL SELECTED DATE
      </Button>
      <Button variant="text" onPress={() => answer()}>
        CANCEL
      </Button>
    </DrawerContent>
  ));

interface DurationFieldProps {
  label: string;
  accessibilityLabel: string;
  value: string;
  disabled?: boolean;
  onPress: () => void;
}

const DurationField = ({
  label,
  accessibilityLabel,
  value,
  disabled,
  onPress,
}: DurationFieldProps) => (
  <Column spacing={4}>
    <Text>{label}</Text>
    <FieldLayout
      accessibilityLabel={`${accessibilityLabel}, ${value}`}
      onPress={disabled ? undefined : onPress}
      RightIcon={!disabled && <ChevronUpIcon size={20} />}
      style={styles.frame}>
      <Text numberOfLines={1} color={disabled ? OvColors.Gray4 : OvColors.Black}>
        {value}
      </Text>
    </FieldLayout>
  </Column>
);

interface CampaignDurationSelectionProps {
  value: Duration;
  onChange: (duration: Duration) => void;
  /** It runs already: its start is past, and it can only be made longer. */
  isRunning: boolean;
  budgetType: CampaignBudgetType;
}

export function CampaignDurationSelection({
  value: {startDate, endDate},
  onChange,
  isRunning,
  budgetType,
}: CampaignDurationSelectionProps) {
  const {dateTimePicker} = useHelperViews();
  const pickDate = (value: Date, minimumDate: Date, pick: (date: Date) => void) =>
    dateTimePicker.show({
      mode: 'datetime',
      value: value > minimumDate ? value : minimumDate,
      minimumDate,
      onChange: date => date && pick(date),
    });

  const chooseStart = () =>
    pickDate(startDate, new Date(), date => onChange({startDate: date, endDate}));
  const chooseEnd = async () => {
    const end = await askForEnd(budgetType);
    if (end === 'NEVER') onChange({startDate});
    if (end !== 'DATE') return;
    const earliest = isRunning ? (endDate ?? new Date()) : startDate;
    // The earliest itself would be refused, or change nothing.
    const dayLater = dayjs(earliest).add(1, 'day').toDate();
    const proposed = endDate && endDate > earliest ? endDate : dayLater;
    pickDate(proposed, earliest, date => onChange({startDate, endDate: date}));
  };

  return (
    <SideBySide room={150} spacing={12}>
      <DurationField
        label="From"
        accessibilityLabel="Select Campaign Start Date"
        value={formatMoment(startDate)}
        disabled={isRunning}
        onPress={chooseStart}
      />
      <DurationField
        label="To"
        accessibilityLabel="Select Campaign End Date"
        value={endDate ? formatMoment(endDate) : endless[budgetType].shown}
        onPress={() => void chooseEnd()}
      />
    </SideBySide>
  );
}

const styles = StyleSheet.create({frame: {paddingHorizontal: 8}});

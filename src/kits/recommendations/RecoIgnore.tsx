import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Button} from '@/ui/buttons';
import {CheckboxItem} from '@/ui/icons';
import {Field, TextField} from '@/ui/inputs';
import {TitleText} from '@/ui/overlays';
import {Page, useKeeping, useKept} from '@/ui/page';
import {Text} from '@/ui/text';
import {reasonFor} from './useInsightActions';

/** Of those who were advised another price. */
const priceReasons = [
  'Purchase Price has gone up.',
  'Planning to opt for promotions.',
  'Don’t have enough margins.',
  'Don’t understand how this is computed.',
  'Didn’t see goodness when I adopted last time.',
  'Didn’t understand how others are selling at this price.',
];

interface RecoIgnoreProps {
  /** Of the listing. */
  id: string;
  ignoreReasons?: string[];
  /** Receives all that the seller says in one text; empty when that is nothing. */
  onSubmit: (reason: string) => void;
  onCancel: () => void;
}

/** Asks why a recommendation is not wanted. What was said is kept until the server has it. */
export function RecoIgnore({
  id,
  ignoreReasons = priceReasons,
  onSubmit,
  onCancel,
}: RecoIgnoreProps) {
  const name = reasonFor(id);
  const kept = useKept<{chosen: string[]; remark: string}>(name);
  const [chosen, setChosen] = useState(kept?.chosen ?? []);
  const [remark, setRemark] = useState(kept?.remark ?? '');
  const isBegun = chosen.length > 0 || !!remark;
  const {forget} = useKeeping(name, isBegun ? {chosen, remark} : undefined);
  const toggle = (reason: string) =>
    setChosen(
      chosen.includes(reason) ? chosen.filter(other => other !== reason) : [...chosen, reason],
    );
  const submit = () => {
    const reasons = ignoreReasons.filter(reason => chosen.includes(reason)).join('.');
    onSubmit(remark ? `${reasons} - ${remark}` : reasons);
  };
  return (
    <Page.Scroll contentContainerStyle={styles.sheet}>
      <TitleText>Not interested in Recommendation?</TitleText>
      <Text>Please provide reason for rejecting recommendation</Text>
      {ignoreReasons.map(reason => (
        <CheckboxItem
          key={reason}
          label={reason}
          selected={chosen.includes(reason)}
          textStyle={styles.reason}
          onPress={() => toggle(reason)}
        />
      ))}
      <Field label="Write us valuable feedback (Optional)">
        <TextField
          multiline
          numberOfLines={3}
          height={96}
          charLimit={100}
          placeholder="Suggestions, issues etc"
          value={remark}
          onChangeText={setRemark}
        />
      </Field>
      <Button fullWidth onPress={submit}>
        SUBMIT
      </Button>
      <Button
        fullWidth
        variant="text"
        color="secondary"
        onPress={() => {
          forget();
          onCancel();
        }}>
        CANCEL
      </Button>
    </Page.Scroll>
  );
}

const styles = StyleSheet.create({
  sheet: {gap: 8, paddingHorizontal: 24},
  reason: {flexShrink: 1},
});

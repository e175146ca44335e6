import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {rupees} from '@/ui/format';
import {AddIcon} from '@/ui/icons';
import {Input} from '@/ui/inputs';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {MinusIcon} from '../shared/icons';
import {PressBox} from '../shared/PressBox';
import {applyCostVariation} from '../wizard/bids';

/** In percent of the base bid: at -100 the placement gets no bid. */
const LOWEST = -100;
const STEP = 10;

const readPercentage = (text: string) =>
  /^-?(\d+\.?\d*|\.\d+)$/.test(text.trim()) ? Math.max(LOWEST, Number(text)) : undefined;

interface RelativeInputProps {
  label: string;
  /** In percent. */
  value: number;
  baseValue: number;
  onChange: (value: number) => void;
}

/** By how much a bid differs from the base bid, and what comes of it. */
export function RelativeInput({label, value, baseValue, onChange}: RelativeInputProps) {
  /** What is being typed: "-" and "" are no numbers yet. */
  const [typed, setTyped] = useState<string>();
  const change = (text: string) => {
    setTyped(text);
    const percentage = readPercentage(text);
    if (percentage !== undefined) onChange(percentage);
  };
  const leave = () => {
    if (typed !== undefined && readPercentage(typed) === undefined) onChange(0);
    setTyped(undefined);
  };
  const step = (by: number) => () => {
    setTyped(undefined);
    onChange(Math.max(LOWEST, value + by));
  };
  return (
    <Row wrap="wrap" spacing={16}>
      <Row spacing={8} style={styles.input}>
        <PressBox
          aria-label={`decrement value, ${label}`}
          disabled={value <= LOWEST}
          onPress={step(-STEP)}>
          <MinusIcon />
        </PressBox>
        <Input
          accessibilityLabel={`${label}, percent`}
          keyboardType="numbers-and-punctuation"
          value={typed ?? String(value)}
          onChangeText={change}
          onBlur={leave}
          RightIcon={
            <Text color={OvColors.Black} fontWeight="bold">
              %
            </Text>
          }
          containerStyle={styles.box}
        />
        <PressBox aria-label={`increment value, ${label}`} onPress={step(STEP)}>
          <AddIcon />
        </PressBox>
      </Row>
      <Text color={OvColors.Black}>{rupees(applyCostVariation(baseValue, value))}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({input: {width: 208}, box: {flex: 1}});

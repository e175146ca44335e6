import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {rupees} from '@/ui/format';
import {Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {getAmountColor} from '../shared/amounts';
import {InfoTooltip, SectionHeader} from './SectionHeader';
import {type BreakupRow, type BreakupSection, MY_SHARE} from './sections';
import {trackBreakup} from './targets';

export interface SubSectionLook {
  /** It can't be folded. */
  isHeldOpen?: boolean;
  /** Shows amounts of nothing, too, and begins closed. */
  isComplete?: boolean;
  onViewOffers?: () => void;
}

/** One amount of a card, and the rows that it is made of. */
export function SubSection({
  section: {sectionName, amount, subSections},
  isHeldOpen = false,
  isComplete = false,
  onViewOffers,
}: SubSectionLook & {section: BreakupSection}) {
  const [isOpen, setOpen] = useState(!isComplete);
  const rows = isComplete ? subSections : subSections.filter(({value}) => value !== 0);
  const isShown = isOpen || isHeldOpen;
  const toggle = () => {
    trackBreakup(sectionName, isOpen);
    setOpen(!isOpen);
  };
  const viewOffers = sectionName === MY_SHARE ? onViewOffers : undefined;
  return (
    <>
      {amount || isComplete ? (
        <Touchable
          // For a screen reader the row as one button would hide the link in it.
          {...(viewOffers
            ? {role: undefined, accessible: false, tabIndex: -1}
            : {'aria-expanded': isShown})}
          onPress={toggle}>
          <SectionHeader
            headerText={sectionName}
            amount={amount}
            expanded={rows.length ? isShown : undefined}
            onPress={viewOffers && toggle}
            onViewOffers={viewOffers}
          />
        </Touchable>
      ) : null}
      {isShown && rows.length > 0 && <TransactionDetailBreakup items={rows} />}
    </>
  );
}

/** The rows as a bracket below their amount. */
function TransactionDetailBreakup({items}: {items: BreakupRow[]}) {
  const list = useRef<View>(null);
  return (
    <View ref={list} collapsable={false} style={styles.bracket}>
      {items.map(({label, value, infoMessage}, position) => (
        <Row key={position} justify="space-between" spacing={8} style={styles.row}>
          <Row spacing={4} flex={1}>
            <Text type={TextType.CAPTION} color={OvColors.BlackLight} style={styles.label}>
              {label}
            </Text>
            {infoMessage && <InfoTooltip infoMessage={infoMessage} infoMessageRef={list} />}
          </Row>
          <Text type={TextType.CAPTION} color={getAmountColor(value)}>
            {rupees(value)}
          </Text>
          <View style={styles.tick} />
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bracket: {marginLeft: 20, borderRightWidth: 1, borderColor: OvColors.Gray2},
  row: {minHeight: 28},
  label: {flexShrink: 1},
  tick: {width: 10, height: 1, backgroundColor: OvColors.Gray2},
});

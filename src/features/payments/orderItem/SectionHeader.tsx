/*
 * Draws one line of a breakup, with the name and its extras on the left and the amount on the
 * right. The info icon, chevron and offers link appear just where their props are given. The row's
 * ref goes to InfoTooltip, which names the row as the target of its popup.
 */
import {type RefObject, useRef} from 'react';
import {StyleSheet, type View} from 'react-native';
import {rupees} from '@/ui/format';
import {Chevron, InfoIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {useHelperViews} from '@/ui/overlays';
import {LinkText, PressableText, Text, type TextType} from '@/ui/text';
import {orvantaPalette} from '@/ui/theme';
import {getAmountColor} from '../shared/amounts';

interface SectionHeaderProps {
  headerText: string;
  amount?: number | string | null;
  type?: TextType;
  /** Missing where there is nothing to open. */
  expanded?: boolean;
  infoMessage?: string;
  /** Where the row itself can be no button, as it holds another one. */
  onPress?: () => void;
  onViewOffers?: () => void;
}

/** What an amount stands for, and the amount as the bank has it. */
export function SectionHeader({
  headerText,
  amount,
  type,
  expanded,
  infoMessage,
  onPress,
  onViewOffers,
}: SectionHeaderProps) {
  // Holds the whole row, so that the popup gets the row as its target and not the small icon.
  const header = useRef<View>(null);
  // A value of false for expanded still draws a chevron; just undefined leaves it out.
  // aria-expanded is set together with onPress, so a name that can't be pressed doesn't announce a
  // state. A null amount leaves the text empty, while 0 is formatted like other amounts.
  return (
    <Row ref={header} justify="space-between" spacing={8} style={styles.header}>
      <Row wrap="wrap" spacing={4} style={styles.name}>
        <PressableText
          type={type}
          color={orvantaPalette.BLACK_MED}
          style={styles.text}
          {...(onPress && {'aria-expanded': expanded, onPress})}>
          {headerText}
        </PressableText>
        {infoMessage && <InfoTooltip infoMessage={infoMessage} infoMessageRef={header} />}
        {expanded !== undefined && <Chevron isOpen={expanded} />}
        {onViewOffers && (
          <LinkText style={styles.link} onPress={onViewOffers}>
            View Offers
          </LinkText>
        )}
      </Row>
      <Text type={type} color={getAmountColor(amount)}>
        {amount == null ? amount : rupees(amount)}
      </Text>
    </Row>
  );
}

interface InfoTooltipProps {
  infoMessage: string;
  infoMessageRef: RefObject<View | null>;
}

/**
 * Hands over the ref object rather than its current view, which is still null on the first render
 * but set by the time of a press.
 */
export function InfoTooltip({infoMessage, infoMessageRef}: InfoTooltipProps) {
  const {popupDescription} = useHelperViews();
  return (
    <InfoIcon
      size={20}
      color={orvantaPalette.BLACK_MED}
      onPress={() => popupDescription.show({targetRef: infoMessageRef, description: infoMessage})}
    />
  );
}

/**
 * The name takes the free width and its text may shrink, so a long name wraps instead of pushing
 * the amount out.
 */
const styles = StyleSheet.create({
  header: {minHeight: 44},
  name: {flex: 1},
  text: {flexShrink: 1},
  link: {fontWeight: '600', textDecorationLine: 'none'},
});

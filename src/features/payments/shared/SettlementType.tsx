import {Text, type TextProps} from '@/ui/text';
import {getSettlementTypeTextColor} from './amounts';

interface SettlementTypeProps extends Pick<TextProps, 'type'> {
  /** "prepaid" or "postpaid". */
  children?: string | null;
}

/** How the buyers paid. */
export const SettlementType = ({children, ...text}: SettlementTypeProps) => (
  <Text {...text} color={getSettlementTypeTextColor(children)}>
    {children?.toUpperCase()}
  </Text>
);

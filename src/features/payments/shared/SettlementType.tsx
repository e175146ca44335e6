import {Text, type TextProps} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const colors: Record<string, string | undefined> = {
  PREPAID: OvColors.Blue,
  POSTPAID: OvColors.Meadow,
};

interface SettlementTypeProps extends Pick<TextProps, 'type'> {
  /** "prepaid" or "postpaid". */
  children?: string | null;
}

/** How the buyers paid. */
export function SettlementType({children, ...text}: SettlementTypeProps) {
  const name = children?.toUpperCase() ?? '';
  return (
    <Text {...text} color={colors[name]}>
      {name}
    </Text>
  );
}

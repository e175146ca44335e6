import {Text, type TextProps} from '../text/Text';

interface CostProps extends TextProps {
  currency?: string;
}

export const Cost = ({currency, children, ...rest}: CostProps) => (
  <Text {...rest}>
    {currency}
    {children ?? 0}
  </Text>
);

export const Rupee = (props: CostProps) => <Cost currency="₹" {...props} />;

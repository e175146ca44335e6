import {type ReactNode} from 'react';
import {Text, type TextProps} from '@/ui/text';

interface LineItemProps extends TextProps {
  label: string;
  value?: ReactNode;
}

/** "Budget Cap:  ₹500". The value can be copied; a text element in its place has its own look. */
export const LineItem = ({label, value, children, ...rest}: LineItemProps) => (
  <Text {...rest}>
    {label}:{'  '}
    {children ?? (
      <Text selectable color={rest.color} type={rest.type} fontWeight="bold">
        {value}
      </Text>
    )}
  </Text>
);

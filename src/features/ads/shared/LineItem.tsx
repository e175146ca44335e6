import {type ReactNode} from 'react';
import {type TextStyle} from 'react-native';
import {Text, type TextProps} from '@/ui/text';

interface LineItemProps extends TextProps {
  label: string;
  value?: ReactNode;
  valueFontWeight?: TextStyle['fontWeight'];
}

/** "Budget Cap:  ₹500". The value can be copied; a text element in its place has its own look. */
export const LineItem = ({
  label,
  value,
  valueFontWeight = 'bold',
  children,
  ...rest
}: LineItemProps) => (
  <Text {...rest}>
    {label}:{'  '}
    {children ?? (
      <Text selectable color={rest.color} type={rest.type} fontWeight={valueFontWeight}>
        {value}
      </Text>
    )}
  </Text>
);

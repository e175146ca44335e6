import {Text} from '@/ui/text';
import {UNKNOWN} from '../shared/texts';

interface FieldValueProps {
  label: string;
  value?: string | number | null;
  isBold?: boolean;
}

export const FieldValue = ({label, value, isBold}: FieldValueProps) => (
  <Text fontWeight={isBold ? 'bold' : undefined}>
    {label} : {value ?? UNKNOWN}
  </Text>
);

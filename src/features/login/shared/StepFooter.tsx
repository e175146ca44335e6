import {Button, type ButtonProps} from '@/ui/buttons';
import {Row, type RowProps} from '@/ui/layout';

/** The buttons below a step, at its two ends; with large letters one below the other. */
export const StepFooter = (props: RowProps) => (
  <Row justify="space-between" wrap="wrap" spacing={12} {...props} style={{marginTop: 24}} />
);

/** A button of text alone, which begins where the texts above it begin. */
export const TextButton = (props: ButtonProps) => (
  <Button {...props} variant="text" style={{maxWidth: '100%', paddingHorizontal: 0}} />
);

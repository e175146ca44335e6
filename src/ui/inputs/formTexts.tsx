/*
 * Small texts for forms: a label and an error message in colours of the theme, and a title in a
 * row of its own.
 */
import type {ReactNode} from 'react';
import {Row} from '../layout/Row';
import {Text} from '../text/Text';
import {TextType} from '../text/textTypes';
import {useTheme} from '../theme/ThemeProvider';

export const Label = ({children}: {children: ReactNode}) => {
  const [{theme}] = useTheme();
  return (
    <Text color={theme.text.dark} style={{marginBottom: 4}}>
      {children}
    </Text>
  );
};

/**
 * An empty error draws nothing, so it takes no room under the input.
 */
export const ErrorText = ({error}: {error?: string}) => {
  const [{theme}] = useTheme();
  return error ? (
    <Text type={TextType.CAPTION} color={theme.text.error} aria-live="polite">
      {error}
    </Text>
  ) : null;
};

/**
 * Sets no colour, and so needs no theme, unlike the two above.
 */
export const Title = ({children}: {children: ReactNode}) => (
  <Row>
    <Text type={TextType.TITLE}>{children}</Text>
  </Row>
);

import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native';
import {Center} from '../layout/Row';
import {useTheme} from '../theme/ThemeProvider';

export function Loader(props: ActivityIndicatorProps) {
  const [{theme}] = useTheme();
  return (
    <Center>
      <ActivityIndicator
        accessibilityLabel="Loading"
        size="large"
        color={theme.core.primary}
        {...props}
      />
    </Center>
  );
}

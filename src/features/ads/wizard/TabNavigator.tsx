import {StyleSheet, View} from 'react-native';
import {Button} from '@/ui/buttons';
import {ChevronLeftSmall, ChevronRight} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {OvColors} from '@/ui/theme';

interface TabNavigatorProps {
  onPrev?: () => void;
  onNext: () => void;
  nextLoading?: boolean;
  nextDisabled?: boolean;
  nextBtnTitle?: string;
}

/** The way through the wizard, below each of its steps. */
export const TabNavigator = ({
  onPrev,
  onNext,
  nextLoading,
  nextDisabled,
  nextBtnTitle = 'NEXT',
}: TabNavigatorProps) => (
  <Row spacing={12} style={styles.row}>
    {onPrev ? (
      <Button
        variant="outline"
        LeftIcon={<ChevronLeftSmall color={OvColors.Blue} />}
        onPress={onPrev}
        style={styles.button}>
        PREVIOUS
      </Button>
    ) : (
      <View style={styles.button} />
    )}
    <Button
      disabled={nextDisabled}
      loading={nextLoading}
      RightIcon={<ChevronRight size={20} color={OvColors.White} />}
      onPress={onNext}
      style={styles.button}>
      {nextBtnTitle}
    </Button>
  </Row>
);

const styles = StyleSheet.create({row: {marginTop: 12}, button: {flex: 1}});

import {ScrollView, StyleSheet} from 'react-native';
import {InsightsCard} from '@/kits/insightsCard';
import {Text, TextType} from '@/ui/text';
import {TutorialView} from '@/ui/tutorial';
import {type SmartOrderAlert} from './requests';
import {tutorialSteps} from './targets';

interface AlertStripProps {
  alerts: SmartOrderAlert[];
  onPress: (alert: SmartOrderAlert) => void;
}

/** What must be done soon, or orders are cancelled. */
export const AlertStrip = ({alerts, onPress}: AlertStripProps) =>
  alerts.length === 0 ? (
    <Text>No new alerts for now, any new alert will appear here</Text>
  ) : (
    <TutorialView {...tutorialSteps.alert}>
      <Text type={TextType.SUBHEAD} fontWeight="bold">
        Avoid Order Cancellations
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.cards}>
        {alerts.map((alert, index) => (
          <InsightsCard
            key={index}
            data={alert}
            style={styles.card}
            onPress={() => onPress(alert)}
          />
        ))}
      </ScrollView>
    </TutorialView>
  );

const styles = StyleSheet.create({
  // The cards come from the edge of the screen.
  strip: {marginHorizontal: -12},
  cards: {gap: 12, paddingHorizontal: 12, paddingVertical: 8},
  // All as high as the one with the longest text.
  card: {flexGrow: 1},
});

/*
 * Draws the badge programme card as a run of questions, answers and buttons. A remote config flag
 * decides the programme's name, questionsAbout puts that name into the texts for the tiers, and
 * the listing's own tier picks the entries to draw. Presses go back to the page through the detail
 * context: a link opens the help page, and an action chip asks the page to perform a bulk action.
 */
import {StyleSheet, View} from 'react-native';
import {getLabelBasedOnDCS} from '@/kits/listings';
import {useDCSConfig} from '@/runtime/remote';
import {ChoiceChips} from '@/ui/display';
import {Flex, Row} from '@/ui/layout';
import {LinkText, Text} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {useListingDetail} from '../ListingDetailContext';
import {DetailCard} from '../sections/DetailCard';
import {questionsAbout} from './questions';

/**
 * The row aligns at the top, so the dot stays beside the first line when the text wraps.
 */
const Point = ({text}: {text: string}) => (
  <Row align="flex-start" spacing={8}>
    <View style={styles.dot} />
    <Flex>
      <Text>{text}</Text>
    </Flex>
  </Row>
);

/** What the badge programme is, how the listing stands in it, and the way in or out. */
export function LoyviaSurelaneCard() {
  const {enableNewLoyvia} = useDCSConfig();
  const {listingTier, openHelp, askToPerform} = useListingDetail();
  const programme = getLabelBasedOnDCS(enableNewLoyvia);
  const entries = questionsAbout(programme)[listingTier];
  // A tier that came after this version of the app.
  if (!entries) return null;
  // Entries can go by index because their order is fixed for a tier. Points are keyed by their own
  // text, so two equal points within one entry would clash.
  return (
    <DetailCard title={enableNewLoyvia ? programme : `Orvanta ${programme}`}>
      <View style={styles.entries}>
        {entries.map(({question, answer, points = [], link, action}, index) => (
          <View key={index} style={styles.entry}>
            {question && (
              <Text color={OvColors.Black} fontWeight="bold">
                {question}
              </Text>
            )}
            {answer && <Text>{answer}</Text>}
            {points.map(text => (
              <Point key={text} text={text} />
            ))}
            {link && <LinkText onPress={() => openHelp('surelane')}>{link}</LinkText>}
            {action && (
              <Row>
                <ChoiceChips
                  selected
                  text={action.text}
                  onPress={() => askToPerform(action.option)}
                />
              </Row>
            )}
          </View>
        ))}
      </View>
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  entries: {paddingHorizontal: AppDimens.Padding, gap: 16},
  entry: {gap: 8},
  dot: {
    width: 8,
    height: 8,
    marginTop: 6,
    borderRadius: 4,
    backgroundColor: OvColors.Black,
  },
});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Question, ShowMoreButton} from '@/kits/buyerQuestions';
import {useAppNavigator} from '@/shell/navigation';
import {CardLayout, PictureLink, ThinDivider} from '@/ui/display';
import {RemoteImages} from '@/ui/format';
import {Text} from '@/ui/text';
import {type CardReply} from '../detail';
import {useListingDetail} from '../ListingDetailContext';

const SHOWN_AT_FIRST = 5;

/** What buyers ask about the product and nobody has answered yet, with the way to answer it. */
export function BuyerQnsTab({reply}: {reply: CardReply}) {
  const {osn} = useListingDetail();
  const [, {goToBuyerQNS}] = useAppNavigator();
  const [expanded, setExpanded] = useState(false);
  const questions = reply.cards?.[0]?.panels ?? [];
  const shown = expanded ? questions : questions.slice(0, SHOWN_AT_FIRST);

  const open = (questionId: string) =>
    goToBuyerQNS({
      screen: 'BuyerQnsDetail',
      params: {
        osn,
        status: 'ASSIGNED',
        questionId,
        isPriority: false,
        navigationVal: 'LISTING_UNANSWERED',
      },
    });

  return (
    <>
      <CardLayout style={styles.card}>
        {questions.length === 0 && (
          <Text style={styles.padded}>There are no unanswered questions.</Text>
        )}
        {shown.map(({key, value}, index) => {
          const id = key ?? '';
          return (
            <View key={id || index}>
              {index > 0 && <ThinDivider style={styles.divider} />}
              <View style={styles.padded}>
                <Question text={String(value ?? '')} onPress={() => open(id)} />
              </View>
            </View>
          );
        })}
        {shown.length < questions.length && (
          <>
            <ThinDivider style={styles.divider} />
            <ShowMoreButton onPress={() => setExpanded(true)} />
          </>
        )}
      </CardLayout>
      <PictureLink
        picture={RemoteImages.BUYER_CHAT}
        text="GO TO ALL BUYER QUESTIONS"
        onPress={() => goToBuyerQNS({screen: 'BuyerQnsList'})}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {padding: 0},
  padded: {padding: 12},
  divider: {opacity: 1},
});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getStatusMessage, Question, ShowMoreButton} from '@/kits/buyerQuestions';
import {useAppNavigator} from '@/shell/navigation';
import {CardLayout, PictureLink, ThinDivider} from '@/ui/display';
import {RemoteImages} from '@/ui/format';
import {Text, TextType} from '@/ui/text';
import {type CardReply} from '../detail';
import {useListingDetail} from '../ListingDetailContext';

const SHOWN_AT_FIRST = 5;

/** What buyers ask about the product and nobody has answered yet, with the way to answer it. */
export function BuyerQnsTab({reply}: {reply: CardReply}) {
  const {osn} = useListingDetail();
  const [, {goToBuyerQNS}] = useAppNavigator();
  const [expanded, setExpanded] = useState(false);
  /** Given since the page was loaded. */
  const [answers, setAnswers] = useState<Readonly<Record<string, string | undefined>>>({});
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
        onQuestionAnswered: (id, answer) => setAnswers(given => ({...given, [id]: answer})),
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
          const answer = answers[id];
          return (
            <View key={id || index}>
              {index > 0 && <ThinDivider style={styles.divider} />}
              <View style={styles.padded}>
                {answer === undefined ? (
                  <Question text={String(value ?? '')} onPress={() => open(id)} />
                ) : (
                  <>
                    <Question text={String(value ?? '')} />
                    <Text>{answer}</Text>
                    <Text type={TextType.CAPTION}>{getStatusMessage('IN_REVIEW')}</Text>
                  </>
                )}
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
  padded: {padding: 12, gap: 4},
  divider: {opacity: 1},
});

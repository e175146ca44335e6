/*
 * Fills a ticket list that has nothing to show with a picture, a sentence and, for some groups, a
 * tip. The group's status picks the content from a fixed table, and a status that is not in it
 * shows nothing.
 */
import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import emptyInProgress from '@/assets/images/support/img_empty_in_progress.png';
import emptyPendingWithMe from '@/assets/images/support/img_empty_pending_with_me.png';
import emptyResolved from '@/assets/images/support/img_empty_resolved.png';
import {createIcon} from '@/ui/icons';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';

/**
 * Without a tip the whole "Did you know?" block is left out, as for PENDING_WITH_ME and ALL.
 */
interface EmptyContent {
  picture: ImageSourcePropType;
  title: string;
  tip?: string;
}

/**
 * The keys are the status values that the list screen gets as its route parameter. The undefined
 * in the type makes a reader handle a group that has no entry.
 */
const contents: Readonly<Record<string, EmptyContent | undefined>> = {
  PENDING_WITH_ME: {
    picture: emptyPendingWithMe,
    title: 'When Orvanta needs information from you, it will appear here.',
  },
  PENDING_WITH_ORVANTA: {
    picture: emptyInProgress,
    title: 'Once you create the help ticket, it will appear here.',
    tip: '70% of seller support tickets gets resolved within 24 hours',
  },
  RESOLVED: {
    picture: emptyResolved,
    title: 'When your support ticket is resolved, it will appear here.',
    tip: 'We have received positive ratings on more than 90% of tickets from our seller.',
  },
  ALL: {picture: emptyResolved, title: 'All of your tickets will appear here.'},
};

/**
 * Three closed shapes in one path: the bulb and two bars under it. The last starts with a relative
 * move from the start of the bar before, so 9,18.5 plus 1,3 puts it at 10,21.5; moving the middle
 * bar moves it too.
 */
const LightBulb = createIcon('LightBulb', {
  path: 'M12 2a7 7 0 0 0-4 12.7V17h8v-2.3A7 7 0 0 0 12 2zM9 18.5h6V20H9zm1 3h4V23h-4z',
  fill: () => OvColors.YellowBrand,
});

const Tip = ({text}: {text: string}) => (
  <View style={styles.tip}>
    <Row justify="center" spacing={4}>
      <LightBulb size={20} />
      <Text style={styles.heading}>Did you know?</Text>
    </Row>
    <Text style={styles.words}>{text}</Text>
  </View>
);

/** In the place of a group's tickets when it has none. */
export function EmptyScreen({status}: {status: string}) {
  const content = contents[status];
  // The status comes from outside this table, so a group added on the server ends here and leaves
  // the space blank.
  if (!content) return null;
  const {picture, title, tip} = content;
  return (
    <Column justify="center" align="center" spacing={20} style={styles.screen}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.words}>{title}</Text>
      {tip && <Tip text={tip} />}
    </Column>
  );
}

/**
 * The screen grows to the height of its container, which centres the content only because the list
 * lets its own content container grow as well. The words style is shared by the title and the tip.
 */
const styles = StyleSheet.create({
  screen: {flexGrow: 1, padding: 24, backgroundColor: OvColors.White},
  picture: {width: 92, height: 92, resizeMode: 'contain'},
  words: {fontSize: 16, lineHeight: 20, color: OvColors.Gray5, textAlign: 'center'},
  tip: {
    gap: 8,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#dfe1e5',
  },
  heading: {fontWeight: 'bold'},
});

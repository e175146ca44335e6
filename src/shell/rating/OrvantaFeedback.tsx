/*
 * Shows a drawer with a text box and sends what is typed as the reason for a rating. The text
 * starts from the draft kept under a name made of category and component, and is handed to
 * useKeeping as it changes, so it can outlive the drawer. A successful sending or Not Now forgets
 * the draft and then calls onEnd; after a failure the drawer and the text stay for another try.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {registerPage} from '@/runtime/analytics';
import {useAction} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {remoteImage} from '@/ui/format';
import {TextArea} from '@/ui/inputs';
import {DrawerContent, ImageRow, showToast} from '@/ui/overlays';
import {useKeeping, useKept} from '@/ui/page';
import {Text} from '@/ui/text';
import {submitFeedback} from './requests';
import {targets} from './targets';

const SHORTEST = 4;
/**
 * A change that would go past this is refused whole, not cut: pasting 251 characters leaves the
 * former text.
 */
const LONGEST = 250;

const picture = {uri: remoteImage('meeting.png')};

interface OrvantaFeedbackProps {
  /** The part of the app that asks. */
  category?: string;
  /** What the seller was doing there. */
  component?: string;
  rating?: number;
  onEnd: () => void;
}

/** Asks a seller who is not that happy for the reason. */
export function OrvantaFeedback({
  category = 'App',
  component = 'App',
  rating = 3,
  onEnd,
}: OrvantaFeedbackProps) {
  // Each category and component has a draft of its own, so a reason begun for one feature doesn't
  // turn up in another's drawer.
  const name = `feedback/${category}/${component}`;
  const [text, setText] = useState(useKept<string>(name) ?? '');
  const {forget} = useKeeping(name, text || undefined);
  const {busy, run} = useAction(submitFeedback);

  const send = async () => {
    // Spaces at the ends don't count here, but they are sent: " abc " trims to 3 and is refused,
    // while " Slow " trims to 4 and goes out as typed.
    if (text.trim().length < SHORTEST) return showToast('Feedback is too short');
    const result = await run(category, component, rating, text);
    // Without a result nothing is said, and the drawer stays open with its text.
    if (!result) return;
    if (result.error) return showToast('Somthing went wrong, Please retry!');
    showToast('Feedback submitted succesfully');
    forget();
    onEnd();
  };

  const leave = () => {
    registerPage(category, 'Feedback', {feedbackFlowId: component}, ['MIXPANEL'])
      .target(targets.Later)
      .click();
    forget();
    onEnd();
  };

  return (
    <DrawerContent title="Help us serve you better!">
      <ImageRow source={picture} />
      <Text style={styles.question}>Write us a valueable feedback about App experience</Text>
      <TextArea
        placeholder="Suggestions/Issue etc..."
        accessibilityLabel="Feedback"
        numberOfLines={4}
        submitBehavior="blurAndSubmit"
        style={styles.lines}
        value={text}
        onChangeText={changed => changed.length <= LONGEST && setText(changed)}
      />
      <Text style={styles.counter}>{`${text.length}/${LONGEST}`}</Text>
      <Button loading={busy} onPress={send}>
        Send
      </Button>
      <Button variant="text" onPress={leave}>
        Not Now
      </Button>
    </DrawerContent>
  );
}

const styles = StyleSheet.create({
  question: {textAlign: 'center'},
  lines: {height: 80, padding: 8},
  counter: {textAlign: 'right'},
});

import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {envConfig} from '@/runtime/config';
import {VideoOverlay} from '@/shell/webview';
import {Column} from '@/ui/layout';
import {LinkText, Text} from '@/ui/text';
import {useTheme} from '@/ui/theme';

/** Tells newcomers what rewards are, in words and in a video. */
export function WelcomeCard() {
  const [{theme}] = useTheme();
  const [isVideoOpen, setVideoOpen] = useState(false);
  return (
    <Column spacing={4} style={[styles.card, {backgroundColor: theme.core.success}]}>
      <Text fontWeight="500">💰 Welcome to Seller Rewards!</Text>
      <Text>
        {'Join Reward programs to get a chance to win prizes worth 100K.  More than 24k sellers ' +
          'joined and got multiple benefits. '}
      </Text>
      <LinkText onPress={() => setVideoOpen(true)}>Learn how to use Rewards</LinkText>
      <VideoOverlay
        videoId={envConfig.REWARDS_VIDEO}
        playing={isVideoOpen}
        onClose={() => setVideoOpen(false)}
      />
    </Column>
  );
}

const styles = StyleSheet.create({card: {padding: 12}});

import {StyleSheet, View} from 'react-native';
import {ImageIcon} from '@/ui/icons';
import {Column, PressableRow, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type InboxNotification} from './requests';

interface NotificationCardProps {
  notification: InboxNotification;
  onPress: () => void;
}

export function NotificationCard({notification, onPress}: NotificationCardProps) {
  const {image_url, notification_title, notification_text, created_at_display} = notification;
  return (
    <PressableRow align="flex-start" spacing={12} style={styles.card} onPress={onPress}>
      <View style={styles.icon}>
        <ImageIcon source={image_url ? {uri: image_url} : undefined} width={32} height={32} />
      </View>
      <Column flex={1} spacing={4}>
        <Row wrap="wrap" justify="space-between" spacing={8}>
          <Text type={TextType.SUBHEAD} style={styles.title}>
            {notification_title}
          </Text>
          <Text type={TextType.CAPTION} style={styles.time}>
            {created_at_display}
          </Text>
        </Row>
        <Text>{notification_text}</Text>
      </Column>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 12,
    backgroundColor: OvColors.White,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
  },
  // Kept free while the picture loads.
  icon: {width: 32, height: 32},
  title: {flexShrink: 1},
  time: {flexShrink: 0},
});

import {StyleSheet} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {CardLayout} from '@/ui/display';
import {Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {NotificationTypeToggle} from './NotificationTypeToggle';
import {tracker} from './targets';
import {useNotificationSettings} from './useNotificationSettings';

function Settings() {
  const [{preferences, switches}, {change}] = useNotificationSettings();
  return (
    <TitledPage title="Settings" request={preferences}>
      <Page.Scroll>
        <CardLayout style={styles.card}>
          <Text type={TextType.SUBHEAD} fontWeight="600">
            NOTIFICATIONS
          </Text>
          {switches.map(({preference, isOn, isBusy}) => (
            <NotificationTypeToggle
              key={preference.display_name}
              title={preference.display_name}
              description={preference.label}
              active={isOn}
              busy={isBusy}
              onToggle={isOn => change(preference, isOn)}
            />
          ))}
        </CardLayout>
      </Page.Scroll>
    </TitledPage>
  );
}

const styles = StyleSheet.create({card: {marginVertical: 0}});

export default withScreenTracking(Settings, tracker);

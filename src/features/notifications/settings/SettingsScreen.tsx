import {ScrollView, StyleSheet} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {CardLayout} from '@/ui/display';
import {NavbarLayoutWrapper, Page, useBackIcon} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {useGoBack} from '../useGoBack';
import {NotificationTypeToggle} from './NotificationTypeToggle';
import {tracker} from './targets';
import {useNotificationSettings} from './useNotificationSettings';

function Settings() {
  const [{loading, error, switches}, {refresh, change}] = useNotificationSettings();
  const BackIcon = useBackIcon();
  const goBack = useGoBack();
  return (
    <Page>
      <NavbarLayoutWrapper title="Settings" BackIcon={BackIcon} onBackPress={goBack} />
      <Page.Body loading={loading} error={error} onRetry={refresh}>
        <ScrollView>
          <CardLayout style={styles.card}>
            <Text type={TextType.SUBHEAD} fontWeight="600">
              NOTIFICATIONS
            </Text>
            {switches.map(preference => (
              <NotificationTypeToggle
                key={preference.display_name}
                title={preference.display_name}
                description={preference.label}
                active={preference.data_value.value === 'true'}
                onToggle={isOn => change(preference, isOn)}
              />
            ))}
          </CardLayout>
        </ScrollView>
      </Page.Body>
    </Page>
  );
}

const styles = StyleSheet.create({card: {margin: 12}});

export const SettingsScreen = withScreenTracking(Settings, tracker);

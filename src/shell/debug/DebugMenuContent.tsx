import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, Switch} from 'react-native';
import {type AppConfig, getDefaultAppConfig, zepAppConfig} from '@/runtime/config';
import {resetAllUserStores, useStore} from '@/runtime/storage';
import {
  debugSettings,
  type DebugSettings,
  deviceConfigStore,
  getDeviceDetails,
  setDeviceConfigStore,
  updateDebugSettings,
} from '@/runtime/stores';
import {Button} from '@/ui/buttons';
import {ChipsFilter} from '@/ui/display';
import {Input} from '@/ui/inputs';
import {Row} from '@/ui/layout';
import {alert} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

const switches: Record<keyof DebugSettings, string> = {
  showTrackingEvents: 'Log Tracking Events',
  apiLoggerLevelVerbose: 'Log API Level Verbose',
  graphqlLogger: 'Log GraphQL',
};

/** Points the app at another mobile API and turns its logs on, from its next start. */
export function DebugMenuContent({onClose}: {onClose: () => void}) {
  const stored = useStore(deviceConfigStore);
  const [changes, setChanges] = useState<Partial<AppConfig>>({});
  const [settings, setSettings] = useState(debugSettings);
  const config = {...stored, ...changes};
  const {selectedMapiEndPoint, selectedMapiVersion, selectedMapiCustomEndPoint} = config;
  const choose = (change: Partial<AppConfig>) => setChanges({...changes, ...change});

  const store = (chosen: AppConfig) => {
    setDeviceConfigStore(chosen);
    setChanges({});
  };

  const apply = async () => {
    const isZep = selectedMapiEndPoint === 'zep';
    store(isZep ? {...zepAppConfig, selectedMapiVersion} : config);
    updateDebugSettings(settings);
    await alert(
      'Settings Applied',
      'Debug settings have been applied. You need to restart the app for changes to take effect.',
    );
    onClose();
  };

  const cleanConfig = () => {
    store(getDefaultAppConfig());
    void alert('Success', 'Configuration has been reset');
  };

  const cleanUserStorage = () => {
    resetAllUserStores();
    void alert('Success', 'User storage has been cleaned');
  };

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Heading>{`Select Mapi Env: ${getDeviceDetails().appVersionName ?? ''}`}</Heading>
      <Picker
        options={config.mapiEndpoint.map(({name}) => name)}
        value={selectedMapiEndPoint}
        onChange={name => choose({selectedMapiEndPoint: name})}
      />
      {selectedMapiEndPoint === 'custom' && (
        <Input
          value={selectedMapiCustomEndPoint}
          placeholder="Address"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={address => choose({selectedMapiCustomEndPoint: address})}
        />
      )}
      <Heading>Select Mapi Version</Heading>
      <Picker
        options={config.mapiVersion}
        value={selectedMapiVersion}
        onChange={version => choose({selectedMapiVersion: version})}
      />
      <Heading>Debug Settings</Heading>
      {(Object.keys(switches) as (keyof DebugSettings)[]).map(name => (
        <Row key={name} justify="space-between">
          <Text>{switches[name]}</Text>
          <Switch
            aria-label={switches[name]}
            value={settings[name] ?? false}
            onValueChange={isOn => setSettings({...settings, [name]: isOn})}
          />
        </Row>
      ))}
      <Button variant="text" onPress={apply}>
        Apply
      </Button>
      <Button variant="text" onPress={cleanConfig}>
        Clean config
      </Button>
      <Button variant="text" onPress={cleanUserStorage}>
        Clean user storage
      </Button>
      <Button variant="text" onPress={onClose}>
        Close
      </Button>
      <Text type={TextType.TITLE} color={OvColors.Coral} fontWeight="bold">
        Close the app, or reload its scripts, and open it again after you have applied changes.
      </Text>
    </ScrollView>
  );
}

const Heading = ({children}: {children: ReactNode}) => (
  <Text type={TextType.SUBHEAD} fontWeight="bold">
    {children}
  </Text>
);

interface PickerProps {
  options: readonly string[];
  value: string;
  onChange: (value: string) => void;
}

const Picker = ({options, value, onChange}: PickerProps) => (
  <ChipsFilter
    wraps
    variant="choice"
    options={options.map(label => ({label, selected: label === value}))}
    onChange={({label}) => onChange(label)}
    style={styles.picker}
  />
);

const styles = StyleSheet.create({
  content: {padding: 16, gap: 12, backgroundColor: OvColors.White},
  picker: {padding: 0},
});

import {render, screen} from '@testing-library/react-native';
import {type ReactElement} from 'react';
import {Modal, ScrollView, Text, View} from 'react-native';
import {expectRoomForTexts} from './phoneLayout';

const text = <Text style={{lineHeight: 20}}>Apply</Text>;

const cut: [string, ReactElement][] = [
  ['a fixed height that its padding fills', <View style={{height: 48, padding: 24}}>{text}</View>],
  ['room for less than a line', <View style={{height: 48, paddingVertical: 16}}>{text}</View>],
  ['its own padding', <Text style={{height: 24, padding: 12}}>Apply</Text>],
  ['room for one of its lines', <Text style={{height: 20, width: 40}}>Apply to all of them</Text>],
  [
    'a ScrollView that grows',
    <View style={{height: 48}}>
      <View style={{alignSelf: 'flex-start'}}>
        <ScrollView horizontal>
          <View style={{height: 8}} />
        </ScrollView>
      </View>
      <View style={{flex: 1}}>{text}</View>
    </View>,
  ],
];
test.each(cut)('a text is cut by %s', (_, element) => {
  render(element);
  expect(expectRoomForTexts).toThrow('"Apply');
  screen.unmount();
});

const whole: [string, ReactElement][] = [
  ['what scrolls', <ScrollView style={{maxHeight: 10}}>{text}</ScrollView>],
  [
    'what scrolls across',
    <ScrollView horizontal>
      <View style={{width: 360}} />
      {text}
    </ScrollView>,
  ],
  ['what is not shown', <View style={{display: 'none'}}>{text}</View>],
  [
    'what lies over the screen',
    <View style={{height: 0}}>
      <Modal>{text}</Modal>
    </View>,
  ],
];
test.each(whole)('a text is whole in %s', (_, element) => {
  render(element);
  expectRoomForTexts();
});

import {fireEvent, screen} from '@testing-library/react-native';
import {renderFeature} from '@test/renderFeature';
import {TabProvider, useTabContext} from '@/shell/navigation';
import {Text} from '@/ui/text';
import {CardRenderer} from '.';
import {type CardConfig, type TileProp} from './records';

const viewTile = (id: string): TileProp => ({
  content: id,
  navigationPath: id,
  renderType: 'renderComponent',
});

const strip: CardConfig = {
  id: 'strip',
  label: null,
  type: 'HTILE',
  properties: {
    listItems: [{subtype: 'row', scrollable: true, props: ['orders', 'returns'].map(viewTile)}],
  },
};

const View = () => <Text>{`shows ${useTabContext().activeView}`}</Text>;

test('a strip opens its first view, then the one that is pressed', () => {
  renderFeature('Orders', () => (
    <TabProvider>
      <CardRenderer cardData={[strip]} />
      <View />
    </TabProvider>
  ));
  screen.getByText('shows orders');
  fireEvent.press(screen.getByText('returns'));
  screen.getByText('shows returns');
});

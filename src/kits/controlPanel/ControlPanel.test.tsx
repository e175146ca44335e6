import {fireEvent, render, screen} from '@testing-library/react-native';
import {type ListingTier} from '@/kits/listings';
import {ControlPanel} from './ControlPanel';
import {type ControlPanelKey, type KnownTile, readTile, type TileListing} from './tiles';

test.each<[ControlPanelKey, Partial<KnownTile>, TileListing, string | undefined]>([
  ['status', {editableAction: 'CHANGE'}, {status: 'ACTIVE'}, 'DEACTIVATE'],
  ['status', {}, {status: 'BLOCKED'}, 'DEACTIVATE/ACTIVATE'],
  ['status', {isEditable: false}, {status: 'ACTIVE'}, undefined],
  ['surelane', {}, {listingTier: 'eligible'}, 'OPT-IN'],
  ['surelane', {isEditable: true}, {listingTier: 'surelane'}, 'SEE DETAILS'],
  [
    'surelane',
    {isEditable: false, viewableAction: 'VIEW'},
    {listingTier: 'debadged'},
    'Surelane Lost',
  ],
  // One that came after this version of the app.
  ['surelane', {value: null}, {listingTier: 'gold' as ListingTier}, 'OPT-IN'],
  ['stockDisplay', {isEditable: false}, {}, 'SEE DETAILS'],
  ['stockDisplay', {editableAction: 'REFILL'}, {}, 'REFILL'],
])('the %s tile %j of %j offers %s', (key, tile, listing, action) => {
  expect(readTile({...tile, key}, listing).action).toBe(action);
});

test('unknown tiles leave no hole, and a press tells whether the tile can be edited', () => {
  const onAction = jest.fn();
  const data = [
    {key: 'listingPrice', order: 2, value: 499, isEditable: true},
    {key: 'loyvia', order: 0, value: 'x'},
    {key: 'stockDisplay', order: 1, value: '24'},
    {key: 'lqsGrade', order: 3, value: 'Good'},
  ];
  render(<ControlPanel data={data} onAction={onAction} />);
  const buttons = screen.getAllByRole('button').map(({props}) => props.accessibilityLabel);
  expect(buttons).toEqual(['Stock, 24, EDIT', 'Listing Price, 499, EDIT']);
  fireEvent.press(screen.getByText('499'));
  expect(onAction).toHaveBeenCalledWith('listingPrice', true);
});

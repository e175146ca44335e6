import {transformWarehouseList} from './fetchWarehouses';

test('a warehouse is read from the reply, which stays as it is', () => {
  const details = Object.freeze({location_name: 'Peenya Godown'});
  const reply = Object.freeze([Object.freeze({location_id: 'LOC1', details})]);
  const warehouse = {id: 'LOC1', label: 'Peenya Godown'};
  expect(transformWarehouseList(reply)).toEqual([warehouse]);
  expect(transformWarehouseList(reply)).toEqual([warehouse]);
});

import {openFile} from './files.web';

jest.unmock('./files.web');

test('a saved file opens where a browser can show it, and is not saved once more where not', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(window);
  await openFile('blob:label', 'label.PDF');
  await expect(openFile('blob:claims', 'claims.xlsx')).rejects.toThrow('only save');
  expect(open.mock.calls).toEqual([['blob:label', '_blank']]);
});

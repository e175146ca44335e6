import {openFile} from './files.web';

jest.unmock('./files.web');

test('a saved file opens as what its name says, and is not saved once more where a browser shows none', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(window);
  // Opened as a page, it would act in the name of the app.
  const page = new Blob(['<script>'], {type: 'text/html'});
  global.fetch = async () => ({blob: async () => page}) as Response;
  URL.createObjectURL = content => `blob:${(content as Blob).type}`;
  await openFile('blob:label', 'label.PDF');
  await expect(openFile('blob:claims', 'claims.xlsx')).rejects.toThrow('only save');
  expect(open.mock.calls).toEqual([['blob:application/pdf', '_blank']]);
});

import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {pickDocuments} from '@/platform/documentPicker';
import {dropPicked} from '@/platform/pickedFiles';
import {FilePicker} from './FilePicker';

jest.mock('@/platform/documentPicker', () => ({pickDocuments: jest.fn()}));

const document = (name: string, size: number) => ({
  uri: `content://picked/50%25 ${name}`,
  name,
  size,
  type: 'application/pdf',
});

test('good files go to the form as they were picked, the others are reported and dropped', async () => {
  jest.mocked(pickDocuments).mockResolvedValue([document('a.b.pdf', 10), document('c.pdf', 2000)]);
  const onFilesSelected = jest.fn();
  const onError = jest.fn();
  render(
    <FilePicker
      title="Upload"
      options={{maxFileSize: 1000}}
      onFilesSelected={onFilesSelected}
      onError={onError}
    />,
  );
  await act(async () => fireEvent.press(screen.getByText('UPLOAD')));
  expect(onFilesSelected.mock.calls).toEqual([[[{...document('a.b.pdf', 10), name: 'a_b.pdf'}]]]);
  expect(onError.mock.calls).toEqual([[['Attachment size must NOT be more than 1 kB']]]);
  expect(jest.mocked(dropPicked).mock.calls).toEqual([[document('c.pdf', 2000).uri]]);
});

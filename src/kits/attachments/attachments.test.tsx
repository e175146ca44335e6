import {act, fireEvent, renderHook, screen, waitFor} from '@testing-library/react-native';
import {Platform} from 'react-native';
import {renderFeature} from '@test/renderFeature';
import {askForCamera} from '@/platform/cameraPermission';
import {type PickedDocument, pickDocuments} from '@/platform/documentPicker';
import {toJpeg} from '@/platform/photoConverter';
import {dropPicked} from '@/platform/pickedFiles';
import {pickPhotos} from '@/platform/photoPicker';
import {openPhoneSettings} from '@/platform/settings';
import {setSellerLoginData, unsavedWork} from '@/runtime/stores';
import {ATTACHMENT_UPLOAD_STATUS, pickAttachments, pickFile, useUploads} from '.';

jest.mock('@/platform/documentPicker', () => ({pickDocuments: jest.fn()}));
jest.mock('@/platform/photoConverter', () => ({toJpeg: jest.fn(async () => 'file:///new.jpg')}));

const fileNamed = (name: string): PickedDocument => ({
  uri: `file:///cache/${name}`,
  name,
  size: 7,
  type: 'image/jpeg',
});

describe('uploads', () => {
  const {FAILED, SUCCESS} = ATTACHMENT_UPLOAD_STATUS;

  /** Files go out at once; each is answered when the test says so. */
  function open() {
    const answers: Record<string, (result: {response?: string; error?: string}) => void> = {};
    const send = jest.fn(
      (file: PickedDocument) =>
        new Promise<{response?: string; error?: string}>(resolve => (answers[file.name] = resolve)),
    );
    const {result, unmount: close} = renderHook(() => useUploads(send, {name: 'ticket'}));
    const [, actions] = result.current;
    const shown = () =>
      result.current[0].map(({file, status, response}) => [file.name, status, response]);
    return {actions, close, send, shown, answer: answers};
  }

  test('each answer finds its own file, whatever was added or removed meanwhile', async () => {
    const {actions, answer, shown} = open();
    const outcomes: ReturnType<typeof actions.add>[] = [];
    act(() => ['a', 'b', 'a'].forEach(name => outcomes.push(actions.add(fileNamed(name)))));
    await act(async () => actions.remove(1));
    await act(async () => answer.a({response: 'third'}));
    await act(async () => answer.b({error: 'no'}));
    expect(shown()).toEqual([
      ['b', FAILED, undefined],
      ['a', SUCCESS, 'third'],
    ]);
    expect(await Promise.all(outcomes.slice(1))).toMatchObject([
      {id: 2, error: 'no'},
      {id: 3, response: 'third'},
    ]);
  });

  test('copies on the phone go with what the files were added to, unless that is kept for another visit', async () => {
    setSellerLoginData({seller_id: 'S1'});
    const leave = async () => {
      jest.mocked(dropPicked).mockClear();
      const {actions, close} = open();
      act(() => ['removed', 'left'].forEach(name => void actions.add(fileNamed(name))));
      act(() => actions.remove(1));
      close();
      await jest.advanceTimersByTimeAsync(0);
      return jest.mocked(dropPicked).mock.calls.flat();
    };
    unsavedWork.keep('ticket', 'half written');
    expect(await leave()).toEqual(['file:///cache/removed']);
    unsavedWork.forget('ticket');
    expect(await leave()).toEqual(['file:///cache/removed', 'file:///cache/left']);
  });

  test('only a failed one is sent again', async () => {
    const {actions, answer, send, shown} = open();
    act(() => void actions.add(fileNamed('a')));
    await act(() => actions.retry(1));
    expect(send).toHaveBeenCalledTimes(1);
    await act(async () => answer.a({error: 'no'}));
    act(() => void actions.retry(1));
    await act(async () => answer.a({response: 'here'}));
    expect([shown(), send.mock.calls.length]).toEqual([[['a', SUCCESS, 'here']], 2]);
  });
});

describe('picking', () => {
  const pick = () => {
    renderFeature('TVG', () => null);
    let picked: ReturnType<typeof pickAttachments> | undefined;
    act(() => void (picked = pickAttachments({title: 'Add proof', cameraReason: 'For photos'})));
    return picked!;
  };

  test('a gallery that is left again leaves the drawer open for another choice', async () => {
    const picked = pick();
    fireEvent.press(await screen.findByText('Upload photo from Gallery'));
    await waitFor(() => expect(pickPhotos).toHaveBeenCalledTimes(1));
    jest.mocked(pickDocuments).mockResolvedValueOnce([fileNamed('bill.jpg')]);
    fireEvent.press(screen.getByText('Upload file'));
    expect(await act(() => picked)).toEqual({from: 'file', files: [fileNamed('bill.jpg')]});
  });

  test('a photo is handed on under a name of its own', async () => {
    const picked = pick();
    fireEvent.press(await screen.findByText('Take photo with camera'));
    await screen.findByTestId('photo camera');
    fireEvent.press(screen.getByLabelText('Take the photo'));
    expect(await act(() => picked)).toMatchObject({
      from: 'camera',
      files: [{uri: 'file:///cache/photo.jpg', name: expect.stringMatching(/^User.+\.jpg$/)}],
    });
  });

  test('where the phone blocks the camera, the way leads to its settings', async () => {
    jest.mocked(askForCamera).mockResolvedValueOnce('blocked');
    const picked = pick();
    fireEvent.press(await screen.findByText('Take photo with camera'));
    fireEvent.press(await screen.findByText('Go to settings'));
    expect(await act(() => picked)).toBeUndefined();
    expect(openPhoneSettings).toHaveBeenCalled();
  });

  test("an iPhone's own kind of photo becomes a JPEG, and nothing when that fails", async () => {
    const phone = jest.replaceProperty(Platform, 'OS', 'ios');
    jest.mocked(pickDocuments).mockResolvedValue([fileNamed('IMG.1.HEIC')]);
    expect(await pickFile()).toMatchObject({
      uri: 'file:///new.jpg',
      name: 'IMG.1.jpg',
      type: 'image/jpg',
    });
    jest.mocked(toJpeg).mockRejectedValueOnce(new Error('No room'));
    expect(await pickFile()).toBeUndefined();
    phone.restore();
  });
});

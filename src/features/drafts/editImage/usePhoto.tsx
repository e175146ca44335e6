/*
 * Finds the photo to edit and replaces it on request. After the opening interactions it tries the
 * kept picture first, then downloads imageURI, and otherwise lets the seller choose. Each way that
 * succeeds ends in show, which sets the photo and its origin and calls onChange, so the caller can
 * reset its edits.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {afterInteractions} from '@/platform/idle';
import {canTakePhotos} from '@/platform/photoPicker';
import {measurePicture, type Picture, type PictureSize} from '@/platform/pictureEditor';
import {type Sandbox} from '@/platform/pictureFolder';
import {type RequestResult, useRequest} from '@/runtime/net';
import {ask, snackbar} from '@/ui/overlays';
import {ImagePickerOptionsDrawer} from './ImagePickerOptionsDrawer';

export type Photo = Picture & PictureSize;

const permission = {
  title: 'Permission to use camera',
  message: 'Provide permission to capture images',
  button: 'OK',
};

const measured = async (file: Picture) => ({...file, ...(await measurePicture(file.uri))});

interface PhotoOptions {
  /** Of the picture to begin with; without it the seller chooses one at once. */
  imageURI?: string;
  /** The one that was worked on when the seller was called away. */
  kept?: Picture;
  /**
   * Called on each new photo, before the next render, so old turns never meet the new picture.
   */
  onChange: () => void;
}

/** The photo that is worked on, and the ways to another. */
export function usePhoto(sandbox: Sandbox, {imageURI, kept, onChange}: PhotoOptions) {
  const navigation = useNavigation();
  const [photo, setPhoto] = useState<Photo>();
  const [isOwn, setOwn] = useState(false);
  const [remote, {fetch}] = useRequest(
    (url: string): Promise<RequestResult<Photo>> =>
      sandbox
        .downloadFile(url)
        .then(measured)
        .then(
          data => ({data}),
          () => ({error: {}}),
        ),
    {},
    {loading: !!imageURI},
  );
  // The origin matters to the caller: a seller's own photo counts as work at once, a downloaded
  // one only after an edit.
  const show = (opened: Photo, isFromSeller = true) => {
    setPhoto(opened);
    setOwn(isFromSeller);
    onChange();
  };

  const choose = async () => {
    const hasCamera = await canTakePhotos(permission).catch(() => false);
    // The permission prompt may outlast the screen, and a drawer must not open over another one.
    if (!navigation.isFocused()) return;
    const chosen = await ask<Photo>(answer => (
      <ImagePickerOptionsDrawer
        title="Upload a picture of your Product from"
        hasCamera={hasCamera}
        prepare={async file => measured(await sandbox.moveItHere(file))}
        onEnd={answer}
      />
    ));
    // Cancelling keeps a photo that is already there; with none there is nothing to edit, so the
    // screen closes.
    if (chosen) show(chosen);
    else if (!photo && navigation.isFocused()) navigation.goBack();
  };

  const download = async (url: string) => {
    const {data, error} = await fetch(url);
    if (data) show(data, false);
    if (!error || error === 'CANCELLED') return;
    snackbar.show({
      text: 'Failed to download image',
      error,
      action: {title: 'RETRY', onPress: () => void download(url)},
    });
  };

  const begin = useEffectEvent(async () => {
    // A kept file that can't be moved or measured gives undefined, and the next source is tried.
    const found = kept && (await sandbox.moveItHere(kept).then(measured, () => undefined));
    if (found) show(found);
    else await (imageURI ? download(imageURI) : choose());
  });
  useEffect(() => void afterInteractions().then(() => begin()), []);
  return {
    photo,
    /** Picked by the seller, and not sent yet. */
    isOwn,
    isLoading: remote.loading,
    choose: () => void choose(),
  };
}

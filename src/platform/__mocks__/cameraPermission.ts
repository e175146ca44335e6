import {type CameraPermission} from '../cameraPermission';

export const askForCamera = jest.fn(async (): Promise<CameraPermission> => 'granted');

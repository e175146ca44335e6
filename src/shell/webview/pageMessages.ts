import {DrawerActions} from '@react-navigation/native';
import {type PageMessage} from '@/platform/WebView';
import {downloadFile} from '@/runtime/files';
import {navigationRef} from '@/runtime/links';
import {type JsonRecord, readRecord} from '@/runtime/util';
import {isOnDashboard} from './pageHost';

/** Day, month, year and time of now, for the name of a file. */
export function getRandString(now = new Date()): string {
  const day = [now.getDate(), now.getMonth() + 1, now.getFullYear()].join('_');
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].join('_');
  return `_${day}-${time}`;
}

const lastName = {text: '', times: 0};

/** Pictures saved within one second are told apart by a number. */
function pictureName(): string {
  const text = `image${getRandString()}`;
  lastName.times = text === lastName.text ? lastName.times + 1 : 1;
  lastName.text = text;
  return lastName.times === 1 ? `${text}.png` : `${text}_${lastName.times}.png`;
}

function moveDrawer(action: unknown) {
  if (!navigationRef.isReady()) return;
  if (action === 'open') navigationRef.dispatch(DrawerActions.openDrawer());
  if (action === 'close') navigationRef.dispatch(DrawerActions.closeDrawer());
}

const savePicture = (picture: unknown) =>
  typeof picture === 'string' && downloadFile(picture, pictureName(), {}, true, true);

/** What a dashboard page may ask of the app. */
const requests: Record<string, (action: unknown) => unknown> = {
  menu: moveDrawer,
  downloadBase64Image: savePicture,
};

/** The record that a page of the dashboard posted; nothing for any other page's. */
export function parsePageMessage({data, url}: PageMessage, domain?: string) {
  if (!url || !isOnDashboard(url, domain)) return undefined;
  return readRecord(data);
}

export function obeyPage({id, action}: JsonRecord): void {
  if (typeof id === 'string' && Object.hasOwn(requests, id)) requests[id](action);
}

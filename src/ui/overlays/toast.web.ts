import {getFontFamily} from '../text/faces';
import {ToastType} from './toastType';

const durationsInMs = {[ToastType.SHORT]: 2000, [ToastType.LONG]: 3500};

let shown: HTMLElement | undefined;

/** Like a phone's own it lies over everything, open drawers included. */
export function showToast(message: string, type = ToastType.SHORT): void {
  shown?.remove();
  const toast = document.createElement('div');
  toast.role = 'alert';
  toast.textContent = message;
  Object.assign(toast.style, {
    position: 'fixed',
    zIndex: '10000',
    bottom: '88px',
    left: '50%',
    transform: 'translateX(-50%)',
    width: 'max-content',
    maxWidth: '80vw',
    padding: '12px 20px',
    borderRadius: '24px',
    backgroundColor: 'rgb(34,34,34)',
    color: 'white',
    font: `14px/20px ${getFontFamily()}`,
    textAlign: 'center',
    pointerEvents: 'none',
  });
  document.body.append(toast);
  shown = toast;
  setTimeout(() => toast.remove(), durationsInMs[type]);
}

import {type RefObject, useState} from 'react';
import type {View} from 'react-native';
import {type PopupDescriptionRequest, useHelperViewEvents} from './helperViewEvents';

interface PopupDescriptionState {
  visible: boolean;
  targetRef?: RefObject<View | null>;
  description: string;
}

const closed: PopupDescriptionState = {visible: false, description: ''};

export function usePopupDescription() {
  const [state, setState] = useState(closed);
  const show = (request: PopupDescriptionRequest) => setState({visible: true, ...request});
  const hide = () => setState(closed);
  useHelperViewEvents('showPopupDescription', show);
  useHelperViewEvents('hidePopupDescription', hide);
  return [state, {show, hide}] as const;
}

import {type RefObject, useState} from 'react';
import type {View} from 'react-native';
import {useHelperViewEvents} from './helperViewEvents';

interface PopupDescriptionState {
  visible: boolean;
  targetRef?: RefObject<View | null>;
  description: string;
}

const closed: PopupDescriptionState = {visible: false, description: ''};

export function usePopupDescription() {
  const [state, setState] = useState(closed);
  const hide = () => setState(closed);
  useHelperViewEvents('showPopupDescription', request => setState({visible: true, ...request}));
  return [state, {hide}] as const;
}

import {useEffect} from 'react';
import {useStore} from '@/runtime/storage';
import {ModalDrawer} from './ModalDrawer';
import {questions} from './ask';
import {useLeavingScreen} from './useLeavingScreen';

const leaveAll = () => questions.getState().forEach(question => question.leave());

/** Draws what `ask` is asked for. */
export function SharedDrawer() {
  const all = useStore(questions, list => list);
  const [question] = all;
  useEffect(() => leaveAll, []);
  // Those that wait are about the same screen.
  useLeavingScreen(question !== undefined && all, leaveAll);
  return (
    <ModalDrawer
      isActive={question !== undefined}
      DrawerComponent={question?.content}
      fills={question?.fills}
      closeDrawer={question?.leave}
    />
  );
}

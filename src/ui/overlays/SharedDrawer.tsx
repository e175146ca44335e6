import {useEffect} from 'react';
import {useStore} from '@/runtime/storage';
import {ModalDrawer} from './ModalDrawer';
import {questions} from './ask';

const leaveAll = () => questions.getState().forEach(question => question.leave());

/** Draws what `ask` is asked for. */
export function SharedDrawer() {
  const [question] = useStore(questions, list => list);
  useEffect(() => leaveAll, []);
  return (
    <ModalDrawer
      isActive={question !== undefined}
      DrawerComponent={question?.content}
      fills={question?.fills}
      closeDrawer={question?.leave}
    />
  );
}

import {createContext, type ReactNode, useContext} from 'react';
import {
  hiddenSnackbar,
  type SnackbarActions,
  type SnackbarState,
  useSnackbarState,
} from './snackbarState';

const failWithoutProvider = () => {
  throw new Error('Snackbar Provider is not rendered');
};

const SnackBarContext = createContext<{state: SnackbarState; actions: SnackbarActions}>({
  state: hiddenSnackbar,
  actions: {show: failWithoutProvider, hide: failWithoutProvider},
});

/** Holds the app's message; the app's root draws it with `Snackbar`. */
export function SnackBarProvider({children}: {children: ReactNode}) {
  const [state, actions] = useSnackbarState();
  return <SnackBarContext value={{state, actions}}>{children}</SnackBarContext>;
}

export function useSnackbar(): [SnackbarState, SnackbarActions] {
  const {state, actions} = useContext(SnackBarContext);
  return [state, actions];
}

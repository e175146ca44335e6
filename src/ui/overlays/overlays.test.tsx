import {act, fireEvent, render as renderPlain, screen} from '@testing-library/react-native';
import {type ReactElement, useState} from 'react';
import {Text} from 'react-native';
import {Phone} from '@test/Phone';
import {ModalDrawer} from './ModalDrawer';
import {OverlayWrapper, type OverlayWrapperProps} from './OverlayWrapper';

const render = (overlays: ReactElement) => renderPlain(overlays, {wrapper: Phone});

const endAnimations = () => act(() => jest.runOnlyPendingTimers());
const isShown = (text: string) => screen.queryByText(text) !== null;

const drawers = ({first = false, second = false}) => (
  <>
    <ModalDrawer isActive={first} DrawerComponent={<Text>First</Text>} />
    <ModalDrawer isActive={second} DrawerComponent={<Text>Second</Text>} />
  </>
);

test('two overlays asked for together open one after the other', () => {
  render(drawers({first: true, second: true}));
  expect([isShown('First'), isShown('Second')]).toEqual([true, false]);

  screen.rerender(drawers({first: false, second: true}));
  expect(isShown('Second')).toBe(false);
  endAnimations();
  expect([isShown('First'), isShown('Second')]).toEqual([false, true]);
});

test('an overlay that is unmounted while open leaves the way to the next', () => {
  render(<OverlayWrapper visible>{<Text>Session over</Text>}</OverlayWrapper>);
  expect(isShown('Session over')).toBe(true);
  screen.unmount();

  render(drawers({second: true}));
  expect(isShown('Second')).toBe(true);
});

test('an overlay that is no longer wanted when its turn comes never opens', () => {
  render(drawers({first: true, second: true}));
  screen.rerender(drawers({first: true}));
  screen.rerender(drawers({}));
  endAnimations();
  expect([isShown('First'), isShown('Second')]).toEqual([false, false]);

  screen.rerender(drawers({second: true}));
  expect(isShown('Second')).toBe(true);
});

function OwnedOverlay(props: Partial<OverlayWrapperProps>) {
  const [visible, setVisible] = useState(true);
  return (
    <OverlayWrapper
      visible={visible}
      swipeDirectionToDismiss={[]}
      onDismiss={() => setVisible(false)}
      {...props}>
      <Text>Content</Text>
    </OverlayWrapper>
  );
}

const dismissals = {
  'a tap beside it': () => fireEvent.press(screen.getByLabelText('Close')),
  'the back button': () => fireEvent(screen.getByText('Content'), 'requestClose'),
};

test.each(Object.entries(dismissals))(
  '%s closes an overlay through its owner',
  (_name, dismiss) => {
    render(<OwnedOverlay />);
    endAnimations();
    dismiss();
    endAnimations();
    expect(isShown('Content')).toBe(false);
    screen.unmount();

    const onDismiss = jest.fn();
    render(<OwnedOverlay onDismiss={onDismiss} />);
    endAnimations();
    dismiss();
    endAnimations();
    expect(onDismiss).toHaveBeenCalledTimes(1);
    expect(isShown('Content')).toBe(true);
  },
);

test('a content that cannot be drawn leaves the screen standing, and can be closed', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Broken = () => {
    throw new Error('no offers');
  };
  const onClose = jest.fn();
  render(
    <>
      <Text>Orders</Text>
      <ModalDrawer isActive DrawerComponent={<Broken />} closeDrawer={onClose} />
    </>,
  );
  expect(isShown('Orders')).toBe(true);
  fireEvent.press(screen.getByText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('what opens from within an overlay lies above it, and does not wait for its end', () => {
  render(
    <ModalDrawer
      isActive
      DrawerComponent={<ModalDrawer isActive DrawerComponent={<Text>Second</Text>} />}
    />,
  );
  expect(isShown('Second')).toBe(true);
});

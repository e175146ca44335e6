import {NavigationContainer} from '@react-navigation/native';
import {render, screen} from '@testing-library/react';
import {BackdropLoader} from './BackdropLoader';

test('what is sent is what was there: the keys no longer reach the form beneath', () => {
  const form = (busy: boolean) => (
    <NavigationContainer>
      <input aria-label="Price" />
      <BackdropLoader visible={busy} />
    </NavigationContainer>
  );
  const {rerender} = render(form(false));
  const field = screen.getByLabelText('Price');
  field.focus();
  rerender(form(true));
  expect(field).not.toBe(document.activeElement);
});

import {act, fireEvent, screen} from '@testing-library/react-native';

/** Presses what the seller reads, once it is there, and lets come what follows at once. */
export async function press(text: string) {
  const found = await screen.findByText(text);
  await act(async () => fireEvent.press(found));
}

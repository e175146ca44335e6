import {type Seller} from '../Seller';

/** Each button of the overlay that is open, and of the message with it, is what a finger meets in its middle. */
export async function buttonsAreFree({page}: Seller): Promise<void> {
  const buttons = page.getByRole('dialog').last().getByRole('button');
  // What takes the taps beside the content holds nothing.
  const shown = await buttons.filter({has: page.locator('*')}).all();
  if (shown.length === 0) throw new Error('No overlay with buttons is open.');
  for (const button of shown) await button.click({trial: true, timeout: 5000});
}

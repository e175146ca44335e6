import {type Locator} from 'playwright-core';
import {type Seller} from './Seller';

/** In milliseconds. A call on a dead line takes 25 seconds to fail, and may do so more than once. */
const PATIENCE = 150_000;

/** Less than that call takes to fail: where a seller has to wait for it, a journey in a hurry ends. */
export const HURRY = 20_000;

/** What a seller does where the line is bad: waits, and asks again for whatever did not come. */
export function inVillage({page}: Seller) {
  const find = (name: string | RegExp) =>
    page
      .getByText(name, {exact: true})
      .or(page.getByLabel(name, {exact: true}))
      .filter({visible: true})
      .first();
  // "YES" where the app asks whether to send once more what may have arrived.
  const retry = find(/^(Retry|RETRY|TRY AGAIN|YES$)/);
  const failure = find(/^(No connection|No .*answer|Something went wrong|Your photos are still)/);

  /** It may be gone by now. The pause lets an old message go, too. */
  const tries = async (button: Locator) => {
    await button.click({timeout: 1_000}).catch(() => {});
    await page.waitForTimeout(3_000);
  };

  /** A message may come and go while he is busy with something else. */
  const looksOutFor = (sign: Locator) => {
    const outlook = {isSeen: false};
    sign.waitFor({timeout: PATIENCE}).then(
      () => (outlook.isSeen = true),
      () => {},
    );
    return outlook;
  };

  /** What was `pressed` for it is pressed once more when it is said to have failed. */
  const waitsFor = async (name: string | RegExp, pressed?: string) => {
    const wanted = looksOutFor(find(name));
    let failed = looksOutFor(failure);
    for (const end = Date.now() + PATIENCE; !wanted.isSeen; await page.waitForTimeout(500)) {
      if (Date.now() > end) throw new Error(`On this line "${name}" never comes.`);
      if (await retry.isVisible()) await tries(retry);
      else if (pressed && failed.isSeen) {
        await tries(find(pressed));
        failed = looksOutFor(failure);
      }
    }
  };
  const presses = async (name: string | RegExp) => {
    await waitsFor(name);
    await find(name).click();
  };
  return {
    waitsFor,
    presses,
    async does(button: string, told: string) {
      await presses(button);
      await waitsFor(told, button);
    },
  };
}

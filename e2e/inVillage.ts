import {type Locator} from 'playwright-core';
import {type Seller} from './Seller';

/** In milliseconds. A call on a dead line takes 25 seconds to fail, and may do so more than once. */
const PATIENCE = 150_000;

/** What a seller does where the line is bad: waits, and asks again for whatever did not come. */
export function inVillage({page}: Seller) {
  const find = (name: string | RegExp) =>
    page
      .getByText(name, {exact: true})
      .or(page.getByLabel(name, {exact: true}))
      .filter({visible: true})
      .first();
  const retry = find(/^(Retry|RETRY|TRY AGAIN)/);
  const failure = find(/^(No connection|Something went wrong|Your photos are still)/);

  /** It may be gone by now. The pause lets an old message go, too. */
  const tries = async (button: Locator) => {
    await button.click({timeout: 1_000}).catch(() => {});
    await page.waitForTimeout(3_000);
  };

  /** What was `pressed` for it is pressed once more when it is said to have failed. */
  const waitsFor = async (name: string | RegExp, pressed?: string) => {
    const wanted = find(name);
    let hasFailed = false;
    for (const end = Date.now() + PATIENCE; !(await wanted.isVisible());) {
      if (Date.now() > end) throw new Error(`On this line "${name}" never comes.`);
      hasFailed ||= await failure.isVisible();
      if (await retry.isVisible()) await tries(retry);
      else if (pressed && hasFailed) {
        await tries(find(pressed));
        hasFailed = false;
      }
      await page.waitForTimeout(500);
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

/*
 * Plays the journey named on the command line and tells the outcome by its exit code, which is
 * what `runPhoneJourneys` reads. Errors from the journey, from stray promises and from the app
 * itself meet in `phone.faults`; one is enough to fail.
 */
import {join} from 'node:path';
import {serveOwnMarketplace} from '../../sandbox/ownMarketplace';
import {Phone, type System} from './Phone';
import {readPhoneBuild} from './phoneBuild';
import {type PhoneJourney} from './runPhoneJourneys';
import {Seller} from './Seller';

/** One journey on one phone, in a process of its own: what goes wrong there belongs to it. */
async function play(name: string, system: System, folder: string) {
  const build = readPhoneBuild(folder, system);
  const {origin, marketplace} = await serveOwnMarketplace((_request, response) => {
    response.writeHead(404).end();
  });
  const phone = new Phone(system, build, origin);
  const tell = (error: unknown) => void phone.faults.push(String((error as Error)?.stack ?? error));
  // Set before the journey is loaded. Without these, Node would end the process at the first stray
  // error, before the report below.
  process.on('uncaughtException', tell);
  process.on('unhandledRejection', tell);

  try {
    const {journey} = (await import(join(__dirname, 'journeys', name))) as {journey: PhoneJourney};
    await journey({phone, seller: new Seller(phone), marketplace});
  } catch (error) {
    tell(error);
  }
  phone.remove();
  // The set prints a fault once, even if it was caught in several ways.
  for (const fault of new Set(phone.faults)) {
    console.error(`${name}, ${system}: ${build.inSource(fault)}`);
  }
  // Exits outright, so that servers or timers still open can't keep the process alive.
  process.exit(phone.faults.length ? 1 : 0);
}

const [name, system, folder] = process.argv.slice(2);
play(name, system as System, folder);

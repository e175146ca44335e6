import {DEMO_PASSWORD, demoSellers} from '../sandbox/sellers';
import {serveMarketplace} from '../sandbox/server';
import {findOrStartBundler} from './start/bundler';
import {liveMarketplace} from './start/liveMarketplace';
import {proxyTo} from './start/proxy';

const port = Number(process.env.PORT ?? 8081);
const address = `http://localhost:${port}`;

async function start() {
  const toBundler = proxyTo(findOrStartBundler());
  const [server] = await serveMarketplace(liveMarketplace(), port, toBundler.request);
  server.on('upgrade', toBundler.upgrade);

  await buildOnce();
  const accounts = demoSellers.map(({accountName, about}) => `  ${accountName.padEnd(15)}${about}`);
  console.log(`\nThe app is ready:  ${address}\n`);
  console.log(`Demo accounts, password ${DEMO_PASSWORD}:\n${accounts.join('\n')}\n`);
}

/** The first build takes a while; it is not left to the first visitor. */
async function buildOnce() {
  const page = await (await fetch(address)).text();
  const [, bundle] = /<script src="([^"]+)"/.exec(page) ?? [];
  if (bundle) await (await fetch(address + bundle)).arrayBuffer();
}

function explain(error: NodeJS.ErrnoException) {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(
    isTaken ? `Port ${port} or ${port + 1} is taken. Choose another: PORT=8091 npm start` : error,
  );
  process.exit(1);
}

// So that the bundler, which ends on `exit`, never outlives this process.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());

start().catch(explain);

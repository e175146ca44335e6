import {serveMarketplace} from '../sandbox/server';
import {findOrStartBundler} from './start/bundler';
import {liveMarketplace} from './start/liveMarketplace';
import {proxyTo} from './start/proxy';

const port = Number(process.env.PORT ?? 8081);

async function start() {
  const bundler = findOrStartBundler();
  const toBundler = proxyTo(bundler);
  const [server] = await serveMarketplace(liveMarketplace(), port, toBundler.request);
  server.on('upgrade', toBundler.upgrade);

  await bundler.port();
  console.log(`
The app is ready:  http://localhost:${port}

Demo accounts, password Seller@1:
  demo         no one-time password
  9876543210   asks for the one-time password 123456
  smart        a seller of the warehouse programme
  drawer       drawer navigation
  hyper        a hyperlocal seller
`);
}

// So that the bundler, which ends on `exit`, never outlives this process.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());

start();

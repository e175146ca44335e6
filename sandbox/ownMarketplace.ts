import {createMarketplace, type Marketplace} from './marketplace';
import {type Answer, serveMarketplace} from './server';

export interface OwnMarketplace {
  origin: string;
  marketplace: Marketplace;
  close(): void;
}

/** A marketplace that nobody else changes, on a free port. `servePage` answers all but its calls. */
export async function serveOwnMarketplace(servePage: Answer): Promise<OwnMarketplace> {
  const marketplace = createMarketplace();
  const [port, servers] = await onFreePort(candidate =>
    serveMarketplace(marketplace, candidate, servePage),
  );
  return {
    origin: `http://localhost:${port}`,
    marketplace,
    close: () => servers.forEach(server => server.close().closeAllConnections()),
  };
}

async function onFreePort<Result>(listen: (port: number) => Promise<Result>) {
  for (;;) {
    const port = 20_000 + 2 * Math.floor(Math.random() * 5_000);
    try {
      return [port, await listen(port)] as const;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    }
  }
}

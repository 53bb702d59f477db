import { createServer, type Server } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';

/** HTTP servers that only this machine can reach, closed together. */
export class Loopback {
  private readonly servers: Server[] = [];
  private readonly sockets = new Set<Socket>();

  /** Port 0 takes any free one. */
  async open(port: number): Promise<Server> {
    const server = createServer();
    await new Promise<void>((resolve, reject) => {
      server.once('error', (error: NodeJS.ErrnoException) => {
        const taken = `Port ${port} is in use: is the app already running in another terminal?`;
        reject(error.code === 'EADDRINUSE' ? new Error(taken) : error);
      });
      server.listen(port, '127.0.0.1', resolve);
    });
    server.on('connection', (socket) => {
      this.sockets.add(socket);
      socket.once('close', () => this.sockets.delete(socket));
    });
    this.servers.push(server);
    return server;
  }

  async close() {
    // A server reports itself closed only after its connections have ended, so kept-alive sockets
    // are destroyed before the wait.
    const closed = this.servers.map((server) => new Promise((resolve) => server.close(resolve)));
    for (const socket of this.sockets) socket.destroy();
    await Promise.all(closed);
  }
}

/**
 * Needs a listening server, since address() is null before that.
 */
export const portOf = (server: Server) => (server.address() as AddressInfo).port;

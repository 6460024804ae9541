// A walk waits for screens, animations and a server.
jest.setTimeout(60_000)

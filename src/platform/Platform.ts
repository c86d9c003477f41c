/** What the program uses of a mini-game platform that runs it. */
interface MiniHost {
  /** Throws when there is no such file. */
  readText(path: string): string;
  writeText(path: string, text: string, done: (error?: string) => void): void;
  login(done: (answer?: { code: string; anonymousCode: string }, error?: string) => void): void;
  launchQuery?(): Readonly<Record<string, string>>;
}

/** Tells where the program runs: in a browser. */
export const Platform = {
  /** Set by the entrance of a mini-game build. */
  host: undefined as MiniHost | undefined,
  isMiniPlatform: (): boolean => false,
  isWebPlatform: (): boolean => true,
};

/** Who never meets whom. Groups that nobody has parted meet, and so do nodes without a group. */
export class Groups {
  private readonly pairs = new Set<string>();

  apart(first: string, second: string): void {
    this.pairs.add(`${first}|${second}`).add(`${second}|${first}`);
  }
  meet(first: string | undefined, second: string | undefined): boolean {
    return !this.pairs.has(`${first}|${second}`);
  }
  clear(): void {
    this.pairs.clear();
  }
}

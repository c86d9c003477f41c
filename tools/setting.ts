/** How many an environment variable asks for; else the standard, since "two" or nothing would let nothing run. */
export function countSet(name: string, standard: number): number {
  const count = Math.floor(Number(process.env[name]));
  return count > 0 ? count : standard;
}

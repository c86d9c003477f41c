/** `Object.assign()` for what the target has: a misspelt word doesn't compile. */
export const assign = <T extends object>(target: T, ...values: readonly (Partial<NoInfer<T>> | undefined)[]): T =>
  Object.assign(target, ...values);

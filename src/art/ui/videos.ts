/** Only builds for a store play ads. Elsewhere each reward comes at once, and no key is marked. */
export const hasVideos = Boolean(import.meta.env.VITE_STORE);

/** The stores with a layer of their own for ads. */
const stores = ['HUAWEI_RPK', 'VIVO_RPK', 'OPPO_RPK', 'XIAOMI_RPK'];

/** Only builds for these play videos. Elsewhere each reward comes at once, and no key is marked. */
export const hasVideos = stores.includes(import.meta.env.VITE_STORE);

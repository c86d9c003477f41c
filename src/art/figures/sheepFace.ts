/** The set has no sheep seen from the front. */
export const sheepFace =
  '<svg viewBox="0 0 32 32">' +
  '<g fill="#D3883E"><ellipse cx="4.6" cy="16.5" rx="3.8" ry="2.4" transform="rotate(24 4.6 16.5)"/><ellipse cx="27.4" cy="16.5" rx="3.8" ry="2.4" transform="rotate(-24 27.4 16.5)"/></g>' +
  '<path fill="#E4DDEC" d="M16 2.5a5 5 0 0 1 4.4 2.6a4.8 4.8 0 0 1 6.3 5.6a4.7 4.7 0 0 1 .6 7.9a4.8 4.8 0 0 1-3.8 7A5 5 0 0 1 16 28.5a5 5 0 0 1-7.5-2.9a4.8 4.8 0 0 1-3.8-7a4.7 4.7 0 0 1 .6-7.9a4.8 4.8 0 0 1 6.3-5.6A5 5 0 0 1 16 2.5z"/>' +
  '<rect x="9" y="9" width="14" height="17.5" rx="7" fill="#F3AD61"/>' +
  '<path fill="#FFF" d="M8.2 12.5a3.6 3.6 0 0 1 2.2-6a4 4 0 0 1 5.6-2a4 4 0 0 1 5.6 2a3.6 3.6 0 0 1 2.2 6a3.8 3.8 0 0 1-5.1 1a4 4 0 0 1-5.4 0a3.8 3.8 0 0 1-5.1-1z"/>' +
  '<path fill="#1C1C1C" d="M12 17a1 1 0 0 1 2 0v1.2a1 1 0 0 1-2 0zM18 17a1 1 0 0 1 2 0v1.2a1 1 0 0 1-2 0z"/>' +
  '<path d="M14.4 21.3L16 22.6l1.6-1.3M16 22.6v1.2" fill="none" stroke="#8C5543" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/></svg>';

/** In the order of their pictures. */
export enum RoleType {
  None,
  Prince,
  Princess,
  King,
  Emperor,
  Wizard,
  Sultan,
  Empress,
}

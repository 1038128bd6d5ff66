export const FormHeaderTypes = {
  Default: 'DEFAULT',
  AnimatedModal: 'ANIMATED_MODAL',
  Modal: 'MODAL',
  /** No way out through the header. */
  Trapped: 'TRAPPED',
  /** Asks before leaving once something has changed. */
  Wizard: 'WIZARD',
  AddEdit: 'ADD_EDIT',
  None: 'NONE',
  Basic: 'BASIC',
} as const;

export type FormHeaderType = (typeof FormHeaderTypes)[keyof typeof FormHeaderTypes];

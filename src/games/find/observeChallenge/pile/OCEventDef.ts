export const OCEventDef = { CheckCanLeave: 'OCCheckCanLeave', CheckGameOver: 'OCCheckGameOver' } as const;

/** A tapped object asks whether it may go; one of the two callbacks answers. */
export interface LeaveRequest {
  siblingIndex: number;
  leave(): void;
  shake(): void;
}

import type { ValueOf } from './enumeration';

/** The widget that the page's query parameter `widget` selects. */
export const WidgetMode = {
  MAP: 'map',
  MAPONLY: 'maponly',
  LISTONLY: 'listonly',
  REGISTER: 'register',
  REGISTERIBAN: 'registeriban',
} as const;
export type WidgetMode = ValueOf<typeof WidgetMode>;

/** How far the account's link with the outside bonus programme has come. */
export const AndChargeLinkProcessState = {
  DONE: 'done',
  PENDING: 'pending',
  UNKNOWN: 'unknown',
  FAILURE: 'failure',
} as const;
export type AndChargeLinkProcessState = ValueOf<typeof AndChargeLinkProcessState>;

export const StepStatus = { INCOMPLETE: 'incomplete', COMPLETE: 'finished', ACTIVE: 'active' } as const;
export type StepStatus = ValueOf<typeof StepStatus>;

export const SuccessFailType = { SUCCESS: 'success', FAIL: 'fail', LINK: 'link' } as const;
export type SuccessFailType = ValueOf<typeof SuccessFailType>;

/** The kind of a message box; also its style class. */
export const NoteType = { Note: 'note', Warning: 'warning', Error: 'error' } as const;
export type NoteType = ValueOf<typeof NoteType>;

export const ButtonStatus = { EXPANDED: 'expanded', COLLAPSED: 'collapsed', NONE: 'none' } as const;
export type ButtonStatus = ValueOf<typeof ButtonStatus>;

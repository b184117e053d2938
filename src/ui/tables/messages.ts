/**
 * Fixed titles and texts for notices about a lost connection, storage permission and a changed
 * password; `as const` makes them read-only to the type checker.
 */
export const ErrorMessages = {
  Network: {
    title: 'Network Connection',
    message: 'No internet connection found. Check your connection or try again.',
  },
  StoragePrmission: {
    title: 'Storage Access',
    message: 'Quillmere needs permission to access your Storage, so that you can download & view files.',
    info: "To enable access, goto 'Settings' and grant Storage permission for Quillmere.",
  },
} as const;

export const SuccessMessages = {
  PasswordChanged: { title: 'Success', message: 'Your password has been changed successfully!' },
} as const;

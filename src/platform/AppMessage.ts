export type MessageButton = {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive' | 'default';
};

export type AppMessage = {
  title: string;
  message: string;
  /** One "OK" when left out. */
  buttons?: MessageButton[];
  /** Whether a tap outside, or the system's back, closes the message. */
  cancelable?: boolean;
  /** While the same message is still to be read, it isn't shown again. */
  isMerged?: boolean;
};

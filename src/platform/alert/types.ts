export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type AlertContent = {
  title?: string;
  message?: string;
  /** One button "OK" when left out. */
  buttons?: AlertButton[];
};

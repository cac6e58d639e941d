export enum LMActionType {
  Button,
  Link,
}

export enum LMActionTheme {
  Light,
  Dark,
}

export enum LMActionDirection {
  Vertical,
  Horizontal,
}

export interface LMMessageAction {
  /** An action without text isn't drawn. */
  text?: string;
  type?: LMActionType;
  theme?: LMActionTheme;
  onPress?: () => void;
}

/**
 * Native module of the survey SDK. It shows surveys depending on the reported events and screens.
 */
export interface Surveys {
  initializeSdk(): void;
  invokeEvent(name: string): void;
  enterScreen(name: string): void;
  leaveScreen(name: string): void;
}

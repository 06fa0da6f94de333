/**
 * Functions of the survey SDK. The SDK decides from the reported events and screens when to show a
 * survey.
 */
export interface Surveys {
  initializeSdk(): void;
  invokeEvent(name: string): void;
  enterScreen(name: string): void;
  leaveScreen(name: string): void;
}

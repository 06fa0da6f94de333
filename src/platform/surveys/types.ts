/** The survey service's native module. It decides from events and screens when to ask something. */
export interface Surveys {
  initializeSdk(): void;
  invokeEvent(name: string): void;
  enterScreen(name: string): void;
  leaveScreen(name: string): void;
}

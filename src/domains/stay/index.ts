export { checkinNowImperative } from './data/checkinNow';
export { type ChecklistItem, useChecklist } from './data/checklist';
export { CleaningChecklistProvider } from './data/cleaning';
export { ConfirmedCampingSpotsProvider, useConfirmedCampingSpots } from './data/confirmedPitches';
export { BottomTabsProvider, useFocusedTab, useSetFocusedTab } from './data/focusedTab';
export { StickyBannerProvider } from './data/stickyBanner';
export { useStayScreens } from './routes';
export { sanitizePhone } from './rules/phone';
export { type StaySheet, useStaySheets } from './sheets';

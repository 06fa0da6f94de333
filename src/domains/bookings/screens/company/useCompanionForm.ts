import { useNavigation } from '@react-navigation/native';
import type { RefetchOptions } from '@tanstack/react-query';
import { useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { failureText, isAlreadyShown, REACT_QUERY_EXCEPTION_OFFLINE } from '@/data/failures';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import type { Address, ReservationRecord } from '@/records/reservationRecord';
import { useMutateTravelCompanion } from '../../data/travelCompanion';
import {
  type CompanionForm,
  checkCompanion,
  findPerson,
  getAddressChoices,
  getInitialForm,
  isSameAddress,
  toRequest,
} from '../../rules/companionForm';
import { getCompanions } from '../../rules/travelCompany';

/**
 * Converts a request to a text, so that it can be compared with the details that the service has
 * saved. Empty values are left out, because the service doesn't return them.
 */
const contentOf = (request: object) => JSON.stringify(request, (_, value) => value || undefined);

/**
 * Returns the state of the form for a person in the travel party, and the functions that change and
 * save it.
 */
export function useCompanionForm(
  reservation: ReservationRecord,
  refetch: (options?: RefetchOptions) => Promise<{ data?: ReservationRecord | undefined }>,
  params: RootRoutes['TravelCompanyCompanion'],
) {
  const { sequenceNumber: companionId, totalCompanions, bookingReference } = params;
  const text = useText();
  const { goBack, isFocused } = useNavigation();
  const { logEvent } = useMetrics();
  const { mutate } = useMutateTravelCompanion(async request => {
    const { data } = await refetch({ throwOnError: true });
    const known = data && getInitialForm(data, params);
    if (!known?.address) return false;
    const stored = toRequest(bookingReference, companionId, known, known.address);
    return contentOf(stored) === contentOf(request);
  });
  const person = findPerson(reservation, params);
  const about = { companionId, update: String(Boolean(person)) };

  const initial = getInitialForm(reservation, params);
  const origin = JSON.stringify(initial);
  const [seen, setSeen] = useState(origin);
  const [form, setForm] = useState(initial);
  const [picked, setPicked] = useState<Address>();
  const [isSending, setIsSending] = useState(false);
  // If the service returns new details of this person, they replace the changes that the guest has
  // made in the form.
  if (seen !== origin) {
    setSeen(origin);
    setForm(initial);
    setPicked(undefined);
  }

  const choices = getAddressChoices(reservation, params, form);
  const placeOf = (address?: Address) =>
    choices.findIndex(choice => isSameAddress(choice.address, address));
  const selected = [picked, form.address].map(placeOf).find(place => place >= 0) ?? 0;
  const address = choices[selected]?.address;
  const isRight = checkCompanion(form, address);

  async function save() {
    logEvent('TravelCompanyBegin', { bookingReference, totalCompanions }, true);
    const companions = getCompanions(reservation);
    const complete = [reservation.mainTenant, ...companions].filter(each => each?.isComplete);
    if (complete.length === 0) logEvent('TravelCompanyBegin');
    if (!address) throw new Error('No address');
    await mutate(toRequest(bookingReference, companionId, form, address));
    logEvent('TravelCompanionSave', about);
    if (complete.length === companions.length) logEvent('TravelCompanyComplete');
    await refetch();
    // The guest may have left the screen while the app was saving. In that case, `goBack` would
    // close another screen.
    if (isFocused()) goBack();
  }

  async function send() {
    if (isSending) return;
    setIsSending(true);
    try {
      await save();
    } catch (failure) {
      if (failureText(failure) !== REACT_QUERY_EXCEPTION_OFFLINE) {
        logEvent('TravelCompanionSaveError', about);
      }
      if (!isAlreadyShown(failure)) {
        const words = text('app.forms.tablebooking.error.generic');
        if (isFocused()) showAlert(words);
        else showAlert(text('app.checklist.travelCompany.title'), words);
      }
    }
    setIsSending(false);
  }

  return {
    person,
    form,
    change: (values: Partial<CompanionForm>) => setForm(current => ({ ...current, ...values })),
    isRight,
    isComplete: Object.values(isRight).every(Boolean),
    isChanged: picked !== undefined || JSON.stringify(form) !== origin,
    choices,
    selected,
    pick: setPicked,
    /**
     * Selects an address that the guest has entered. If the guest has edited an address of the
     * list, `replaced` is that address. The list then no longer shows it.
     */
    setCustomAddress(address: Address, replaced?: Address) {
      setPicked(undefined);
      setForm(current => ({
        ...current,
        address,
        customAddress: address,
        updatedAddress: current.updatedAddress ?? replaced,
      }));
    },
    isSending,
    send,
    cancel() {
      logEvent('TravelCompanionCancel', about);
      goBack();
    },
  };
}

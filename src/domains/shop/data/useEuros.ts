import { useFormatNumber } from '@/i18n/CultureProvider';

/** "€ 12,50": the shop reckons in euros, in whatever country the park lies. */
export function useEuros() {
  const formatNumber = useFormatNumber();
  return (amount: number) => formatNumber(amount, { style: 'currency', currency: 'EUR' });
}

/*
 * Keeps one list of credits per carrier and fills both side by side. Each load asks for the
 * merchant's details, picks out the field that lists the credits and turns it into sorted options.
 * A failed load is told apart from an empty one, so that a list already held outlives a failed
 * refresh.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  creditFieldOf,
  merchantIdOf,
  type ServiceProvider,
  serviceProvider,
} from '@/shared/products/topUpRecipients';
import type { CreditOption } from '@/shared/types/payments';
import { getMerchantDetailsQuietly } from '@/state/actions/payments/merchants';
import { useAppDispatch } from '@/state/hooks';
import type { Thunk } from '@/state/thunk';

/** What each carrier sells, the lowest first. A list is absent while it loads, and empty if it didn't come. */
export type CreditLists = Readonly<Partial<Record<ServiceProvider, readonly CreditOption[]>>>;

/** Loads both carriers' credits when the screen opens, and again when asked. */
export function useCreditLists() {
  const dispatch = useAppDispatch();
  const [lists, setLists] = useState<CreditLists>({});

  async function load(carrier: ServiceProvider) {
    // A filled list stays on view while it reloads. An empty or missing one becomes undefined,
    // which reads as loading.
    setLists(held => (held[carrier]?.length ? held : { ...held, [carrier]: undefined }));
    const credits = await dispatch(getCredits(merchantIdOf(carrier)));
    // The two loads may end in either order, so each merges into the state of that moment; a copy
    // taken earlier would drop the other carrier's list.
    setLists(held => ({ ...held, [carrier]: credits ?? held[carrier] ?? [] }));
  }
  const getTopUpAmounts = () => Promise.all(Object.values(serviceProvider).map(load));

  // As an effect event it need not be a dependency, so the effect runs on mounting and not after
  // every render.
  const loadAtFirst = useEffectEvent(getTopUpAmounts);
  useEffect(() => void loadAtFirst(), []);

  return { lists, getTopUpAmounts };
}

const getCredits =
  (merchantId: string): Thunk<Promise<readonly CreditOption[] | undefined>> =>
  async dispatch => {
    const details = await dispatch(getMerchantDetailsQuietly(merchantId));
    if (!details.ok) return undefined;
    const field = details.data.merchantFields.merchantField.find(
      ({ merchantFieldMappingId }) => merchantFieldMappingId === creditFieldOf(merchantId),
    );
    // A price that is missing, zero or not a number fails `> 0` and its option is dropped. Sorting
    // by number puts "200" before "1000", which as texts would stand the other way round.
    return (field?.merchantList.list ?? [])
      .map(({ listId, maxAmount }) => ({ listId, maxAmount: Number(maxAmount) }))
      .filter(({ maxAmount }) => maxAmount > 0)
      .sort((a, b) => Number(a.listId) - Number(b.listId));
  };

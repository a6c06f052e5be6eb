// Which category of the catalogue is shown. The first one is chosen from what is known of the user.
import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';
import type {CourseCategoryProductRecord} from '@/api/courses/records';
import {ON_BOARDING_CATEGORY_KEY} from '@/config/constants/storedKeys';
import {requestConfigFilterCourseList} from '@/config/remoteConfig';
import {AsyncStore} from '@/platform/keyValueStore';
import {selectChildren, selectPregnancy} from '@/store/family/slices';

/** A `cateId` of null stands for all categories. */
export type CourseCategoryFilter = {cateId: number | null; title: string};

type Choice = {cateId?: number | null};

const CATEGORY = {pregnancy: 377, children: 470, chosenAtOnboarding: 575};

/** The chip answers the finger before the list is drawn anew. */
const LIST_FOLLOWS_AFTER = 100;

async function firstCategory(isPregnant: boolean, hasChildren: boolean) {
  if (isPregnant) return CATEGORY.pregnancy;
  if (hasChildren) return CATEGORY.children;
  const chosen = await AsyncStore.getItem(ON_BOARDING_CATEGORY_KEY).catch(() => null);
  return chosen ? CATEGORY.chosenAtOnboarding : null;
}

export function useCatalogueFilter(catalogue: CourseCategoryProductRecord[]) {
  const isPregnant = Boolean(useSelector(selectPregnancy).dueDate);
  const hasChildren = useSelector(selectChildren).length > 0;
  const [filters, setFilters] = useState<CourseCategoryFilter[]>([]);
  const [selected, setSelected] = useState<Choice>();
  const [shown, setShown] = useState<Choice>();

  useEffect(() => {
    requestConfigFilterCourseList().then(
      list => setFilters(list.filter(Boolean)),
      () => {},
    );
  }, []);

  const isDue = !selected && filters.length > 0 && catalogue.length > 0;
  useEffect(() => {
    if (!isDue) return;
    firstCategory(isPregnant, hasChildren).then(cateId => {
      setSelected(chosen => chosen ?? {cateId});
      setShown(chosen => chosen ?? {cateId});
    });
  }, [isDue, isPregnant, hasChildren]);

  /** A second press on a chip clears it. */
  function press({cateId}: CourseCategoryFilter) {
    const choice = selected?.cateId === cateId ? {} : {cateId};
    setSelected(choice);
    setTimeout(() => setShown(choice), LIST_FOLLOWS_AFTER);
  }

  // The categories come from the remote configuration. Until they are there, all courses show.
  const rows = catalogue.filter(row => !shown?.cateId || row.product_cat_id === shown.cateId);
  return {filters, selectedId: selected?.cateId, press, rows};
}

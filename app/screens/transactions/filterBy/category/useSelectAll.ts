/**
 * Treats equal counts as everything selected, and puts the number into the button text unless it
 * is 0, which gives "Choose Categories".
 */
interface Counts {
  categoryIdsLength: number;
  categoriesLength: number;
}

export function useSelectAll({ categoryIdsLength, categoriesLength }: Counts) {
  const noun = categoryIdsLength === 1 ? 'Category' : 'Categories';
  return {
    areAllSelected: categoryIdsLength === categoriesLength,
    buttonLabelText: categoryIdsLength ? `Choose ${categoryIdsLength} ${noun}` : `Choose ${noun}`,
  };
}

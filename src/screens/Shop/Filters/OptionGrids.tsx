// The sections of the filter panel in which one tile can be chosen.
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {
  AttributeGroup,
  FilterOption,
  FilterSection,
  ProductFilterRecord,
} from '@/api/shop/catalogueRecords';
import {Button} from '@/components/elements/Button';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {FilterSectionView} from './FilterSectionView';
import {chosenValueOf, withToggled} from './filterRecord';

/**
 * The sections keep no choice of their own: they read the draft and answer a tap with an update,
 * which the panel merges by withUpdate.
 */
type Choosing = {pending: ProductFilterRecord; onUpdate: (update: ProductFilterRecord) => void};

type SingleChoiceProps = Choosing & {
  section?: FilterSection<ProductFilterRecord> | null;
  /** The key of the record that the section sets. */
  name: 'categoryId' | 'star';
};

/**
 * A tap on the chosen tile sends null under the section's key, which withUpdate takes out; any
 * other tap sends the option's own query. With star 4 in the draft, tapping 4 sends star null and
 * removes the key, while tapping 5 puts 5 in its place. An option without a query sends an empty
 * update, which changes nothing.
 */
export function SingleChoiceFilter({section, name, pending, onUpdate}: SingleChoiceProps) {
  // The key must be in the draft first. Otherwise an option whose query lacks it would compare
  // undefined with undefined and look chosen.
  const isChosen = ({query}: FilterOption<ProductFilterRecord>) =>
    name in pending && query?.[name] === pending[name];
  return (
    <OptionGrid
      section={section}
      isChosen={isChosen}
      onPress={option => onUpdate(isChosen(option) ? {[name]: null} : (option.query ?? {}))}
    />
  );
}

/**
 * Makes one grid for each attribute. All of them share the single attributes list of the draft, so
 * a tap sends that whole list with its own group changed. Sending just the tapped group would wipe
 * the others.
 */
export function AttributeFilters({
  groups,
  pending: {attributes = []},
  onUpdate,
}: Choosing & {groups?: AttributeGroup[] | null}) {
  return listOf(groups).map(group => {
    // Identifies the group: it is the React key and finds the group's entry in the shared list.
    const attribute = group?.query?.attribute;
    // Undefined when the group has no choice; the test in isChosen then keeps an option without a
    // value from looking chosen.
    const chosen = chosenValueOf(attributes, attribute);
    return (
      <OptionGrid
        key={attribute}
        section={group}
        isChosen={({query}) => chosen !== undefined && query?.attributeValue === chosen}
        onPress={({query}) =>
          onUpdate({attributes: withToggled(attributes, attribute, query?.attributeValue)})
        }
      />
    );
  });
}

type OptionGridProps<Query> = {
  section?: FilterSection<Query> | null;
  isChosen: (option: FilterOption<Query>) => boolean;
  onPress: (option: FilterOption<Query>) => void;
};

/**
 * Draws any section without knowing the record behind it. A section with no options disappears
 * together with its title. Options are keyed by their query, so two equal queries in one section
 * would clash. A picture replaces the visible text, but the label still names the button for
 * screen readers.
 */
function OptionGrid<Query>({section, isChosen, onPress}: OptionGridProps<Query>) {
  const options = listOf(section?.items);
  if (options.length === 0) return null;
  return (
    <FilterSectionView label={section?.label}>
      <View style={styles.grid}>
        {options.map(option => (
          <Button
            key={JSON.stringify(option.query)}
            aria-label={option.label ?? undefined}
            aria-pressed={isChosen(option)}
            onPress={() => onPress(option)}
            hitSlop={{}}
            style={[styles.tile, isChosen(option) && styles.chosen]}
          >
            {isLink(option.display?.image) ? (
              <Picture
                source={{uri: option.display.image}}
                contentFit="scale-down"
                style={styles.picture}
              />
            ) : (
              <Text
                numberOfLines={2}
                style={[styles.label, isChosen(option) && styles.chosenLabel]}
              >
                {option.label}
              </Text>
            )}
            {isChosen(option) && (
              <Icon
                source={IconAssets.check}
                width={9}
                height={9}
                fill={Colors.white500}
                style={styles.mark}
              />
            )}
          </Button>
        ))}
      </View>
    </FilterSectionView>
  );
}

/**
 * The tile clips its content, so the check mark in its corner follows the rounded border.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  tile: {
    width: scale(96) - 2,
    height: 44,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.gray6,
    borderRadius: 6,
    backgroundColor: Colors.gray6,
  },
  chosen: {borderColor: Colors.brandA, backgroundColor: Colors.white500},
  picture: {width: 96, height: 44},
  label: {...Typography['12r'], paddingHorizontal: 6, textAlign: 'center', color: Colors.ink900},
  chosenLabel: {color: Colors.brandA},
  mark: {
    position: 'absolute',
    top: 0,
    left: 0,
    padding: 2,
    borderBottomRightRadius: 6,
    backgroundColor: Colors.brandA,
  },
});

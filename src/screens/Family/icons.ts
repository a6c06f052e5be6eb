export const FAMILY_ICONS = {
  pregnancy: require('@assets/icons/family/pregnancy.webp'),
  newborn: require('@assets/icons/family/newborn.webp'),
  boy: require('@assets/icons/family/boy.webp'),
  girl: require('@assets/icons/family/girl.webp'),
};

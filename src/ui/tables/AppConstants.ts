/** The fixed tables that screens show and send. They are read-only: mark a choice in a copy. */
export * from './breederChoices';
export * from './CageCardData';
export * from './Country';
export * from './Genotype';
export * from './genotypeAlleles';
export * from './GenotypeColor';
export * from './Images';
export * from './messages';
export * from './pedigreeChoices';
export * from './RolesPermissions';
export * from './settingsChoices';
export * from './taskChoices';
export * from './taskIcons';
export * from './treatmentUnits';

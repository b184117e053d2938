import { ThemeConstants } from '#/ui/core/ThemeConstants';

const { BUCK1COLOR, BUCK2COLOR, BUCK3COLOR, BUCK4COLOR } = ThemeConstants;
const { DOE1COLOR, DOE2COLOR, DOE3COLOR, DOE4COLOR } = ThemeConstants;

/** The colours of bucks and does on the cards. */
export const colorSchemes = {
  v1: { buck: BUCK1COLOR, doe: DOE1COLOR },
  v2: { buck: BUCK2COLOR, doe: DOE2COLOR },
  v3: { buck: BUCK3COLOR, doe: DOE3COLOR },
  v4: { buck: BUCK4COLOR, doe: DOE4COLOR },
};

import { computed, observable } from 'mobx';
import { createContext, useContext } from 'react';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { type DesignTheme, designThemeOf } from './DesignTheme';

/** Shows a part of a page in the look of another brand than the current one. */
export const DesignThemeContext = createContext<DesignTheme | undefined>(undefined);

const currentTheme = computed(() => {
  const { isBrandUnificationEnabled, primary } = LocalStorageService.readClientCapabilities();
  return designThemeOf({ isMakerOwnBrand: CurrentBrand.isMakerOwnBrand, isBrandUnificationEnabled, primary });
});

/** Takes the place of the current brand's look in the whole app; only the test build sets it. */
export const triedTheme = observable.box<DesignTheme>(undefined, { deep: false });

/** The look of the current brand. Observers follow a switch of brands by themselves. */
export function useDesignTheme(): DesignTheme {
  return useContext(DesignThemeContext) ?? triedTheme.get() ?? currentTheme.get();
}

import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { CrashLog } from '@/core/crash/CrashLog';
import { Selector } from './Selector';
import type { SelectorKind, SelectorProps } from './SelectorProps';
import { cardSelectorTexts, identificationTexts } from './selectorTexts';

/** For bank accounts, periods and ways to sort. */
export const ItemDropdownSelector = selectorOfKind(() => ({ rowTestID: 'rewardsDropDownList' }));

/** For kinds of identification, before sign-in. */
export const DropdownSelector = selectorOfKind(() => ({ rowWords: identificationTexts.identificationDropDownItem }));

/** For countries, states and the like. */
export const ExpandableSelector = selectorOfKind(() => ({ listTestID: 'editAddressCountryListViewOption' }));

export const PaymentDueDateSelector = selectorOfKind(() => ({ isFilled: true }));

export const MessageSubjectSelector = observer(function MessageSubjectSelector(props: SelectorProps) {
  const change = (subject: string) => {
    void CrashLog.log(`item.value ${props.items.findIndex(({ value }) => value === subject)}`);
    props.onChange(subject);
  };
  return <Selector isFilled {...props} onChange={change} />;
});

/** For cards, with their holders and whether they are locked. */
export const CardSelector = selectorOfKind(() => ({
  textSize: 12,
  'aria-label': cardSelectorTexts.lockUnlockCardDropdownCaretDownText,
  hint: cardSelectorTexts.lockUnlockSelectCardTitle,
  openTitle: {
    label: cardSelectorTexts.lockUnlockSelectCardTitle,
    spokenLabel: cardSelectorTexts.lockUnlockCardDropdownCaretUpText,
    testID: 'selectCardTitleKey',
  },
}));

/** `describe` is asked while drawing, so that its texts follow the bank's content. */
function selectorOfKind(describe: () => SelectorKind & Pick<SelectorProps, 'aria-label' | 'hint'>) {
  const Kind = observer(function SelectorOfKind(props: SelectorProps) {
    return <Selector {...describe()} {...props} />;
  });
  // `observer` forgets that the values that go in are those that come out.
  return Kind as <Value extends string>(props: SelectorProps<Value>) => ReactNode;
}

export const onboardingAnimations = [
  {
    title: 'Simple and\\nsecure login',
    description: 'With face and fingerprint ID,\\nlogging in becomes a snap',
    localLottie: 'assets/animations/onboard_wiz_full_nocopy_02.json',
    priority: 1,
    showInAccountSetting: 'false',
    showInLogin: 'true',
  },
  {
    title: 'Payments and\\ntransactions',
    description: 'The easiest way to manage your\\naccount, from anywhere',
    localLottie: 'assets/animations/onboard_wiz_full_nocopy_03.json',
    priority: 2,
    showInAccountSetting: 'true',
    showInLogin: 'true',
  },
  {
    title: 'All the\\nperks',
    description: 'Access your rewards, benefits\\nand offers in one place',
    localLottie: 'assets/animations/onboard_wiz_full_nocopy_04.json',
    priority: 3,
    showInAccountSetting: 'true',
    showInLogin: 'true',
  },
  {
    title: 'Safe and secure\\ncommunication',
    description: 'The easiest way to manage your\\naccount, from anywhere',
    localLottie: 'assets/animations/onboard_wiz_full_nocopy_05.json',
    priority: 4,
    showInAccountSetting: 'true',
    showInLogin: 'true',
  },
];

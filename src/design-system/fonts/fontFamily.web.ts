const files = {
  400: require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf'),
  500: require('@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf'),
  600: require('@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf'),
  700: require('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf'),
};

// Until the font has arrived, texts stand in a common one that is stretched to the same size, so that nothing moves.
const standIn = `@font-face {
  font-family: 'Poppins stand-in';
  src: local('Arial'), local('Liberation Sans'), local('Roboto');
  size-adjust: 112%; ascent-override: 94%; descent-override: 31%; line-gap-override: 9%;
}`;

const faces = Object.entries(files).map(
  ([weight, file]) =>
    `@font-face { font-family: Poppins; font-weight: ${weight}; font-display: swap; src: url('${file}'); }`,
);

const style = document.createElement('style');
style.textContent = [standIn, ...faces].join('\n');
document.head.append(style);

export const fontFamily = "Poppins, 'Poppins stand-in', sans-serif";

import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { chooseStartupLanguage } from './shell/language/choose-language';
import { i18n } from './shell/language/i18n';
import { App } from './shell/start/app';
import { installRendererErrorHandlers } from './shell/start/error-reporting';
import './styles.css';

const root = createRoot(document.getElementById('root')!);

i18n.on('languageChanged', (language) => {
  document.documentElement.lang = language;
});

function rendererStartup() {
  installRendererErrorHandlers();
  void chooseStartupLanguage(window.quorvan);
  root.render(
    <StrictMode>
      <App />
    </StrictMode>,
  );
}

if (import.meta.env.DEV && !window.quorvan) {
  // A plain browser has no main process: while developing, it gets an invented one.
  const { showWithFake } = await import('./fake/show-with-fake');
  showWithFake(root, rendererStartup);
} else {
  rendererStartup();
}

import type { LocaleTable } from '../LocaleTable';

export const biometrics: LocaleTable = {
  biometrics: 'Biométrie',
  biometricAuthentication: 'l’authentification biométrique',
  loginUsing: 'Se connecter avec {{biometricType}}',
  smallButtonLabel: 'Utiliser {{biometricTypeBlurb}}',
  iconText: 'Ou connectez-vous avec {{inputTypeBlurb}}',
  heading: 'Connectez-vous avec {{inputTypeBlurb}}',
  label: 'Activez {{biometricType}} pour accéder plus vite à votre compte',
  warning:
    'N’activez pas cette option si d’autres personnes déverrouillent votre appareil avec {{biometricType}}. Supprimez d’abord les données enregistrées ({{inputType}}) qui ne sont pas les vôtres.',
  disclaimer:
    'Toute personne dont les données ({{inputType}}) sont enregistrées sur votre appareil pourra se connecter et accéder à votre compte {{appName}}. Nous considérons que vous autorisez toute opération validée avec {{biometricType}}.',
  authenticationPrompt: 'Connectez-vous à {{appName}}',
  notAvailable:
    'La connexion biométrique n’est pas disponible sur cet appareil.\nVérifiez les réglages de l’appareil.',
  inputType: {
    face: 'visage',
    iris: 'iris',
    fingerprint: 'empreinte digitale',
    generic: 'identité biométrique',
  },
  biometricType: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'la reconnaissance faciale',
    Iris: 'la reconnaissance de l’iris',
    Fingerprint: 'l’empreinte digitale',
    None: 'Aucune',
  },
  inputTypeBlurb: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    Face: 'votre visage',
    Iris: 'votre iris',
    Fingerprint: 'votre empreinte',
    None: 'Aucune',
  },
  enableBiometricsPrompt: {
    heading: 'Connexion avec {{biometricType}}',
    label: 'Pour vous connecter encore plus vite, activez {{biometricType}}',
    button: 'Activer {{biometricType}}',
    cancel: 'Non merci, je le ferai plus tard',
  },
  errorMessages: {
    setup: {
      default:
        'Impossible d’activer {{biometricType}}. Vérifiez les réglages de votre appareil et les données biométriques enregistrées ({{inputType}}).',
      notEnrolled:
        'L’authentification biométrique n’est pas configurée sur cet appareil. Vérifiez les réglages de l’appareil.',
      tooManyAttempts: 'Trop de tentatives ont échoué. Veuillez réessayer plus tard.',
      noToken:
        'Authentification impossible. Connectez-vous avec votre e-mail et votre mot de passe, puis réessayez.',
      couldNotAuth: 'Authentification impossible. Veuillez réessayer.',
      generic: 'Désolés. Veuillez réessayer plus tard.',
      toggleError: {
        alertHeader: 'Impossible d’activer {{biometricType}}',
        alertBody:
          'Dans les réglages de votre téléphone, vérifiez que {{appName}} peut utiliser {{biometricType}}.',
        alertButton: 'OK',
      },
    },
    login: {
      cancelledByUser:
        'Authentification biométrique annulée. Vous pouvez vous connecter avec votre e-mail et votre mot de passe.',
      noToken:
        'Authentification impossible. Par sécurité, connectez-vous avec votre e-mail et votre mot de passe.',
      expiredToken:
        'Votre session a expiré. Par sécurité, connectez-vous avec votre e-mail et votre mot de passe.',
      tooManyAttempts:
        'Trop de tentatives ont échoué. Par sécurité, connectez-vous avec votre e-mail et votre mot de passe.',
      default: 'Connexion impossible. Utilisez plutôt votre e-mail et votre mot de passe.',
      generic: 'Désolés. Veuillez réessayer plus tard.',
    },
  },
  authenticationPromptCancel: 'Annuler',
};

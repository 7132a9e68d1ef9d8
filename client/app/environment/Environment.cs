/*
 * Describes the servers the client can use and holds the one in use. Table builds the choices from
 * Deployment, and AppService.Initialize makes one of them Current. Until then Current is the
 * default value, whose members answer with empty texts or null instead of failing. The static
 * addresses come from Deployment and do not depend on which environment is current.
 */
namespace Pellox.AppConfigurations;

/// <summary>
/// The member names matter beyond the code: in lower case they become Name, from which the
/// credential files get their names. Renaming a member cuts its environment off from the
/// credentials already stored.
/// </summary>
public enum EnvironmentType
{
    None, Local, DevelopDefault, Develop, Feature1, Feature2, Feature3, Feature4, Feature5, Feature6, Feature7, Staging, Review, Production,
}

/// <summary>One set of servers that the client can talk to.</summary>
public readonly record struct Environment(EnvironmentType EnvType)
{
    public const string MyUrlScheme = "quelfapp";
    public const string ClientErrorApi = "/api/client/errors";
    public const string AppSrvPort = ":8000";
    public const string CreditCardScheme = "example.korvane-creditcard";
    public const string WebWalletPort = ":4000";
    public const string CreditCardSuccessHost = "success_redirect";
    public const string CreditCardFailureHost = "fail_redirect";
    public const string CreditCardSuccessRedirectUrl = $"{CreditCardScheme}://{CreditCardSuccessHost}";
    public const string CreditCardFailureRedirectUrl = $"{CreditCardScheme}://{CreditCardFailureHost}";

    /// <summary>
    /// Current is static and would otherwise carry the old choice over a reset of the main loop.
    /// </summary>
    static Environment() => MainLoop.Resetting += () => Current = default;

    /// <summary>Empty until the start-up has chosen one.</summary>
    public static Environment Current { get; set; }

    /// <summary>
    /// Built anew at each reading, so it shows the server address as it is at that moment. An entry
    /// taken earlier keeps the address it was built with.
    /// </summary>
    public static Environment[] Table =>
    [
        new(EnvironmentType.Review)
        {
            ShortName = "-r",
            AppSrvUrl = Deployment.ReviewServerUrl,
            AndroidAdMediationKey = Deployment.Variable("REVIEW_ANDROID_AD_KEY", "7a3b90c2e"),
            IOSAdMediationKey = Deployment.Variable("REVIEW_IOS_AD_KEY", "7a3b9d41f"),
        },
        new(EnvironmentType.Production)
        {
            AppSrvUrl = Deployment.ServerUrl,
            AndroidAdMediationKey = Deployment.Variable("ANDROID_AD_KEY", "e26d0b8c4"),
            IOSAdMediationKey = Deployment.Variable("IOS_AD_KEY", "e26d0f3a7"),
        },
    ];

    public static string OfficialSiteUrl => Deployment.OfficialSiteUrl;
    public static string OfficialSiteLocaleUrl => OfficialSiteUrl + (Locale.Current.Language == LanguageType.english ? "/en/" : "");
    /// <summary>
    /// A pattern for string.Format with four places to fill, {0} in the path and the others in the
    /// query.
    /// </summary>
    public static string RealRewardUrl => OfficialSiteUrl + "/reg/sorvine-real{0}/?uid={1}&wid={2}&uk={3}";
    public static string CampaignWinnerUrl => OfficialSiteUrl + "{0}/?uid={1}&wid={2}&uk={3}";
    public static string ContactUrl => Deployment.ContactUrl;
    public static string StoreUrl => Deployment.StoreUrl;
    public static string LogModuleUrl => $"{Deployment.ServerUrl}/logs/";
    public static string LogModulePurchaseUrl => $"{LogModuleUrl}purchases/";

    /// <summary>
    /// The initializer runs only with the constructor that takes a type. A default value skips it
    /// and stays false, which tells "none chosen" from a chosen environment.
    /// </summary>
    public bool Initialized { get; } = true;
    /// <summary>
    /// For a default value this is empty rather than "none"; for Production it is "production".
    /// </summary>
    public string Name => Initialized ? EnvType.ToString().ToLowerInvariant() : "";
    public bool IsLocal => EnvType == EnvironmentType.Local;
    public bool IsProduction => EnvType == EnvironmentType.Production;

    /// <summary>The suffix that keeps its stored settings apart from those of the others.</summary>
    public string ShortName { get => field ?? ""; init; }

    /// <summary>
    /// The fallback is for the default value, whose backing field is null because no initializer
    /// has run.
    /// </summary>
    public string AppSrvUrl { get => field ?? ""; init; }

    /// <summary>The content server, unless the app server names another.</summary>
    public string DlcSrvUrl => AppSrvUrl + "/";

    /// <summary>The wallet's pages lie on the app server. A local one has them behind <see cref="WebWalletPort"/>.</summary>
    public string WebWalletUrl => AppSrvUrl;

    public string? AndroidAdMediationKey { get; init; }
    public string? IOSAdMediationKey { get; init; }
}

namespace Pellox.AppConfigurations;

/// <summary>Where this copy of the game finds the outside world. The host names the server; the rest may come from variables.</summary>
public static class Deployment
{
    static Deployment() => MainLoop.Resetting += () => IsDevelopment = false;

    /// <summary>Scheme, host and port, without a final "/". Set before the boot scene loads.</summary>
    public static string ServerUrl { get; set => field = value.TrimEnd('/'); } = "";

    /// <summary>The developers' tools are switched on.</summary>
    public static bool IsDevelopment { get; set; }

    /// <summary>The server has put its saved game aside, so the first day is to be played again.</summary>
    public static bool StartsOver { get; set; }

    /// <summary>The server has a player ready for whoever signs in, so there is no first day to play.</summary>
    public static bool HasPresetPlayer { get; set; }

    public static string ReviewServerUrl => Variable("REVIEW_SERVER", ServerUrl);
    public static string OfficialSiteUrl => Variable("SITE", "https://korvane.example");
    public static string ContactUrl => Variable("CONTACT_URL", $"{OfficialSiteUrl}/contact?lg_id=");
    public static string JapaneseFeedUrl => Variable("FEED_JA_URL", $"{OfficialSiteUrl}/posts");
    public static string EnglishFeedUrl => Variable("FEED_EN_URL", $"{OfficialSiteUrl}/en/posts");
    public static string CommunityUrl => Variable("COMMUNITY_URL", $"{OfficialSiteUrl}/community");
    public static string StoreUrl => Variable("STORE_URL", $"{OfficialSiteUrl}/download");
    public static string BuildRevision => Variable("BUILD_REVISION", "local");
    public static string BuildBranch => Variable("BUILD_BRANCH", "local");
    public static string AttributionAppToken => Variable("ATTRIBUTION_APP_TOKEN", "korvanelocal");
    public static string CrashReportUrl => Variable("CRASH_URL", $"{OfficialSiteUrl}/crashes");

    /// <summary>Each platform has its own.</summary>
    public static string CrashReportToken => Variable(
        $"{(PlatformUtility.IsStandalone ? "DESKTOP" : Device.Current.Platform)}_CRASH_TOKEN".ToUpperInvariant(), new string('0', 64));

    internal static string Variable(string name, string otherwise) =>
        System.Environment.GetEnvironmentVariable($"KORVANE_{name}") is { Length: > 0 } value ? value : otherwise;
}

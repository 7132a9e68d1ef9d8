/*
 * Holds the launch settings as static state, filled by InitIndexVersion for the content version
 * and by InitAdditionalKeyValues for the JSON. Members of the JSON pass through ReadEach to
 * ReadSetting, and a nested "chat" object goes through ReadEach once more to ReadChatSetting, so a
 * value of the wrong kind is logged and its neighbours are still read. Clear drops the version,
 * the allowed app versions, two chat spans and the unknown settings. The other values last until
 * MainLoop.Resetting.
 */
using System.Globalization;

namespace Pellox.AppConfigurations;

/// <summary>What the server says at every boot: the content version, and a few settings. Zero means "use your own default".</summary>
public static class LaunchInformation
{
    static string[] versions = [];

    /// <summary>
    /// The runtime runs this once, at the first use of the class, so the handler is subscribed a
    /// single time.
    /// </summary>
    static LaunchInformation() => MainLoop.Resetting += () =>
    {
        // Clear covers only part of the state and the lines below reset the rest. A new setting
        // must be added to one of the two places, or its value outlives a reset.
        Clear();
        (IsDisabledReview, IsEnabledLogConsole, IsSkipTitleCacheClear) = (false, false, false);
        (ChatStartPeakTime, ChatEndPeakTime, ChatOpenedPeakTimeSkipPollingCount) = (default, default, 0);
        (LimitChallengeCount, UpdateTokenPowerInterval) = (0, 0);
    };

    public static string? IndexVersion { get; private set; }

    /// <summary>Up to four letters of the content version's second part, which tell one build of the content from another.</summary>
    public static string IndexRevision => IndexVersion?.Split('_') is [_, var revision, ..] ? revision[..Math.Min(4, revision.Length)] : "";

    /// <summary>The settings that this client does not know.</summary>
    public static Dictionary<string, string> AdditionalKeyValues { get; } = [];

    public static bool IsDisabledReview { get; private set; }
    public static bool IsEnabledLogConsole { get; private set; }
    public static bool IsSkipTitleCacheClear { get; private set; }
    public static TimeSpan ChatStartPeakTime { get; private set; }
    public static TimeSpan ChatEndPeakTime { get; private set; }
    public static int ChatOpenedPeakTimeSkipPollingCount { get; private set; }
    public static int ChatOpenedPollingSpanSeconds { get; private set; }
    public static int ChatClosedCheckSpanMinutes { get; private set; }
    public static int LimitChallengeCount { get; private set; }
    public static int UpdateTokenPowerInterval { get; private set; }

    /// <summary>An empty version keeps the known one; if there is none, no content is downloaded.</summary>
    public static void InitIndexVersion(string version)
    {
        if (version.Length > 0)
            IndexVersion = version;
        else if (IndexVersion is null)
        {
            Log.Warning("Unresolved index version. Shift to local mode.");
            // The local version then counts as known: a later empty version keeps it, and a
            // non-empty one replaces it.
            IndexVersion = Indexer.LocalVersion;
        }
    }

    public static void InitAdditionalKeyValues(string jsonData)
    {
        // JSON that is not an object is refused before anything is cleared, so the earlier
        // settings stay in force.
        if (UntypedJson.Read(jsonData) is not OrderedDictionary<string, object?> settings)
        {
            Log.Error($"json Deserializeに失敗しました。\n{jsonData}");
            return;
        }
        // Only the unknown settings are emptied. A named setting that the new JSON leaves out
        // keeps its earlier value.
        AdditionalKeyValues.Clear();
        ReadEach(settings, ReadSetting);
    }

    /// <summary>The server lists the versions that may run, and this one is not among them.</summary>
    public static bool IsForceVersionUpNeeded(string currentVersion) => versions.Length > 0 && !versions.Contains(currentVersion);

    public static void Clear()
    {
        (IndexVersion, versions, ChatOpenedPollingSpanSeconds, ChatClosedCheckSpanMinutes) = (null, [], 0, 0);
        AdditionalKeyValues.Clear();
    }

    static void ReadEach(OrderedDictionary<string, object?> members, Action<string, object?> read)
    {
        foreach (var (key, value) in members)
        {
            // The try stands inside the loop so that one bad value costs only its own setting.
            // Other kinds of exception still reach the caller.
            try
            {
                read(key, value);
            }
            catch (Exception exception) when (exception is FormatException or InvalidCastException or OverflowException)
            {
                Log.Error($"The launch setting {key} is of the wrong kind.", exception);
            }
        }
    }

    static void ReadSetting(string key, object? value)
    {
        switch (key)
        {
            // "1.0, 1.1" and a line break become ["1.0", "1.1"]: the empty piece after the break
            // is dropped. An empty list makes IsForceVersionUpNeeded answer false.
            case "app_ver": versions = TextOf(value).Split([',', '\n', '\r']).Select(Squeezed).Where(text => text != "").ToArray(); break;
            // Anything but an object throws here, and the outer ReadEach logs it under "chat".
            case "chat": ReadEach(value as OrderedDictionary<string, object?> ?? throw new InvalidCastException(), ReadChatSetting); break;
            case "log": IsEnabledLogConsole = true; break;
            case "skip-cache-clear": IsSkipTitleCacheClear = true; break;
            case "disabled-review": IsDisabledReview = true; break;
            case "update-d-interval": UpdateTokenPowerInterval = NumberOf(value); break;
            case "limit-challenge-count": LimitChallengeCount = NumberOf(value); break;
            default: AdditionalKeyValues[key] = TextOf(value); break;
        }
    }

    /// <summary>
    /// Unknown chat keys are ignored, whereas ReadSetting keeps unknown keys as text.
    /// </summary>
    static void ReadChatSetting(string key, object? value)
    {
        switch (key)
        {
            case "open": ChatOpenedPollingSpanSeconds = NumberOf(value); break;
            case "close": ChatClosedCheckSpanMinutes = NumberOf(value); break;
            case "skip": ChatOpenedPeakTimeSkipPollingCount = NumberOf(value); break;
            case "pstart": ChatStartPeakTime = TimeSpan.Parse(TextOf(value), CultureInfo.InvariantCulture); break;
            case "pend": ChatEndPeakTime = TimeSpan.Parse(TextOf(value), CultureInfo.InvariantCulture); break;
        }
    }

    static string TextOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    /// <summary>
    /// Null converts to 0, the value for "use your own default". Text that is no number, or a
    /// number beyond int, throws one of the exceptions that ReadEach catches.
    /// </summary>
    static int NumberOf(object? value) => Convert.ToInt32(value, CultureInfo.InvariantCulture);

    /// <summary>
    /// White space inside the text goes too, so "1. 2" becomes "1.2".
    /// </summary>
    static string Squeezed(string text) => string.Concat(text.Where(letter => !char.IsWhiteSpace(letter)));
}

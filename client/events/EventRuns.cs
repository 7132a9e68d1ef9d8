namespace Korvane.Town.Live.GameEvent;

/// <summary>An event comes back under the same id, and what the device remembers of it by that id is then out of date.</summary>
public static class EventRuns
{
    /// <summary>Deletes these settings if they were last used while the event had other dates.</summary>
    public static void ForgetEarlierRun(this IGameEvent gameEvent, params string[] keys)
    {
        var (runKey, run) = ($"{keys[0]}Run{gameEvent.Id}", gameEvent.StartAt?.ToISOString() ?? "");
        var earlier = Settings.GetString(runKey);
        if (earlier == run)
            return;
        if (earlier != "")
            Array.ForEach(keys, Settings.DeleteKey);
        Settings.SetString(runKey, run);
    }
}

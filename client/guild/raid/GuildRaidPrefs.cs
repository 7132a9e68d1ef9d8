namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The questions that the player has switched off.</summary>
public static class GuildRaidPrefs
{
    public static int ScheduleIdForDisableShowSkipDialog
    {
        get => Settings.GetInt(PlayerPrefsKeys.ScheduleIdForDisableShowSkipDialog);
        set => Store(PlayerPrefsKeys.ScheduleIdForDisableShowSkipDialog, value);
    }

    public static bool IsSkipWeeklyCountCheckDialog
    {
        get => Settings.GetInt(PlayerPrefsKeys.SkipGuildRaidWeeklyCountCheckDialog) != 0;
        set => Store(PlayerPrefsKeys.SkipGuildRaidWeeklyCountCheckDialog, value ? 1 : 0);
    }

    /// <summary>A schedule's id comes round again, and its week must ask anew then.</summary>
    public static void ForgetOtherWeeks(int scheduleId)
    {
        if (ScheduleIdForDisableShowSkipDialog != 0 && ScheduleIdForDisableShowSkipDialog != scheduleId)
            ScheduleIdForDisableShowSkipDialog = 0;
    }

    static void Store(string key, int value)
    {
        Settings.SetInt(key, value);
        Settings.Save();
    }
}

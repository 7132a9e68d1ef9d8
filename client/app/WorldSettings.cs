namespace Pellox.AppConfigurations;

/// <summary>The world, or server shard, that this device plays in.</summary>
public static class WorldSettings
{
    public const int NotSavedWorldId = -1;

    static WorldSettings() => MainLoop.Resetting += () =>
        (MainWorldId, LoggedInWorldIds, CurrentWorldWithPlayerName, IsSelectedOptionChangeRegion) = (0, [], null, false);

    public static int MainWorldId { get; set; }

    /// <summary>An account that had no player when the worlds were listed has no main world: the one it enters becomes that.</summary>
    public static bool IsMainWorld => MainWorldId == 0 || CurrentWorldId == MainWorldId;

    /// <summary>Set before the reboot that follows a change of region, so that the title offers that region's worlds.</summary>
    public static bool IsSelectedOptionChangeRegion { get; set; }

    /// <summary>The worlds that the player has played in.</summary>
    public static int[] LoggedInWorldIds { get; set; } = [];

    /// <summary>The player's name in the current world, once it is known.</summary>
    public static string? CurrentWorldWithPlayerName { get; set; }

    /// <summary>Stored for each environment, and sent with every request.</summary>
    public static int CurrentWorldId
    {
        get => Settings.GetInt(WorldIdKey, NotSavedWorldId);
        set
        {
            Settings.SetInt(WorldIdKey, value);
            Announce(value);
        }
    }

    static string WorldIdKey
    {
        get
        {
            if (Environment.Current.Initialized)
                return PlayerPrefsKeys.WorldId;
            Log.Error("Pellox.AppConfigurations.Environment.Current.Initializedがtrueな状態でWorldIdを参照するようにしてください!!");
            return "";
        }
    }

    public static void Choose(WorldWorld world) =>
        (CurrentWorldId, CurrentWorldWithPlayerName) = (world.world_id, world.player_name is "" ? null : world.player_name);

    /// <summary>Keeps what the last list of worlds said true after a first sign-in.</summary>
    public static void OnSignedIn(string playerName) =>
        (CurrentWorldWithPlayerName, LoggedInWorldIds) = (playerName, [.. LoggedInWorldIds.Union([CurrentWorldId])]);

    public static bool IsSavedWorldId() => CurrentWorldId != NotSavedWorldId;

    public static void ClearSavedWorldId() => Settings.DeleteKey(WorldIdKey);

    public static void SetCustomHeader()
    {
        if (IsSavedWorldId())
            Announce(CurrentWorldId);
        else
            Log.Error("ワールドが設定されていません");
    }

    static void Announce(int worldId)
    {
        NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, worldId.ToString());
        ComponentLocator.GetOrNull<CrashReportHandler>()?.UpdateWorldAttribute(worldId);
    }
}

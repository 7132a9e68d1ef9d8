using System.Text.Json;

namespace Korvane.Network.Entities;

/// <summary>How far the first day has come in one world.</summary>
public sealed class ProgressInformation
{
    public int worldId;
    public string playerName = "";
    public TutorialStepType step = TutorialStepType.Start;

    /// <summary>When it was last begun or resumed; empty if never.</summary>
    public string lastUpdateAt = "";

    public bool IsTutorialEnd => step == TutorialStepType.End;
}

/// <summary>The first day is played before there is a player on the server, so this device keeps its progress, for every world.</summary>
public sealed class TutorialProgressInformation
{
    const int TutorialVersion = 1;

    public List<ProgressInformation> informationList = [];

    /// <summary>What another version has written, or what cannot be read, counts as no progress.</summary>
    public static TutorialProgressInformation Load()
    {
        if (Settings.GetInt(PlayerPrefsKeys.TutorialVersion, TutorialVersion) != TutorialVersion)
        {
            Log.Info("チュートリアルの進行度リセット");
            Clear();
        }

        Settings.SetInt(PlayerPrefsKeys.TutorialVersion, TutorialVersion);
        if (Settings.GetString(PlayerPrefsKeys.TutorialProgressInformation) is not { Length: > 0 } json)
            return new();

        try
        {
            var stored = RecordJson.Stored.Read<TutorialProgressInformation>(json);
            return new() { informationList = [.. (stored.informationList ?? []).OfType<ProgressInformation>()] };
        }
        catch (JsonException exception)
        {
            Log.Warning($"The tutorial's progress cannot be read: {exception.Message}");
            Clear();
            return new();
        }
    }

    public static void Clear() => Settings.DeleteKey(PlayerPrefsKeys.TutorialProgressInformation);

    /// <summary>Makes the world's entry if need be, and saves at once: the program may be ended at any moment.</summary>
    public static void Change(int worldId, Action<ProgressInformation> change)
    {
        var progress = Load();
        if (progress.Find(worldId) is not { } entry)
            progress.informationList.Add(entry = new() { worldId = worldId });

        change(entry);
        Settings.SetString(PlayerPrefsKeys.TutorialProgressInformation, RecordJson.Stored.Write(progress));
        Settings.Save();
    }

    /// <summary>Where the server knows a player, the first day is over.</summary>
    public static void UpdateWorldStep(PlayerUnsignedWorldListResponse response)
    {
        foreach (var world in response.PlayerWorlds)
            Change(world.world_id, entry => (entry.step, entry.playerName) = (TutorialStepType.End, world.player_name));
    }

    public ProgressInformation? Find(int worldId) => informationList.Find(entry => entry.worldId == worldId);
}

/*
 * Keeps a main volume and a sub-volume for each sound category in arrays indexed by the SoundType
 * value. Initialize reads the main volumes from the device, and the setters change one entry and
 * raise IsUpdatedVolume. The flag stays up until UnsetUpdated is called, so several changes in
 * between count as one update.
 */
namespace Pellox.Sound;

/// <summary>
/// The values are indexes into Keys, main and sub, so a new type needs an entry in all three.
/// </summary>
public enum SoundType { Bgm = 0, Se = 1, Voice = 2 }

/// <summary>
/// Each category's main volume, which the player chooses and the device keeps, and the sub-volume that features set for a while.
/// </summary>
public sealed class SoundSettings
{
    public const int DefaultVolume = 100;
    public const int MinVolume = 0;
    public const int MaxVolume = 100;

    static readonly string[] Keys = [PlayerPrefsKeys.BgmVolume, PlayerPrefsKeys.SeVolume, PlayerPrefsKeys.VoiceVolume];

    readonly int[] main = [DefaultVolume, DefaultVolume, DefaultVolume];
    /// <summary>
    /// Not stored on the device. Main 80 with sub 50 gives 80 * 50 / 10000 = 0.4 in
    /// GetMasterVolume.
    /// </summary>
    readonly int[] sub = [MaxVolume, MaxVolume, MaxVolume];

    public bool IsUpdatedVolume { get; private set; }

    public void Initialize()
    {
        foreach (var (index, key) in Keys.Index())
            main[index] = Settings.GetInt(key, DefaultVolume);
        IsUpdatedVolume = true;
    }

    public int GetMainVolume(SoundType type) => IsKnown(type) ? main[(int)type] : DefaultVolume;

    /// <summary>Main times sub-volume, from 0 to 1.</summary>
    public float GetMasterVolume(SoundType type) => main[(int)type] * sub[(int)type] / (float)(MaxVolume * MaxVolume);

    public void SetMainVolume(SoundType type, int volume)
    {
        if (!IsKnown(type))
            return;
        Settings.SetInt(Keys[(int)type], volume);
        (main[(int)type], IsUpdatedVolume) = (volume, true);
    }

    public void SetSubVolume(SoundType type, int volume)
    {
        if (IsKnown(type))
            (sub[(int)type], IsUpdatedVolume) = (volume, true);
    }

    public void UnsetUpdated() => IsUpdatedVolume = false;

    static bool IsKnown(SoundType type)
    {
        // A cast such as (SoundType)3 would index past the three entries.
        if (Enum.IsDefined(type))
            return true;
        Log.Error($"未対応のSoundType:{type}です。");
        return false;
    }
}

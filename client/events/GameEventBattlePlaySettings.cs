/*
 * Reads and writes the player's choices through Settings, each under its own key. Switches are
 * stored as numbers by Read and Write. The room conditions are kept separately for each raid type,
 * with the key built by KeyOf, and each has a switch and a value. CreateRoomEditCondition joins
 * these into what a room asks of those who enter.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>How the player likes their event battles and rooms, kept on the device.</summary>
public static class GameEventBattlePlaySettings
{
    /// <summary>
    /// These numbers are what is stored on the device, so changing them would turn the meaning of
    /// saved choices around.
    /// </summary>
    const int Off = 0;
    const int On = 1;

    /// <summary>Battles are played back; otherwise the result comes at once.</summary>
    public static bool IsOn => Read(PlayerPrefsKeys.GameEventIsBattlePlay, On);

    public static bool IsSkip => Read(PlayerPrefsKeys.GameEventIsSkip, On);
    /// <summary>
    /// On until the player chooses otherwise, whereas skipping the room conditions starts as off.
    /// </summary>
    public static bool IsAutoRoomStart => Read(PlayerPrefsKeys.GameEventIsAutoRoomStart, On);
    public static bool IsSkipRoomCondition => Read(PlayerPrefsKeys.GameEventIsSkipRoomCondition, Off);

    public static void SetIsOn(bool isOn) => Write(PlayerPrefsKeys.GameEventIsBattlePlay, isOn);
    public static void SetIsSkip(bool isOn) => Write(PlayerPrefsKeys.GameEventIsSkip, isOn);
    public static void SetIsAutoRoomStart(bool isOn) => Write(PlayerPrefsKeys.GameEventIsAutoRoomStart, isOn);
    public static void SetSkipRoomCondition(bool isOn) => Write(PlayerPrefsKeys.GameEventIsSkipRoomCondition, isOn);

    public static bool IsEnableMinTotalPowerCondition(RaidType type) =>
        Read(KeyOf(PlayerPrefsKeys.GameEventIsEnableMinTotalPowerCondition, type), Off);

    /// <summary>
    /// Changes the switch alone. The power entered earlier stays stored and is there again when the
    /// condition is turned back on.
    /// </summary>
    public static void SetEnableMinTotalPowerCondition(RaidType type, bool isOn) =>
        Write(KeyOf(PlayerPrefsKeys.GameEventIsEnableMinTotalPowerCondition, type), isOn);

    public static int MinTotalPowerConditionValue(RaidType type) =>
        Settings.GetInt(KeyOf(PlayerPrefsKeys.GameEventMinTotalPowerConditionValue, type));

    public static void SetMinTotalPowerConditionValue(RaidType type, int value) =>
        Settings.SetInt(KeyOf(PlayerPrefsKeys.GameEventMinTotalPowerConditionValue, type), value);

    public static bool IsEnablePasswordCondition(RaidType type) =>
        Read(KeyOf(PlayerPrefsKeys.GameEventIsEnablePasswordCondition, type), Off);

    public static void SetEnablePasswordCondition(RaidType type, bool isOn) =>
        Write(KeyOf(PlayerPrefsKeys.GameEventIsEnablePasswordCondition, type), isOn);

    /// <summary>
    /// Goes through GetSecret, as the setter goes through SetSecret; the two must be changed
    /// together, or a stored password can't be read back.
    /// </summary>
    public static string PasswordConditionValue(RaidType type) =>
        Settings.GetSecret(KeyOf(PlayerPrefsKeys.GameEventPasswordConditionValue, type));

    public static void SetPasswordConditionValue(RaidType type, string password) =>
        Settings.SetSecret(KeyOf(PlayerPrefsKeys.GameEventPasswordConditionValue, type), password);

    /// <summary>
    /// A value counts only while its switch is on. With a stored power of 5000 and the switch off,
    /// the room gets NotRequiredMinimumTotalBattlePoint; a password that is switched off becomes an
    /// empty string.
    /// </summary>
    public static GameEventRoomEditCondition CreateRoomEditCondition(RaidType type) => new()
    {
        required_minimum_deck_total_battle_point = IsEnableMinTotalPowerCondition(type)
            ? MinTotalPowerConditionValue(type)
            : GameEventConstants.NotRequiredMinimumTotalBattlePoint,
        required_password = IsEnablePasswordCondition(type) ? PasswordConditionValue(type) : "",
    };

    // By number: that is how they are stored on the players' devices.
    static string KeyOf(string pattern, RaidType type) => string.Format(pattern, (int)type);
    /// <summary>
    /// The fallback applies while nothing is stored: IsOn then reads 1 and is true. Any stored
    /// number other than 1 reads as off.
    /// </summary>
    static bool Read(string key, int fallback) => Settings.GetInt(key, fallback) == On;
    static void Write(string key, bool isOn) => Settings.SetInt(key, isOn ? On : Off);
}

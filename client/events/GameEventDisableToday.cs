/*
 * Keeps one stored record of the confirmations switched off for the day. Questions load it and
 * look; setters go through Change, which loads it afresh, alters it and writes it back with the
 * time. Raid ids are grouped by raid type, so equal ids of different types don't get mixed up.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The questions that the player has had enough of for today, in this world. The day's change deletes the record.</summary>
public static class GameEventDisableToday
{
    public static bool IsDisableTodayForRaidBossSingleBattleConfirm => Load().disableTodayForRaidBossSingleBattleConfirm;

    public static bool IsDisableTodayForDeckBonusConfirm(RaidType raidType, int raidId) => IdsOf(Load(), raidType).Contains(raidId);

    public static void SetDisableTodayForRaidBossSingleBattleConfirm(bool isOn) =>
        Change(info => info.disableTodayForRaidBossSingleBattleConfirm = isOn);

    /// <summary>
    /// Removing first keeps an id in the list once, however often it is set, and is all that
    /// switching off needs.
    /// </summary>
    public static void SetDisableTodayForDeckBonusConfirm(RaidType raidType, int raidId, bool isOn) => Change(info =>
    {
        IdsOf(info, raidType).Remove(raidId);
        if (isOn)
            IdsOf(info, raidType).Add(raidId);
    });

    /// <summary>
    /// With nothing stored yet, an empty record stands in, in which no question is switched off.
    /// </summary>
    static GameEventDisableTodayInfo Load() =>
        PlayerPrefsJson.GetPrefs<GameEventDisableTodayInfo>(PlayerPrefsKeys.GameEventDisableToday) ?? new();

    static void Change(Action<GameEventDisableTodayInfo> change)
    {
        var info = Load();
        change(info);
        // Stamped with the server's time, not the device's, at every change.
        info.dateText = ServerDateTime.Now.ToISOString();
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.GameEventDisableToday, info);
        Settings.Save();
    }

    /// <summary>
    /// Adds an empty group for a type that has none, so callers get a list they can change. After a
    /// mere question that group is lost with the loaded copy; within Change it is saved.
    /// </summary>
    static List<int> IdsOf(GameEventDisableTodayInfo info, RaidType raidType)
    {
        var kinds = info.deckBonusConfirmInfo.disableTodayRaidIds;
        if (kinds.Find(kind => kind.raidType == raidType) is not { } found)
            kinds.Add(found = new() { raidType = raidType });
        return found.raidIds;
    }

    sealed class GameEventDisableTodayInfo
    {
        public bool disableTodayForRaidBossSingleBattleConfirm;
        public DisableTodayForDeckBonusConfirmInfo deckBonusConfirmInfo = new();
        public string dateText = "";
    }

    sealed class DisableTodayForDeckBonusConfirmInfo
    {
        public List<DisableTodayRaidIdsForRaidType> disableTodayRaidIds = [];
    }

    sealed class DisableTodayRaidIdsForRaidType
    {
        public RaidType raidType;
        public List<int> raidIds = [];
    }
}

using Korvane.Town.Live.GameEvent;

namespace Korvane;

/// <summary>Always names the event that is selected.</summary>
public sealed class GameEventTopProperties : GameEventViewProperties
{
    public const string ViewName = "TownGameEventTop";

    // A kind's own panel is up, or is to come up, in place of the posters.
    public bool IsActiveRankingEvent { get; set; }
    public bool IsActiveRaidBoss { get; set; }

    public bool IsSelectedRaid => RaidId > 0;

    public static GameEventTopProperties OfRaidBoss(int raidBossId) =>
        new() { RaidType = RaidType.raid_boss, RaidId = raidBossId, RaidMode = RaidMode.multi, IsActiveRaidBoss = true };
}

namespace Korvane;

public sealed class GameEventTopProperties : Properties
{
    public int RaidId { get => Get<int>("KeyRaidId"); set => Set("KeyRaidId", value); }
    public RaidType RaidType { get => Get<RaidType>("KeyRaidType"); set => Set("KeyRaidType", value); }
    public RaidMode RaidMode { get => Get<RaidMode>("KeyRaidMode"); set => Set("KeyRaidMode", value); }
    public bool IsActiveRaidBoss { get; set; }

    public static GameEventTopProperties OfRaidBoss(int raidBossId) =>
        new() { RaidType = RaidType.raid_boss, RaidId = raidBossId, RaidMode = RaidMode.multi, IsActiveRaidBoss = true };
}

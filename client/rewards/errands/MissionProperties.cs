/*
 * Typed access to the values that a caller hands to the errand dialogs, each kept under a string
 * key. The getter and setter of a property must use the same key, which need not match the
 * property's name. The reward arrays fall back to empty ones, so a dialog can list them without a
 * null check.
 */
namespace Korvane.Town.Mission;

public sealed class TownMissionDialogProperties : Properties
{
    /// <summary>Closing leads to the stage.</summary>
    public bool IsFromBattle { get => Get<bool>("KeyIsFromBattle"); set => Set("KeyIsFromBattle", value); }

    /// <summary>
    /// Makes the dialog start on the daily tab, ahead of what IsFromMultiPvpEntry would choose.
    /// </summary>
    public bool IsFromMissionPassTop { get => Get<bool>("KeyIsFromMissionPassTop"); set => Set("KeyIsFromMissionPassTop", value); }

    /// <summary>Closing leads back to the Lamp Round's entry.</summary>
    public bool IsFromMultiPvpEntry { get => Get<bool>("KeyIsMultiPvpEntry"); set => Set("KeyIsMultiPvpEntry", value); }
}

public sealed class TownMissionSummaryDialogProperties : Properties
{
    /// <summary>
    /// When null, the summary lists no steps.
    /// </summary>
    public MissionListEntity? Mission { get => Get<MissionListEntity>("KeyMission"); set => Set("KeyMission", value); }
}

public sealed class TownMissionTotalBonusDialogProperties : Properties
{
    public MissionRewardData[] Rewards { get => Get<MissionRewardData[]>("KeyRewards", []); set => Set("KeyRewards", value); }
    /// <summary>
    /// Selects MissionPassRewards in place of Rewards, unless IsDailyChargeBonus is set too, which
    /// goes first.
    /// </summary>
    public bool IsMissionPass { get => Get<bool>("KeyIsMissionPass"); set => Set("KeyIsMissionPass", value); }
    public bool IsMissionPassPremium { get => Get<bool>("KeyIsMissionPasspremium"); set => Set("KeyIsMissionPasspremium", value); }

    public MissionPassReward[] MissionPassRewards
    {
        get => Get<MissionPassReward[]>("KeyMissionPassRewards", []);
        set => Set("KeyMissionPassRewards", value);
    }

    public bool IsDailyChargeBonus { get => Get<bool>("KeyIsDailyChargeBonus"); set => Set("KeyIsDailyChargeBonus", value); }

    public ItemEntity[] DailyChargeBonusRewards
    {
        get => Get<ItemEntity[]>("KeyDailyChargeBonusRewards", []);
        set => Set("KeyDailyChargeBonusRewards", value);
    }
}

namespace Korvane.Network.Entities;

/// <summary>The passes that the player holds, with their buffs, and those on offer.</summary>
public sealed class StageUpPassEntity(StageUpPassPlayerPass[] passes) : Entity<StageUpPassEntity>
{
    readonly List<StageUpPassPlayerPass> activePasses = [.. passes];
    readonly HashSet<int> viewedPeriodGroupIds = [];

    public IReadOnlyList<StageUpPassPlayerPass> ActivePasses => activePasses;
    public StageUpPassPassGroup[] PassGroups { get; private set; } = [];

    /// <summary>A group sold out, so the list must be asked for again.</summary>
    public bool IsNeedUpdatePassGroupList { get; private set; }

    /// <summary>The home answer has told of the stage-up period.</summary>
    public bool IsExist { get; private set; }

    public DateTimeOffset LatestPassStartAt { get; private set; }
    public int[] StageUpPassPeriodPassGroupIds { get; private set; } = [];
    public bool HasStageUpPeriod => StageUpPassPeriodPassGroupIds.Length > 0;
    public bool HasCanReceiveDailyBonus => activePasses.Exists(pass => !pass.is_daily_bonus_received);
    public bool HasUnreceivedDailyReward => PassGroups.Any(group => group.is_daily_bonus_receive);
    public bool IsEnableAdvertisementSkip => BuffsOf(StageUpPassBuffType.advertisement_skip).Any();
    public bool IsValidStartAt => ServerDateTime.IsValidStartAtNotDefault(LatestPassStartAt);
    public bool IsBadgeOnHomeButton => IsNotViewStartStageUpPassPeriod || IsNotViewStageUpPassPeriodPassGroupIds;

    /// <summary>The pass screen has not been opened since the period began.</summary>
    public bool IsNotViewStartStageUpPassPeriod =>
        IsValidStartAt && LatestPassStartAt > ServerDateTime.ParseOrDefault(Settings.GetString(PlayerPrefsKeys.StageUpPassDialogOpen));

    /// <summary>The period has offers, and the pass screen has not been opened today.</summary>
    public bool IsNotViewStageUpPassPeriodPassGroupIds =>
        HasStageUpPeriod && Settings.GetString(PlayerPrefsKeys.StageUpPassDialogOpenToday) == "";

    public int GetBuffValue(StageUpPassBuffType type) => BuffsOf(type).Sum(buff => buff.BuffValue);

    /// <summary>Whether the group is offered in this period and has not been looked at since the last visit home.</summary>
    public bool HasStageUpPassPeriodPassGroupId(int id) => !viewedPeriodGroupIds.Contains(id) && StageUpPassPeriodPassGroupIds.Contains(id);

    public void PushPurchaseGroupId(int id) => viewedPeriodGroupIds.Add(id);

    public void Update(string latestStageUpPassOpenAt, int[] periodPassGroupIds)
    {
        if (ServerDateTime.ParseOrDefault(latestStageUpPassOpenAt) is var openAt && !openAt.IsDefault())
            LatestPassStartAt = openAt;
        (StageUpPassPeriodPassGroupIds, IsExist) = (periodPassGroupIds, true);
        viewedPeriodGroupIds.Clear();
    }

    public void Update(StageUpPassPassGroup[] passGroups) => (PassGroups, IsNeedUpdatePassGroupList) = (passGroups, false);

    public void Update(StageUpPassPassGroup passGroup)
    {
        var index = Array.FindIndex(PassGroups, held => held.pass_group_id == passGroup.pass_group_id);
        if (index >= 0)
        {
            PassGroups[index] = passGroup;
            IsNeedUpdatePassGroupList |= passGroup.IsSoldOutAllPass();
            TownBroker.Current.Publish(new UpdatePassGroupMessage(passGroup));
        }
        if (passGroup.PassList is { } passList)
            UpdateActivePasses(passList);
    }

    /// <summary>A pass that has run out stays until the next sign-in.</summary>
    public void UpdateActivePasses(StageUpPassPass[] passList)
    {
        foreach (var pass in passList.Where(pass => pass.is_pass_active))
        {
            if (activePasses.FirstWith(active => active.pass_id, pass.pass_id) is not { } held)
                activePasses.Add(held = new() { pass_id = pass.pass_id });
            held.is_daily_bonus_received = pass.is_daily_bonus_received;
            held.UpdateExpireAt(pass.pass_expire_at);
        }
        Broker.Default.Publish(new UpdateActiveStageUpPassMessage());
    }

    IEnumerable<StageUpPassBuffData> BuffsOf(StageUpPassBuffType type) =>
        activePasses.SelectMany(pass => pass.StageUpPass?.Buffs ?? []).Where(buff => buff.BuffType == type);
}

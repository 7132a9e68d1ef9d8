/*
 * Passes values into the war's views and keeps their state there. What goes through Get and Set
 * lies under string keys, so a key must read the same in both accessors. RankingModels,
 * UpdateOwnerSiteId and FocusSiteId are plain C# properties and bypass that keyed store.
 */
namespace Pellox.Town.Live.Gvg;

public class GvgMapProperties : Properties
{
    public int BattleGroupId { get => Get<int>("BattleGroupIdKey"); set => Set("BattleGroupIdKey", value); }

    /// <summary>The site whose detail is open, or 0.</summary>
    public int SelectedSiteId { get => Get<int>("SelectedSiteIdKey"); set => Set("SelectedSiteIdKey", value); }

    public bool IsFinishInitializeStep
    {
        // The flag is stored as a number: true is written as 1 and false as 0, and a read takes
        // whatever is not 0 as true.
        get => Get<int>("IsFinishInitializeStepKey") != 0;
        set => Set("IsFinishInitializeStepKey", value ? 1 : 0);
    }
}

public sealed class TownGvgMemberSelectProperties : GvgMapProperties
{
    /// <summary>None while the screen is closed.</summary>
    public OpenMemberSelectMessage? OpenMessage
    {
        get => Get<OpenMemberSelectMessage>("KeyOpenMessage");
        set => Set("KeyOpenMessage", value);
    }

    /// <summary>
    /// Both guilds are noted when the screen opens, and TownGvgMemberSelectLayer compares them with
    /// the site's on resume to see whether the contest is still the same.
    /// </summary>
    public int AttackGuildId { get => Get<int>("KeyAttackGuildId"); set => Set("KeyAttackGuildId", value); }
    public int DefenseGuildId { get => Get<int>("KeyDefenseGuildId"); set => Set("KeyDefenseGuildId", value); }
}

public class TownGvgBattleStatusProperties : Properties
{
    public int SiteId { get => Get<int>("KeySiteId"); set => Set("KeySiteId", value); }
}

public sealed class TownGvgTeamListProperties : TownGvgBattleStatusProperties
{
    public bool IsAttacker { get => Get<bool>("KeyIsAttacker"); set => Set("KeyIsAttacker", value); }
}

public sealed class TownGvgInformationProperties : Properties
{
    public int BattleGroupId { get => Get<int>("BattleGroupIdKey"); set => Set("BattleGroupIdKey", value); }
}

public sealed class TownGvgClassRankingDialogProperties : Properties
{
    public GvgClassGroupType SelectClassGroupType
    {
        get => Get<GvgClassGroupType>("KeySelectClassGroupType");
        set => Set("KeySelectClassGroupType", value);
    }

    public GvgLeagueRanking[] RankingModels { get; init; } = [];
}

public sealed class TownGvgWeeklyRewardDialogProperties : Properties
{
    public GvgClassGroupType ClassGroupType { get => Get<GvgClassGroupType>("KeyClassGroupType"); set => Set("KeyClassGroupType", value); }
}

/// <summary>Tells the map that a screen has closed because this square changed hands.</summary>
public sealed class PopAutoCloseProperties : Properties
{
    public int UpdateOwnerSiteId { get; init; }
}

public sealed class PopLandmarkListDialogProperties : Properties
{
    /// <summary>
    /// Id 0 stands for no focus, so this follows from FocusSiteId and cannot disagree with it.
    /// </summary>
    public bool IsFocus => FocusSiteId != 0;
    public int FocusSiteId { get; set; }
}

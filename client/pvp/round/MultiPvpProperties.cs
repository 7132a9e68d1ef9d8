/*
 * Holds the values that views of the round hand to each other: some sets go in with a pushed view,
 * while the two Pop sets come back to the map as an answer when it resumes. Values that use Get
 * and Set are held under a string key, the others in plain properties. The records at the end are
 * broker messages, not view data.
 */
namespace Korvane.Town.MultiPvp;

public sealed class PopMultiPvpMapFocusSiteProperties : Properties
{
    public int FocusSiteId { get; set; }
    public bool IsShowDetail { get; set; }
}

/// <summary>For a lamp's own screen, and for its history.</summary>
public class TownMultiPvpSiteDetailProperties : Properties
{
    public int SiteId { get => Get<int>("KeySiteId"); set => Set("KeySiteId", value); }
}

/// <summary>
/// SiteId is inherited, so it is stored here under the same key as in the base.
/// </summary>
public sealed class TownMultiPvpTeamSelectLayerProperties : TownMultiPvpSiteDetailProperties
{
    public bool IsFromSiteDetail { get => Get<bool>("KeyIsFromSiteDetail"); set => Set("KeyIsFromSiteDetail", value); }
}

public sealed class PopTownMultiPvpTeamSelectLayerProperties : Properties
{
    public MultiPvpSiteDetail? SiteDetail { get; set; }
    public int SiteId { get; set; }
    public bool IsAttack { get; set; }

    /// <summary>0 if no team was chosen.</summary>
    public int VoiceSubUnitId { get; set; }

    public bool IsClickedCloseFromMap { get; set; }
}

public sealed class MultiPvpSiteListProperties : Properties
{
    /// <summary>
    /// Stored as an int: the setter writes 1 or 0, and any number but 0 reads as true.
    /// </summary>
    public bool IsOwnerSiteOnly { get => Get<int>("IsOwnerSiteOnly") != 0; set => Set("IsOwnerSiteOnly", value ? 1 : 0); }
    public int FilterSiteId { get => Get<int>("FilterSiteId"); set => Set("FilterSiteId", value); }
    public int AvatarId { get => Get<int>("AvatarId"); set => Set("AvatarId", value); }
}

public sealed class MultiPvpSituationProperties : Properties
{
    public MultiPvpMultiPvpTopLog[] ResultSiteModels { get; set; } = [];
    public MultiPvpSiteEntry[] DefenseSiteModels { get; set; } = [];
}

public readonly record struct ClickMultiPvpNotificationWindowMessage(int SiteId);
public readonly record struct MultiPvpClickTeamCellMessage(bool IsAttack);
public readonly record struct MultiPvpClickReleaseTeamMessage(MultiPvpTeamCellModel Model);

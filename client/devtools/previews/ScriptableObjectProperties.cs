using Korvane.Town.Breed;

namespace Pellox.Development;

/// <summary>Made-up contents for a screen that takes long to reach. Its layout sets them, and the button beside it shows them.</summary>
public abstract class ScriptableObjectProperties : Component
{
    public CommonPushButton button = null!;

    public abstract string ViewName { get; }
    public abstract Properties Properties { get; }

    /// <summary>Makes up the entities that the screen reads.</summary>
    public virtual void OnBeforeInjectProperties() { }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        OnBeforeInjectProperties();
        ViewDirector.Current.Push(ViewName, Properties);
    });
}

/// <summary>For a screen that needs one number.</summary>
public sealed class NumberScriptableProperties : ScriptableObjectProperties
{
    public string view = "";
    public string key = "";
    public int number;

    public override string ViewName => view;
    public override Properties Properties => new() { [key] = number };
}

/// <summary>The first performers of the troupe stand in.</summary>
public sealed class BreedSkillListScriptableProperties : ScriptableObjectProperties
{
    public bool hasPartner;

    public override string ViewName => "TownBreedSkillList";

    public override Properties Properties =>
        new TownBreedSkillListProperties { BaseUnit = Unit(0)!, PartnerUnit = hasPartner ? Unit(1) : null };

    static UnitPlayerSubUnit? Unit(int index) => EntityRepository.Get<PlayerUnitEntity>().SubUnits.ElementAtOrDefault(index);
}

public sealed class ArchiveCharacterRankUpScriptableProperties : ScriptableObjectProperties
{
    public int subUnitId;

    public override string ViewName => "TownArchiveCharacterRankUp";

    public override Properties Properties => new TownArchiveCharacterRankUpProperties
    {
        CharacterId = SubUnit.CharacterId,
        SubUnitId = subUnitId,
        CharacterName = SubUnit.Character?.Name ?? "",
        BeforeTitle = MasterDataManager.Current.CharacterRank[0].Name,
        AfterTitle = MasterDataManager.Current.CharacterRank[1].Name,
        Content = LocalizationText.Get("dev.previews"),
    };

    SubUnitData SubUnit => MasterDataManager.Current.SubUnit.First(row => row.Id == subUnitId);
}

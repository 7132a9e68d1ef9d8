/*
 * Carries choices between the breeding screen and the dialogs around it. The types whose names
 * begin with Pop bring an answer back; the others are what a dialog is opened with. Ids and flags
 * are kept under string keys, while units, item arrays and callbacks are plain properties.
 */
namespace Korvane.Town.Breed;

public class TownBreedProperties : Properties
{
    public int BasePlayerSubUnitId { get => Get<int>("KeyBasePlayerSubUnitId"); set => Set("KeyBasePlayerSubUnitId", value); }
}

public sealed class BreedPartnerSelectProperties : TownBreedProperties;

public sealed class PopBreedPartnerSelectProperties : Properties
{
    /// <summary>0 if nobody was chosen.</summary>
    public int SelectedPlayerSubUnitId
    {
        get => Get<int>(nameof(SelectedPlayerSubUnitId));
        set => Set(nameof(SelectedPlayerSubUnitId), value);
    }
}

/// <summary>
/// Reads as an empty array when nothing was set, so callers can count or match it without a null
/// check. The answer type below derives from it and so shares its key.
/// </summary>
public class BreedFragmentSelectProperties : Properties
{
    /// <summary>One for each filled slot, in their order.</summary>
    public int[] SelectedSubUnitIds { get => Get<int[]>("KeySelectedSubUnitIds", []); set => Set("KeySelectedSubUnitIds", value); }
}

public sealed class PopBreedFragmentSelectProperties : BreedFragmentSelectProperties;

public sealed class BreedTalentTypeItemSelectProperties : Properties
{
    public UnitTalentType BaseUnitTalentType { get => Get<UnitTalentType>("BaseUnitTalentType"); set => Set("BaseUnitTalentType", value); }
    public int SelectItemId { get => Get<int>("SelectItemId"); set => Set("SelectItemId", value); }
}

public sealed class PopBreedTalentTypeItemSelectProperties : Properties
{
    /// <summary>0 for none.</summary>
    public int SelectItemId { get => Get<int>("SelectItemId"); set => Set("SelectItemId", value); }
}

public class TownBreedSkillListProperties : Properties
{
    /// <summary>
    /// Starts as a blank unit and not as null, so forgetting to set it raises no error but shows an
    /// empty unit.
    /// </summary>
    public UnitPlayerSubUnit BaseUnit { get; set; } = new();
    public UnitPlayerSubUnit? PartnerUnit { get; set; }
    public bool HasPartner => PartnerUnit is not null;
}

public sealed class BreedProbabilityDialogProperties : TownBreedSkillListProperties
{
    /// <summary>
    /// 0 stands for no item, as in TownBreedLayer, which passes its own selection on unchanged.
    /// </summary>
    public int SelectTalentTypeBonusItemId
    {
        get => Get<int>("SelectTalentTypeBonusItemId");
        set => Set("SelectTalentTypeBonusItemId", value);
    }
}

public sealed class BreedConfirmDialogProperties : Properties
{
    /// <summary>
    /// The whole price, which BreedCostModel spreads over the items the player holds.
    /// </summary>
    public long Quantity { get => Get<long>("KeyQuantity"); set => Set("KeyQuantity", value); }
    /// <summary>
    /// The kind of unit, not the id of an owned one; the cost model uses it to find the item that
    /// pays for this kind alone.
    /// </summary>
    public int SubUnitId { get => Get<int>("KeySubUnitId"); set => Set("KeySubUnitId", value); }

    public bool IsCommentUnitFragmentUsed
    {
        get => Get<bool>("KeyIsCommentUnitFragmentUsed");
        set => Set("KeyIsCommentUnitFragmentUsed", value);
    }

    /// <summary>
    /// Run when the middle button is pressed; null makes that button do nothing more.
    /// </summary>
    public Action? CenterButtonAction { get; set; }
}

public sealed class PopBreedConfirmDialogProperties : Properties
{
    public bool IsOk { get => Get<bool>("KeyIsOk"); set => Set("KeyIsOk", value); }
    /// <summary>
    /// Filled in even when IsOk is false, so check IsOk before spending these.
    /// </summary>
    public ItemEntity[] ConsumeItemEntities { get; set; } = [];
}

/*
 * Carry the arguments and results of the two dialogs for forgetting skills. The removal dialog
 * takes a unit and hands back an updated one; its confirmation takes the cost and the chosen
 * skills and hands back a yes or no.
 */
namespace Korvane.Town.Member.Skill;

public sealed class MemberSkillRemoveProperties : Properties
{
    public UnitPlayerSubUnit? Unit { get; set; }
}

public sealed class PopMemberSkillRemoveProperties : Properties
{
    /// <summary>None unless something was forgotten.</summary>
    public UnitPlayerSubUnit? UpdatedUnit { get; set; }
}

public sealed class MemberSkillRemoveConfirmProperties : Properties
{
    public ItemType ItemType { get => Get<ItemType>("KeyItemType"); set => Set("KeyItemType", value); }
    public int ItemId { get => Get<int>("KeyItemId"); set => Set("KeyItemId", value); }
    public long ItemQuantity { get => Get<long>("KeyItemQuantity"); set => Set("KeyItemQuantity", value); }
    public PassiveSkillData[] RemovePassiveSkills { get; set; } = [];
}

public sealed class PopMemberSkillRemoveConfirmProperties : Properties
{
    /// <summary>
    /// Stays false until the confirm button sets it, so closing the dialog otherwise counts as no.
    /// </summary>
    public bool IsConfirmOk { get; set; }
}

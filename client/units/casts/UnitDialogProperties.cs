namespace Korvane.Town.Member;

public enum UnitDialogDisplayMode { Edit, EditRemovable }

public sealed class TownMemberUnitDialogProperties : PartyBonusProperties
{
    public UnitDialogDisplayMode DisplayMode { get => Get<UnitDialogDisplayMode>("KeyDisplayMode"); set => Set("KeyDisplayMode", value); }

    /// <summary>The text over the list; by default it asks who stands in the place.</summary>
    public string TitleKey { get => Get("KeyTitleKey", "picker.title"); set => Set("KeyTitleKey", value); }

    /// <summary>The text that says why the disabled units can't be chosen.</summary>
    public string DisabledNoteKey { get => Get("KeyDisabledNoteKey", "picker.last"); set => Set("KeyDisabledNoteKey", value); }

    public BaseDeck? Deck { get => Get<BaseDeck>("KeyDeck"); set => Set("KeyDeck", value); }

    /// <summary>Who is in the place now.</summary>
    public int[] SelectedUnitIds { get => Get<int[]>("KeySelectedUnitIds", []); set => Set("KeySelectedUnitIds", value); }

    public int[] DisabledUnitIds { get => Get<int[]>("KeyDisabledUnitIds", []); set => Set("KeyDisabledUnitIds", value); }
    public bool IsBonusIgnored { get => Get("KeyIsBonusIgnored", true); set => Set("KeyIsBonusIgnored", value); }

    /// <summary>Nobody is told that the wings will move up.</summary>
    public bool DisablePromotionDialog { get => Get<bool>("KeyDisablePromotionDialog"); set => Set("KeyDisablePromotionDialog", value); }

    public bool IsAllowEmptyDeck { get => Get<bool>("KeyIsAllowEmptyDeck"); set => Set("KeyIsAllowEmptyDeck", value); }
}

public sealed class TownMemberUnitDialogExitProperties : Properties
{
    public UnitDialogDisplayMode DisplayMode { get => Get<UnitDialogDisplayMode>("KeyDisplayMode"); set => Set("KeyDisplayMode", value); }

    /// <summary>The player's own id of the chosen unit; 0 empties the place.</summary>
    public int UnitId { get => Get<int>("KeyUnitId"); set => Set("KeyUnitId", value); }
}

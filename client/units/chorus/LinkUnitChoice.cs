/*
 * Holds the edit of one place in a chorus: who is in it, who could be, and whether that differs
 * from the start. The constructor copies the deck's link ids into an array of full length and
 * builds the models from it. Select changes the array and the marks, writes the filled ids to the
 * deck and works out again who may be picked. Storing or undoing the edit is left to the layers.
 */
namespace Korvane.Town.Member.LinkSkill;

/// <summary>The choice for one place of a chorus. Each change is written into the deck at once, so that its Harmonies follow.</summary>
public sealed class LinkUnitChoice
{
    readonly ILinkUnitDeck deck;
    readonly int cellIndex;
    readonly int[] editLinkPlayerSubUnitIds;
    readonly int selectedPlayerSubUnitId;

    public LinkUnitChoice(ILinkUnitDeck deck, int cellIndex)
    {
        (this.deck, this.cellIndex) = (deck, cellIndex);
        // Places past the end of the deck's list read as 0, so cellIndex may lie beyond the last
        // filled place, but it must stay below the slot count.
        editLinkPlayerSubUnitIds =
            [.. Enumerable.Range(0, EntityRepository.Get<DeckEntity>().MaxDeckLinkUnitSlotCount())
                .Select(deck.LinkPlayerSubUnitIds.ElementAtOrDefault)];
        selectedPlayerSubUnitId = editLinkPlayerSubUnitIds[cellIndex];
        var billing = CommonSettingType.link_skill_condition_breakthrough_count.ToValue();
        Models = [.. EntityRepository.Get<PlayerUnitEntity>().SubUnits.Where(unit => unit.character.breakthrough >= billing)
            .Select(ModelOf)];
        UpdateSelectable();
    }

    /// <summary>Everybody who has the Billing for it.</summary>
    public LinkUnitModel[] Models { get; }

    public LinkUnitModel? CurrentModel => Array.Find(Models, model => model.IsSelect);
    public int CurrentSelectPlayerSubUnitId => editLinkPlayerSubUnitIds[cellIndex];
    public int SelectCount => editLinkPlayerSubUnitIds.Count(id => id != UnitConstants.EmptyUnitId);
    public int MaxSelectCount => editLinkPlayerSubUnitIds.Length;
    public bool IsDirty => selectedPlayerSubUnitId != CurrentSelectPlayerSubUnitId;

    public bool IsLinked(LinkUnitModel model) => editLinkPlayerSubUnitIds.Contains(model.Unit!.id);

    /// <summary>With nobody the place is emptied, and those after it move up.</summary>
    public void Select(LinkUnitModel? model)
    {
        // The old mark goes first: CurrentModel takes the first marked model, which could
        // otherwise be the new one.
        CurrentModel?.IsSelect = false;
        model?.IsSelect = true;
        editLinkPlayerSubUnitIds[cellIndex] = model?.Unit!.id ?? UnitConstants.EmptyUnitId;
        // The deck gets no gaps, but the array keeps them: clearing place 1 of [11, 12, 13] sends
        // [11, 13], and then choosing 14 sends [11, 14, 13].
        deck.SetLinkUnits([.. editLinkPlayerSubUnitIds.Where(id => id != UnitConstants.EmptyUnitId)]);
        UpdateSelectable();
    }

    LinkUnitModel ModelOf(UnitPlayerSubUnit unit)
    {
        var placed = deck.TeamUnits.FirstWith(member => member.PlayerSubUnitId, unit.id);
        var (isLinked, isSelect) = (editLinkPlayerSubUnitIds.Contains(unit.id), unit.id == selectedPlayerSubUnitId);
        TeamInfo? place = placed is not null && deck.IsShowTeamInfo ? new(placed.TeamType, placed.TeamPosition)
            : isLinked ? new(TeamType.Waiting, 0, IsLinkUnit: true)
            : null;
        // IsEditable is fixed here, so the unit that held this place at the start can be picked
        // again after it is cleared.
        return new(unit, place) { IsSelect = isSelect, IsEditable = isSelect || (placed is null && !isLinked) };
    }

    // A chorus takes each performer only once, however many copies there are.
    void UpdateSelectable()
    {
        // The chosen unit counts as taken too: while a copy of performer 7 is here, other copies
        // of 7 cannot be picked until it is cleared.
        var taken = Models.Where(IsLinked).Select(model => model.Unit!.character.unit_id).ToHashSet();
        foreach (var model in Models)
            model.IsSelectable = model.IsEditable && (model.IsSelect || !taken.Contains(model.Unit!.character.unit_id));
    }
}

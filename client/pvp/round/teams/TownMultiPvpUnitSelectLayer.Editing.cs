/*
 * Edits the cast: choosing a place, filling or emptying it, filling the rest automatically, and
 * leaving by cancel or decide. The slots array is the draft and selectedIndex the place that the
 * next clicked unit takes; changes to either end in Redraw. Build drops the draft and shows the
 * stored cast again.
 */
using Korvane.Town.Member;

namespace Korvane.Town.MultiPvp;

// Filling the places from the troupe.
public sealed partial class TownMultiPvpUnitSelectLayer
{
    public MultiPvpUnitSelectAllUnitList allUnitList = null!;
    public CommonPushButton editButton = null!;
    public CommonPushButton cancelButton = null!;
    public CommonPushButton decideButton = null!;
    public CommonPushButton clearButton = null!;
    public CommonPushButton autoSelectButton = null!;

    int selectedIndex;

    bool IsEditing => Node.HasState("editing");
    /// <summary>
    /// Compares sets of ids, so moving units between places is no change.
    /// </summary>
    bool IsChanged => !Placed.Select(unit => unit.id).ToHashSet().SetEquals(Stored.Select(unit => unit.id));

    void InitializeEditing()
    {
        allUnitList.onClickUnit.AddListener(Place);
        editButton.OnClickUp.AddListener(() => OnClickSlot(0));
        cancelButton.OnClickUp.AddListener(OnClickCancel);
        decideButton.OnClickUp.AddListener(OnClickDecide);
        clearButton.OnClickUp.AddListener(() => SetUnits([]));
        // Placed units stay and the strongest of the rest fill the gaps, leaving out link units:
        // with 15 of 20 places filled, the best 5 are added. SetUnits then sorts them all
        // together, so placed units may move.
        autoSelectButton.OnClickUp.AddListener(() => SetUnits(Placed.Concat(Owned
            .ExceptBy(Placed.Select(unit => unit.id).Concat(linkUnitDeck.LinkPlayerSubUnitIds), unit => unit.id)
            .OrderByDescending(unit => unit.character.total_battle_point).Take(slots.Length - Placed.Length))));
    }

    /// <summary>
    /// The first click only enters editing, with the cursor where SetUnits left it. After that, a
    /// click on the cursor's place empties it and a click elsewhere moves the cursor.
    /// </summary>
    void OnClickSlot(int index)
    {
        if (!CanDeckEdit)
        {
            this.ShowToast(Comment);
            return;
        }
        if (!IsEditing)
            Node.SetState("editing", true);
        else if (index == selectedIndex)
            slots[index] = null;
        else
            selectedIndex = index;
        Redraw();
    }

    void Place(UnitPlayerSubUnit unit)
    {
        if (slots.Any(placed => placed?.id == unit.id))
            return;
        var wasEmpty = slots[selectedIndex] is null;
        slots[selectedIndex] = unit;
        // Filling an empty place moves the cursor to the first gap, or to 0 if none is left. After
        // a replacement it stays, so the next click replaces the same place again.
        if (wasEmpty)
            selectedIndex = Math.Max(0, Array.IndexOf(slots, null));
        Redraw();
    }

    void OnClickCancel()
    {
        if (IsChanged)
            this.Ask(UnitUtility.Question("TownMultiPvpUnitSelectLayerCancel", "dialog_title_confirm",
                "TownMemberPartySelectLayer.Batch-Embedded-02"), Build);
        else
            Build();
    }

    void OnClickDecide()
    {
        var fewest = MultiPvpSettingType.min_deck_select_count.ToValue();
        // An unchanged cast needs no request. Too few units only raise a question, and the same
        // action runs if the player agrees.
        Action decide = IsChanged ? RequestDeckEdit : Build;
        if (Placed.Length >= fewest)
            decide();
        else
            this.Ask(
                UnitUtility.Question(
                    "TownMultiPvpUnitSelectLayerUnitShortageViewName", "dialog_title_confirm",
                    "TownMultiPvpUnitSelectLayer-UnitShortageMessage", fewest),
                decide);
    }
}

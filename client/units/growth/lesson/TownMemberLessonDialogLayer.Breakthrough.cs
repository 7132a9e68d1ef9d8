/*
 * Prices a breakthrough, requests it and opens its show. The cost is worked out when the display
 * mode is applied and again when the player's data changes. The answer's difference is kept in
 * unitUpdateDifference while the show is on top; until the return clears it, neither another
 * request nor a price refresh gets through. The return then rebuilds the screen on the raised
 * unit.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Member.Lesson;

// Top Billing: its price, its request, and the return from its show.
public sealed partial class TownMemberLessonDialogLayer
{
    const string BreakthroughViewName = "TownMemberBreakthrough";

    public Price price = null!;
    [Below] public List<LessonBreakthroughItem> costCells = [];
    public LessonBreakthroughPreview preview = null!;

    List<LessonBreakthroughItemModel> cost = [];
    UnitUpdateDifference? unitUpdateDifference;

    /// <summary>
    /// The check for a first line matters, since TrueForAll is true for an empty list and a missing
    /// cost would pass as paid.
    /// </summary>
    bool IsBreakthroughSufficient => cost is [_, ..] && cost.TrueForAll(line => line.IsSufficient);

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        // Null means that the return is not from a breakthrough with a difference to show.
        if (unitUpdateDifference is null)
            return;
        unitUpdateDifference.ShowParameterBox();
        // Cleared before the screen is rebuilt, since a value here shuts out RefreshCost and
        // Breakthrough.
        unitUpdateDifference = null;
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        // The seeds in hand can be used again: no lesson is drawn at the highest star level, so
        // none has moved on since they were taken up.
        Setup(Properties.LessonSeeds);
        memberProfile.Cheer();
    }

    void RefreshCost()
    {
        // During a request and its show, lessonUnit still has the old breakthrough count, so a
        // refresh would price the step already asked for.
        if (Properties.DisplayMode == DisplayMode.Breakthrough && IsActiveAndEnabled && !isClosed && !requesting.Any
            && unitUpdateDifference is null)
            SetupDisplayModeBreakthrough();
    }

    void SetupDisplayModeBreakthrough()
    {
        cost = unit.Unit is { } row ? BreakthroughCost.Of(row, lessonUnit.Breakthrough + 1, ItemTypeExtensions.ToPossession) : [];
        price.Node.SetActive(cost is [_, ..]);
        if (cost is [var money, ..])
            price.SetupCost(money.Consumption, money.ItemType, money.ItemId);
        foreach (var (index, cell) in costCells.Index())
            cell.Setup(cost.ElementAtOrDefault(index + 1));
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, IsBreakthroughSufficient);
        preview.Setup(unit);
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(ItemType.money)]));
    }

    void Breakthrough()
    {
        if (!IsBreakthroughSufficient)
            this.ShowLocalizedToast(insufficientLocalization);
        else if (!requesting.Any && unitUpdateDifference is null)
        {
            var request = new UnitBreakthroughRequest
            {
                player_sub_unit_id = unit.id, current_breakthrough_count = lessonUnit.Breakthrough, use_items = cost.ToUseItems(),
            };
            this.Send(request, OpenBreakthroughLayer).Holding(requesting.Hold(this));
        }
    }

    void OpenBreakthroughLayer(UnitBreakthroughResponse response)
    {
        // Set before the push. The request's hold ends with its answer, and from then on this
        // value is what keeps a second breakthrough out.
        unitUpdateDifference = response.Diff;
        ViewDirector.Push(BreakthroughViewName, new TownMemberBreakthroughProperties
        {
            PlayerSubUnitId = unit.id,
            BattleSkillIds = response.Diff?.GetNewBattleSkillIds() ?? [],
            PassiveSkillIds = response.Diff?.GetNewPassiveSkillIds() ?? [],
        });
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        VoicePlayType.MemberTopLessonBreakthrough.Play(unit.character.unit_id);
    }
}

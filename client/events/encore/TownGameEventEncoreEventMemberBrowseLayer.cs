/*
 * Lists the player's units in a scrolling dialog and greys out those below the Hard threshold. The
 * layer sorts the units once and the scroll asks for cells by index, so the array must keep its
 * order while the dialog is open.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The whole troupe, with those first who have the Billing for Hard.</summary>
public sealed class TownGameEventEncoreEventMemberBrowseLayer : ViewLayer<EncoreEventMemberBrowseProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Text awakeningConditionText = null!;

    protected override void InitializeOnce()
    {
        var billing = EncoreEventModelExtensions.HardBillingOf(Properties.EncoreEventId);
        // Sorting by breakthrough, the value the threshold applies to, puts the eligible units
        // first: with a threshold of 2, units of 3 and 2 come before 1 and 0. Ties go by battle
        // points, then by reading, where a missing character counts as an empty string.
        UnitPlayerSubUnit[] units = [.. EntityRepository.Get<PlayerUnitEntity>().SubUnits
            .OrderByDescending(unit => unit.character.breakthrough)
            .ThenByDescending(unit => unit.character.total_battle_point)
            .ThenBy(unit => unit.character.Character?.Phonetic ?? "", ReadingComparer.Instance)];
        awakeningConditionText.Set(billing);
        scroll.Fill<EncoreEventMemberBrowseCell>(cell => cell.Setup(units[cell.Index], billing));
        scroll.Setup(units.Length);
        this.OpenUntilClosed(dialog);
    }
}

public sealed class EncoreEventMemberBrowseCell : InfiniteGridCell
{
    public AvatarThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text currentAwakeningCountText = null!;
    public Text totalPowerPointText = null!;

    public void Setup(UnitPlayerSubUnit unit, int neededBilling)
    {
        var isSelectable = unit.character.breakthrough >= neededBilling;
        thumbnail.Setup(new AvatarThumbnailModel(unit));
        thumbnail.Node.SetState(States.Grey, !isSelectable);
        nameText.SetPerformerName(unit.SubUnitAvatar?.Name);
        totalPowerPointText.Set(unit.character.total_battle_point);
        // The count appears only on units that fall short, to show how far; null hides it.
        currentAwakeningCountText.SetOrHide(isSelectable ? null : unit.character.breakthrough);
    }
}

namespace Korvane.Town.Inventory;

/// <summary>What unpicking brings: Offcuts by grade, more on the right day of the week, and the money spent on polish.</summary>
public sealed class RemakeYield : Component
{
    public Text acquireRemakePt = null!;
    public Text acquireMoneyPt = null!;
    public Node bonusTag = null!;
    public Text bonusText = null!;

    static int BonusToday => ProduceCampaignType.remake.ToWeekdayData() is { IsMatchDayOfWeek: true } campaign ? campaign.BonusValue : 0;

    public static (int Points, long Money) Of(IReadOnlyCollection<EquipmentEquipment> pieces)
    {
        var points = pieces.Sum(piece => piece.GradeSettingData?.RemakePrice ?? 0);
        return (points + points * BonusToday / 100, pieces.Sum(piece => piece.CalculateNecessaryMoney(0, piece.grow_level)));
    }

    public void Setup(IReadOnlyCollection<EquipmentEquipment> pieces)
    {
        var (points, money) = Of(pieces);
        acquireRemakePt.Set(points);
        acquireMoneyPt.Set(money);
        bonusTag.SetActive(BonusToday > 0);
        bonusText.Set(BonusToday);
    }
}

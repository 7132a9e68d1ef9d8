namespace Korvane.Town.Produce;

/// <summary>All bonuses of the stage, added up. It holds "expBonus" and "moneyBonus" where there are any.</summary>
public sealed class BonusTotals : Component
{
    public Text expBonusValueText = null!;
    public Text moneyBonusValueText = null!;

    public void Refresh()
    {
        var produce = EntityRepository.Get<ProduceEntity>();
        expBonusValueText.Set(produce.ExpBonusPercentage);
        moneyBonusValueText.Set(produce.MoneyBonusPercentage);
        Node.SetState("expBonus", produce.ExpBonusPercentage > 0);
        Node.SetState("moneyBonus", produce.MoneyBonusPercentage > 0);
    }
}

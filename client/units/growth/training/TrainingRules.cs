namespace Korvane.Town.Member.Training;

/// <summary>What a drill costs and who may do it. These need nothing but the game data, so the local services ask them too.</summary>
public static class TrainingRules
{
    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>What may pay for one step, in the order in which it is offered: the unit's own item, the rank's, and the price.</summary>
    public static IEnumerable<(ItemType Type, int Id, long Quantity)> Payments(this UnitTrainingData rank, int subUnitId, int playerRank)
    {
        if (Tables.SubUnitTrainingItem.FirstWith(row => (row.TrainingId, row.SubUnitId), (rank.Id, subUnitId)) is { } own)
            yield return (ItemType.consumable_item, own.ConsumableItemId, own.ConsumableItemQuantity);
        if (rank.PriorityItemQuantity > 0)
            yield return (rank.PriorityItemType, rank.PriorityItemId, rank.PriorityItemQuantity);
        var growsWithRank = rank is { Id: (int)TrainingItemRank.C, UseItemType: ItemType.money };
        yield return (rank.UseItemType, rank.UseItemId, (long)rank.UseItemQuantity * (growsWithRank ? playerRank : 1));
    }

    public static int RequiredVipLevel(this UnitTrainingData rank) => VipLevelOf((VipBonusType)rank.VipCondition);

    public static int RequiredVipLevel(this UnitTrainingType type) => type switch
    {
        UnitTrainingType.bulk => VipLevelOf(VipBonusType.unlock_bulk_auto_training),
        UnitTrainingType.skip => VipLevelOf(VipBonusType.unlock_skip_auto_training),
        _ => 0,
    };

    /// <summary>The training value that a unit needs before it may breed.</summary>
    public static int RequiredForBreeding(AvatarRarity rarity, int maxTrainingValue) =>
        (int)((Tables.BreedRequiredTrainingRateCondition.RequiredWith(row => row.Rarity, rarity)?.RequiredTrainingRate ?? 0)
            * maxTrainingValue);

    static int VipLevelOf(VipBonusType bonus) => Tables.VipBonus.FirstWith(row => row.VipBonusType, bonus)?.VipLevel ?? 0;
}

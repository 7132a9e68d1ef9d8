using static Korvane.Common.CommonAddCountUsingBankDialogLayer;
using DialogType = Korvane.Common.CommonAddCountUsingBankDialogLayer.DialogType;

namespace Korvane.Common;

/// <summary>Where one kind of purchase of tries or room stands.</summary>
/// <param name="Held">How many tries or places there are now.</param>
sealed record CountOffer(IReadOnlyList<IAddCountMasterData> Rows, int Bought, int Held)
{
    /// <summary>The number of the last purchase that is allowed; null if there is no end.</summary>
    public int? Limit { get; init; } = Rows.Limit;

    /// <summary>What one purchase adds.</summary>
    public int AddQuantity { get; init; } = 1;

    public int? Remaining => Limit is { } limit ? Math.Max(0, limit - Bought) : null;

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>Null if there is nothing of that kind to buy.</summary>
    public static CountOffer? Of(CommonAddCountUsingBankDialogProperties asked) => asked.DialogType switch
    {
        DialogType.ProduceBoss when EntityRepository.Get<ProduceEntity>().Boss is { } boss =>
            new(Tables.ProduceBossChallengeRequiredCoin, boss.PurchasedChallengeCount, boss.RemainingChallengeCount)
            {
                Limit = VipBonusType.produce_boss_challenge_purchase_limit.TotalBonusValue(),
            },
        DialogType.PvpBattle when EntityRepository.Get<PvpEntity>().ChallengeOverview is var duels =>
            new(Tables.PvpRecoverChallengeCount, duels.recovered_challenge_count, duels.remaining_challenge_count),
        DialogType.PvpExBattle when EntityRepository.Get<PvpExEntity>().Challenge is var cup =>
            new(Tables.PvpExRecoverChallengeCount, cup.recovered_challenge_count, cup.remaining_challenge_count),
        DialogType.EquipmentPossessionLimit when EntityRepository.Get<PlayerEquipmentEntity>() is var props =>
            new(Tables.EquipmentCount, props.AddedMaxEquipmentCount, props.MaxEquipmentCount),
        DialogType.UnitPossessionLimit when EntityRepository.Get<PlayerEntity>() is var player =>
            new(Tables.PlayerSubUnitInventoryLimit, player.AddedMaxUnitInventoryCount, player.TotalUnitInventoryCount),
        DialogType.RealEvent when asked.As<RaidAddCountUsingBankDialogProperties>().Raid is { } raid =>
            new(raid.AddCountMasterData, raid.purchased_challenge_count_by_coin, raid.challenge_count.remaining_count),
        DialogType.BackstageGaugeExtension when EntityRepository.Get<BackstageEntity>().Gauge is { } gauge =>
            new(Tables.BackstageExtendGauge, gauge.extended_gauge_count, gauge.max_gauge_point)
            {
                AddQuantity = CommonSettingType.gauge_point_increase_by_extension.ToValue(),
            },
        _ => null,
    };

    /// <summary>The most that one go can buy: a choice never reaches into tiers that cost another currency.</summary>
    public int MostPayable(ItemType currency, long holding)
    {
        var inCurrency = Rows.Where(row => row.PriceItemType == currency).ToArray().Limit - Bought;
        return Rows.CalcSliderMax(Bought, Math.Min(Remaining ?? LimitAddCount, inCurrency ?? int.MaxValue), holding);
    }
}

using static MasterData.FlowerStandUnlockEffectType;

namespace Korvane.Town.FlowerStand;

/// <summary>What the trees bring, as lines to show.</summary>
public static class UnlockEffects
{
    /// <summary>The tree whose first seat opens the Galley.</summary>
    const int FirstStandId = 1;

    /// <summary>The seats that the Galley's opening stands for.</summary>
    const int BackstageReleaseCost = 1;

    static FlowerStandUnlockEffectData[] All => MasterDataManager.Current.FlowerStandUnlockEffect;

    /// <summary>Of all trees, up to their present levels.</summary>
    public static IEnumerable<FlowerStandUnlockEffectData> Reached(FlowerStandUnlockEffectType? type = null) => All.Where(effect =>
        (type is null || effect.UnlockEffectType == type)
        && effect.Level <= EntityRepository.Get<GuildFlowerStandEntity>().GetFlowerStandOrNull(effect.FlowerStandId)?.Level);

    public static IEnumerable<FlowerStandUnlockEffectData> Of(int standId, int fromLevel, int toLevel) =>
        All.Where(effect => effect.FlowerStandId == standId && effect.Level >= fromLevel && effect.Level <= toLevel);

    /// <summary>Amounts of one kind are added up. The very first seat is told as the opening of the Galley.</summary>
    public static List<UnlockEffectStatusCellModel> ToLines(this IEnumerable<FlowerStandUnlockEffectData> effects)
    {
        var firstSeat = All.FirstOrDefault(row => row is { UnlockEffectType: backstage_add_slot_count, FlowerStandId: FirstStandId });
        List<UnlockEffectStatusCellModel> lines = [];
        foreach (var effect in effects)
        {
            var isRelease = effect == firstSeat;
            if (isRelease)
                lines.Add(new(isBackstageRelease: true));
            var value = effect.Value - (isRelease ? BackstageReleaseCost : 0);
            if (value <= 0)
                continue;
            var type = effect.UnlockEffectType;
            var addsUp = type is backstage_add_slot_count or guild_exp or backstage_parameter_up_percentage;
            if (addsUp && lines.Find(line => line.UnlockEffectType == type) is { } sum)
                sum.DisplayValue += value;
            else
                lines.AddRange(type.ToUnlockEffectStatusModel(effect.FlowerStandLevelId, value).Models);
        }
        return lines;
    }
}

namespace Korvane.Network.Apis;

public partial class EquipmentEquipment
{
    int? maxLevel;

    /// <summary>The level after the last evolution, or 0 when it cannot evolve.</summary>
    public int MaxLevel => maxLevel ??=
        new EvolutionStepsModel(MasterDataManager.Current.EquipmentEvolution, equipment_level_id).LastOrDefault() is { } last
            ? MasterDataManager.Current.EquipmentLevel.FirstOrDefaultWithErrorLog(last.AfterEquipmentLevelId)?.EquipmentLevel ?? 0
            : 0;

    public bool HasMaxLevel => MaxLevel != 0;

    public EquipmentGrowData[] EquipmentGrows =>
        field ??= EquipmentData is { } row && EquipmentLevelData is { } level ? [.. row.GetEquipmentGrows(level)] : [];

    public int NextGrowLevel => grow_level + 1;
    public int MaxGrowLevel => EquipmentGrows.LastOrDefault()?.ToGrowLevel ?? 0;
    public int LimitGrowLevel => PlayerRank;
    public bool IsEnhanced => grow_level > 0;
    public bool IsReachedMaxGrowLevel => grow_level == MaxGrowLevel;
    public bool IsReachedPlayerRankGrowLevel => grow_level >= PlayerRank;
    public bool InheritableAsSource => IsEnhanced || IsAura;

    public EquipmentGrowResourceData? NextLevelGrowResourceData => field ??= GetGrowResourceData(NextGrowLevel);
    public int NextLevelNecessaryMaterialStone => CostOf(NextLevelGrowResourceData?.NecessaryMaterialStone);
    public int NextLevelNecessaryMaterialCrystal => CostOf(NextLevelGrowResourceData?.NecessaryMaterialCrystal);
    public int NextLevelNecessaryMoney => CostOf(NextLevelGrowResourceData?.NecessaryMoney);

    public static EquipmentGrowResourceData? GetGrowResourceData(int growLevel) =>
        MasterDataManager.Current.EquipmentGrowResource.FirstOrDefault(row => row.GrowLevel == growLevel)
        ?? Missing<EquipmentGrowResourceData>($"EquipmentGrowResourceに存在しないgrow_level:({growLevel})が指定されました");

    public float GetEnhanceMaterialRate() => EquipmentType.ToEquipmentTypeSetting()?.EnhanceMaterialRate ?? 0;

    public int GetMaxStatus(int growLevel) => EquipmentData?.GetMaxStatus(growLevel, equipment_level_id, HasStar) ?? 0;

    public int GetMinStatus(int growLevel) => EquipmentData?.GetMinStatus(GetMaxStatus(growLevel)) ?? 0;

    public int ScoreAt(int growLevel) =>
        EquipmentScoreCalculator.Calculate(this, GetMaxStatus(growLevel), calcTotalAdditionalStatus: false);

    /// <summary>Both ends are included, and neither goes beyond the highest grow level.</summary>
    public IEnumerable<EquipmentGrowResourceData> SafeGrowResourceRange(int fromGrowLevel, int toGrowLevel) =>
        EquipmentGrowResourceHelper.SafeGrowResourceRange(fromGrowLevel, toGrowLevel, MaxGrowLevel);

    public long CalculateNecessaryMoney(int fromGrowLevel, int toGrowLevel) =>
        SafeGrowResourceRange(fromGrowLevel, toGrowLevel).Sum(row => (long)CostOf(row.NecessaryMoney));

    /// <summary>Whether the source has something to hand on, its strengthening or its aura, that this piece has room for.</summary>
    public bool InheritableAsDestination(EquipmentEquipment source) => !IsEquipped && (source.IsEnhanced, source.IsAura) switch
    {
        (true, true) => !IsEnhanced || !IsAura,
        (true, false) => !IsEnhanced,
        (false, true) => !IsAura,
        (false, false) => true,
    };

    /// <summary>
    /// A preview of this piece in the place of a worn one that hands on what it can: of the two, it has the greater strengthening and the
    /// greater aura. Both kinds of aura stay together.
    /// </summary>
    public EquipmentEquipment CopyInPlaceOf(EquipmentEquipment worn)
    {
        var (copy, richer) = (CopyAt(Math.Max(grow_level, worn.grow_level)), worn.AuraPoints > AuraPoints ? worn : this);
        (copy.ace_aura_point, copy.legend_aura_point) = (richer.ace_aura_point, richer.legend_aura_point);
        return copy;
    }

    /// <summary>The same piece as it would lie in the inventory with that strengthening.</summary>
    public EquipmentEquipment CopyAt(int growLevel)
    {
        var copy = CopyUnworn();
        copy.grow_level = growLevel;
        (copy.status_min, copy.status_max) = (GetMinStatus(growLevel), GetMaxStatus(growLevel));
        return copy;
    }

    int CostOf(long? amount) => (int)(GetEnhanceMaterialRate() * (amount ?? 0));
}
